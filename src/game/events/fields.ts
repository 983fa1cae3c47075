/**
 * The fields of an event. Those that many events get are there from the start, set by name and in one order: so nearly all
 * events have one form, in which the browser finds a field at once. A name that is missing here works too, only slower.
 */
export class EventFields {
  name: string
  step = 0
  finished = false
  next: GameEvent[] = []
  after: GameEvent[] = []
  custom = { add: {}, replace: {} }
  _aiexclude: Card[] = []
  _notrigger: Player[] = []
  _result = {}
  _set: unknown[] = []

  constructor(name: string) {
    this.name = name
    const event = this as unknown as { [field: string]: undefined }
    event.parent = event.content = event.result = event.type = event._triggered = event._begun = event._oncancel = undefined
    event.player = event.source = event.target = event.targets = event.card = event.cards = event.skill = event.num = undefined
    event.forced = event.forceDie = event.includeOut = event.multitarget = event.preResult = event.position = undefined
    // Triggers.
    event._trigger = event.triggername = event.list = event.choice = event.skillHidden = event._direct = undefined
    // Choices.
    event._args = event.remote = event._cardChoice = event._targetChoice = event._skillChoice = event._backup = undefined
    event.filterCard = event.selectCard = event.filterTarget = event.selectTarget = event.filterButton = event.selectButton = undefined
    event.complexSelect = event.complexCard = event.complexTarget = event.fakeforce = event.ai = event.ai1 = event.ai2 = undefined
    event.prompt = event.prompt2 = event.dialog = event.choosing = event.autochoose = event.endButton = event.skillDialog = undefined
    event.respondTo = event.shanRequired = event._aiexcludeclear = event.rangecards = event.resultOL = undefined
    // What happens to cards and seats.
    event.id = event.state = event.stockcards = event.stocktargets = event.excluded = event.oncard = event._cleared = undefined
    event.animate = event.popup = event.discardid = event.videoId = event.judge = event.judgestr = event.dying = undefined
    // Nullifying.
    event._global_waiting = event.tempnowuxie = event.wuxieresult = event.withol = event.current = undefined
    event.sourcex = event.sourcex2 = event.source2 = event.id2 = event.nouse = event.about = undefined
  }
}
Object.setPrototypeOf(EventFields.prototype, lib.element.event)
