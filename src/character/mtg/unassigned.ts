/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    msuoling_old: {
      enable: 'phaseUse',
      usable: 1,
      /** Returns whether some of the numbers give the goal when combined with + - × ÷. The order of the numbers matters for - and ÷. */
      $canCombineInto: (numbers: number[], goal: number): boolean =>
        numbers.includes(goal) ||
        numbers.some((a, i) =>
          numbers.some((b, j) => {
            const rest = numbers.filter((_, k) => k !== i && k !== j)
            return i < j && [a + b, a - b, a * b, a / b].some((made) => lib.skill.msuoling_old.$canCombineInto([...rest, made], goal))
          }),
        ),
      filter: (_event, player) =>
        player.countCards('h') >= 2 && player.countCards('h') <= 4 && lib.skill.mtongnian.$listSubstitutes(player)[0]?.number > 0,
      content: [
        ({ player }) => player.showHandcards(),
        ({ event, player }) => {
          const [substitute]: Card[] = lib.skill.mtongnian.$listSubstitutes(player)
          const numbers = player.getCards('h', (card) => card !== substitute).map((card) => card.number)
          if (!substitute || !lib.skill.msuoling_old.$canCombineInto(numbers, substitute.number)) return
          substitute.classList.remove('glow')
          substitute.mtongnian_link = substitute._destroy = undefined
          event.insert(lib.skill.mtongnian.content!, { player })
        },
      ],
      subSkill: { ai: { onremove: true } },
      ai: { order: 11 },
    },
  },
  translate: {
    msuoling_old_info:
      '出牌阶段限一次，若你有二至四张手牌且其中有替身牌，你可以展示手牌：若其余手牌的点数能通过四则运算得到替身牌的点数，它成为一张真正的牌，然后你获得一张新的替身牌。',
  },
} satisfies Partial<CharacterPack>
