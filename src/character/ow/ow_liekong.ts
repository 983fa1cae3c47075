export const ow_liekong: Character = {
  entry: ['female', 'shu', 3, ['shanxian', 'shanhui']],
  intro:
    '最年轻的试飞员，一次事故让她从时间里脱了节，直到胸前装上稳定装置才得以留在当下。她因祸得福，学会了快进与倒回自己的时间，总是笑着抢在所有人之前赶到。',
  skills: {
    shanxian: {
      alter: true,
      trigger: { global: 'phaseBefore' },
      logTarget: 'player',
      filter: (event, player) => event.player !== player && !event.finished && !player.isTurnedOver() && !player.storage.shanxian,
      check: (event, player) =>
        get.attitude(player, event.player) < 0 &&
        ((player.countCards('h') > player.hp && !player.countCards('h', 'lebu')) || get.distance(player, event.player) > 1),
      content: [
        ({ player }) => {
          if (!get.is.altered('shanxian')) player.draw()
        },
        ({ player, trigger }) => {
          Object.assign(player.storage, {
            shanxian: trigger.player,
            shanxian_h: player.getCards('h'),
            shanxian_e: player.getCards('e'),
            shanxian_n: 1,
          })
          player.syncStorage('shanxian_h')
          player.syncStorage('shanxian_e')
          player.removeSkill('shanxian2')
          player.markSkill('shanxian')
          player.phase('shanxian')
        },
        ({ player }) => {
          player.turnOver(true)
          delete player.storage.shanxian
        },
      ],
      mod: { targetInRange: (_card, player, target) => (target === player.storage.shanxian ? true : undefined) },
      intro: {
        mark: (dialog, _seat, player) => {
          for (const [zone, cards] of Object.entries<Card[] | undefined>({
            手牌区: player.storage.shanxian_h,
            装备区: player.storage.shanxian_e,
          })) {
            if (!cards?.length) continue
            if (player.isUnderControl(true)) dialog.addText(zone).addSmall(cards)
            else dialog.addText(`${zone}：${cards.length}张牌`)
          }
        },
      },
      ai: { expose: 0.1, effect: { target: (card) => (card.name === 'guiyoujie' ? [0, 0] : undefined) } },
    },
    shanhui: {
      unique: true,
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      filter: (_event, player) => player.storage.shanxian_n > 0 && !player.hasSkill('shanxian2'),
      $listRemembered: ({ storage }: Player): Card[] => [...storage.shanxian_h, ...storage.shanxian_e],
      check: (_event, player) => {
        const surplus = player.countCards('he') - lib.skill.shanhui.$listRemembered(player).length
        return surplus < 0 || (player.isDamaged() && (surplus === 1 || (surplus === 2 && player.hp <= 1)))
      },
      content: [
        // First removes the cards from other seats, which updates their hands and the replay.
        ({ player }) => {
          const remembered: Card[] = lib.skill.shanhui.$listRemembered(player)
          for (const seat of game.players) {
            const taken = seat.getCards('hej').filter((card) => remembered.includes(card))
            if (seat !== player && taken.length) seat.lose(taken).quiet()
          }
        },
        ({ player }) => {
          const { storage } = player
          const heals = player.countCards('he') > lib.skill.shanhui.$listRemembered(player).length
          const remembered: Card[] = lib.skill.shanhui.$listRemembered(player)
          const current = game.snapshotCards().find((holdings) => holdings.player === player)!
          game.restoreCards([
            { player, h: storage.shanxian_h, e: storage.shanxian_e, j: current.j.filter(([card]) => !remembered.includes(card)) },
          ])
          if (heals) player.recover()
          for (const key of ['shanxian_h', 'shanxian_e', 'shanxian_n']) delete storage[key]
          player.unmarkSkill('shanxian')
        },
      ],
    },
  },
  texts: {
    ow_liekong: '猎空',
    shanxian: '闪现',
    shanxian_info:
      '其他角色的回合开始前，若你的武将牌正面朝上，你可以摸一张牌并进行一个额外的回合（对该角色使用牌无距离限制），然后翻至背面。',
    shanxian_info_alter: '其他角色的回合开始前，若你的武将牌正面朝上，你可以进行一个额外的回合（对该角色使用牌无距离限制），然后翻至背面。',
    shanhui: '闪回',
    shanhui_info:
      '当你造成或受到伤害后，你可以将手牌和装备恢复为上次发动【闪现】时的样子；若你的牌因此变少，你回复1点体力。每次【闪现】后限一次。',
  },
}
