export const ns_yuji: Character = {
  entry: ['male', 'qun', 3, ['nsyaowang', 'nshuanhuo']],
  title: '#g玩家设计·妖妄惑众',
  skills: {
    nsyaowang: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => lib.skill.nsyaowang.$listLearnableSkills(player, seat).length),
      /** Returns the skills that the player can learn from the revealed characters of a seat. */
      $listLearnableSkills: (player: Player, target: Player): string[] => {
        const shown = [...(target.isUnseen(0) ? [] : [target.name, target.name1]), ...(target.isUnseen(1) ? [] : [target.name2])]
        const printed = new Set<string>(shown.flatMap((name) => lib.character[name!]?.[3] ?? []))
        const own = player.getSkills()
        return [...printed].filter(
          (skill) => lib.translate[skill + '_info'] && lib.skill[skill] && !lib.skill[skill].unique && !own.includes(skill),
        )
      },
      $lendSkill: (seat: Player, skill: string, expiry?: Expiry): void => {
        seat.addTempSkill(skill, expiry)
        seat.popup(skill)
        game.log(seat, '获得了', `【${get.translation(skill)}】`)
      },
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => (get.attitude(player, target) > 0 ? Math.random() : 0),
          }),
        ({ player, target }) => player.chooseSkill(lib.skill.nsyaowang.$listLearnableSkills(player, target)).orEnd(),
        ({ player, target, result }) => {
          const { $lendSkill } = lib.skill.nsyaowang
          $lendSkill(player, result.control)
          const seated = [...game.players, ...game.dead].flatMap(({ name, name1, name2 }) => [name, name1, name2])
          const skill = get.gainableSkills((_info, _skill, character) => !seated.includes(character)).randomGet()
          if (skill) $lendSkill(target, skill, { player: 'phaseAfter' })
        },
      ],
    },
    nshuanhuo: {
      trigger: { player: ['loseHpAfter', 'damageAfter'] },
      direct: true,
      skillAnimation: true,
      animationColor: 'thunder',
      /** A summoned follower cannot be swapped, because its owner could not call it back from another seat. */
      $isSwappable: (seat: Player, player: Player): boolean => seat !== player && !seat.isUnseen(2) && !seat.hasSkill('subplayer'),
      filter: ({ name, num }, player) =>
        (name === 'loseHp' || num > 1) && game.countPlayer((seat) => lib.skill.nshuanhuo.$isSwappable(seat, player)) > 1,
      content: [
        ({ player }) =>
          player.askTarget({
            count: 2,
            filter: (_card, player, target) => lib.skill.nshuanhuo.$isSwappable(target, player),
            // The AI swaps the characters of a weak friend and a stronger enemy.
            ai: (target, player) => {
              const [first] = ui.selected.targets
              const isEnemy = get.attitude(player, target) < 0
              if (!first) return isEnemy ? 0 : 1 / (1 + get.rank(target, true))
              return isEnemy ? get.rank(target, true) - get.rank(first, true) : 0
            },
          }),
        ({ targets: [one, other] }) => {
          const [first, second] = [one.name, other.name]
          one.reinit(first, second, false)
          other.reinit(second, first, false)
        },
      ],
    },
  },
  texts: {
    ns_yuji: '于吉',
    nsyaowang: '妖妄',
    nsyaowang_info:
      '准备阶段，你可以选择一名角色，获得其武将牌上的一项技能直到回合结束；然后其随机获得一项未登场武将的技能，直到其回合结束。',
    nshuanhuo: '幻惑',
    nshuanhuo_info: '当你失去体力后，或一次受到至少2点伤害后，你可以交换两名其他角色的武将牌（体力值与体力上限不变）。',
  },
}
