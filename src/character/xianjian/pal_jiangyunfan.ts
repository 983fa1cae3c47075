export const pal_jiangyunfan: Character = {
  entry: ['male', 'wei', 4, ['xunying', 'liefeng']],
  skills: {
    xunying: {
      trigger: { player: 'shaAfter' },
      direct: true,
      filter: ({ target }, player) => target.isIn() && player.canUse('sha', target) && player.hasSha(),
      content: [
        ({ event, player, trigger }) => {
          // Keeps 酒 from strengthening the second attack. If the player declines to attack, the next step restores the effect.
          event.$wasDrunk = player.hasSkill('jiu')
          if (event.$wasDrunk) player.removeSkill('jiu')
          player.chooseToUse(get.prompt('xunying'), { name: 'sha' }, trigger.target, -1).set('logSkill', 'xunying')
        },
        ({ event, player, result }) => {
          if (event.$wasDrunk && !result.bool) player.addSkill('jiu')
        },
      ],
    },
    liefeng: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: (_event, player) => _status.currentPhase === player && [2, 3, 4].includes(player.countUsed()),
      content: [
        ({ player }) => {
          const skill = ['yanzhan', 'tianjian', 'yufeng'][player.countUsed() - 2]
          if (player.hasSkill(skill)) return
          player.addTempSkill(skill)
          player.popup(skill)
          game.log(player, '获得了', `【${get.translation(skill)}】`)
          if (skill !== 'yufeng' || player.countCards('h') >= 2) return
          // The used card left the hand before 御风 was gained, so 御风 does not trigger. Applies its effect here.
          player.draw(2 - player.countCards('h'))
          player.addSkill('counttrigger')
          player.storage.counttrigger = { ...player.storage.counttrigger, yufeng: 1 }
        },
      ],
      ai: {
        effect: {
          player: (card, player) => {
            if (
              _status.currentPhase !== player ||
              get.type(card) === 'basic' ||
              get.tag(card, 'gain') ||
              get.value(card, player, 'raw') >= 7
            )
              return
            if (player.hp > 2 && !player.needsToDiscard() && player.countUsed() < 2) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    pal_jiangyunfan: '姜云凡',
    xunying: '迅影',
    xunying_info: '当你使用的【杀】对一名目标结算后，你可以对其再使用一张【杀】，不受次数限制。',
    liefeng: '冽风',
    liefeng_info: '锁定技，当你于回合内使用第二、三、四张牌时，你分别获得【炎斩】、【天剑】、【御风】，直到回合结束。',
  },
}
