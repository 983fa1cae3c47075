export const yxs_mingchenghuanghou: Character = {
  entry: ['female', 'shu', 3, ['tiewan', 'chajue']],
  intro:
    '骊兴闵氏，朝鲜高宗的王妃，世称闵妃。她聪敏而有决断，从大院君手中夺回政权，在列强环伺之下推行开化，又引俄国之力牵制日本。1895年在景福宫被闯入的日本人杀害，两年后被追谥为明成皇后。',
  skills: {
    tiewan: {
      trigger: { global: 'useCardAfter' },
      direct: true,
      filter: ({ player: user, card }, player) =>
        user !== player &&
        get.type(card.viewAs || card.name) === 'delay' &&
        player.hasCard({ color: 'red' }, 'he') &&
        game.hasPlayer((seat) => player.canUse('lebu', seat)),
      content: [
        ({ player }) =>
          player.chooseUseAs(
            { name: 'lebu' },
            {
              prompt: get.prompt('tiewan'),
              prompt2: '将一张红色牌当乐不思蜀使用',
              logSkill: 'tiewan',
              position: 'he',
              filterCard: { color: 'red' },
              filterTarget: (_card, player, target) => player.canUse('lebu', target),
              ai1: (card) => 7 - get.value(card),
            },
          ),
      ],
      ai: { threaten: 1.5 },
    },
    chajue: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [({ player }) => player.addTempSkill('chajue2', { player: 'phaseBegin' })],
    },
    chajue2: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 15,
      filter: ({ card }) => card.name === 'sha' || get.type(card) === 'trick',
      content: [
        ({ player, trigger }) => {
          game.log(player, '发动了察觉，', trigger.card, '对', player, '失效')
          trigger.cancel()
        },
      ],
      mark: true,
      intro: { content: '杀或普通锦囊牌对你无效' },
      ai: { effect: { target: (card) => (card.name === 'sha' || get.type(card) === 'trick' ? 'zeroplayertarget' : undefined) } },
    },
  },
  texts: {
    yxs_mingchenghuanghou: '明成皇后',
    tiewan: '铁腕',
    tiewan_info: '当其他角色使用延时锦囊牌后，你可以将一张红色牌当【乐不思蜀】使用。',
    chajue: '察觉',
    chajue_info: '锁定技，当你于回合外受到伤害后，【杀】和普通锦囊牌对你无效，直到你的下个回合开始。',
    chajue2: '察觉',
  },
}
