import { selfTargetCard } from '../../self.ts'
import { silverSpell } from '../tiers.ts'

export const gw_guaiwuchaoxue: CardFile = {
  kind: {
    ...silverSpell,
    ...selfTargetCard,
    usable: 1,
    forceUsable: true,
    content: [
      ({ target }) => {
        const skill = get
          .gainableSkills((info, id) => !info.notemp && info.ai?.maixie_hp && id !== 'guixin' && !target.hasSkill(id))
          .randomGet()
        if (!skill) return
        target.popup(skill)
        target.addTempSkill(skill, { player: 'phaseBegin' })
        const [enemy] = target.pickEnemies(1, { line: false, expose: 0.1 })
        if (!enemy) return
        enemy.line(target)
        target.damage(enemy)
        target.recover()
      },
    ],
    ai: { order: 1, value: [8, 1], useful: [3, 1], result: { target: (_player, { hp, hujia }) => (hp <= 1 || hujia ? 0 : 1) } },
  },
  texts: {
    gw_guaiwuchaoxue: '怪物巢穴',
    gw_guaiwuchaoxue_info: '出牌阶段限一次，随机获得一个卖血技能直到你的下一回合开始；一名随机敌方角色对你造成1点伤害，然后你回复1点体力。',
  },
}
