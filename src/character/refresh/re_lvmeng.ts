export const re_lvmeng: Character = {
  entry: ['male', 'wu', 4, ['keji', 'qinxue']],
  skills: {
    qinxue: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: 'gongxin',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => {
        const needed = game.players.length + game.dead.length >= 7 ? 2 : 3
        return !player.storage.qinxue && player.countCards('h') >= player.hp + needed
      },
      content: [
        ({ player }) => {
          player.storage.qinxue = true
          player.loseMaxHp()
          player.addSkill('gongxin')
          player.awakenSkill('qinxue')
        },
      ],
    },
  },
  texts: {
    re_lvmeng: '界吕蒙',
    qinxue: '勤学',
    qinxue_info: '觉醒技，准备阶段，若你的手牌数比体力值多三张或更多（游戏人数不少于7时改为两张），你减1点体力上限，然后获得技能【攻心】。',
  },
}
