export const hs_yashaji: Character = {
  entry: ['male', 'qun', 4, ['ysjqisha']],
  skills: {
    ysjqisha: {
      trigger: { source: 'damageEnd', player: 'damageEnd' },
      forced: true,
      filter: (event, player) =>
        !event._notrigger.includes(event.player) &&
        event.source !== event.player &&
        (event.source === player ? event.player : event.source)?.isIn(),
      content: [
        ({ player, trigger }) => {
          const cursed = trigger.source === player ? trigger.player : trigger.source
          const curses = Object.keys(lib.skill.ysjqisha.subSkill!)
            .map((key) => 'ysjqisha_' + key)
            .filter((curse) => !cursed.hasSkill(curse))
          if (curses.length) cursed.addTempSkill(curses.randomGet(), { player: 'phaseAfter' })
        },
      ],
      subSkill: {
        ju: {
          mark: true,
          intro: { content: '锁定技，每当你使用一张牌，需弃置一张牌' },
          trigger: { player: 'useCard' },
          forced: true,
          filter: (_event, player) => player.countCards('he') > 0,
          content: [
            ({ player }) => {
              game.delay(0.5)
              player.chooseToDiscard('he', true)
            },
          ],
        },
        kuang: {
          mark: true,
          intro: { content: '锁定技，每当你使用一张牌指定惟一目标，有50%的机率指定错误的目标' },
          trigger: { player: 'useCard' },
          forced: true,
          filter: (event) => !event.finished && event.getRand() < 0.5 && event.targets.length === 1 && event.otherTargets().length > 0,
          content: [
            () => game.delay(),
            ({ player, trigger }) => {
              const wrong = trigger.otherTargets().randomGet()
              if (!wrong) return
              trigger.targets[0] = wrong
              player.line(wrong, 'green')
            },
          ],
        },
        nu: {
          mark: true,
          intro: { content: '锁定技，你使用的卡牌造成的伤害+1；每当你使用一张牌，有65%的机率失效' },
          trigger: { source: 'damageBegin', player: 'useCardToBefore' },
          forced: true,
          filter: (event, player, name) => {
            if (name === 'damageBegin') return event.card && event.notLink()
            return !event.finished && !(event.multitarget && event.targets.includes(player)) && event.getRand() < 0.65
          },
          content: [
            ({ event, trigger }) => {
              if (event.triggername === 'damageBegin') trigger.num++
              else trigger.cancel()
            },
          ],
        },
        yi: {
          mark: true,
          intro: { content: '锁定技，你不能成为非敌方角色的卡牌目标' },
          mod: { targetEnabled: (_card, player, target) => (target.isEnemiesOf(player) ? undefined : false) },
        },
        wang: {
          mark: true,
          intro: { content: '锁定技，你的摸牌数始终-1' },
          trigger: { player: 'drawBegin' },
          forced: true,
          priority: 5,
          filter: ({ num }) => num > 0,
          content: [({ trigger }) => void trigger.num--],
        },
        hen: {
          mark: true,
          intro: { content: '锁定技，每当一名敌方角色回复一点体力，你失去一点体力' },
          trigger: { global: 'recoverAfter' },
          forced: true,
          filter: (event, player) => event.player.isEnemiesOf(player),
          content: [({ player }) => player.loseHp()],
        },
        ao: { mark: true, intro: { content: '锁定技，你的手牌上限-2' }, mod: { maxHandcard: (_player, limit) => limit - 2 } },
      },
      ai: { threaten: 0.8, maixie_defend: true },
    },
  },
  texts: {
    hs_yashaji: '亚煞极',
    ysjqisha: '七煞',
    ysjqisha_info: '锁定技，当你对其他角色造成伤害或受到其他角色造成的伤害后，对方随机获得一种负面状态，直到其下个回合结束。',
    ysjqisha_ju: '惧之煞',
    ysjqisha_kuang: '狂之煞',
    ysjqisha_nu: '怒之煞',
    ysjqisha_yi: '疑之煞',
    ysjqisha_wang: '惘之煞',
    ysjqisha_hen: '恨之煞',
    ysjqisha_ao: '傲之煞',
  },
}
