export const gz_bianfuren: Character = {
  entry: ['female', 'wei', 3, ['wanwei', 'yuejian']],
  skills: {
    wanwei: {
      trigger: { target: ['discardPlayerCardBegin', 'gainPlayerCardBegin'] },
      direct: true,
      filter: (event, player) => event.player !== player && !event.directresult && player.countCards(event.position) > 0,
      content: [
        ({ player, trigger }) =>
          player
            .choosePlayerCard(player, trigger.position, 'visible', get.prompt('wanwei'))
            .set('ai', (button) => 20 - get.value(button.link))
            .orEnd(),
        ({ player, trigger, result }) => {
          player.logSkill('wanwei')
          trigger.directresult = result.links.slice()
          trigger.dropReactions()
        },
      ],
    },
    yuejian: {
      trigger: { global: 'phaseDiscardBegin' },
      frequent: true,
      logTarget: 'player',
      init: (player) => void (player.storage.yuejian = {}),
      filter: ({ player: seat }, player) =>
        player.sameIdentityAs!(seat) &&
        !player.storage.yuejian[seat.playerid]?.some((target: Player) => seat.differentIdentityFrom!(target, seat === player)),
      check: ({ player: seat }) => seat.needsToDiscard() && seat.isDamaged(),
      content: [({ trigger }) => trigger.player.addTempSkill('yuejian_limit')],
      group: ['yuejian_count', 'yuejian_clear'],
      subSkill: {
        limit: { mod: { maxHandcard: (player, limit) => limit + player.maxHp - player.hp } },
        count: {
          trigger: { global: 'useCard' },
          silent: true,
          filter: ({ player: user }, player) =>
            user === _status.currentPhase && (user.identity === 'unknown' || player.sameIdentityAs!(user)),
          content: [({ player, trigger }) => (player.storage.yuejian[trigger.player.playerid] ??= []).addArray(trigger.targets)],
        },
        clear: {
          trigger: { global: 'phaseAfter' },
          silent: true,
          content: [({ player, trigger }) => void delete player.storage.yuejian[trigger.player.playerid]],
        },
      },
    },
  },
  texts: {
    gz_bianfuren: '卞夫人',
    wanwei: '挽危',
    wanwei_info: '当其他角色即将弃置或获得你的牌时，你可以改为由你选择失去哪一张。',
    yuejian: '约俭',
    yuejian_info:
      '与你势力相同的角色的弃牌阶段开始时，若其本回合未使用牌指定过其他势力的角色为目标，你可以令其本回合的手牌上限等于体力上限。',
  },
}
