export const zhangchunhua: Character = {
  entry: ['female', 'wei', 3, ['jueqing', 'shangshi']],
  pairs: ['simayi'],
  intro:
    '河内平皋人，司马懿之妻，司马师、司马昭之母，智识过人。司马懿装病拒绝曹操征召，被婢女撞见，她亲手杀婢灭口，自己下厨。晚年失宠，后追尊为宣穆皇后。',
  skills: {
    jueqing: {
      audio: 2,
      trigger: { source: 'damageBefore' },
      forced: true,
      priority: 16,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          // 酒 and 裸衣 would have increased the cancelled damage.
          const bonus = trigger.card?.name === 'sha' ? ['jiu', 'luoyi2', 'reluoyi2'].filter((skill) => player.hasSkill(skill)).length : 0
          trigger.player.loseHp(trigger.num + bonus)
        },
      ],
      ai: { jueqing: true },
    },
    shangshi: {
      audio: 2,
      trigger: { player: ['loseEnd', 'changeHp'] },
      forced: true,
      $countMissingCards: (player: Player) => Math.min(3, player.maxHp - player.hp) - player.countCards('h'),
      filter: (_event, player) => lib.skill.shangshi.$countMissingCards(player) > 0,
      content: [({ player }) => player.draw(lib.skill.shangshi.$countMissingCards(player))],
      ai: { noh: true, skillTagFilter: (player) => player.maxHp - player.hp >= player.countCards('h') },
    },
  },
  texts: {
    zhangchunhua: '张春华',
    jueqing: '绝情',
    jueqing_info: '锁定技，你即将造成的伤害均视为失去体力。',
    shangshi: '伤逝',
    shangshi_info: '锁定技，当你的手牌数小于X时，你将手牌摸至X张（X为你已损失的体力值且至多为3）。',
  },
}
