export const gw_laomaotou: Character = {
  entry: ['male', 'qun', 4, ['gwchenshui']],
  skills: {
    gwchenshui: {
      trigger: { player: 'damageBefore', source: 'damageBefore' },
      forced: true,
      group: 'gwchenshui_juexing',
      derivation: 'gwliedi',
      mark: true,
      onremove: true,
      init: (player) => void (player.storage.gwchenshui = 0),
      intro: { content: (count: number) => (count ? `累计发动过${count}次沉睡效果` : '未发动过沉睡效果') },
      logTarget: (event, player) => (event.player === player ? event.source : event.player),
      content: [
        ({ player, trigger }) => {
          const { player: victim, source } = trigger
          trigger.cancel()
          player.changeMarks('gwchenshui')
          if (source?.isIn() && source !== victim && victim.isIn() && victim.countCards('he'))
            victim.give(victim.getCards('he').randomGet(), source)
        },
      ],
      subSkill: {
        juexing: {
          trigger: { player: 'phaseEnd' },
          forced: true,
          skillAnimation: true,
          animationStr: '觉醒',
          filter: (_event, player) => player.storage.gwchenshui >= 3,
          content: [
            ({ player }) => {
              player.removeSkill('gwchenshui')
              player.setAvatar('gw_laomaotou', 'gw_laomaotou2')
              player.oneByOne(player.getEnemies(), (enemy) => {
                player.line(enemy, 'green')
                enemy.damage()
              })
            },
            ({ player }) => player.addSkill('gwliedi'),
          ],
        },
      },
      ai: {
        threaten: 0.6,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && !player.hasSkillTag('jueqing', false, target) && !target.countCards('he'))
              return 'zeroplayertarget'
          },
        },
      },
    },
    gwliedi: {
      trigger: { source: 'damageBegin' },
      forced: true,
      onremove: true,
      group: ['gwliedi_sleep', 'gwliedi_damage'],
      filter: (event, player) =>
        event.player !== player && get.distance(player, event.player) >= 2 && get.distance(player, event.player) < Infinity,
      content: [({ player, trigger }) => void (trigger.num += Math.floor(get.distance(player, trigger.player) / 2))],
      subSkill: {
        damage: {
          trigger: { source: 'damageEnd' },
          silent: true,
          filter: (event, player) => event.player !== player,
          content: [({ player }) => void (player.storage.gwliedi = -1)],
        },
        sleep: {
          trigger: { player: 'phaseEnd' },
          silent: true,
          content: [
            ({ player }) => {
              const idle = player.storage.gwliedi
              if (idle !== 1) return void (player.storage.gwliedi = idle === -1 ? 0 : 1)
              player.logSkill('gwliedi')
              player.addSkill('gwchenshui')
              player.removeSkill('gwliedi')
              player.setAvatar('gw_laomaotou', 'gw_laomaotou')
            },
          ],
        },
      },
    },
  },
  texts: {
    gw_laomaotou: '毛矛头',
    gw_laomaotou2: '毛矛头',
    gwchenshui: '沉睡',
    gwchenshui_bg: '睡',
    gwchenshui_info:
      '锁定技，防止你造成或受到的伤害，改为由伤害来源随机获得受伤角色的一张牌。结束阶段，若此效果已累计发动三次，你觉醒：失去【沉睡】，对所有敌方角色各造成1点伤害，然后获得【裂地】。',
    gwliedi: '裂地',
    gwliedi_info:
      '锁定技，你对其他角色造成的伤害+X（X为你与其距离的一半，向下取整）。结束阶段，若你连续两个回合没有对其他角色造成伤害，你失去【裂地】，重新获得【沉睡】。',
  },
}
