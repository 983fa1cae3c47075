/** The page about this mode in the menu's help. */
const OPTIONS = [
  '加强主公：反贼多于两人时，主公获得一个额外技能；反贼不足三人后失去。部分主公的额外技能是固定的，其他主公获得【天命】。',
  '特殊身份：一名忠臣成为军师，其存活时，主公准备阶段开始时可以观看牌堆顶的三张牌，并将它们以任意顺序置于牌堆顶或牌堆底。',
  '一名忠臣成为大将，其存活时，主公的手牌上限+1。',
  '一名反贼成为贼首，其存活时，主公的手牌上限-1。',
]
const REVEALED = [
  '本模式需要八名玩家，使用的身份牌为：一张主公、一张忠臣、一张明忠、一张内奸和四张反贼。',
  '游戏开始时随机一名玩家成为明忠并亮明身份，其他人（包括主公）的身份都是隐藏的。',
  '明忠首先选择角色，其他人随后选择；明忠增加一点体力上限和体力，并成为第一个行动的角色。',
  '濒死、死亡和胜负按照通常规则。明忠阵亡后，主公亮明身份。',
]

const section = (title: string, lines: string[]): string =>
  `<div>${title}</div><ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`

export default {
  help: { 身份模式: section('选项', OPTIONS) + section('明忠', REVEALED) },
} satisfies Partial<ModeModule>
