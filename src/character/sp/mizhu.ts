export const mizhu: Character = {
  entry: ['male', 'shu', 3, ['ziyuan', 'jugu']],
  intro:
    '字子仲，东海朐人。世代经商，家资巨万。奉陶谦遗命迎刘备入徐州；刘备困顿之时，他倾家相助，又以妹嫁之。入蜀后拜安汉将军，礼遇无人能比。',
  skills: {
    ziyuan: {
      enable: 'phaseUse',
      usable: 1,
      /** Thirteen minus the sum of the selected cards' numbers. */
      $getMissingNumber: (): number => ui.selected.cards.reduce((rest, card) => rest - get.number(card), 13),
      filterCard: (card) => get.number(card) <= lib.skill.ziyuan.$getMissingNumber(),
      selectCard: () => ui.selected.cards.length + (lib.skill.ziyuan.$getMissingNumber() ? 2 : 0),
      complexCard: true,
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => {
        const missing = lib.skill.ziyuan.$getMissingNumber() - get.number(card)
        if (!missing) return 9 - get.value(card)
        const hasMatchingCard = _status.event.player.getCards('h').some((other) => other !== card && get.number(other) === missing)
        return hasMatchingCard && !ui.selected.cards.length ? 8.5 - get.value(card) : 0
      },
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          target.recover()
        },
      ],
      ai: {
        threaten: 1.3,
        order: (_skill, player) =>
          game.hasPlayer((seat) => seat !== player && seat.isDamaged() && get.recoverEffect(seat, player, player) > 0) ? 10 : 1,
        result: {
          player: (player, target) => {
            if (get.attitude(player, target) < 0) return -1
            const effect = get.recoverEffect(target, player, player)
            if (effect > 0) return target.hp === 1 ? 3 : 2
            return Number(!effect && player.needsToDiscard() > 0)
          },
        },
      },
    },
    jugu: {
      mod: { maxHandcard: (player, limit) => limit + player.maxHp },
      trigger: { global: 'gameStart', player: 'enterGame' },
      forced: true,
      content: [({ player }) => player.draw(player.maxHp)],
    },
  },
  texts: {
    mizhu: '糜竺',
    ziyuan: '资援',
    ziyuan_info: '出牌阶段限一次，你可以将任意张点数之和为13的手牌交给一名其他角色，然后其回复1点体力。',
    jugu: '巨贾',
    jugu_info: '锁定技，你的手牌上限+X；游戏开始时，你摸X张牌（X为你的体力上限）。',
  },
}
