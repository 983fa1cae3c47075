import { mechanismCard } from '../../mechanism.ts'

export const jiguanyaoshu: CardFile = {
  kind: {
    ...mechanismCard,
    range: { global: 1 },
    filterTarget: (_card, _player, target) => !target.isMin() && !target.hasSkill('jiguanyaoshu_skill'),
    content: [
      ({ target }) => {
        target.equipNew(get.inpile('equip'))
        target.addSkill('jiguanyaoshu_skill')
        game.delay()
      },
    ],
    ai: { value: [5, 1], order: 10.1, wuxie: () => 0, result: { target: (_player, target) => 1 / (1 + target.countCards('e')) } },
  },
  skills: {
    jiguanyaoshu_skill: {
      trigger: { player: 'loseEnd' },
      forced: true,
      filter: ({ cards }, player) => _status.currentPhase !== player && cards.some((card) => card.original === 'e'),
      content: [
        ({ player, trigger }) => {
          const parts = get.typeCard('hslingjian', (name) => get.mode() !== 'stone' || name !== 'hslingjian_jinjilengdong')
          player.gainNew(parts.randomGets(trigger.cards.filter((card) => card.original === 'e').length))
        },
      ],
    },
  },
  texts: {
    jiguanyaoshu: '机关要术',
    jiguanyaoshu_info:
      '出牌阶段，对距离1以内的一名角色使用。其随机装备一张装备牌并获得技能〖巧匠〗（每当你于回合外失去装备区里的牌，你获得一张随机零件）。',
    jiguanyaoshu_skill: '巧匠',
    jiguanyaoshu_skill_info: '每当你于回合外失去装备区里的牌，你获得一张随机零件。',
  },
}
