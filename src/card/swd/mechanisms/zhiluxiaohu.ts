import { selfTargetCard } from '../../self.ts'
import { mechanismCard } from '../../mechanism.ts'

export const zhiluxiaohu: CardFile = {
  kind: {
    ...mechanismCard,
    ...selfTargetCard,
    enable: (_card, player) => lib.filter.filterCard({ name: 'sha' }, player),
    content: [
      ({ target }) => {
        const enemies = target.pickEnemies(1, { line: false, expose: 0.2 })
        target.addTempSkill('zhiluxiaohu')
        if (enemies.length) target.useCard({ name: 'sha' }, enemies)
      },
      ({ target }) => target.removeSkill('zhiluxiaohu'),
    ],
    ai: { value: 6, order: () => get.order({ name: 'sha' }) + 0.1, result: { target: 1 } },
  },
  skills: {
    zhiluxiaohu: {
      trigger: { source: 'damageAfter' },
      silent: true,
      filter: (event) => event.card?.name === 'sha' && event.getParent(3).name === 'zhiluxiaohu',
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    zhiluxiaohu: '指路小狐',
    zhiluxiaohu_info: '出牌阶段，对自己使用。视为对一名随机敌方角色使用一张【杀】，若此【杀】造成伤害，你摸一张牌。',
  },
}
