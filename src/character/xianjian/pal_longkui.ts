export const pal_longkui: Character = {
  entry: ['female', 'qun', 3, ['fenxing', 'diewu', 'lingyu']],
  intro: '古姜国的公主，国破时投身铸剑炉，魂魄在魔剑中等待兄长千年。蓝衣时柔弱温婉，红衣时凌厉果决，两副心性同守一个执念。',
  skills: {
    fenxing: {
      unique: true,
      forceunique: true,
      derivation: ['diesha', 'guijiang'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      // Stores the random number, because the filter may run more than once per turn.
      filter: (event) => (event.$fenxing ??= Math.random()) < 0.5,
      content: [
        ({ player }) => {
          const isGhost = (player.storage.fenxing = !player.storage.fenxing)
          const [gentle, fierce] = [
            ['diewu', 'lingyu'],
            ['guijiang', 'diesha'],
          ]
          player.removeSkill(isGhost ? gentle : fierce)
          player.addSkill(isGhost ? fierce : gentle)
          player.setAvatar('pal_longkui', isGhost ? 'pal_longkuigui' : 'pal_longkui')
        },
      ],
    },
    diewu: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      lose: false,
      prepare: 'give',
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          if (player.hasSkill('diewu2')) return
          player.draw()
          player.addTempSkill('diewu2')
        },
      ],
      ai: { order: 2, expose: 0.2, result: { target: (player) => (player.hasSkill('diewu2') ? 0 : 1) } },
    },
    diewu2: {},
    lingyu: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.isDamaged()),
      content: [
        ({ player }) =>
          player.askTarget({
            prompt: '灵愈：令一名其他角色回复一点体力',
            filter: (_card, player, target) => target !== player && target.isDamaged(),
            ai: (target, player) => get.recoverEffect(target, player, player),
          }),
        ({ target }) => target.recover(),
      ],
      ai: { threaten: 1.5, expose: 0.2 },
    },
    diesha: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ card, player: hurt, _notrigger }) => card?.name === 'sha' && hurt.isAlive() && !_notrigger.includes(hurt),
      content: [
        ({ player, trigger }) => {
          trigger.player.loseHp()
          player.recover()
        },
      ],
      ai: { threaten: 1.5 },
    },
    guijiang: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hasCard({ color: 'black' }),
      filterCard: { color: 'black' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('guijiang2'),
      check: (card) => 5 - get.value(card),
      content: [
        ({ player, target }) => {
          target.storage.guijiang2 = player
          target.addSkill('guijiang2')
        },
      ],
      ai: { order: 4, threaten: 1.2, expose: 0.2, result: { target: (_player, { hp }) => (hp <= 2 ? -1 / Math.max(1, hp) : 0) } },
    },
    guijiang2: {
      trigger: { global: ['dieBegin', 'phaseBegin'] },
      silent: true,
      filter: (event, player) => event.player === player.storage.guijiang2,
      content: [({ player }) => player.removeSkill('guijiang2')],
      mod: { targetEnabled: (card) => (get.tag(card, 'recover') ? false : undefined) },
      global: 'guijiang3',
      mark: true,
      intro: { content: '不能成为回复牌的目标' },
    },
    guijiang3: { mod: { cardSavable: () => (_status.event.dying?.hasSkill('guijiang2') ? false : undefined) } },
  },
  texts: {
    pal_longkui: '龙葵',
    fenxing: '分形',
    fenxing_info: '锁定技，准备阶段，你有一半的概率变换形态：将【蝶舞】和【灵愈】换成【鬼降】和【叠杀】，或者换回。',
    diewu: '蝶舞',
    diewu_info: '出牌阶段，你可以将一张【杀】交给一名其他角色；每回合首次如此做时，你摸一张牌。',
    lingyu: '灵愈',
    lingyu_info: '结束阶段，你可以令一名其他角色回复1点体力。',
    diesha: '叠杀',
    diesha_info: '锁定技，当你使用【杀】造成伤害后，受伤的角色失去1点体力，你回复1点体力。',
    guijiang: '鬼降',
    guijiang_info: '出牌阶段限一次，你可以弃置一张黑色手牌，令一名其他角色不能成为回复牌的目标、濒死时不能被牌救回，直到你的下个回合开始。',
    guijiang2: '鬼降',
  },
}
