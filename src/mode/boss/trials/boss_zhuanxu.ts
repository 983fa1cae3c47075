export const boss_zhuanxu: Character = {
  entry: ['male', 'shen', 6, ['boss_shenyi', 'boss_shenen', 'boss_zaoyi'], ['wei', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_zaoyi: {
      /** For each type of card, the companion that protects the emperor from it. */
      $guards: { trick: 'boss_shuishenxuanming', basic: 'boss_shuishengonggong' },
      mod: {
        targetEnabled: (card, player, target) => {
          const guard = lib.skill.boss_zaoyi.$guards[get.type(card, 'trick')!]
          if (guard && player.isEnemyOf(target) && game.hasPlayer(({ name }) => name === guard)) return false
        },
      },
      trigger: { global: 'dieAfter' },
      forced: true,
      filter: ({ player: dead }, player) => {
        const isGuard = ({ name }: Player): boolean => Object.values(lib.skill.boss_zaoyi.$guards).includes(name)
        return get.mode() === 'boss' && isGuard(dead) && !game.hasPlayer(isGuard) && !player.hasSkill('boss_zaoyi_hp')
      },
      content: [
        ({ player }) => {
          player.draw(4)
          player.addSkill('boss_zaoyi_hp')
        },
      ],
      subSkill: {
        hp: {
          mark: true,
          intro: { content: '每个回合开始时使体力值最少的敌方角色失去所有体力' },
          trigger: { player: 'phaseBegin' },
          forced: true,
          content: [
            ({ player }) => {
              const enemies = player.getEnemies().sortBySeat(player)
              const weakest = enemies.filter((seat) => enemies.every(({ hp }) => hp >= seat.hp))
              player.line(weakest, 'green')
              for (const seat of weakest) if (seat.hp > 0) seat.loseHp(seat.hp)
            },
          ],
        },
      },
    },
  },
  texts: {
    boss_zhuanxu: '颛顼',
    boss_zaoyi: '皂仪',
    boss_zaoyi_info:
      '锁定技，水神玄冥存活时，你不能成为敌方角色锦囊牌的目标；水神共工存活时，你不能成为敌方角色基本牌的目标。二者均死亡后，你摸四张牌，且此后你的回合开始时，体力值最少的敌方角色失去所有体力。',
  },
}
