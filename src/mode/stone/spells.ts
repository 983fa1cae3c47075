/** Common properties of spells: their type and targets. */
export const spell: CardKind = { type: 'stonecard', fullimage: true, enable: true }

export const targetsMinion: CardKind = { filterTarget: (_card, _player, target) => target.isMin() }
export const targetsOwnMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side === player.side }
export const targetsEnemyMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side !== player.side }
export const targetsEnemy: CardKind = { filterTarget: (_card, player, target) => target.side !== player.side }
export const targetsEnemyLeader: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player.getEnemy() }
export const targetsCaster: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player }

export const allTargetsAtOnce: CardKind = { selectTarget: -1, multitarget: true, multiline: true }
/** For spells that have a different effect if they are used without a target. */
export const optionalTarget: CardKind = { selectTarget: [0, 1], multitarget: true, notarget: true }

export const needsSlot: CardKind = { enable: (_card, player) => player.canAddFellow() }
export const needsEnemyMinion: CardKind = { enable: (_card, player) => player.getEnemy().hasFellow() }

/** The AI's value of removing a minion. */
export const removalResult: ItemResult = { target: (_player, target) => -target.hp - target.countCards('h') / 2 }
