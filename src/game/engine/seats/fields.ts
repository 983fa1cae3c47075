/**
 * The fields of a seat, set by name, one by one and in one order. All seats then have one form, in which the browser finds a
 * field at once. A field that goes is set to `undefined` for the same reason: after a `delete` each read is a search.
 */
type Unset = { [field: string]: undefined }

/** What a seat gets in the course of a game. */
export const prepareFields = (player: Player): void => {
  const seat = player as unknown as Unset
  seat.next = seat.previous = seat.nextSeat = seat.previousSeat = seat.playerid = undefined
  seat.name = seat.name1 = seat.name2 = seat.sex = seat.group = seat.hp = seat.maxHp = seat.hujia = undefined
  seat.identity = seat.identityShown = seat.side = seat.isZhu = undefined
  seat.phaseSkipped = seat.using = seat.equiping = seat._noSkill = seat._noVibrate = seat.removed = seat.forcemin = undefined
  seat._hoverfunc = seat._hoveration = seat._hoverwidth = seat._classes = seat._heard = seat._diedUnseen = undefined
  seat._answers = undefined
}

/** A seat without a character: what it remembers is empty. */
export const forget = (player: Player): void => {
  player.skipList = []
  player.skills = []
  player.initedSkills = []
  player.hiddenSkills = []
  player.awakenedSkills = []
  player.additionalSkills = {}
  player.disabledSkills = {}
  player.forbiddenSkills = {}
  player.tempSkills = {}
  player.storage = {}
  player.marks = {}
  player.stat = [{ card: {}, skill: {} }]
  player.ai = { friend: [], enemy: [], neutral: [], handcards: { global: [], source: [], viewed: [] } }
}
