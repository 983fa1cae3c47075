import { allTargetsAtOnce, targetsMinion, spell } from '../../spells.ts'

export const spell_jinyingduijue: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    ...allTargetsAtOnce,
    career: 'paladin',
    stoneact: 4,
    enable: (_card, player) => player.hasFellow() && player.getEnemy().hasFellow() && player.otherMinions().length >= 3,
    content: [
      ({ player, targets }) => {
        const best = [false, true].map(
          (enemy) =>
            player
              .getFellow(enemy)
              .randomSort()
              .sort((a, b) => b.hp - a.hp)[0],
        )
        player.slay(targets.filter((seat) => !best.includes(seat)))
      },
    ],
    ai: { order: 9, value: 2, useful: 2, result: { player: (player) => player.getEnemy().countFellow() - player.countFellow() } },
  },
  texts: { spell_jinyingduijue: '精英对决', spell_jinyingduijue_info: '双方各保留一名体力值最高的随从，其余随从死亡' },
}
