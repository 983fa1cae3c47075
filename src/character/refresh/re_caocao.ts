export const re_caocao: Character = {
  entry: ['male', 'wei', 4, ['hujia', 'rejianxiong'], ['zhu']],
  skills: {
    rejianxiong: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      content: [
        ({ player, trigger: { cards } }) => {
          const takes = get.itemtype(cards) === 'cards' && get.position(cards[0]) === 'd'
          const isAttack = takes && cards.length === 1 && cards[0].name === 'sha'
          const options = takes ? ['rejianxiong_mopai', 'rejianxiong_napai', 'cancel2'] : ['rejianxiong_mopai', 'cancel2']
          player.chooseControl(options, takes && !isAttack ? 1 : 0).set('prompt', get.prompt('rejianxiong'))
        },
        ({ player, trigger, result: { control } }) => {
          if (control === 'cancel2') return
          player.logSkill('rejianxiong')
          if (control === 'rejianxiong_napai') player.gain(trigger.cards, 'gain2')
          else player.draw()
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1]
            if (get.tag(card, 'damage') && player !== target) return [1, 0.6]
          },
        },
      },
    },
  },
  texts: {
    re_caocao: '界曹操',
    rejianxiong: '奸雄',
    rejianxiong_info: '当你受到伤害后，你可以选择一项：获得对你造成伤害的牌，或摸一张牌。',
    rejianxiong_mopai: '摸牌',
    rejianxiong_napai: '拿牌',
  },
}
