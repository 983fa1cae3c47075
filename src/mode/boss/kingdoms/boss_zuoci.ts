export const boss_zuoci: Character = {
  entry: ['male', 'shen', 0, ['huanhua'], ['qun', 'boss', 'bossallowed'], 'shu'],
  skills: {
    huanhua: {
      unique: true,
      forceunique: true,
      group: ['huanhua3', 'huanhua4'],
      trigger: { global: 'gameDrawAfter' },
      forced: true,
      content: [
        ({ player }) => {
          for (const { name, maxHp } of game.filterPlayer((seat) => seat !== player)) {
            player.maxHp += maxHp
            player.addSkill(lib.character[name]?.[3].filter((id) => !lib.skill[id]?.forceunique) ?? [])
          }
          player.hp = player.maxHp
          player.update()
        },
      ],
      ai: { threaten: 0.8, effect: { target: ({ name }) => (name === 'bingliang' ? 0 : undefined) } },
    },
    huanhua3: {
      trigger: { global: 'drawAfter' },
      forced: true,
      filter: (event, player) => event.player !== player && event.getParent().name === 'phaseDraw',
      content: [({ player, trigger }) => player.draw(trigger.num)],
    },
    huanhua4: {
      trigger: { global: 'discardAfter' },
      forced: true,
      filter: (event, player) => event.player !== player && event.getParent(2).name === 'phaseDiscard' && player.countCards('h') > 0,
      content: [({ player, trigger }) => player.chooseToDiscard(trigger.cards.length, true)],
    },
  },
  texts: {
    boss_zuoci: '迷之仙人',
    huanhua: '幻化',
    huanhua_info:
      '锁定技，游戏开始时，你获得其他角色的所有技能，体力上限变为其他角色之和；其他角色于摸牌阶段摸牌后，你摸等量的牌；其他角色于弃牌阶段弃牌后，你弃置等量的手牌。',
    huanhua3: '幻化',
    huanhua4: '幻化',
  },
}

export default { boss: { boss_zuoci: { chongzheng: 4 } } }
