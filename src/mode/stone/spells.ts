/** Properties that spells spread into their definitions: type and targets. */
export const spell: CardKind = { type: 'stonecard', fullimage: true, enable: true }

export const onMinion: CardKind = { filterTarget: (_card, _player, target) => target.isMin() }
export const onOwnMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side === player.side }
export const onEnemyMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side !== player.side }
export const onEnemy: CardKind = { filterTarget: (_card, player, target) => target.side !== player.side }
export const onEnemyLeader: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player.getEnemy() }
export const onCaster: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player }

/** Affects all valid targets in one effect. */
export const allAtOnce: CardKind = { selectTarget: -1, multitarget: true, multiline: true }
/** The target is optional, and the effect differs without one. */
export const eitherWay: CardKind = { selectTarget: [0, 1], multitarget: true, notarget: true }

export const needsSlot: CardKind = { enable: (_card, player) => player.canAddFellow() }
export const needsEnemyMinion: CardKind = { enable: (_card, player) => player.getEnemy().hasFellow() }

/** The AI's value of removing a minion. */
export const removal: ItemResult = { target: (_player, target) => -target.hp - target.countCards('h') / 2 }
