import { onEntry } from '../../triggers.ts'

export const stone_shenmiqishou: Character = {
  entry: ['male', 'qun', 4, ['paladin_miying'], ['minskin', 'stone'], [5, 4, 'paladin']],
  skills: {
    paladin_miying: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => {
          const enemy = player.getEnemy()
          const names = new Set<string>()
          for (const trick of [...ui.cardPile.children, ...ui.discardPile.children] as unknown as Card[]) {
            if (get.type(trick) !== 'delay' || names.has(trick.name) || enemy.hasJudge(trick.name)) continue
            names.add(trick.name)
            ui.special.append(trick.fix())
            enemy.addJudge(trick)
          }
          if (names.size) player.line(enemy, 'green')
        },
      ],
    },
  },
  texts: {
    stone_shenmiqishou: '神秘骑手',
    paladin_miying: '秘影',
    paladin_miying_info: '你出场时，将牌堆和弃牌堆中的每种延时锦囊牌各一张置入敌方主将的判定区',
  },
}
