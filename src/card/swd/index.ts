const RULES = [
  '零件、祭器牌可用于煅造装备，煅造得到强化装备，并装备给距离1以内的角色',
  '煅造装备时失去牌以及装备牌的过程不触发任何技能',
  '进行洗牌时强化装备将从弃牌堆中消失，不进入牌堆',
  '专属、特殊装备无法被煅造',
]

export default {
  cardType: { jiqi: 0.4, jiguan: 0.45, hslingjian: 0.5 },
  translate: { jiqi: '祭器', jiguan: '机关', hslingjian: '零件' },
  help: { 轩辕剑: `<ul>${RULES.map((rule) => `<li>${rule}</li>`).join('')}</ul>` },
} satisfies Partial<CardPack>
