import { allTargetsAtOnce, spell } from '../../spells.ts'

export const spell_diyulieyan: CardFile = {
  kind: {
    ...spell,
    ...allTargetsAtOnce,
    stoneact: 2,
    filterTarget: true,
    content: [({ player, targets }) => player.oneByOne(targets, (seat) => seat.loseHp()), () => ui.clear()],
    ai: {
      order: 9,
      // The duel is lost if the user dies.
      result: { target: (player, target) => (target === player && player.hp <= 1 ? -100 : -1) },
    },
  },
  texts: { spell_diyulieyan: '地狱烈焰', spell_diyulieyan_info: '所有角色失去一点体力' },
}
