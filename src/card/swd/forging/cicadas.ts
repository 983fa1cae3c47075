/** The eight 玉蝉. Each can be used as another card, and becomes a random other 玉蝉 whenever its holder uses a card. */
import { createMaterial } from './material.ts'

const FORGED_EQUIPMENT_RULES = '出牌阶段限一次，你可以弃置任意张基本牌并摸等量的牌。'

const createCicada = (id: string, trigram: string, as: string, kind: CardKind): CardFile =>
  createMaterial(id, '玉蝉', [[FORGED_EQUIPMENT_RULES, {}]], {
    kind: { type: 'jiqi', fullskin: true, global: ['g_yuchan_swap', 'g_yuchan_equip'], ...kind, ai: { value: 6, ...kind.ai } },
    texts: {
      [id]: trigram + '玉蝉',
      [id + '_info']: `在你行动时可当作【${as}】使用；可用于煅造装备；在你使用一张牌后，此牌会随机切换形态。`,
    },
  })

const savesSelf: CardKind = { savable: (_card, player, dying) => player === dying }

export const yuchanqian = createCicada('yuchanqian', '乾', '杀', { addinfo: '杀', autoViewAs: 'sha', ai: { useful: [5, 1] } })
export const yuchankun = createCicada('yuchankun', '坤', '草药', { addinfo: '药', autoViewAs: 'caoyao', ai: { useful: [7, 2] } })
export const yuchanzhen = createCicada('yuchanzhen', '震', '酒', { addinfo: '酒', autoViewAs: 'jiu', ...savesSelf, ai: { useful: [4, 1] } })
export const yuchanxun = createCicada('yuchanxun', '巽', '桃', {
  addinfo: '桃',
  autoViewAs: 'tao',
  savable: true,
  ai: { useful: [8, 6.5] },
})
export const yuchankan = createCicada('yuchankan', '坎', '神秘果', {
  addinfo: '果',
  autoViewAs: 'shenmiguo',
  /** The AI does not use 坎玉蝉 as 神秘果 to repeat these cards. */
  $wastedOn: ['tiesuo', 'jiu', 'tianxianjiu', 'toulianghuanzhu', 'shijieshu', 'xietianzi', 'huogong', 'shandianjian'],
  ai: { useful: 4, order: 1 },
})
export const yuchanli = createCicada('yuchanli', '离', '天仙酒', {
  addinfo: '仙',
  autoViewAs: 'tianxianjiu',
  ...savesSelf,
  ai: { useful: 1 },
})
export const yuchangen = createCicada('yuchangen', '艮', '封印之蛋', { addinfo: '蛋', autoViewAs: 'fengyinzhidan', ai: { useful: 1 } })
export const yuchandui = createCicada('yuchandui', '兑', '雪肌冰鲍', { addinfo: '雪', autoViewAs: 'xuejibingbao', ai: { useful: 4 } })

export default {
  skill: {
    g_yuchan_swap: {
      trigger: { player: 'useCardAfter' },
      silent: true,
      // Runs after the question whether to use 坎玉蝉 as 神秘果, because 坎玉蝉 then changes into another card.
      priority: -1,
      $forms: ['yuchanqian', 'yuchankun', 'yuchanzhen', 'yuchanxun', 'yuchankan', 'yuchanli', 'yuchangen', 'yuchandui'],
      filter: (_event, player) => player.hasCard({ name: lib.skill.g_yuchan_swap.$forms }),
      content: [
        ({ player }) => {
          const forms: string[] = lib.skill.g_yuchan_swap.$forms
          for (const card of player.getCards('h', { name: forms }))
            player.transformCard(card, forms.filter((name) => name !== card.name).randomGet())
        },
      ],
    },
    g_yuchan_equip: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.getSkills().some((skill) => /^yuchan.*_equip/.test(skill)) && player.hasCard({ type: 'basic' }),
      filterCard: { type: 'basic' },
      selectCard: [1, Infinity],
      prompt: '弃置任意张基本牌并摸等量的牌',
      check: (card) => 6 - get.value(card),
      content: [({ player, cards }) => player.draw(cards.length)],
      ai: { order: 1, result: { player: 1 } },
    },
  },
  translate: { g_yuchan_equip: '玉蝉' },
} satisfies Partial<CardPack>
