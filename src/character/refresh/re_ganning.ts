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
            .chooseTarget(get.prompt('fenwei'), [1, targets.length], (_card: CardLike, _player: Player, target: Player) =>
              _status.event.$aimedAt.includes(target),
            )
            .set('$aimedAt', targets)
            .set('$worthIt', game.phaseNumber > 2 * seats && targets.length >= seats - 1)
            .set('ai', (target: Player) => {
              const { player, $worthIt } = _status.event
              const use = _status.event.getTrigger()
              return $worthIt ? -get.effect(target, use.card, use.player, player) : -1
            })
        },
        ({ event, player, trigger, result }) => {
          if (!result.bool) return event.finish()
          player.awakenSkill('fenwei')
          player.logSkill('fenwei', result.targets)
          trigger.targets.removeArray(result.targets)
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
