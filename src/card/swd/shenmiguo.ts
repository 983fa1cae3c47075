import { selfTargetCard } from '../self.ts'

export const shenmiguo: CardFile = {
  kind: {
    ...selfTargetCard,
    enable: false,
    type: 'basic',
    fullskin: true,
    global: 'g_shenmiguo',
    content: [
      ({ player }) => {
        const [card, targets]: [VirtualCard?, Player[]?] = player.storage.shenmiguo ?? []
        // `useCard` changes the array. Pass a copy, because 神秘果 repeats the card for each seat that it affects.
        if (card) player.useCard(game.createCard(card), targets!.slice())
      },
    ],
    ai: {
      value: 6,
      useful: 6,
      order: 1,
      result: { player: ({ storage }) => (storage.shenmiguo && get.tag(storage.shenmiguo[0], 'norepeat') ? 0 : 1) },
    },
  },
  skills: {
    g_shenmiguo: {
      trigger: { player: 'useCardAfter' },
      direct: true,
      filter: (event, player) =>
        (player.hasCard('shenmiguo') || player.hasCard('yuchankan')) &&
        _status.currentPhase === player &&
        event.getParent(2).name === 'phaseUse' &&
        !player.hasSkill('shenmiguo2') &&
        event.isRepeatable(),
      content: [
        ({ player, trigger }) => {
          const { name, suit, number, nature } = trigger.card
          player.storage.shenmiguo = [{ name, suit, number, nature }, (trigger._targets ?? trigger.targets).slice()]
          player.offerCard('shenmiguo', player, '是否使用神秘果？').set('ai1', (item: any) => {
            const [repeated] = _status.event.player.storage.shenmiguo
            return lib.card[item.name]?.$wastedOn?.includes(repeated.name) ? 0 : get.order(item)
          })
        },
        ({ player, result }) => {
          if (result.bool) player.addTempSkill('shenmiguo2')
          delete player.storage.shenmiguo
        },
      ],
    },
    /** Marks that the seat has already used 神秘果 this turn. */
    shenmiguo2: {},
  },
  texts: { shenmiguo: '神秘果', shenmiguo_info: '出牌阶段内，当你使用一张基本牌或普通锦囊牌后使用，令此牌再结算一次。每阶段限用一次。' },
}
