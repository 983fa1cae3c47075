/** What spells share, to spread into their kinds: that they are spells, and whom they are cast on. */
export const spell: CardKind = { type: 'stonecard', fullimage: true, enable: true }

export const onMinion: CardKind = { filterTarget: (_card, _player, target) => target.isMin() }
export const onOwnMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side === player.side }
export const onEnemyMinion: CardKind = { filterTarget: (_card, player, target) => target.isMin() && target.side !== player.side }
export const onEnemy: CardKind = { filterTarget: (_card, player, target) => target.side !== player.side }
export const onEnemyLeader: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player.getEnemy() }
export const onCaster: CardKind = { selectTarget: -1, filterTarget: (_card, player, target) => target === player }

/** Every seat that it may take, in one effect. */
export const allAtOnce: CardKind = { selectTarget: -1, multitarget: true, multiline: true }
/** With a seat or without: it does something else then. */
export const eitherWay: CardKind = { selectTarget: [0, 1], multitarget: true, notarget: true }

export const needsSlot: CardKind = { enable: (_card, player) => player.canAddFellow() }
export const needsEnemyMinion: CardKind = { enable: (_card, player) => player.getEnemy().hasFellow() }

/** How a computer seat judges that a minion is done away with. */
export const removal: ItemResult = { target: (_player, target) => -target.hp - target.countCards('h') / 2 }
