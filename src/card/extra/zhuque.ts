export const zhuque: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    cardnature: 'fire',
    distance: { attackFrom: -3 },
    skills: ['zhuque_skill'],
    ai: { basic: { equipValue: 2 } },
  },
  skills: {
    zhuque_skill: {
      audio: true,
      trigger: { player: 'useCardToBefore' },
      priority: 7,
      filter: ({ card, finished }) => card.name === 'sha' && !card.nature && !finished,
      check: ({ target }, player) => {
        const gain = get.damageEffect(target, player, player, 'fire') - get.damageEffect(target, player, player)
        return gain > 0 || (!gain && get.attitude(player, target) <= 0)
      },
      content: [
        ({ trigger }) => {
          const { card } = trigger
          card.nature = 'fire'
          // Makes the card a normal attack again after its use, even if the user dies.
          trigger.getParent().insertAfter([({ card }) => void (card.nature = undefined)], { card })
        },
      ],
    },
  },
  texts: {
    zhuque: '朱雀羽扇',
    zhuque_bg: '扇',
    zhuque_info: '你可以将一张普通【杀】当具火焰伤害的【杀】使用。',
    zhuque_skill: '朱雀羽扇',
  },
}
