export const zhurong: Character = {
  entry: ['female', 'shu', 4, ['juxiang', 'lieren']],
  intro:
    '《三国演义》中的人物，孟获之妻，世居南蛮，自称火神祝融氏之后，善使飞刀，百发百中。诸葛亮南征时，她背插五口飞刀，手挺丈八长标出战，接连生擒蜀将张嶷、马忠。',
  skills: {
    juxiang: {
      unique: true,
      locked: true,
      group: ['juxiang1', 'juxiang2'],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'nanman') return [0, 1]
          },
        },
      },
    },
    juxiang1: { inherit: 'huoshou1', audio: 2 },
    juxiang2: {
      trigger: { global: 'useCardAfter' },
      forced: true,
      filter: ({ player: user, card }, player) =>
        card.name === 'nanman' && user !== player && get.itemtype(card) === 'card' && get.position(card) === 'd',
      content: [({ player, trigger }) => player.gain(trigger.card, 'gain2')],
    },
    lieren: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      priority: 5,
      filter: ({ player: hurt, card, _notrigger }, player) =>
        !_notrigger.includes(hurt) &&
        card?.name === 'sha' &&
        hurt !== player &&
        hurt.isAlive() &&
        hurt.countCards('h') > 0 &&
        player.countCards('h') > 0,
      logTarget: 'player',
      check: ({ player: hurt }, player) => get.attitude(player, hurt) < 0 && player.countCards('h') > 1,
      content: [
        ({ player, trigger }) => player.chooseToCompare(trigger.player),
        ({ player, trigger: { player: hurt }, result }) => {
          if (result.bool && hurt.countGainableCards(player, 'he')) player.gainPlayerCard(hurt, true)
        },
      ],
    },
  },
  texts: {
    zhurong: '祝融',
    juxiang: '巨象',
    juxiang_info: '锁定技，【南蛮入侵】对你无效；当其他角色使用的【南蛮入侵】结算完毕后，你获得之。',
    juxiang1: '巨象',
    juxiang2: '巨象',
    lieren: '烈刃',
    lieren_info: '当你使用【杀】对其他角色造成伤害后，你可以与其拼点，若你赢，你获得其一张牌。',
  },
}
