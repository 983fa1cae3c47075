export const pal_changqing: Character = {
  entry: ['male', 'wei', 4, ['luanjian', 'ctianfu']],
  intro: '蜀山派的大弟子徐长卿，端方稳重，剑术与符法皆精。与紫萱有三世之缘，在师门大义与儿女私情之间几经挣扎，后来接任掌门。',
  skills: {
    luanjian: {
      enable: 'phaseUse',
      viewAs: { name: 'sha' },
      filterCard: { name: 'sha' },
      selectCard: 2,
      filter: (_event, player) => player.countCards('h', 'sha') > 1,
      filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'sha' }, player, target),
      selectTarget: [1, Infinity],
      check: (card) => {
        const { player } = _status.event
        const victims = game.countPlayer(
          (seat) => player.canUse('sha', seat, false, false) && get.effect(seat, { name: 'sha' }, player, player) > 0,
        )
        return victims > 1 ? 8 - get.value(card) : 0
      },
      group: 'luanjian2',
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        effect: {
          player: (card, player) => {
            if (_status.currentPhase !== player || card.name !== 'sha' || player.countCards('h', 'sha') > 1 || player.needsToDiscard())
              return
            if (game.countPlayer((seat) => get.attitude(player, seat) < 0 && player.canUse('sha', seat, false, false)) > 1)
              return 'zeroplayertarget'
          },
        },
      },
    },
    luanjian2: {
      trigger: { source: 'damageBegin' },
      silent: true,
      filter: (event) => event.card?.name === 'sha' && event.getParent().skill === 'luanjian',
      content: [
        ({ trigger }) => {
          if (Math.random() < 0.5) trigger.num++
        },
      ],
    },
    ctianfu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', 'shan') > 0,
      filterCard: { name: 'shan' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('ctianfu2'),
      discard: false,
      lose: false,
      prepare: 'give',
      check: (card) => (_status.event.player.hp >= 3 ? 8 : 7) - get.value(card),
      content: [
        ({ player, target, cards }) => {
          target.storage.ctianfu3 = player
          target.stash('ctianfu2', cards)
          target.addSkill('ctianfu2')
        },
      ],
      ai: {
        order: 2,
        expose: 0.2,
        result: {
          target: (player, target) => (get.attitude(player, target) >= 0 ? 0 : get.damageEffect(target, player, target, 'thunder')),
        },
      },
    },
    ctianfu2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      content: [
        ({ player }) => {
          const caster: Player = player.storage.ctianfu3
          // Removes the charm first, so that reactions to its damage cannot trigger it again.
          player.removeSkill('ctianfu2')
          if (!caster.isAlive()) return player.damage('nosource')
          caster.line(player, 'thunder')
          player.damage(caster)
        },
        ({ player }) => player.randomDiscard(),
      ],
      onremove: ['ctianfu3'],
      group: 'ctianfu3',
      mark: 'card',
      intro: { content: 'cards' },
    },
    ctianfu3: { trigger: { player: 'dieBegin' }, silent: true, content: [({ player }) => player.removeSkill('ctianfu2')] },
  },
  texts: {
    pal_changqing: '长卿',
    luanjian: '乱剑',
    luanjian_info:
      '出牌阶段，你可以将两张【杀】当一张无距离限制、可指定任意名目标的【杀】使用，此【杀】每次造成伤害时有一半的概率令伤害+1。',
    ctianfu: '天符',
    ctianfu_info:
      '出牌阶段限一次，你可以将一张【闪】置于一名其他角色的武将牌上。其下一次造成伤害后，移去此牌，受到你造成的1点伤害并随机弃置一张牌。',
    ctianfu2: '天符',
    ctianfu3: '天符',
  },
}
