export const pal_shenqishuang: Character = {
  entry: ['female', 'wei', 3, ['qixia', 'jianzhen', 'binxin']],
  intro: '峨眉山仙霞派的弟子，小名七七，“仙霞五奇”中年纪最幼。沉静内敛，以除魔卫道为己任，与王小虎自幼相识，情意深藏心底。',
  skills: {
    qixia: {
      trigger: { player: ['useCardAfter', 'respondAfter'] },
      silent: true,
      init: (player) => void (player.storage.qixia = []),
      content: [({ player, trigger }) => lib.skill.qixia.$storeSuit(player, 'qixia', trigger.card)],
      /** Stores the suit of a used card, if it has one. */
      $storeSuit: (player: Player, skill: string, card: CardLike) => {
        const suit = get.suit(card)
        if (!lib.suit.includes(suit)) return
        player.storage[skill].add(suit)
        player.markSkill(skill, true)
      },
      group: 'qixia_phase',
      subSkill: {
        phase: {
          trigger: { global: 'phaseAfter' },
          forced: true,
          priority: -50,
          filter: (_event, player) => player.storage.qixia.length >= 4,
          content: [
            ({ player }) => {
              player.insertPhase()
              player.storage.qixia = []
              player.unmarkSkill('qixia').syncStorage('qixia')
            },
          ],
        },
      },
      intro: {
        content: (suits: string[]) =>
          suits.length ? `已使用过${suits.map((suit) => get.translation(suit + '2')).join('、')}牌` : '未使用或打出过有花色的牌',
      },
    },
    jianzhen: {
      trigger: { player: 'shaAfter' },
      forced: true,
      filter: ({ target }, player) => target.isIn() && game.hasPlayer((seat) => seat !== player && seat.canUse('sha', target, false)),
      content: [
        ({ player, trigger: { target: prey } }) =>
          player.oneByOne(
            game.filterPlayer((seat) => seat !== player && seat.canUse('sha', prey, false)),
            [
              ({ target }) => {
                if (prey.isIn() && target.hasSha())
                  target.chooseToUse(`是否对${get.translation(prey)}使用一张杀？`, { name: 'sha' }, prey, -1)
              },
            ],
          ),
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
    binxin: {
      trigger: { global: 'phaseEnd' },
      logTarget: 'player',
      filter: (event) => event.player.hp === 1 && event.player.isIn(),
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [({ trigger }) => trigger.player.changeHujia()],
      ai: { expose: 0.1 },
    },
  },
  texts: {
    pal_shenqishuang: '沈欺霜',
    qixia: '绮霞',
    qixia_info: '锁定技，一名角色的回合结束后，若你累计使用或打出过四种花色的牌，你清除记录并进行一个额外的回合。',
    jianzhen: '剑阵',
    jianzhen_info: '锁定技，当你使用的【杀】对一名目标结算后，其他角色可以依次对该目标使用一张无距离限制的【杀】。',
    binxin: '冰心',
    binxin_info: '一名角色的结束阶段，若其体力值为1，你可以令其获得1点护甲。',
  },
}
