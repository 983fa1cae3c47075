export const yxs_luban: Character = {
  entry: ['male', 'wu', 3, ['guifu', 'lshengong']],
  intro:
    '姬姓，公输氏，名般，春秋末年鲁国的巧匠。相传锯、刨、曲尺、墨斗都出自他手，他削竹木为鹊，能飞三日不落，还曾为楚国造云梯与钩强。两千多年来，木工、瓦工与石匠都奉他为祖师，“班门弄斧”说的正是他。',
  skills: {
    guifu: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('e') > 0,
      content: [
        ({ player, target }) => player.discardPlayerCard(target, 'e', true),
        ({ player, target }) => game.asyncDraw([player, target]),
      ],
      ai: { order: 8, threaten: 1.5, result: { target: -1, player: 0.5 } },
    },
    lshengong: {
      enable: 'phaseUse',
      usable: 1,
      discard: false,
      lose: false,
      filterCard: ({ name }) => lib.card[name] && !lib.card[name].image && !lib.card[name].fullimage,
      filterTarget: (_card, player, target) => target !== player && target.hasCard(({ name }) => !lib.card[name].unique, 'e'),
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target }) =>
          player
            .choosePlayerCard(target, 'e', true)
            .set('filterButton', ({ link }) => !lib.card[link.name].unique)
            .set('ai', (button) => get.buttonValue(button))
            .orEnd(),
        ({ player, cards: [card], result }) => {
          const [{ suit, number, name, nature }] = result.links as Card[]
          // Replays identify cards by name and suit, so the old card is recorded as lost and the new one as gained.
          game.addVideo('lose', player, [get.cardsInfo([card]), [], []])
          card.init([suit, number, name, nature])
          game.addVideo('directgain', player, get.cardsInfo([card]))
          player
            .askTarget({
              prompt: `选择一个角色装备${get.translation(card)}`,
              skill: false,
              filter: (_card, _player, target) => !target.isMin(),
              ai: (target, player) => (target.getEquip(_status.event.$slot) ? 0 : get.attitude(player, target)),
            })
            .set('$slot', get.subtype(card))
        },
        ({ player, target, cards: [card] }) => {
          player.$give(card, target)
          game.delay()
          target.equip(card)
        },
      ],
      ai: { order: 9, threaten: 1.5, result: { player: (player) => (player.countCards('e') < 3 ? 1 : 0) } },
    },
  },
  texts: {
    yxs_luban: '鲁班',
    guifu: '鬼斧',
    guifu_info: '出牌阶段限一次，你可以弃置一名其他角色装备区里的一张牌，然后与其各摸一张牌。',
    lshengong: '神工',
    lshengong_info: '出牌阶段限一次，你可以将一张手牌变成其他角色装备区里一张牌的复制（特殊装备除外），然后可以令一名角色装备之。',
  },
}
