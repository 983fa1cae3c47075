import { selfTargetCard } from '../../card/self.ts'
import { createDerivedKind } from './derived.ts'

export const hs_pengpeng: Character = {
  entry: ['male', 'qun', 4, ['yindan']],
  skills: {
    yindan: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'spade' }) > 0,
      position: 'he',
      filterCard: { suit: 'spade' },
      check: (card) => 8 - get.value(card),
      content: [({ player }) => player.loseHp(), ({ player }) => player.gainNew(['hsjixie_zhadan', 'hsjixie_zhadan'])],
      ai: {
        order: 7,
        result: {
          player: (player) =>
            Number(
              player.hp >= 3 ||
                (player.hp === 2 && game.hasPlayer((seat) => seat.hp === 1 && get.damageEffect(seat, player, player, 'fire') > 0)),
            ),
        },
      },
    },
  },
  cards: {
    hsjixie_zhadan: {
      ...createDerivedKind('hs_pengpeng', 'hsjixie'),
      ...selfTargetCard,
      cardcolor: 'black',
      content: [
        ({ player, target }) => {
          const enemy = target.getEnemies().randomGet()
          if (!enemy) return
          player.line(enemy, 'fire')
          enemy.addExpose(0.2).damage('fire')
        },
      ],
      ai: { order: 4, value: 8, result: { target: 1 } },
    },
  },
  texts: {
    hs_pengpeng: '砰砰博士',
    yindan: '引弹',
    yindan_info: '出牌阶段限一次，你可以弃置一张黑桃牌并失去1点体力，然后获得两张【炸弹机器人】。',
    hsjixie_zhadan: '炸弹机器人',
    hsjixie_zhadan_info: '出牌阶段，对自己使用，对一名随机敌人造成1点火焰伤害。',
    hsjixie_zhadan_pop: '炸弹',
  },
}
