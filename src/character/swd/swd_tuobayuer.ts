export const swd_tuobayuer: Character = {
  entry: ['female', 'shu', 4, ['liuhong', 'poyue', 'niepan']],
  intro: '北方拓跋部的公主，红衣快刀，敢爱敢恨。为夺回族中的神鼎只身南下，与陈靖仇从冤家变成了生死之交。',
  skills: {
    liuhong: {
      trigger: { player: 'useCard' },
      frequent: true,
      filter: ({ card }) => card.name === 'sha',
      content: [({ player }) => player.draw()],
    },
    poyue: {
      alter: true,
      trigger: { player: 'useCard' },
      forced: true,
      group: 'poyue2',
      filter: ({ card }) => !get.is.altered('poyue') && card.name === 'sha' && get.color(card) === 'red',
      content: [({ player }) => player.refundCard('sha')],
      mod: {
        targetInRange: (card) => {
          if (card.name === 'sha' && get.color(card) === 'black') return true
        },
        cardUsable: (card) => {
          if (!get.is.altered('poyue') && card.name === 'sha' && get.color(card) === 'red') return Infinity
        },
      },
    },
    poyue2: {
      trigger: { player: 'shaBegin' },
      forced: true,
      popup: false,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
  },
  texts: {
    swd_tuobayuer: '拓跋玉儿',
    liuhong: '流虹',
    liuhong_info: '每当你使用【杀】时，你可以摸一张牌。',
    poyue: '破月',
    poyue_info: '锁定技，你的黑色【杀】无距离限制；你的红色【杀】不可闪避，且不受也不计入次数限制。',
    poyue_info_alter: '锁定技，你的黑色【杀】无距离限制，你的红色【杀】不可闪避。',
  },
}
