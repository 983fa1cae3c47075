export const swd_shaowei: Character = {
  entry: ['female', 'shu', 3, ['jianji', 'huangyu']],
  intro: '以星为名的神射少女，传说身负凤凰的血脉。她随手取来什么都能当箭射出，羽翼一振便是漫天烈火。',
  skills: {
    jianji: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { type: 'equip' },
      lose: false,
      prepare: 'throw',
      delay: false,
      line: 'fire',
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0 && lib.filter.cardEnabled({ name: 'sha' }, player),
      filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'sha' }, player, target),
      check: (card) => (_status.event.player.countCards('he', { subtype: get.subtype(card)! }) > 1 ? 11 : 6) - get.equipValue(card),
      /** Stands for the attack of 箭疾 when the AI evaluates the skill. Like the real attack, it ignores armour. */
      $arrow: { name: 'sha' },
      content: [
        ({ player, cards }) => {
          player.addAdditionalSkill('jianji', 'unequip')
          player.stash('jianji', cards)
          player.draw()
        },
        ({ player, target }) => {
          player.useCard({ name: 'sha' }, player.unstash('jianji'), target, false).animate = false
        },
        ({ player }) => player.removeAdditionalSkill('jianji'),
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        threaten: 1.3,
        unequip: true,
        skillTagFilter: (_player, _tag, arg) => arg?.card === lib.skill.jianji.$arrow,
        result: { target: (player, target) => get.effect(target, lib.skill.jianji.$arrow, player, target) },
        effect: {
          player: (card, player) => {
            if (_status.currentPhase !== player || get.type(card) !== 'equip') return
            if (player.getEquip(get.subtype(card)) && lib.filter.filterCard({ name: 'sha' }, player)) return 0
          },
        },
      },
    },
    huangyu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'red' },
      selectCard: 2,
      viewAs: { name: 'chiyuxi', nature: 'fire' },
      viewAsFilter: (player) => player.countCards('he', { color: 'red' }) > 1,
      check: (card) => {
        const { player } = _status.event
        const isArrow = player.hasSkill('jianji') && get.type(card) === 'equip' && lib.filter.filterCard({ name: 'sha' }, player)
        return isArrow ? 0 : 6 - get.value(card)
      },
      ai: { order: 8, expose: 0.2, threaten: 1.2 },
    },
  },
  texts: {
    swd_shaowei: '少微',
    jianji: '箭疾',
    jianji_info: '出牌阶段限一次，你可以将一张装备牌当【杀】使用并摸一张牌；此【杀】无视距离和防具，且不计入次数限制。',
    huangyu: '凰羽',
    huangyu_info: '出牌阶段限一次，你可以将两张红色牌当【炽羽袭】使用。',
  },
}
