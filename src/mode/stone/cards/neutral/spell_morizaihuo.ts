import { allTargetsAtOnce, targetsMinion, spell } from '../../spells.ts'

export const spell_morizaihuo: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    ...allTargetsAtOnce,
    stoneact: 5,
    content: [
      ({ player, targets }) => {
        player.slay(targets)
        player.recover(2)
      },
    ],
    ai: { order: 9, result: { target: -1, player: (player) => (player.isDamaged() ? 1 : 0) } },
  },
  texts: { spell_morizaihuo: '末日灾祸', spell_morizaihuo_info: '令场上所有随从死亡，然后你回复两点体力' },
}
