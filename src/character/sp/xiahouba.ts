export const xiahouba: Character = {
  entry: ['male', 'shu', 4, ['baobian']],
  intro: '字仲权，夏侯渊次子。父亲死于定军山，他立志报仇，久镇陇西。司马懿诛曹爽后，他惧祸投奔蜀汉，官至车骑将军，屡随姜维北伐。',
  skills: {
    baobian: {
      unique: true,
      derivation: ['tiaoxin', 'paoxiao', 'xinshensu'],
      trigger: { player: ['phaseBefore', 'changeHp'] },
      forced: true,
      popup: false,
      content: [
        ({ player }) => player.addAdditionalSkill('baobian', ['tiaoxin', 'paoxiao', 'xinshensu'].slice(0, Math.max(0, 4 - player.hp))),
      ],
      ai: {
        maixie: true,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && target.hp >= 4 && target.hasFriend()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
  },
  texts: {
    xiahouba: '夏侯霸',
    baobian: '豹变',
    baobian_info: '锁定技，若你的体力值不大于3，你拥有技能【挑衅】；不大于2，你拥有技能【咆哮】；不大于1，你拥有技能【神速】。',
  },
}
