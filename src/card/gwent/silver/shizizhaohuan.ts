import { selfTargetCard } from '../../self.ts'
import { silverSpell } from '../tiers.ts'

export const gw_shizizhaohuan: CardFile = {
  kind: {
    ...silverSpell,
    ...selfTargetCard,
    vanish: true,
    content: [
      ({ target }) => {
        const tricks = ['juedou', 'huogong', 'nanman', 'huoshaolianying'].flatMap((name) => get.cardPile2(name) ?? []).randomGets(1)
        const attacks = ([...ui.cardPile.children] as unknown as Card[]).filter(({ name }) => name === 'sha')
        target.gain([...tricks, ...attacks].slice(0, 2), 'gain2')
      },
    ],
    ai: { order: 6, value: 8, useful: [6, 1], result: { target: 1 } },
  },
  texts: {
    gw_shizizhaohuan: '十字召唤',
    gw_shizizhaohuan_info: '从牌堆中获得一张【杀】，以及【决斗】、【火攻】、【火烧连营】、【南蛮入侵】中的随机一张。',
  },
}
