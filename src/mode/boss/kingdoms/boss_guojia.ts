export const boss_guojia: Character = {
  entry: ['male', 'shen', 4, ['tiandu', 'boss_guimou', 'boss_yuance', 'boss_qizuo'], ['wei', 'boss', 'bossallowed'], 'zhu'],
  skills: {
    boss_guimou: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && !seat.isMad()),
      content: [
        ({ player }) => {
          const target = game.filterPlayer((seat) => seat !== player && !seat.isMad()).randomGet()
          player.line(target, 'green')
          target.goMad({ player: 'phaseAfter' })
        },
      ],
    },
    boss_yuance: {
      trigger: { global: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, source }) => source?.isAlive() && hurt.isAlive() && source !== hurt,
      /** Returns the AI's choice: 0 harms one of the two seats, 1 heals one, 2 does neither. */
      $chooseForAi: (player: Player, hurt: Player, source: Player): number => {
        const [hurtAttitude, sourceAttitude] = [hurt, source].map((seat) => get.attitude(player, seat))
        const randomOption = get.rand(2)
        if (!hurtAttitude && !sourceAttitude) return randomOption
        if (hurtAttitude * sourceAttitude >= 0) return hurtAttitude + sourceAttitude > 0 ? 1 : 0
        if (hurt.isHealthy() && source.isHealthy()) return randomOption
        const isRisky = player.getEnemies().some((seat) => seat.hasSkillTag('rejudge'))
        const atFullHp = [hurt, source].find((seat) => seat.isHealthy())
        if (atFullHp && get.attitude(player, atFullHp) < 0) return 1
        return isRisky ? 2 : atFullHp ? 0 : randomOption
      },
      content: [
        ({ player, trigger: { player: hurt, source } }) => {
          const [first, second] = [hurt, source].map((seat) => get.translation(seat))
          const options = [
            `若判定结果为黑色，${first}失去一点体力，否则${second}失去一点体力`,
            `若判定结果为红色，${first}回复一点体力，否则${second}回复一点体力`,
          ]
          player
            .chooseControlList(get.prompt('boss_yuance'), options, () => _status.event.$option)
            .set('$option', lib.skill.boss_yuance.$chooseForAi(player, hurt, source))
            .orEnd()
        },
        ({ event, player, trigger: { player: hurt, source }, result }) => {
          const heals = (event.$heals = result.index === 1)
          const rateTarget = (seat: Player): number => (heals ? (seat.isDamaged() ? 1 : 0) : -1) * get.sgnAttitude(player, seat)
          const [red, black] = (heals ? [hurt, source] : [source, hurt]).map(rateTarget)
          player.logSkill('boss_yuance', [hurt, source])
          player.judge((card) => _status.event.getParent('boss_yuance').$worth[get.color(card)!] ?? 0)
          event.$worth = { red, black }
        },
        ({ event, trigger: { player: hurt, source }, result: { color } }) => {
          if (event.$heals) (color === 'red' ? hurt : source).recover()
          else (color === 'black' ? hurt : source).loseHp()
        },
      ],
    },
    boss_qizuo: {
      trigger: { player: 'useCardAfter' },
      filter: (event) =>
        get.type(event.card) === 'trick' && event.card.name !== 'wuxie' && event.getParent().name !== 'boss_qizuo' && event.isRepeatable(),
      check: ({ card }) => card.name !== 'tiesuo',
      content: [({ player, trigger }) => player.useCard(game.createCard(trigger.card), (trigger._targets ?? trigger.targets).slice())],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    boss_guojia: '世之奇士',
    boss_guimou: '鬼谋',
    boss_guimou_info: '结束阶段，你可以令随机一名其他角色进入混乱状态，直到其下个回合结束。',
    boss_yuance: '远策',
    boss_yuance_info:
      '一名角色受到其他角色造成的伤害后，你可以选择一项并判定：1. 若为黑色，受伤角色失去1点体力，否则伤害来源失去1点体力；2. 若为红色，受伤角色回复1点体力，否则伤害来源回复1点体力。',
    boss_qizuo: '奇佐',
    boss_qizuo_info: '你可以令你的普通锦囊牌额外结算一次。',
  },
}
