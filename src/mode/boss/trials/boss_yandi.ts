export const boss_yandi: Character = {
  entry: ['male', 'shen', 6, ['boss_shenyi', 'boss_shenen', 'boss_chiyi'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_chiyi: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: () => [3, 5, 7].includes(game.roundNumber),
      content: [
        ({ player }) => {
          const round = game.roundNumber
          const targets =
            round === 3 ? player.getEnemies() : get.players(player).filter(({ name }) => round === 5 || name === 'boss_yanling')
          player.line(targets, round === 3 ? 'green' : 'fire')
          for (const target of targets)
            if (round === 3) target.addSkill('boss_chiyi2')
            else target.damage(round === 5 ? 1 : 5, 'fire')
        },
      ],
    },
    boss_chiyi2: {
      mark: true,
      marktext: '赤',
      intro: { content: '受到的伤害+1' },
      trigger: { player: 'damageBegin' },
      silent: true,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    boss_yandi: '炎帝',
    boss_chiyi: '赤仪',
    boss_chiyi_info:
      '锁定技，你的回合开始时：第三轮，敌方角色此后受到的伤害+1；第五轮，你对所有角色各造成1点火焰伤害；第七轮，你对焰灵造成5点火焰伤害。',
    boss_chiyi2: '赤仪',
  },
}
