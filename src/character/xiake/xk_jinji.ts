export const xk_jinji: Character = {
  entry: ['male', 'shu', 4, ['zhongzhan', 'lianpo']],
  skills: {
    zhongzhan: {
      trigger: { source: 'damageBegin' },
      logTarget: 'player',
      check: ({ player: hurt }, player) =>
        get.damageEffect(hurt, player, player) > 0 && get.attitude(player, hurt) < 0 && player.hp > hurt.hp && player.hp >= 2,
      content: [
        ({ player, trigger }) => {
          player.loseHp()
          trigger.num++
        },
      ],
    },
  },
  texts: {
    xk_jinji: '荆棘',
    zhongzhan: '重斩',
    zhongzhan_info: '当你造成伤害时，你可以失去1点体力，令此伤害+1。',
  },
}
