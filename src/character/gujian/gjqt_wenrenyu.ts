export const gjqt_wenrenyu: Character = {
  entry: ['female', 'shu', 4, ['chizhen', 'dangping']],
  intro: '百草谷天罡中的少女，自幼在军中长大，一杆长枪使得干净利落。她为查访师父的下落出谷，行事果决，重信守诺，遇到危险总是站在同伴身前。',
  skills: {
    chizhen: {
      trigger: { player: 'phaseUseBegin' },
      frequent: true,
      content: [
        ({ player }) => {
          const count = Math.max(1, player.maxHp - player.hp)
          player.draw(count)
          player.chooseToDiscard('he', count, true).orEnd()
        },
        ({ player, result }) => {
          if (result.cards.some((card) => card.name === 'sha'))
            player.askUse({ name: 'juedou' }, { prompt: '是否视为使用一张决斗？', skill: false, counted: true })
        },
      ],
      ai: { threaten: (_player, target) => Math.sqrt(Math.max(1, target.maxHp - target.hp)) },
    },
  },
  texts: {
    gjqt_wenrenyu: '闻人羽',
    chizhen: '驰阵',
    chizhen_info: '出牌阶段开始时，你可以摸X张牌并弃置X张牌（X为你已损失的体力值且至少为1）；若弃置了【杀】，你可以视为使用一张【决斗】。',
  },
}
