import { createAdventure } from './adventure.ts'

export const gwmaoxian_falanxisika: CardFile = {
  kind: createAdventure('gw_falanxisika', {
    content: [
      ({ event, player }) => {
        const names = get
          .typeCard('spell_gold')
          .filter((name) => name !== 'gw_huangjiashenpan')
          .randomGets(3)
        if (!names.length) return event.finish()
        player.chooseVCardButton(names, '使用一张金卡法术', true).set('ai', ({ link: [, , name] }) => {
          const { player } = _status.event
          const worth = (lib.card[name].ai?.result as ItemResult | undefined)?.player
          return (typeof worth === 'function' ? worth(player, player, { name }) : worth) ?? 0
        })
      },
      ({ player, result }) => player.useCard(game.createCard(result.links[0][2])),
    ],
  }),
  texts: { gwmaoxian_falanxisika: '法兰茜斯卡', gwmaoxian_falanxisika_info: '从三张随机金卡法术中选择一张使用，然后结束出牌阶段' },
}
