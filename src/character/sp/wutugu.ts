export const wutugu: Character = {
  entry: ['male', 'qun', 15, ['ranshang', 'hanyong']],
  intro: '演义中南蛮乌戈国的国主，身长丈二，不食五谷，遍体生鳞。麾下三万藤甲兵刀箭不入，助孟获连败蜀军，终被诸葛亮诱入盘蛇谷，尽数烧死。',
  skills: {
    ranshang: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      forced: true,
      init: (player) => void (player.storage.ranshang ??= 0),
      filter: ({ nature }) => nature === 'fire',
      content: [({ player }) => player.changeMarks('ranshang')],
      intro: { content: 'mark' },
      group: 'ranshang2',
      ai: {
        effect: {
          target: (card, player, _target, current) => {
            if (
              card.name === 'sha' ? card.nature === 'fire' || player.hasSkill('zhuque_skill') : current < 0 && get.tag(card, 'fireDamage')
            )
              return 2
          },
        },
      },
    },
    ranshang2: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.storage.ranshang > 0,
      content: [({ player }) => player.loseHp(player.storage.ranshang)],
    },
    hanyong: {
      trigger: { player: 'useCard' },
      filter: ({ card }, player) => game.roundNumber > player.hp && ['nanman', 'wanjian'].includes(card.name),
      content: [
        ({ player, trigger }) => {
          trigger.$hanyong = true
          player.addTempSkill('hanyong3')
        },
      ],
    },
    hanyong3: {
      audio: false,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.getParent(2).$hanyong,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    wutugu: '兀突骨',
    ranshang: '燃殇',
    ranshang_info: '锁定技，当你受到火焰伤害后，你获得一枚“燃”标记；结束阶段，你失去X点体力（X为“燃”的数量）。',
    ranshang2: '燃殇',
    hanyong: '悍勇',
    hanyong_info: '当你使用【南蛮入侵】或【万箭齐发】时，若你的体力值小于游戏轮数，你可以令此牌造成的伤害+1。',
  },
}
