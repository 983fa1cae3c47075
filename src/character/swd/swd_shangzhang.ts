export const swd_shangzhang: Character = {
  entry: ['male', 'shu', 4, ['lianwu']],
  pairs: ['swd_situqiang'],
  intro: '飞羽十杰中最年少的一个，端蒙的弟弟，性情温厚。他双刃连舞，只盼着有一天能替姐姐分担重负。',
  skills: {
    lianwu: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ trigger }) => void (trigger.directHit = true)],
      mod: {
        selectTarget: ({ name }, _player, range) => {
          if (name === 'sha' && range[1] !== -1) range[1]++
        },
      },
    },
  },
  texts: {
    swd_shangzhang: '尚章',
    lianwu: '连舞',
    lianwu_info: '锁定技，你的【杀】可以额外指定一个目标；你的红色【杀】不可闪避。',
  },
}
