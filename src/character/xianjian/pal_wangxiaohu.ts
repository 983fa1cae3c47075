export const pal_wangxiaohu: Character = {
  entry: ['male', 'qun', 4, ['husha']],
  intro: '余杭盛渔村的少年，从小仰慕同乡李逍遥。为人憨厚正直，拜师学得一手刚猛刀法，初入江湖便卷入魔族复生的风波。',
  skills: {
    husha: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      init: (player) => void (player.storage.husha = 0),
      filter: (_event, player) => lib.skill.husha.$listOptions(player).length > 0,
      content: [
        ({ event, player }) => {
          const options = (event.$options = lib.skill.husha.$listOptions(player) as { name: string; text: string }[])
          const best = options.findLastIndex(({ name }) => lib.skill.husha.$isWorthIt(player, name))
          player
            .chooseControlList(
              get.prompt('husha'),
              options.map(({ text }) => text),
            )
            .set('choice', best < 0 ? 'cancel2' : best)
            .orEnd()
        },
        ({ event, player, result }) => {
          const { name, cost } = event.$options[result.index]
          player.logSkill('husha')
          player.changeMarks('husha', -cost)
          if (name === 'sha') player.askUse({ name }, { forced: true, prompt: '选择出杀的目标', skill: false })
          else player.useCard({ name }, lib.skill.husha.$findVictims(player, name))
        },
      ],
      $findVictims: (player: Player, name: string) =>
        game.filterPlayer((seat) => seat !== player && player.canUse(name, seat, false)).sortBySeat(player),
      $listOptions: (player: Player) =>
        [
          { cost: 1, name: 'sha', text: '移去1枚虎煞标记，视为使用一张杀' },
          { cost: 2, name: 'nanman', text: '移去2枚虎煞标记，视为使用一张南蛮入侵' },
          { cost: 3, name: 'yuansuhuimie', text: '移去3枚虎煞标记，视为对除你之外的角色使用一张元素毁灭' },
        ].filter(
          ({ cost, name }) => player.storage.husha >= cost && lib.card[name] && (name !== 'sha' || player.hasUseTarget(name, false)),
        ),
      $isWorthIt: (player: Player, name: string) => {
        const effects: number[] = lib.skill.husha
          .$findVictims(player, name)
          .map((seat: Player) => get.effect(seat, { name }, player, player))
        if (name === 'sha') return effects.some((effect) => effect > 0)
        const isMostlyGood = effects.reduce((sum, effect) => sum + Math.sign(effect), 0) > 0
        return isMostlyGood && (name === 'nanman' || effects.reduce((sum, effect) => sum + effect, 0) > 0)
      },
      group: 'husha_count',
      subSkill: {
        count: {
          trigger: { source: 'damageEnd' },
          forced: true,
          filter: (event, player) => player.storage.husha < 3 && event.getParent('phaseUse').player === player,
          content: [({ player, trigger }) => player.changeMarks('husha', Math.min(trigger.num, 3 - player.storage.husha))],
        },
      },
      intro: { content: 'mark' },
    },
  },
  texts: {
    pal_wangxiaohu: '王小虎',
    husha: '虎煞',
    husha_info:
      '你于出牌阶段每造成1点伤害，获得一枚“虎煞”（至多三枚）。结束阶段，你可以选择一项：移去一枚，视为使用一张无距离限制的【杀】；移去两枚，视为使用【南蛮入侵】；移去三枚，视为对其他角色使用【元素毁灭】。',
    husha_bg: '煞',
  },
}
