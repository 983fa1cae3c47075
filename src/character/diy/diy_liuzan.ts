export const diy_liuzan: Character = {
  entry: ['male', 'wu', 4, ['kangyin']],
  skills: {
    kangyin: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ player }) => player.loseHp(),
        ({ event, player, target }) => {
          if (target.countCards('he')) player.discardPlayerCard(target, 'he', true).orEnd()
          else event.finish()
        },
        ({ event, player, result }) => {
          const lost = player.maxHp - player.hp
          if (lost <= 0) return event.finish()
          if (get.type(result.links[0]) === 'basic')
            return player.askTarget({ count: [1, lost], prompt: `选择至多${get.cnNumber(lost)}名角色各摸一张牌`, skill: false })
          player.storage.kangyin2 = lost
          player.addTempSkill('kangyin2')
          event.finish()
        },
        ({ player, targets }) => {
          player.line(targets, 'green')
          game.asyncDraw(targets.sortBySeat(player))
        },
      ],
      ai: { order: 7, result: { target: (player) => (player.hp >= 4 || (player.hp === 3 && !player.needsToDiscard()) ? -1 : 0) } },
    },
    kangyin2: {
      mark: true,
      onremove: true,
      intro: { content: '到其他角色的距离-#；使用【杀】的额外目标数上限+#' },
      mod: {
        globalFrom: (from, _to, distance) => distance - (from.storage.kangyin2 ?? 0),
        selectTarget: (card, player, range) => {
          if (card.name === 'sha' && range[1] !== -1) range[1] += player.storage.kangyin2 ?? 0
        },
      },
    },
  },
  texts: {
    diy_liuzan: '留赞',
    kangyin: '亢音',
    kangyin2: '亢音',
    kangyin_info:
      '出牌阶段限一次，你可以失去1点体力并弃置一名其他角色的一张牌。若为基本牌，你可以令至多X名角色各摸一张牌；否则本回合你计算与其他角色的距离-X，且使用【杀】可以多指定X个目标（X为你已损失的体力值）。',
  },
}
