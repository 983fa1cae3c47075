export const swd_ziqiao: Character = {
  entry: ['female', 'shu', 3, ['guaili', 'fuyan']],
  intro: '商王室的小公主，个子娇小，却天生一身怪力，抡起巨斧毫不费劲。她贪吃爱笑，是旅途中的开心果。',
  skills: {
    guaili: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && event.notLink(),
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.addSkill('guaili2')
        },
      ],
    },
    guaili2: {
      trigger: { source: 'damageEnd' },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          player.removeSkill('guaili2')
          player.chooseToDiscard(2, true)
        },
      ],
    },
    fuyan: {
      trigger: { player: 'damageEnd' },
      direct: true,
      among: () => game.filterPlayer((seat) => !seat.hujia),
      filter: ({ num }) => num > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              if (get.attitude(player, target) <= 0) return 0
              return Math.min(1, -get.damageEffect(target, target, player) + (target === player ? 2 : 0) + (target.hp === 1 ? 2 : 0))
            },
          }),
        ({ target }) => target.changeHujia(),
      ],
      ai: {
        expose: 0.2,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage')) return player.hasSkillTag('jueqing', false, target) ? [1, -2] : 0.7
          },
        },
      },
    },
  },
  texts: {
    swd_ziqiao: '子巧',
    guaili: '怪力',
    guaili_info: '锁定技，你的【杀】造成的伤害+1；造成此伤害后，你须弃置两张手牌。',
    fuyan: '覆岩',
    fuyan_info: '每当你受到伤害后，你可以令一名没有护甲的角色获得1点护甲。',
  },
}
