export const hs_yogg: Character = {
  entry: ['male', 'wu', 4, ['qianhou']],
  intro: '被囚禁在地底的上古之神，长着一千张嘴。它低语出的法术落在谁头上，连它自己也不在乎。',
  skills: {
    qianhou: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      /** Uses a random trick, and removes it from `tricks`. */
      $useRandomTrick: (player: Player, tricks: string[]) => {
        while (tricks.length) {
          const name = tricks.randomRemove()
          if (lib.filter.filterCard({ name }, player) && player.useAtRandom(name)) return _status.event.next.at(-1)
        }
      },
      content: [
        ({ event, player }) => {
          const use: GameEvent | undefined = lib.skill.qianhou.$useRandomTrick(player, get.inpile('trick'))
          event.$name = use?.targets.length === 1 && use.targets[0] !== player && use.card.name
        },
        ({ event, player }) => {
          if (!event.$name || !player.countCards('h')) return event.finish()
          player
            .chooseToDiscard(`是否弃置一张手牌并获得${get.translation(event.$name)}？`)
            .set('$worth', get.value({ name: event.$name }, player))
            .set('ai', (card) => _status.event.$worth - get.value(card))
            .orEnd()
        },
        ({ event, player, result }) => {
          const [{ suit, number }] = result.cards
          player.gainNew({ name: event.$name, suit, number })
        },
      ],
    },
  },
  texts: {
    hs_yogg: '尤格萨隆',
    qianhou: '千喉',
    qianhou_info:
      '锁定技，准备阶段，你视为使用一张随机的普通锦囊牌（随机指定目标）；若其唯一目标是其他角色，你可以弃置一张手牌，获得一张同名牌。',
  },
}
