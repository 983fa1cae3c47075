import { createTreasure } from './gear.ts'

const info = '出牌阶段限一次，你可以用一张武器牌对一名其他角色造成1点伤害，然后其获得此牌。'

export const yufulu: CardFile = {
  kind: createTreasure(['touzhi'], 5),
  skills: {
    touzhi: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hasCard({ subtype: 'equip1' }, 'he'),
      filterCard: { subtype: 'equip1' },
      position: 'he',
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give',
      check: (card) => 10 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          target.damage('nocard')
          // Gives the weapon to the target. If the target has died, the weapon is discarded.
          target.gain(cards, player)
        },
      ],
      ai: { order: 8, result: { target: -1 } },
    },
  },
  texts: { yufulu: '御夫录', yufulu_info: info, touzhi: '投掷', touzhi_info: info },
}
