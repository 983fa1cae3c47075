/**
 * All seats get their fields in the same order, because JavaScript engines access objects of the same shape faster. For the same
 * reason, a field is set to `undefined` and never deleted.
 */

type UnsetFields = { [field: string]: undefined }

/** Creates the fields that have no value at first. */
export const createSeatFields = (player: Player): void => {
  const seat = player as unknown as UnsetFields
  seat.next = seat.previous = seat.nextSeat = seat.previousSeat = seat.playerid = undefined
  seat.name = seat.name1 = seat.name2 = seat.sex = seat.group = seat.hp = seat.maxHp = seat.hujia = undefined
  seat.identity = seat.identityShown = seat.side = seat.isZhu = undefined
  seat.phaseSkipped = seat.using = seat.equiping = seat._noSkill = seat._noVibrate = seat.removed = seat.forcemin = undefined
  seat._hoverfunc = seat._hoveration = seat._hoverwidth = seat._classes = seat._heard = seat._diedUnseen = undefined
  seat._cachedValues = seat.startingCharacters = undefined
}

/** Initializes a seat, or resets it after its character was removed. */
export const resetSeatFields = (player: Player): void => {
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
