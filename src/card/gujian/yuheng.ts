/** Takes a spade from an enemy. 玉衡 is upgraded after three uses, and again after seven. */
const steal: Skill = {
  enable: 'phaseUse',
  check: (card) => 8 - get.value(card),
  filterCard: { color: 'black' },
  filter: (_event, player) => player.hasCard({ color: 'black' }) && player.getEnemies().some((enemy) => enemy.hasCard({ suit: 'spade' })),
  content: [
    ({ player }) => {
      const [enemy] = player.pickEnemies(1, { filter: (seat) => seat.hasCard({ suit: 'spade' }) })
      enemy?.give(enemy.getCards('h', { suit: 'spade' }).randomGet(), player, true)
    },
    ({ event, player }) => {
      const card = player.getEquip(event.name.replace(/_skill$/, ''))
      const [uses, form] = (card && lib.card[card.name].$next) ?? []
      if (!card || !form) return
      card.storage.yuheng = (card.storage.yuheng ?? 0) + 1
      if (card.storage.yuheng >= uses) player.transformCard(card, form)
    },
  ],
  ai: { order: 9, result: { player: 1 } },
}

const createForm = (id: string, kind: CardKind, skill: Skill, rules: string, story: string): CardFile => ({
  kind: { type: 'equip', subtype: 'equip5', fullskin: true, nomod: true, nopower: true, unique: true, skills: [id + '_skill'], ...kind },
  skills: { [id + '_skill']: { ...steal, ...skill } },
  texts: { [id]: '玉衡', [id + '_info']: rules + story, [id + '_skill']: '玉衡', [id + '_skill_info']: rules },
})

const RULES_ENDING = '手牌，获得一名随机敌人的一张随机黑桃手牌。'

export const yuheng = createForm(
  'yuheng',
  { $next: [3, 'yuheng_plus'], ai: { equipValue: 6 } },
  {
    usable: 1,
    filterCard: { suit: 'spade' },
    filter: (_event, player) => player.hasCard({ suit: 'spade' }) && player.getEnemies().some((enemy) => enemy.hasCard({ suit: 'spade' })),
  },
  '出牌阶段限一次，你可以弃置一张黑桃' + RULES_ENDING,
  '此牌在本局游戏中第三次和第七次发动后自动升级。',
)

export const yuheng_plus = createForm(
  'yuheng_plus',
  { cardimage: 'yuheng', epic: true, $next: [7, 'yuheng_pro'], ai: { equipValue: 7 } },
  { usable: 1 },
  '出牌阶段限一次，你可以弃置一张黑色' + RULES_ENDING,
  '由玉衡升级而来，弃置的牌由黑桃改为黑色。',
)

export const yuheng_pro = createForm(
  'yuheng_pro',
  { cardimage: 'yuheng', legend: true, ai: { equipValue: 8 } },
  {},
  '出牌阶段，你可以弃置一张黑色' + RULES_ENDING,
  '由玉衡两次升级而来，弃置的牌由黑桃改为黑色，且没有次数限制。',
)
