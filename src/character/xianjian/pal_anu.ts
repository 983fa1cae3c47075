export const pal_anu: Character = {
  entry: ['female', 'wu', 3, ['lingdi', 'anwugu']],
  skills: {
    lingdi: {
      enable: 'phaseUse',
      filter: (_event, player) =>
        player.hasCard((card) => lib.skill.lingdi.$isUnusedSuit(card, player)) &&
        game.hasPlayer((seat) => lib.skill.lingdi.$isInReach(player, seat)),
      filterCard: (card, player) => lib.skill.lingdi.$isUnusedSuit(card, player),
      filterTarget: (_card, player, target) => lib.skill.lingdi.$isInReach(player, target),
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          game.asyncDraw([player, target])
          player.storage.lingdi = [...(player.storage.lingdi ?? []), get.suit(cards[0])]
        },
      ],
      $isUnusedSuit: (card: Card, player: Player) => !player.storage.lingdi?.includes(get.suit(card)),
      /** The first use in a turn only reaches distance 1, the second only distance 2, and so on. */
      $isInReach: (player: Player, seat: Player) =>
        seat !== player && Math.max(1, get.distance(player, seat)) === player.countSkill('lingdi') + 1,
      group: 'lingdi_clear',
      onremove: true,
      subSkill: { clear: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => delete player.storage.lingdi] } },
      ai: { order: 7, threaten: 1.2, result: { target: 1 } },
    },
    anwugu: {
      trigger: { source: 'damageEnd' },
      logTarget: 'player',
      filter: ({ player: hurt, _notrigger }, player) =>
        hurt !== player && hurt.isIn() && !_notrigger.includes(hurt) && !hurt.hasSkill('anwugu2'),
      check: (event, player) => get.attitude(player, event.player) < 0,
      content: [({ trigger }) => trigger.player.addSkill('anwugu2')],
    },
    anwugu2: {
      trigger: { player: 'phaseAfter' },
      silent: true,
      init: (player) => {
        player.storage.anwugu2 = 3
        player.syncStorage('anwugu2')
      },
      onremove: true,
      content: [({ player }) => player.countDown('anwugu2')],
      mod: {
        maxHandcard: (_player, limit) => limit - 1,
        cardEnabled: (_card, player) => {
          if (_status.currentPhase === player && player.countUsed() >= player.storage.anwugu2) return false
        },
      },
      mark: true,
      intro: { content: (left: number) => `手牌上限-1，每回合最多使用${left}张牌（剩余${left}回合）` },
    },
  },
  texts: {
    pal_anu: '阿奴',
    lingdi: '灵笛',
    lingdi_info:
      '出牌阶段，你可以弃置一张本回合未以此法弃置过的花色的手牌，与一名距离为X的其他角色各摸一张牌（X为本回合此技能已发动的次数+1）。',
    anwugu: '巫蛊',
    anwugu_info:
      '当你对没有“蛊”的其他角色造成伤害后，你可以令其获得三枚“蛊”：其手牌上限-1，回合内至多使用与“蛊”等量的牌，每个回合结束后移去一枚。',
    anwugu2: '蛊',
  },
}
