export const ns_zuoci: Character = {
  entry: ['male', 'qun', 3, ['nsxinsheng', 'nsdunxing']],
  title: '#b玩家设计·遁甲仙人',
  skills: {
    nsxinsheng: {
      trigger: { source: 'damageEnd' },
      frequent: true,
      filter: (_event, player) => player.isHealthy(),
      content: [
        ({ player, trigger: { num } }) => {
          player.gainMaxHp(num, true)
          player.draw(num)
        },
      ],
    },
    nsdunxing: {
      trigger: { player: 'damageBefore' },
      filter: (_event, player) => player.isDamaged(),
      check: ({ num }, player) => player.maxHp > num,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.loseMaxHp(trigger.num, true)
          player.draw(trigger.num)
        },
      ],
    },
  },
  texts: {
    ns_zuoci: '左慈',
    nsxinsheng: '新生',
    nsxinsheng_info: '当你造成伤害后，若你未受伤，你可以加X点体力上限并摸X张牌（X为伤害值）。',
    nsdunxing: '遁形',
    nsdunxing_info: '当你即将受到伤害时，若你已受伤，你可以防止此伤害，改为减X点体力上限并摸X张牌（X为伤害值）。',
  },
}
