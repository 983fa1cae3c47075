export const pal_jushifang: Character = {
  entry: ['male', 'shu', 3, ['yujia', 'xiepan', 'yanshi']],
  skills: {
    yujia: {
      trigger: { player: 'useCardAfter' },
      frequent: true,
      init: (player) => void (player.storage.yujia = 0),
      filter: ({ card }) => get.type(card) === 'equip' && lib.inpile.includes(card.name) && get.typeCard('jiguan').length > 0,
      content: [
        ({ player }) => {
          const names = get.typeCard('jiguan').randomGets(Math.max(1, player.storage.yujia))
          if (player.storage.yujia <= 1) return player.gainNew(names, 'draw')
          player.chooseNewCard(names, {
            forced: true,
            prompt: '御甲：选择一张机关牌获得之',
            ai: (name) => (name === 'jiguanyaoshu' && _status.event.player.hasSkill('jiguanyaoshu_skill') ? 0 : get.value({ name })),
          })
        },
      ],
      group: 'yujia_count',
      subSkill: {
        count: {
          trigger: { player: 'useCardAfter' },
          silent: true,
          filter: ({ card }) => get.type(card) === 'jiguan',
          content: [({ player }) => void player.storage.yujia++],
        },
      },
      ai: { reverseEquip: true, threaten: 1.5, effect: { target: (card) => (get.type(card) === 'equip' ? [1, 3] : undefined) } },
    },
    xiepan: {
      trigger: { player: 'loseEnd' },
      direct: true,
      filter: ({ cards }, player) =>
        cards.some((card) => card.original === 'h' && get.type(card) === 'basic') &&
        player.countCards('h') > 0 &&
        !player.hasCard({ type: 'basic' }),
      content: [
        ({ player }) => player.askDiscard({ worth: 8, prompt2: '弃置一张手牌并获一件随机装备' }),
        ({ player }) => player.gainNew(get.inpile('equip').randomGet(), 'draw'),
      ],
    },
    yanshi: {
      skillAnimation: true,
      trigger: { player: 'phaseAfter' },
      forced: true,
      init: (player) => void (player.storage.yanshi = 0),
      filter: (_event, player) => player.storage.yanshi === 4,
      content: [
        ({ player }) => {
          player.awakenSkill('yanshi')
          player.gainMaxHp()
        },
        ({ player }) => player.recover(),
        ({ player }) => {
          for (const slot of [1, 2, 3, 4, 5]) if (!player.getEquip(slot)) player.equipNew(get.inpile('equip' + slot))
        },
      ],
      group: 'yanshi_count',
      subSkill: {
        count: {
          trigger: { player: 'useCardAfter' },
          silent: true,
          filter: ({ card }, player) => get.type(card) === 'jiguan' && !player.hasSkill('yanshi2'),
          content: [
            ({ player }) => {
              player.storage.yanshi++
              if (player.hasSkill('yanshi')) player.markSkill('yanshi', true)
              player.addTempSkill('yanshi2')
            },
          ],
        },
      },
      intro: { content: '累计#个回合使用过机关牌' },
    },
    yanshi2: {},
  },
  texts: {
    pal_jushifang: '居十方',
    yujia: '御甲',
    yujia_info: '当你使用牌堆中原有的装备牌后，你可以从X张随机的机关牌中选择一张获得（X为你使用过的机关牌数，至少为1）。',
    xiepan: '械磐',
    xiepan_info: '当你失去手牌中最后的基本牌后，你可以弃置一张手牌，随机获得一张装备牌。',
    yanshi: '偃师',
    yanshi_info: '觉醒技，你的回合结束后，若你恰好累计在四个回合中使用过机关牌，你加1点体力上限，回复1点体力，并用随机装备填满装备区。',
  },
}
