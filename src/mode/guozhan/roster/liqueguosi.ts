export const gz_liqueguosi: Character = {
  entry: ['male', 'qun', 4, ['xiongsuan']],
  skills: {
    xiongsuan: {
      limited: true,
      enable: 'phaseUse',
      filterCard: true,
      filterTarget: (_card, player, target) => player.isKinOf(target),
      check: (card) => 7 - get.value(card),
      $listUsedLimitedSkills: (seat: Player): string[] =>
        seat.getOriginalSkills().filter((skill) => lib.skill[skill]?.limited && seat.awakenedSkills.includes(skill)),
      content: [
        ({ player, target }) => {
          player.awakenSkill('xiongsuan')
          target.damage()
        },
        ({ player }) => player.draw(3),
        ({ event, player, target }) => {
          const spent = (event.$spent = lib.skill.xiongsuan.$listUsedLimitedSkills(target))
          if (!spent.length || !target.isIn()) event.finish()
          else if (spent.length > 1) player.chooseControl(spent).set('prompt', '选择一个限定技在回合结束后重置之')
        },
        ({ event: { $spent: spent }, target, result }) => {
          target.storage.xiongsuan_restore = spent.length > 1 ? result.control : spent[0]
          target.addTempSkill('xiongsuan_restore', 'phaseBegin')
        },
      ],
      subSkill: {
        restore: {
          trigger: { global: 'phaseAfter' },
          silent: true,
          onremove: true,
          content: [({ player }) => player.restoreSkill(player.storage.xiongsuan_restore)],
        },
      },
      ai: {
        order: 4,
        damage: true,
        result: {
          target: (player, target) => {
            if (get.damageEffect(target, player, player) > 0) return 10
            if (target.hp > 1 && lib.skill.xiongsuan.$listUsedLimitedSkills(target).length) return 8
            if (target.hp >= 4) return 5
            const mayKill = player.countCards('h') <= 2 && game.hasPlayer((seat) => seat.hp <= 1 && get.attitude(player, seat) < 0)
            return target.hp === 3 && mayKill ? 3 : 0
          },
        },
      },
    },
  },
  texts: {
    gz_liqueguosi: '李傕郭汜',
    xiongsuan: '凶算',
    xiongsuan_info:
      '限定技，出牌阶段，你可以弃置一张手牌并对一名与你势力相同的角色造成1点伤害，然后你摸三张牌。若该角色有已发动的限定技，你选择其中一个，于此回合结束后重置之。',
  },
}
