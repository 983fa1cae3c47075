export const re_guanyu: Character = {
  entry: ['male', 'shu', 4, ['wusheng', 'yijue']],
  skills: {
    yijue: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target).set('small', true),
        ({ event, player, target, result }) => {
          if (result.bool) {
            if (!target.hasSkill('fengyin')) target.addTempSkill('fengyin')
            target.addTempSkill('yijue2')
            event.finish()
          } else if (target.isDamaged()) player.chooseBool('是否让目标回复一点体力？', get.recoverEffect(target, player, player) > 0)
          else event.finish()
        },
        ({ target, result }) => {
          if (result.bool) target.recover()
        },
      ],
      ai: {
        order: 9,
        result: {
          target: (player, target) => {
            const isSpare = (card: Card): boolean => card.number >= 9 && get.value(card) < 7
            if (player.countCards('h') < 3 || !player.countCards('h', isSpare)) return 0
            if (target.countCards('h') > target.hp + 1 && get.recoverEffect(target) > 0) return 1
            const attacks = player.countCards('h', 'sha') || player.countCards('he', { color: 'red' })
            return attacks && player.canUse('sha', target) ? -2 : -0.5
          },
        },
      },
    },
    yijue2: { inherit: 'nocards' },
  },
  texts: {
    re_guanyu: '界关羽',
    yijue: '义绝',
    yijue_info:
      '出牌阶段限一次，你可以与一名其他角色拼点：若你赢，直到回合结束，其非锁定技失效，且不能使用或打出牌；若你没赢，你可以令其回复1点体力。',
    yijue2: '义绝',
  },
}
