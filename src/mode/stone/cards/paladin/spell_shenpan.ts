import { spell } from '../../spells.ts'

export const spell_shenpan: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 2,
    enable: (_card, player) => player.getEnemy().countFellow() >= Math.max(1, player.countFellow()),
    notarget: true,
    content: [
      ({ player }) => {
        const doomed = player.getFellow(true).randomGets(1)
        player.line(doomed)
        player.slay(doomed)
      },
    ],
    ai: { order: 9, value: 4, useful: 4, result: { player: 1 } },
  },
  texts: { spell_shenpan: '审判', spell_shenpan_info: '若敌方的随从不比你少，令一名随机敌方随从死亡' },
}
