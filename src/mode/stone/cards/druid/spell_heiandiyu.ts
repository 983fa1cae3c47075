import { optionalTarget, targetsMinion, spell } from '../../spells.ts'

export const spell_heiandiyu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    ...optionalTarget,
    career: 'druid',
    stoneact: 4,
    targetprompt: '增加体力并摸牌',
    content: [
      ({ player, target }) => {
        if (!target) return player.addFellows('stone_xiaojingling', 10)
        target.grow()
        target.draw(3)
      },
    ],
    ai: { order: 5, result: { target: (_player, target) => Math.max(1, target.hp - target.countCards('h')) } },
  },
  texts: {
    spell_heiandiyu: '黑暗低语',
    spell_heiandiyu_info: '令一名随从增加一点体力和体力上限并摸三张牌；或不指定目标，召唤小精灵直到随从已满',
  },
}
