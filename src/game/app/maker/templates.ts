/** The templates for new code, each with a comment that explains it. */

const addExplanation = (code: string, ...notes: string[]): string =>
  `${code}\n\n/*\n${[...notes, '导出时本段代码中的换行、缩进以及注释将被清除'].join('\n')}\n*/`

const createTemplate = (opening: string, ...notes: string[]): string => addExplanation(`${opening}{\n    \n}`, ...notes)

const CARD_EXAMPLE = `card={
    type:'basic',
    enable:true,
    filterTarget:true,
    content:function(){
        target.draw()
    },
    ai:{
        order:1,
        result:{
            target:1
        }
    }
}`

const SKILL_EXAMPLE = `skill={
    trigger:{player:'phaseEnd'},
    frequent:true,
    content:function(){
        player.draw()
    }
}`

const CONFIG_EXAMPLE = `config={
    switcher_example:{
        name:'示例列表选项',
        init:'3',
        item:{'1':'一','2':'二','3':'三'}
    },
    toggle_example:{
        name:'示例开关选项',
        init:true
    }
}`

const HELP_EXAMPLE = `help={
    '帮助条目':'<ul><li>列表1-条目1<li>列表1-条目2</ul><ol><li>列表2-条目1<li>列表2-条目2</ol>'
}`

export const CODE_TEMPLATES = {
  // The template for a card is not empty, because a card needs a type.
  card: addExplanation(CARD_EXAMPLE, '此例的效果为目标摸一张牌'),
  skill: createTemplate('skill=', '示例：', SKILL_EXAMPLE, '此例为闭月代码'),
  content: createTemplate(
    'function(config,pack)',
    '函数执行时机为游戏数据加载之后、界面加载之前',
    '参数1扩展选项（见选项代码）；参数2为扩展定义的武将、卡牌和技能等（可在此函数中修改）',
  ),
  precontent: createTemplate('function()', '函数执行时机为游戏数据加载之前，且不受禁用扩展的限制', '除添加模式外请慎用'),
  config: createTemplate(
    'config=',
    '示例：',
    CONFIG_EXAMPLE,
    "此例中传入的主代码函数的默认参数为{switcher_example:'3',toggle_example:true}",
  ),
  help: createTemplate('help=', '示例：', HELP_EXAMPLE, '帮助内容将显示在菜单－选项－帮助中'),
}

export const CODE_TITLES = {
  card: '卡牌代码',
  skill: '技能代码',
  content: '主代码',
  precontent: '启动代码',
  config: '选项代码',
  help: '帮助代码',
}
