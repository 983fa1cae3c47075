export const swd_duanmeng: Character = {
  entry: ['female', 'shu', 4, ['xuanying', 'lieren']],
  pairs: ['swd_shangzhang'],
  intro: '飞羽中飞之部的首领，马家的遗女，双刃旋舞如影。她冷面好胜，一心要以战功洗雪家门的耻辱。',
  skills: {
    xuanying: {
      group: ['xuanying_sha', 'xuanying_use'],
      ai: { threaten: (_player, target) => (target.isLinked() ? 0.7 : 1.4) },
      subSkill: {
        sha: {
          enable: 'chooseToUse',
          viewAs: { name: 'sha' },
          viewAsFilter: (player) => !player.isLinked(),
          filterCard: () => false,
          selectCard: -1,
          prompt: '横置武将牌，视为使用一张无视距离的杀',
          onuse: (_result, player) => void player.link(),
          mod: {
            targetInRange: () => {
              if (_status.event.skill === 'xuanying_sha') return true
            },
          },
          ai: { order: 3.15, respondSha: true, skillTagFilter: (player, _tag, arg) => arg === 'use' && !player.isLinked() },
        },
        use: {
          trigger: { player: 'loseEnd' },
          direct: true,
          among: (_event, player) => game.filterPlayer((seat) => player.canUse('sha', seat, false)),
          filter: ({ cards }, player) => cards.length > 0 && _status.currentPhase !== player && player.isLinked(),
          content: [
            ({ player }) =>
              player
                .askTarget({
                  skill: 'xuanying',
                  ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
                })
                .set('autodelay', 0.5),
            ({ player, target }) => {
              player.link()
              player.useCard({ name: 'sha' }, target, false)
            },
          ],
        },
        shan: {
          trigger: { player: 'chooseToRespondBegin' },
          filter: (event, player) => !event.responded && player.isLinked() && event.accepts({ name: 'shan' }),
          check: (event, player) => get.damageEffect(player, event.source ?? player, player) < 0,
          content: [
            ({ player, trigger }) => {
              player.link()
              trigger.dropReactions()
              trigger.responded = true
              trigger.result = { bool: true, card: { name: 'shan' } }
            },
          ],
        },
        damage: {
          trigger: { player: 'damageEnd' },
          logTarget: 'source',
          filter: ({ source }, player) =>
            source?.isAlive() && player.isLinked() && lib.filter.targetEnabled({ name: 'sha' }, player, source),
          check: ({ source }, player) => get.effect(source, { name: 'sha' }, player, player) > 0,
          content: [
            ({ player, trigger }) => {
              player.link()
              player.useCard({ name: 'sha' }, trigger.source)
            },
          ],
        },
      },
    },
  },
  texts: {
    swd_duanmeng: '端蒙',
    xuanying: '旋影',
    xuanying_info:
      '你可以横置武将牌，视为使用一张无距离限制的【杀】；每当你于回合外失去牌后，你可以重置武将牌，视为使用一张无距离限制的【杀】。',
  },
}
