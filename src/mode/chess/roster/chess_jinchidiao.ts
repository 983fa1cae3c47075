export const chess_jinchidiao: Character = {
  entry: ['male', 'qun', 15, ['boss_bfengxing', 'boss_chiyu'], ['boss', 'chessboss']],
  skills: {
    boss_bfengxing: {
      mod: { chessMove: (_player, cells) => cells + 2, attackFrom: (_from, _to, distance) => distance - 2 },
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void (trigger.num += 2)],
    },
    boss_chiyu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) =>
        player.countCards('h', { color: 'red' }) > 0 && game.hasPlayer((unit) => unit !== player && get.distance(player, unit) <= 5),
      filterCard: { color: 'red' },
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target) <= 5,
      selectTarget: -1,
      line: 'fire',
      check: (card) => 8 - get.value(card),
      content: [({ target }) => target.damage('fire')],
      ai: { order: 1, result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') } },
    },
  },
  texts: {
    chess_jinchidiao: '金翅雕',
    boss_bfengxing: '风行',
    boss_bfengxing_info: '锁定技，你的移动距离+2，攻击范围+2，摸牌阶段多摸两张牌。',
    boss_chiyu: '炽羽',
    boss_chiyu_info: '出牌阶段限一次，你可以弃置一张红色手牌，对距离5以内的所有其他角色各造成1点火焰伤害。',
  },
}
