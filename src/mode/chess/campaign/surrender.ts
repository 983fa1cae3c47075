/** A ruler can ask an adjacent enemy to surrender. */

declare global {
  interface Skill {
    chance?(target: Player, player: Player): number
  }
  interface Status {
    /** The character that has surrendered. */
    zhaoxiang?: string
  }
}

const leader_zhaoxiang: Skill = {
  enable: 'phaseUse',
  usable: 1,
  unique: true,
  chance: (target, player) => {
    const [rarityFactor, kindness] = { common: [1, 2], rare: [2, 2], epic: [5, 1.5], legend: [15, 1.2] }[game.getRarity(target.name)]
    const weakness = target.hp === 1 ? 0.7 : target.hp === 2 ? 0.4 : 0.2
    const cardFactor = [1, 1.2, 1.4, 1.7][target.countCards('he')] ?? 2
    return Math.min(1, (weakness / cardFactor / rarityFactor) * (player.hasSkill('leader_renyi') ? kindness : 1))
  },
  filter: () => game.data.dust >= 10,
  filterTarget: (_card, player, target) => game.isChessNeighbour(player, target) && !game.data.character.includes(target.name),
  promptfunc: (_event, player) => {
    const lines = player
      .getEnemies(({ name }) => !game.data.character.includes(name))
      .map((unit) => `${get.translation(unit)}：${(100 * lib.skill.leader_zhaoxiang.chance!(unit, player)).toFixed(2)}%`)
    return lines.length ? [`⚑ ${game.data.dust}`, ...lines].join('<br>') : lib.translate.leader_zhaoxiang_info
  },
  content: [
    ({ player, target }) => {
      const { name } = target
      const yields = Math.random() < lib.skill.leader_zhaoxiang.chance!(target, player)
      game.changeCampaign((data) => {
        data.dust -= 10
        if (yields) data.character.add(name)
      })
      if (yields) {
        _status.zhaoxiang = name
        return game.over()
      }
      game.log('招降', target, '失败')
      player.popup('招降失败')
      player.damage(target)
    },
  ],
}

export default {
  skill: { leader_zhaoxiang },
  translate: {
    leader_zhaoxiang: '招降',
    leader_zhaoxiang_info:
      '出牌阶段限一次，你可以尝试招降一名相邻的敌方武将：若成功，你获得该武将并立即结束本场战斗；若失败，你受到其造成的1点伤害。每次发动消耗10招募令。',
  },
} satisfies Partial<ModeModule>
