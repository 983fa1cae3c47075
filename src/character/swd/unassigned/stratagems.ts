/** An older version of 极略. The player uses one of the top two cards of the draw pile. */
export default {
  skill: {
    jilve_old: {
      enable: 'phaseUse',
      usable: 3,
      direct: true,
      delay: 0,
      group: 'jilve6',
      content: [
        ({ player }) => {
          player.refundSkill('jilve')
          const cards = [0, 1].flatMap((place) => ui.cardPile.children[place] ?? ui.discardPile.children[place] ?? [])
          player
            .chooseButton(['极略：选择一张基本牌或锦囊牌牌使用', cards])
            .set('ai', ({ link }) => Number(link.name !== 'du'))
            .set('filterButton', ({ link }) => {
              const choice = _status.event.getParent(3)
              return ['basic', 'trick'].includes(get.type(link, 'trick')!) && choice.accepts(link)
            })
          player.addTempSkill('jilve3', ['useCardAfter', 'phaseAfter'])
        },
        ({ event, result }) => {
          if (!result.bool) return
          const choice = event.getParent(2)
          const [card] = result.links
          lib.skill.jilve2.viewAs = card
          choice.backup('jilve2')
          choice.step = 0
          choice.result = undefined
          if (choice.isMine()) choice.openskilldialog = `选择${get.translation(card)}的目标`
        },
      ],
      ai: {
        order: 12,
        result: {
          player: (player) => {
            const { dying } = _status.event
            if (player.hasSkill('jilve3')) return 0
            return dying ? get.attitude(player, dying) : 1
          },
        },
      },
    },
    jilve2: {
      filterCard: () => false,
      selectCard: -1,
      onuse: (result) => {
        result.card = lib.skill.jilve2.viewAs as Card
        result.cards = [result.card as Card]
      },
    },
    jilve3: {},
    jilve4: {
      trigger: { player: 'useCard' },
      forced: true,
      popup: false,
      filter: ({ skill }) => skill === 'jilve2',
      content: [({ player }) => void (player.storage.jilve = (player.storage.jilve ?? 0) + 1)],
    },
    jilve5: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      popup: false,
      content: [({ player }) => void (player.storage.jilve = 0)],
    },
    jilve6: {
      trigger: { player: 'useCardBefore' },
      forced: true,
      popup: false,
      filter: ({ skill }) => skill === 'jilve2',
      content: [
        ({ player }) => {
          const uses = player.getStat('skill')
          uses.jilve = (uses.jilve ?? 0) + 1
        },
      ],
    },
  },
  translate: {
    jilve2: '极略',
  },
} satisfies Partial<CharacterPack>
