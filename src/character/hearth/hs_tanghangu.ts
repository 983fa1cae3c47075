export const hs_tanghangu: Character = {
  entry: ['male', 'shu', 5, ['zhongji']],
  intro: '双头食人魔，污手党的老大。一个脑袋出主意，另一个脑袋负责把不同意的人砸扁。',
  skills: {
    zhongji: {
      trigger: { source: 'damageBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h', { color: 'black' }) > 0,
      content: [
        ({ player, trigger }) =>
          player.askDiscard({
            target: trigger.player,
            filterCard: { color: 'black' },
            worth: get.attitude(player, trigger.player) < 0 && 7,
          }),
        ({ trigger }) => void trigger.num++,
      ],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    hs_tanghangu: '唐·汉古',
    zhongji: '重击',
    zhongji_info: '当你造成伤害时，你可以弃置一张黑色手牌，令此伤害+1。',
  },
}
