export const jg_zhugeliang: Character = {
  entry: ['male', 'shu', 3, ['biantian', 'bazhen']],
  skills: {
    biantian: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      group: 'biantian4',
      $clearFog: (): void => {
        for (const seat of game.filterPlayer((seat) => seat.hasSkill('biantian3'))) {
          seat.removeSkill('biantian3')
          seat.popup('biantian3')
        }
      },
      content: [
        ({ player }) => {
          player.removeSkill('biantian2')
          lib.skill.biantian.$clearFog()
          player.judge((card) => (get.color(card) === 'red' ? 1 : get.suit(card) === 'spade' ? 3 : -1))
        },
        ({ event, player, result }) => {
          if (result.suit === 'spade') player.addSkill('biantian2')
          if (result.color !== 'red') return event.finish()
          player.askTarget({
            count: [1, 3],
            prompt: '选择至多三名角色获得狂风标记',
            filter: lib.filter.notMe,
            ai: (target, player) => (target.hasSkillTag('nofire') ? 0 : -get.attitude(player, target)),
            skill: 'kuangfeng',
            line: 'fire',
          })
        },
        ({ targets }) => {
          for (const seat of targets) {
            seat.addSkill('biantian3')
            seat.popup('kuangfeng')
          }
        },
      ],
    },
    biantian2: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature !== 'thunder',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        nofire: true,
        nodamage: true,
        effect: { target: (card) => (get.tag(card, 'damage') && !get.tag(card, 'thunderDamage') ? [0, 0] : undefined) },
      },
    },
    biantian3: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ trigger }) => void trigger.num++],
      ai: { effect: { target: (card) => (get.tag(card, 'fireDamage') ? 1.5 : undefined) } },
    },
    biantian4: { trigger: { player: 'dieBegin' }, forced: true, popup: false, content: [() => lib.skill.biantian.$clearFog()] },
  },
  texts: {
    jg_zhugeliang: '天侯孔明',
    biantian: '变天',
    biantian_info:
      '锁定技，准备阶段，你进行判定，直到你的下个准备阶段：若为红色，你可以令至多三名其他角色受到的火焰伤害+1（狂风）；若为黑桃，防止你受到的非雷电伤害（大雾）。',
    biantian2: '大雾',
    biantian3: '狂风',
  },
}
