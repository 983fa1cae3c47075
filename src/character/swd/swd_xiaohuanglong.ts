export const swd_xiaohuanglong: Character = {
  entry: ['male', 'wei', 3, ['yeying', 'juxi']],
  intro: '尚未长成的黄龙，顽皮好动，飞过时身后曳着一道金影。它一点点积聚天地的灵气，既能伤敌，也能救人。',
  skills: {
    yeying: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'qiankunbiao' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      check: (card) => 7 - get.value(card),
      ai: { threaten: 1.5 },
    },
    juxi: {
      enable: 'phaseUse',
      usable: 1,
      group: 'juxi_count',
      intro: { content: 'mark' },
      init: (player) => void (player.storage.juxi = 0),
      init2: (player) => {
        if (get.mode() === 'guozhan') player.logSkill('juxi')
      },
      filter: (_event, player) => player.storage.juxi >= game.players.length,
      filterTarget: true,
      content: [
        ({ event, player, target }) => {
          player.changeMarks('juxi', -game.players.length)
          if (!target.isDamaged()) {
            target.damage()
            return event.finish()
          }
          const name = get.translation(target)
          player
            .chooseControlList([`对${name}造成一点伤害`, `令${name}回复一点体力`], true)
            .set('choice', Number(get.attitude(player, target) > 0))
        },
        ({ target, result }) => (result.index ? target.recover() : target.damage()),
      ],
      subSkill: {
        count: {
          trigger: { global: 'discardAfter' },
          forced: true,
          popup: false,
          filter: (event) => event.player !== _status.currentPhase,
          content: [({ player }) => player.changeMarks('juxi')],
        },
      },
      ai: {
        order: 7,
        result: {
          target: (player, target) => {
            if (get.attitude(player, target) <= 0) return get.damageEffect(target, player, target)
            return target.isDamaged() ? get.recoverEffect(target, player, target) : 0
          },
        },
      },
    },
  },
  texts: {
    swd_xiaohuanglong: '小黄龙',
    yeying: '曳影',
    yeying_info: '出牌阶段限一次，你可以将一张黑色牌当【乾坤镖】使用。',
    juxi: '聚息',
    juxi_info:
      '每当一名角色于其回合外弃置牌后，你获得一枚聚息标记。出牌阶段限一次，你可以移去X枚标记（X为存活角色数），对一名角色造成1点伤害或令其回复1点体力。',
  },
}
