export const jsp_guanyu: Character = {
  entry: ['male', 'wei', 4, ['wusheng', 'danji']],
  skills: {
    danji: {
      skillAnimation: true,
      derivation: ['mashu', 'nuzhan'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.danji && player.countCards('h') > player.hp,
      content: [
        ({ player }) => {
          player.storage.danji = true
          player.loseMaxHp()
          player.addSkill(['mashu', 'nuzhan'])
          player.awakenSkill('danji')
        },
      ],
    },
    nuzhan: {
      trigger: { player: 'useCard' },
      forced: true,
      group: 'nuzhan2',
      $isShaOf: ({ card, cards }: GameEvent, type: string): boolean =>
        card?.name === 'sha' && cards?.length === 1 && get.type(cards[0], 'trick') === type,
      filter: (event) => lib.skill.nuzhan.$isShaOf(event, 'trick'),
      content: [({ player }) => player.refundCard('sha')],
    },
    nuzhan2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => lib.skill.nuzhan.$isShaOf(event, 'equip'),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    jsp_guanyu: 'sp关羽',
    danji: '单骑',
    danji_info: '觉醒技，准备阶段，若你的手牌数大于体力值，你减1点体力上限，然后获得技能【马术】和【怒斩】。',
    nuzhan: '怒斩',
    nuzhan_info: '锁定技，你用一张锦囊牌转化的【杀】不计入使用次数；你用一张装备牌转化的【杀】伤害+1。',
    nuzhan2: '怒斩',
  },
}
