/**
 * The fields that many events have. The constructor sets all of them in the same order, so that browsers use one object layout for nearly
 * all events and read their fields quickly. Fields that are missing here also work, but more slowly.
 */
export class EventFields {
  [field: string]: unknown

  constructor(name: string) {
    this.name = name
    this.step = 0
    this.finished = false
    this.next = []
    this.after = []
    this.custom = { add: {}, replace: {} }
    this._aiexclude = []
    this._notrigger = []
    this._result = {}
    this._set = []
    this.parent = this.content = this.result = this.type = this._triggered = this._begun = this._oncancel = undefined
    this.player = this.source = this.target = this.targets = this.card = this.cards = this.skill = this.num = undefined
    this.forced = this.forceDie = this.includeOut = this.multitarget = this.preResult = this.position = undefined
    // Triggers.
    this._trigger = this.triggername = this.list = this.choice = this.skillHidden = this._direct = undefined
    // Choices.
    this._args = this.remote = this._cardChoice = this._targetChoice = this._skillChoice = this._backup = undefined
    this.filterCard = this.selectCard = this.filterTarget = this.selectTarget = this.filterButton = this.selectButton = undefined
    this.complexSelect = this.complexCard = this.complexTarget = this.fakeforce = this.ai = this.ai1 = this.ai2 = undefined
    this.prompt = this.prompt2 = this.dialog = this.choosing = this.autochoose = this.endButton = this.skillDialog = undefined
    this.respondTo = this.shanRequired = this._aiexcludeclear = this.rangecards = this.resultOL = undefined
    // Effects on cards and seats.
    this.id = this.state = this.stockcards = this.stocktargets = this.excluded = this.oncard = this._cleared = undefined
    this.animate = this.popup = this.discardid = this.videoId = this.judge = this.judgestr = this.dying = undefined
    // Nullifying.
    this._global_waiting = this.tempnowuxie = this.wuxieresult = this.withol = this.current = undefined
    this.sourcex = this.sourcex2 = this.source2 = this.id2 = this.nouse = this.about = undefined
  }
}
Object.setPrototypeOf(EventFields.prototype, lib.element.event)
