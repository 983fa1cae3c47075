export const hs_sthrall: Character = {
  entry: ['male', 'wu', 4, ['tuteng', 'guozai', 'zuling']],
  intro: '在人类的牢笼里长大的兽人，后来成了部族的大酋长。他重新听见了元素的声音，也让族人找回了自己。',
  pairs: ['hs_totemic', 'hs_alakir', 'hs_neptulon', 'hs_yngvar'],
  skills: {
    tuteng: {
      unique: true,
      enable: 'phaseUse',
      usable: 1,
      direct: true,
      delay: 0,
      group: 'tuteng_lose',
      $basicTotems: ['tuteng1', 'tuteng2', 'tuteng3', 'tuteng4'],
      $allTotems: ['tuteng1', 'tuteng2', 'tuteng3', 'tuteng4', 'tuteng5', 'tuteng6', 'tuteng7', 'tuteng8'],
      /** Totems lent by other skills do not count. */
      $listOwnTotems: (player: Player) => lib.skill.tuteng.$allTotems.filter((totem: string) => player.skills.includes(totem)),
      $listMissingTotems: (player: Player) => lib.skill.tuteng.$basicTotems.filter((totem: string) => !player.skills.includes(totem)),
      filter: (_event, player) => lib.skill.tuteng.$basicTotems.some((totem: string) => !player.hasSkill(totem)),
      content: [
        ({ event, player }) => {
          const missing: string[] = lib.skill.tuteng.$listMissingTotems(player)
          if (!player.storage.tuteng_awake || missing.length < 2) return void (event.$totem = missing.randomGet())
          const best =
            player.isDamaged() && missing.includes('tuteng1') ? 'tuteng1' : missing.filter((totem) => totem !== 'tuteng1').randomGet()
          player
            .chooseVCardButton(missing, '选择一个图腾', true, 'notype')
            .set('$best', best)
            .set('ai', ({ link }) => Number(link[2] === _status.event.$best))
        },
        ({ event, player, result }) => {
          player.addSkill(event.$totem ?? result.links[0][2])
          game.delay()
        },
      ],
      ai: {
        order: 11,
        result: { player: 1 },
        threaten: 2,
        effect: {
          target: (card, player, target) => (get.tag(card, 'damage') && !player.hasSkillTag('jueqing', false, target) ? 1.2 : undefined),
        },
      },
    },
    tuteng_lose: {
      trigger: { player: 'damageEnd' },
      forced: true,
      popup: false,
      filter: (_event, player) => lib.skill.tuteng.$listOwnTotems(player).length > 0,
      content: [({ player }) => player.removeSkill(lib.skill.tuteng.$listOwnTotems(player).randomGet())],
    },
    zuling: {
      unique: true,
      skillAnimation: 'epic',
      animationColor: 'thunder',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.tuteng_awake && lib.skill.tuteng.$listOwnTotems(player).length >= 2,
      content: [
        ({ player }) => {
          player.storage.tuteng_awake = true
          player.loseMaxHp()
          player.awakenSkill('zuling')
        },
      ],
    },
    guozai: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      $getHandSize: () => (get.is.altered('guozai') ? 3 : 4),
      filter: (_event, player) => player.countCards('h') < lib.skill.guozai.$getHandSize(),
      content: [
        ({ event, player }) => {
          const debt = event.name + '2'
          const count = lib.skill[event.name].$getHandSize() - player.countCards('h')
          if (count <= 0) return
          player.draw(count)
          player.storage[debt] = (player.storage[debt] ?? 0) + count
          player.addSkill(debt)
          player.markSkill(debt, true)
        },
      ],
      ai: { order: 1, result: { player: 1 } },
    },
    guozai2: {
      marktext: '载',
      intro: { content: '结束阶段需弃置&张牌' },
      onremove: true,
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      content: [
        ({ event, player }) => {
          player.chooseToDiscard('he', true, player.storage[event.name])
          player.removeSkill(event.name)
        },
      ],
    },
    tuteng_s: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      group: 'tuteng_lose',
      filter: (_event, player) => lib.skill.tuteng.$listMissingTotems(player).length > 0,
      content: [({ player }) => player.addSkill(lib.skill.tuteng.$listMissingTotems(player).randomGet())],
      ai: {
        threaten: 1.3,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage')) return player.hasSkillTag('jueqing', false, target) ? [1, 1] : 1.2
          },
        },
      },
    },
    tuteng_h: { mod: { maxHandcard: (_player, limit) => limit - 1 } },
  },
  texts: {
    hs_sthrall: '萨尔',
    tuteng: '图腾',
    tuteng_info: '出牌阶段限一次，你可以随机获得一个你没有的基础图腾（治疗、灼热、石爪、空气之怒）；当你受到伤害后，你随机失去一个图腾。',
    zuling: '祖灵',
    zuling_info: '觉醒技，准备阶段，若你拥有至少两个图腾，你减1点体力上限，此后你发动【图腾】时可以选择获得哪个图腾。',
    guozai: '过载',
    guozai_info: '出牌阶段限一次，你可以将手牌补至四张，并于此阶段结束时弃置等量的牌。',
    guozai_info_alter: '出牌阶段限一次，你可以将手牌补至三张，并于此阶段结束时弃置等量的牌。',
    guozai2: '过载',
  },
}
