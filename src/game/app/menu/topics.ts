/** The text of the built-in help topics. */

const formatList = (title: string, lines: string[]): string =>
  `<div>${title}</div><ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`

const formatTable = (rows: Record<string, string>): string =>
  `<table>${Object.entries(rows)
    .map(([name, text]) => `<tr><td>${name}</td><td>${text}</td></tr>`)
    .join('')}</table>`

const PLAYING_HELP =
  formatList('查看信息', [
    '使用鼠标：将鼠标停在角色、卡牌或按钮上，或点击右键，可查看说明',
    '触屏模式：长按角色、卡牌或按钮，可查看说明',
    '单击武将右上角的身份标记，可标记你猜测的身份',
    '双击武将头像，可查看武将资料',
  ]) +
  formatList('触屏手势', [
    '下划：打开菜单；上划：切换托管；左划或右划：显示按钮',
    '双指单击：暂停游戏',
    '按住卡牌并拖至目标：对其使用',
    '手势可在选项-通用中更改',
  ]) +
  formatList('快捷键', ['空格：暂停或继续游戏', 'A：切换托管', 'W：切换不询问无懈', 'F5或Ctrl+R：重新开始；同时按下Shift：重置游戏']) +
  formatList('编辑牌堆', [
    '在卡牌页选择一个卡牌包，展开页面末尾的编辑牌堆，可增减牌堆中的牌',
    '在卡牌页的牌堆一栏中，可保存编辑过的牌堆，或为当前模式选择牌堆',
    '改动在重新开始后生效',
  ])

const COMMANDS_HELP =
  formatList('使用方法', [
    '在其它-命令中输入命令，按回车键执行，结果显示在下方',
    '按上下方向键，或输入up、down，可找回执行过的命令',
    '输入cls可清空显示的内容',
  ]) +
  '<div>可以使用的名称</div>' +
  formatTable({
    'game.me': '你的角色',
    'game.players': '存活的角色；game.dead为阵亡的角色',
    lib: '所有的武将、卡牌、技能和设置',
    get: '查询，如get.distance(game.me, game.players[1])',
    ui: '界面上的元素',
    ai: '电脑的选择方式',
    _status: '游戏当前的状态，如_status.event',
    cheat: '开发者命令',
    g: '可用来保存数据，供之后的命令使用',
  }) +
  '<div>可以执行的操作</div>' +
  formatTable({
    'game.me.draw(2)': '摸两张牌',
    'game.me.recover()': '回复一点体力',
    'game.me.damage(1)': '受到一点伤害',
    'game.me.discard(牌)': '弃置牌，如game.me.getCards("h")为所有手牌',
    'game.me.equip(game.createCard("zhuge"))': '装备一张诸葛连弩',
    'game.me.gain(game.createCard("tao"))': '获得一张桃',
    'game.me.addSkill("rende")': '获得技能仁德',
    'game.me.link()': '横置或重置',
    'game.me.turnOver()': '翻面',
    'game.me.revive()': '复活',
    'game.over(true)': '以胜利结束游戏',
  })

const TERMS_HELP = formatTable({
  体力: '扣减至0时进入濒死状态，自己和其他角色可用桃救援，无人救援则阵亡',
  手牌上限: '弃牌阶段，手牌数多于手牌上限的角色须弃置多出的牌。手牌上限通常等于体力值',
  距离: '两名角色座位间隔的最小值，受坐骑和技能影响',
  攻击范围: '使用杀能指定的最远距离，没有装备武器时为1',
  判定: '亮出牌堆顶的一张牌，由其花色、点数或颜色决定结果',
  锁定技: '满足条件时必须发动的技能',
  限定技: '每局游戏只能发动一次的技能',
  觉醒技: '满足条件时必须发动，且每局游戏只能发动一次的技能',
  主公技: '只有主公才能使用的技能',
  横置: '进入连环状态。处于连环状态的角色受到属性伤害后重置，并将伤害传导给其他处于连环状态的角色',
  翻面: '武将牌背面朝上的角色跳过下一个回合，并将武将牌翻回正面',
  重铸: '弃置一张可重铸的牌，然后摸一张牌',
  拼点: '双方各亮出一张手牌，点数大的一方赢，点数相同则双方都没赢',
  护甲: '受到伤害时，先失去护甲，再扣减体力',
})

export const HELP_TOPICS: Record<string, string> = { 游戏操作: PLAYING_HELP, 游戏命令: COMMANDS_HELP, 游戏名词: TERMS_HELP }
