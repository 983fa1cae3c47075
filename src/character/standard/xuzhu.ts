export const xuzhu: Character = {
  entry: ['male', 'wei', 4, ['luoyi']],
  intro: '字仲康，沛国谯县人，曹操的贴身护卫，力大无穷，人称“虎痴”。渭水边于乱箭中护曹操渡河，又曾在阵前怒目而视，令马超不敢妄动。',
  skills: {
    luoyi: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      filter: ({ finished }) => !finished,
      check: (_event, player) => {
        if (player.countCards('h') < 3 || !player.hasSha()) return false
        return game.hasPlayer((target) => get.attitude(player, target) < 0 && player.canUse('sha', target))
      },
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.addTempSkill('luoyi2', 'phaseEnd')
        },
      ],
    },
    luoyi2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => ['sha', 'juedou'].includes(event.card?.name) && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      ai: { damageBonus: true },
    },
  },
  texts: {
    xuzhu: '许褚',
    luoyi: '裸衣',
    luoyi_info: '摸牌阶段，你可以少摸一张牌，若如此做，直到回合结束，你使用【杀】或【决斗】造成的伤害+1。',
    luoyi2: '裸衣',
  },
}
