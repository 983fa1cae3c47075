export const caomu: CardFile = {
  kind: {
    type: 'delay',
    fullskin: true,
    filterTarget: (card, player, target) => target !== player && lib.filter.judge(card, player, target),
    judge: (card) => (get.suit(card) === 'club' ? 0 : -3),
    effect: [
      ({ player, result }) => {
        if (result.bool === false) player.addTempSkill('caomu_skill')
      },
    ],
    ai: {
      basic: { order: 1, useful: 1, value: 4.5 },
      result: {
        /** The AI's value of the cards that the target's neighbours will draw. */
        player: (player, target) =>
          game.players.reduce((sum, seat) => {
            const attitude = seat === target || get.distance(target, seat) > 1 ? 0 : get.attitude(player, seat)
            return sum + Math.sign(attitude) * (Math.abs(attitude) > 3 ? 1.1 : 1)
          }, 0),
        target: (_player, target) => (target.hasJudge('bingliang') ? 0 : -1.5 / Math.sqrt(target.countCards('h') + 1)),
      },
    },
  },
  skills: {
    caomu_skill: {
      unique: true,
      trigger: { player: 'phaseDrawBegin' },
      silent: true,
      content: [({ trigger }) => void trigger.num--],
      group: 'caomu_skill2',
    },
    caomu_skill2: {
      trigger: { player: 'phaseDrawAfter' },
      silent: true,
      content: [({ player }) => game.asyncDraw(game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1))],
    },
  },
  texts: {
    caomu: '草木皆兵',
    caomu_info:
      '出牌阶段，对一名其他角色使用。将【草木皆兵】放置于该角色的判定区里，若判定结果不为梅花：摸牌阶段，目标角色少摸一张牌；摸牌阶段结束时，与其距离为1的角色各摸一张牌',
  },
}
