export const gw_yisilinni: Character = {
  entry: ['female', 'wu', 3, ['gwhuanshuang']],
  skills: {
    gwhuanshuang: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => !player.hasSkill('gwhuanshuang_disable'),
      /** The AI's value of using a spell twice. */
      $getRepeatValue: (name: string, player: Player): number => {
        const isFoe = (seat: Player): boolean => get.attitude(player, seat) < 0
        const reached = game.filterPlayer((seat) => player.canUse(name, seat))
        if (name === 'gw_ciguhanshuang')
          return Math.max(0, ...game.filterPlayer(isFoe).map(({ next, previous }) => [0, 1, 3][[next, previous].filter(isFoe).length]))
        if (name === 'gw_yanziyaoshui') return game.hasPlayer((seat) => get.attitude(player, seat) > 0 && seat.isMinHandcard()) ? 2 : 0.6
        if (name === 'gw_baoxueyaoshui')
          return Math.max(
            0,
            ...reached.filter((seat) => isFoe(seat) && !seat.hasSkillTag('noh')).map((seat) => [0, 0, 2, 1.5][seat.countCards('h')] ?? 0.5),
          )
        const worthwhile = reached.filter((seat) => get.effect(seat, { name }, player, player) > 0)
        if (name === 'gw_aozuzhilei') return Math.max(0, ...worthwhile.map(({ hp }) => (hp <= 2 ? 2.5 : hp === 3 ? 1.2 : 0.2)))
        return worthwhile.length ? Math.random() : 0
      },
      content: [
        ({ event, player }) => {
          const names = Object.keys(lib.card)
            .filter((name) => lib.card[name].subtype === 'spell_bronze' && player.hasUseTarget(name))
            .randomGets(3)
          if (!names.length) return event.finish()
          const values = Object.fromEntries(names.map((name) => [name, lib.skill.gwhuanshuang.$getRepeatValue(name, player)]))
          player
            .chooseVCardButton(names, 'notype', get.prompt('gwhuanshuang'))
            .set('$values', values)
            .set('ai', ({ link }) => _status.event.$values[link[2]])
            .orEnd()
        },
        ({ event, player, result }) => {
          event.$name = result.links[0][2]
          player.logSkill('gwhuanshuang')
          player.addTempSkill('gwhuanshuang_disable')
          player.chooseUseTarget(event.$name)
        },
        ({ event, player }) => {
          if (player.hasUseTarget(event.$name)) player.chooseUseTarget(event.$name)
        },
      ],
      subSkill: { disable: {} },
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    gw_yisilinni: '伊斯琳妮',
    gwhuanshuang: '幻霜',
    gwhuanshuang_info: '准备阶段，你可以从三张随机铜卡法术中选择一张，视为连续使用两次。',
  },
}
