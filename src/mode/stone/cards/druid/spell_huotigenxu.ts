import { optionalTarget, spell } from '../../spells.ts'

export const spell_huotigenxu: CardFile = {
  kind: {
    ...spell,
    ...optionalTarget,
    career: 'druid',
    stoneact: 1,
    filterTarget: true,
    targetprompt: '造成一点伤害',
    content: [
      ({ player, target }) => {
        if (target) target.damage()
        else player.addFellows('stone_shumiao', 2)
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: { target: -1 }, tag: { damage: 1 } },
  },
  texts: { spell_huotigenxu: '活体根须', spell_huotigenxu_info: '造成一点伤害；或不指定目标，召唤两个树苗' },
}
