const HELP_ROWS = [
  '法术分为金、银、铜三类，金卡和银卡不出现在牌堆中',
  '摸牌阶段有一定概率摸到银卡，在16个摸牌阶段中至少会摸到2张银卡',
  '摸牌阶段有一定概率摸到金卡，在16个摸牌阶段中至少会摸到1张金卡',
  '金卡无视调虎离山、潜行等免疫目标的效果',
  '进行洗牌时金卡、银卡将从弃牌堆中消失，不进入牌堆',
]

export default {
  cardType: { spell: 0.5, spell_bronze: 0.2, spell_silver: 0.3, spell_gold: 0.4 },
  translate: { spell: '法术', spell_gold: '金卡法术', spell_silver: '银卡法术', spell_bronze: '铜卡法术', gw_youlanzhimeng: '幽蓝之梦' },
  help: { 昆特牌: `<ul>${HELP_ROWS.map((rule) => `<li>${rule}</li>`).join('')}</ul>` },
} satisfies Partial<CardPack>
