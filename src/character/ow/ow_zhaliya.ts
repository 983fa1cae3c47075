export const ow_zhaliya: Character = {
  entry: ['female', 'wei', 4, ['pingzhang', 'liyong']],
  intro:
    '来自北方雪原的举重冠军。家乡遭到袭击的那天，她放弃了唾手可得的金牌，扛起粒子炮走上前线。她用屏障替同伴承受炮火，挨的打越多，还击就越有力。',
  skills: {
    pingzhang: {
      alter: true,
      trigger: { global: 'damageBegin' },
      direct: true,
      group: 'pingzhang_count',
      onremove: (player) => player.removeSkill(['pingzhang2', 'pingzhang3']),
      /** Returns which cards `player` can discard to protect `victim`. The skill `marker` records the protection. */
      $getBarrierCost: (player: Player, victim: Player) => ({
        zones: get.is.altered('pingzhang') ? 'h' : 'he',
        suit: victim === player ? 'heart' : 'spade',
        marker: victim === player ? 'pingzhang2' : 'pingzhang3',
      }),
      $countBarriers: (player: Player): number => Number(player.hasSkill('pingzhang2')) + Number(player.hasSkill('pingzhang3')),
      filter: (event, player) => {
        const { zones, suit, marker } = lib.skill.pingzhang.$getBarrierCost(player, event.player)
        return event.num > 0 && !player.hasSkill(marker) && player.countCards(zones, { suit }) > 0
      },
      content: [
        ({ player, trigger: { player: victim, source } }) => {
          const { zones, suit } = lib.skill.pingzhang.$getBarrierCost(player, victim)
          player
            .chooseToDiscard(zones, get.prompt('pingzhang', victim), { suit })
            .set('logSkill', ['pingzhang', victim])
            .set('$shields', get.damageEffect(victim, source, player) < 0)
            .set('ai', (card) => (_status.event.$shields ? 8 - get.value(card) : 0))
            .orEnd()
        },
        ({ player, trigger }) => {
          trigger.num--
          player.addSkill(lib.skill.pingzhang.$getBarrierCost(player, trigger.player).marker)
          player.markSkill('pingzhang')
        },
      ],
      intro: {
        markcount: (_last, player) => lib.skill.pingzhang.$countBarriers(player),
        content: (_last: number, player: Player) => {
          if (!player.hasSkill('pingzhang2')) return '已对其他角色发动屏障'
          return player.hasSkill('pingzhang3') ? '已对自己和其他角色发动屏障' : '已对自己发动屏障'
        },
      },
      subSkill: {
        count: {
          trigger: { player: 'phaseBegin' },
          silent: true,
          content: [
            ({ player }) => {
              player.storage.pingzhang = lib.skill.pingzhang.$countBarriers(player)
              player.removeSkill(['pingzhang2', 'pingzhang3'])
              player.unmarkSkill('pingzhang')
            },
          ],
        },
      },
      ai: { expose: 0.2, threaten: 1.5 },
    },
    pingzhang2: {},
    pingzhang3: {},
    liyong: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.storage.pingzhang > 0,
      content: [({ player, trigger }) => void (trigger.num += player.storage.pingzhang)],
    },
  },
  texts: {
    ow_zhaliya: '查莉娅',
    pingzhang: '屏障',
    pingzhang_info:
      '当你受到伤害时，你可以弃置一张红桃牌令伤害-1；当其他角色受到伤害时，你可以弃置一张黑桃牌令伤害-1。在你的两个回合之间各限一次。',
    pingzhang_info_alter:
      '当你受到伤害时，你可以弃置一张红桃手牌令伤害-1；当其他角色受到伤害时，你可以弃置一张黑桃手牌令伤害-1。在你的两个回合之间各限一次。',
    liyong: '力涌',
    liyong_info: '锁定技，摸牌阶段，你多摸X张牌（X为你上一轮发动【屏障】的次数）。',
  },
}
