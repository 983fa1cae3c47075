export const jiangwei: Character = {
  entry: ['male', 'shu', 4, ['tiaoxin', 'zhiji']],
  intro:
    '字伯约，天水冀县人。诸葛亮首次北伐时归汉，诸葛亮赞其“凉州上士”，倾囊相授。继承遗志，九度北伐中原。蜀汉亡后诈降钟会，密谋复国，事败被杀，一腔热血终付东流。',
  skills: {
    tiaoxin: {
      audio: 4,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target.countCards('he') > 0 && target.canUse('sha', player),
      content: [
        ({ player, target }) =>
          target.chooseToUse({ name: 'sha' }, `挑衅：对${get.translation(player)}使用一张杀，或令其弃置你的一张牌`, player, -1),
        ({ player, target, result }) => {
          if (!result.bool && target.countCards('he')) player.discardPlayerCard(target, 'he', true)
        },
      ],
      ai: {
        order: 4,
        expose: 0.2,
        threaten: 1.1,
        result: {
          target: -1,
          player: (player, target) => {
            const hand = target.countCards('h')
            if (hand < 2) return hand * -0.1
            if (player.hp <= 2) return -2
            return player.countCards('h', 'shan') ? -0.5 : -1
          },
        },
      },
    },
    zhiji: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: 'guanxing',
      trigger: { player: 'phaseBeginStart' },
      forced: true,
      priority: -10,
      filter: (_event, player) => !player.storage.zhiji && !player.countCards('h'),
      content: [
        ({ player }) => {
          player.awakenSkill('zhiji')
          player.chooseControl('zhiji_recover', 'zhiji_draw', player.hp >= 2 ? 1 : 0)
        },
        ({ player, result }) => {
          if (result.control === 'zhiji_draw') player.draw(2)
          else player.recover()
          player.loseMaxHp()
          player.storage.zhiji = true
          player.addSkill('guanxing')
        },
      ],
    },
  },
  texts: {
    jiangwei: '姜维',
    tiaoxin: '挑衅',
    tiaoxin_info: '出牌阶段限一次，你可以令一名能对你使用【杀】的角色选择一项：对你使用一张【杀】；或令你弃置其一张牌。',
    zhiji: '志继',
    zhiji_info: '觉醒技，准备阶段，若你没有手牌，你选择回复1点体力或摸两张牌，然后减1点体力上限并获得技能【观星】。',
    zhiji_draw: '摸牌',
    zhiji_recover: '回血',
  },
}
