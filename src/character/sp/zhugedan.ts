export const zhugedan: Character = {
  entry: ['male', 'wei', 4, ['gongao', 'juyi']],
  intro:
    '字公休，琅邪阳都人，诸葛亮的族弟，官至曹魏征东大将军。公元257年据寿春起兵反司马昭，次年城破被杀；麾下数百人宁死不降，都说“为诸葛公死，不恨”。',
  skills: {
    gongao: {
      audio: 2,
      unique: true,
      trigger: { global: 'dieAfter' },
      forced: true,
      content: [({ player }) => player.gainMaxHp(), ({ player }) => player.recover()],
      ai: { threaten: 1.5 },
    },
    juyi: {
      audio: true,
      unique: true,
      skillAnimation: true,
      derivation: ['benghuai', 'weizhong'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.maxHp > game.players.length && player.isDamaged(),
      content: [
        ({ player }) => {
          const lacking = player.maxHp - player.countCards('h')
          player.awakenSkill('juyi')
          if (lacking > 0) player.draw(lacking)
          player.addSkill(['benghuai', 'weizhong'])
        },
      ],
    },
    weizhong: {
      audio: true,
      trigger: { player: ['gainMaxHpEnd', 'loseMaxHpEnd'] },
      forced: true,
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    zhugedan: '诸葛诞',
    gongao: '功獒',
    gongao_info: '锁定技，一名角色死亡后，你加1点体力上限并回复1点体力。',
    juyi: '举义',
    juyi_info: '觉醒技，准备阶段，若你已受伤且体力上限大于存活角色数，你将手牌摸至体力上限，然后获得技能【崩坏】和【威重】。',
    weizhong: '威重',
    weizhong_info: '锁定技，当你的体力上限增加或减少后，你摸一张牌。',
  },
}
