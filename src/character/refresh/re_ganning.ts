export const re_ganning: Character = {
  entry: ['male', 'wu', 4, ['qixi', 'fenwei']],
  skills: {
    fenwei: {
      audio: 2,
      unique: true,
      limited: true,
      trigger: { global: 'useCard' },
      priority: 5,
      direct: true,
      filter: ({ card, targets, finished }, player) =>
        !finished && !player.storage.fenwei && get.type(card) === 'trick' && !get.info(card).multitarget && targets.length >= 2,
      content: [
        ({ player, trigger }) => {
          const { targets } = trigger
          const seats = game.countPlayer()
          player
            .askTarget({
              among: targets.slice(),
              count: [1, targets.length],
              ai: (target, player) => {
                const { card, player: user } = _status.event.getTrigger()
                return _status.event.$worthIt ? -get.effect(target, card, user, player) : -1
              },
            })
            .set('$worthIt', game.phaseNumber > 2 * seats && targets.length >= seats - 1)
        },
        ({ player, trigger, targets }) => {
          player.awakenSkill('fenwei')
          trigger.targets.removeArray(targets)
          game.delay()
        },
      ],
    },
  },
  texts: {
    re_ganning: '界甘宁',
    fenwei: '奋威',
    fenwei_info: '限定技，当一张普通锦囊牌指定至少两个目标时，你可以令此牌对其中任意名目标角色无效。',
  },
}
