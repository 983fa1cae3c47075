export const xusheng: Character = {
  entry: ['male', 'wu', 4, ['xinpojun']],
  intro:
    '字文向，琅邪莒县人，以勇气闻名。曾以不足二百人击退黄祖之子的数千人马。曹丕大举南征时，他沿江筑起数百里疑城，曹丕望而兴叹，引军退还。',
  skills: {
    xinpojun: {
      audio: 2,
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: ({ target }) => target.hp > 0 && target.countCards('he') > 0,
      content: [
        ({ player, trigger: { target } }) =>
          player.choosePlayerCard(target, 'he', [1, Math.min(target.countCards('he'), target.hp)], get.prompt('pojun', target)).orEnd(),
        ({ player, trigger: { target }, result }) => {
          player.logSkill('xinpojun', target)
          target.addSkill('xinpojun2')
          target.stash('xinpojun2', result.cards)
        },
      ],
      ai: { expose: 0.2 },
    },
    xinpojun2: {
      audio: false,
      trigger: { global: 'phaseEnd' },
      forced: true,
      mark: true,
      intro: { content: 'cardCount' },
      onremove: true,
      content: [
        ({ player }) => {
          player.gain(player.unstash('xinpojun2'), 'draw')
          player.removeSkill('xinpojun2')
        },
      ],
    },
    pojun: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      logTarget: 'player',
      filter: ({ player: hurt, card, _notrigger }) => !_notrigger.includes(hurt) && card?.name === 'sha' && hurt.isAlive(),
      check: ({ player: hurt }: GameEvent, player) => get.attitude(player, hurt) * (!hurt.isTurnedOver() && hurt.hp < 3 ? -1 : 1) > 0,
      content: [
        ({ trigger: { player: hurt } }) => {
          if (hurt.hp > 0) hurt.draw(Math.min(5, hurt.hp))
          hurt.turnOver()
        },
      ],
    },
  },
  texts: {
    xusheng: '徐盛',
    xinpojun: '破军',
    xinpojun_info: '当你使用【杀】指定目标后，你可以将其至多X张牌扣置于其武将牌旁（X为其体力值）；当前回合的结束阶段，其获得这些牌。',
    xinpojun2: '破军',
    pojun: '破军',
    pojun_info: '当你使用【杀】造成伤害后，你可以令受伤的角色摸X张牌（X为其体力值且至多为5），然后其翻面。',
  },
}
