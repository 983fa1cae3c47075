import { createGoldSpell } from '../tiers.ts'

export const gw_chongci: CardFile = {
  kind: createGoldSpell({
    content: [
      ({ event, player }) => {
        const pickOtherOfSameType = (card: Card, getType: (name: string) => unknown): string =>
          game.findCards((name) => name !== card.name && getType(name) === getType(card.name)).randomGet() ?? card.name
        event.$hand = player.getCards('h').map((card) => pickOtherOfSameType(card, get.type2))
        event.$worn = player.getCards('e').map((card) => pickOtherOfSameType(card, get.subtype))
        player.discard(player.getCards('he'))
      },
      ({ event, player }) => {
        const spells = get.libCard(({ type, subtype }) => type === 'spell' && subtype !== 'spell_gold')
        player.gainNew([...event.$hand, spells.randomGet()], 'draw')
      },
      ({ event, player }) => {
        for (const name of event.$worn) player.equipNew([name])
      },
      ({ player }) => player.addTempSkill('qianxing', { player: 'phaseBegin' }),
    ],
    ai: { order: 0.2, result: { player: (player) => Number(player.countCards('h', 'du') < player.hp) } },
  }),
  texts: {
    gw_chongci: '冲刺',
    gw_chongci_info:
      '弃置所有牌并获得一张随机的非金卡法术；每弃置一张手牌，随机获得一张类别相同的牌；每弃置一件装备，随机装备一件类别相同的装备；获得潜行直到你的下一回合开始，然后结束出牌阶段。',
  },
}
