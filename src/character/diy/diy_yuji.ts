export const diy_yuji: Character = {
  entry: ['male', 'qun', 3, ['diyguhuo', 'diychanyuan']],
  skills: {
    diyguhuo: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.countCards('hej') > 0,
      content: [
        ({ player }) => player.draw(2),
        ({ player }) =>
          player.discardPlayerCard(player, 'hej', 2, true).set('ai', ({ link }) => (get.position(link) === 'j' ? 10 : -get.value(link))),
      ],
      ai: { effect: { target: (card) => (get.type(card) === 'delay' ? [0, 0.5] : undefined) } },
    },
    diychanyuan: {
      trigger: { player: 'dieBegin' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }) => source?.isAlive(),
      content: [({ trigger }) => trigger.source.loseMaxHp(true)],
      ai: { threaten: (_player, target) => (target.hp === 1 ? 0.2 : 1) },
    },
  },
  texts: {
    diy_yuji: '于吉',
    diyguhuo: '蛊惑',
    diyguhuo_info: '锁定技，准备阶段，若你的区域里有牌，你摸两张牌，然后弃置你区域里的两张牌。',
    diychanyuan: '缠怨',
    diychanyuan_info: '锁定技，杀死你的角色减1点体力上限。',
  },
}
