export const diy_liufu: Character = {
  entry: ['male', 'wei', 3, ['zhucheng', 'duoqi']],
  intro:
    '字元颖，沛国相县人。受曹操之命任扬州刺史，单骑入合肥空城，招抚流民，兴办屯田，修治芍陂。又高筑城垒、广积木石，死后孙权十万之众围城百余日而不能下。',
  skills: {
    zhucheng: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.stashed('zhucheng').length,
      content: [
        ({ player }) => {
          const walls = get.topCards(Math.max(1, player.maxHp - player.hp))
          player.$gain2(walls)
          player.stash('zhucheng', walls)
        },
      ],
      group: 'zhucheng2',
      marktext: '筑',
      intro: { content: 'cards' },
    },
    zhucheng2: {
      trigger: { target: 'shaBefore' },
      logTarget: 'player',
      filter: ({ finished }, player) => !finished && player.stashed('zhucheng').length > 0,
      check: ({ player: attacker, card }, player) => get.attitude(attacker, player) <= 0 || get.effect(player, card, attacker, player) <= 0,
      content: [
        ({ player, trigger: { player: attacker, card } }) => {
          const count = player.stashed('zhucheng').length
          attacker
            .chooseToDiscard('he', count, `弃置${get.cnNumber(count)}张牌，或令杀无效`)
            .set('$pays', get.effect(player, card, attacker, attacker) >= 0)
            .set('ai', (card) => (_status.event.$pays ? 10 - get.value(card) : 0))
        },
        ({ trigger, result }) => {
          if (!result.bool) trigger.cancel()
        },
      ],
    },
    duoqi: {
      trigger: { global: 'discardAfter' },
      direct: true,
      filter: (event, player) => {
        const { name, skipped } = event.getParent('phaseUse')
        return name === 'phaseUse' && !skipped && _status.currentPhase !== player && player.stashed('zhucheng').length > 0
      },
      content: [
        ({ player, trigger }) =>
          player
            .chooseCardButton(
              get.prompt('zhucheng', _status.currentPhase) + '（夺气：移去一张“筑”，令此出牌阶段结束）',
              player.stashed('zhucheng'),
            )
            .set('$pays', get.attitude(player, trigger.player) < 0 && trigger.player.needsToDiscard() > 0)
            .set('ai', () => (_status.event.$pays ? 1 : 0))
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('zhucheng', _status.currentPhase)
          player.discardStash('zhucheng', result.links)
          game.endPlayPhase()
        },
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    diy_liufu: '刘馥',
    zhucheng: '筑城',
    zhucheng2: '筑城',
    zhucheng_info:
      '结束阶段，若你没有“筑”，你可以将牌堆顶的X张牌置于武将牌上，称为“筑”（X为你已损失的体力值且至少为1）；当你成为【杀】的目标时，你可以令使用者弃置与“筑”等量的牌，否则此【杀】对你无效。',
    duoqi: '夺气',
    duoqi_info: '其他角色的出牌阶段内，当有角色弃置牌后，你可以移去一张“筑”，令此出牌阶段结束。',
  },
}
