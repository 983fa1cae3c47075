/** The world of the story: its careers, speakers, scenes and conversations. */
import { findCard, unlockScene } from './scenes.ts'

declare global {
  interface StoryScene {
    name: string
    /** The conversations of the scene, beginning with `default`. */
    content?: Record<string, Conversation>
    /** The two areas that this scene connects. */
    to?: [string, string]
  }
  interface Lib {
    story: { scene: Record<string, Record<string, StoryScene>> }
  }
}

const createNamedEntries = (names: Record<string, string>): Record<string, { name: string }> =>
  Object.fromEntries(Object.entries(names).map(([id, name]) => [id, { name }]))

const opening: Conversation = [
  '东汉末年，朝纲不振，四方烽烟渐起。只有深山中的桃源乡，依旧落英缤纷，不知世事。',
  ['nanhua', '徒儿，你随为师在山中修行，已有多少年了？'],
  ['player', '回师父，整整十年。'],
  ['nanhua', '为师夜观天象，天下将有大变。你学艺已成，该下山去了。'],
  ['player', '弟子该往何处去？'],
  ['nanhua', '山下有座英雄亭，四方豪杰常在那里歇脚。带上这卷天书，去吧。'],
  '获得物品：太平要术',
  () => {
    _status.lockScene = false
    unlockScene('yingxiongting', '英雄亭')
    const card = findCard('yingxiongting')
    card.classList.add('across')
    ui.click.scene.call(card)
    // `ui.click.scene` has set this flag. The current press is already over, so the flag would block the next one.
    _status.clicked = false
  },
]

const pavilion: Conversation = [
  '（英雄亭）',
  () => {
    _status.lockScene = false
    ui.click.scene2(findCard('yingxiongting'), true)
  },
]

const scene: Lib['story']['scene'] = {
  connect: {
    hulaoguan: { name: '虎牢关', to: ['middle', 'east'] },
    huanghedukou: { name: '黄河渡口', to: ['east', 'north'] },
    yanmenguan: { name: '雁门关', to: ['north', 'northwest'] },
    changjiangdukou: { name: '长江渡口', to: ['east', 'southeast'] },
    jiamengguan: { name: '葭萌关', to: ['south', 'southeast'] },
  },
  middle: {
    taoyuanxiang: { name: '桃源乡', content: { default: opening } },
    yingxiongting: { name: '英雄亭', content: { default: pavilion } },
    ...createNamedEntries({ nanyang: '南阳', xinye: '新野', xujiacun: '许家村' }),
  },
  east: createNamedEntries({ luoyang: '洛阳', juyang: '雎阳', xiapi: '下邳', beihai: '北海', tianshizhong: '天师冢' }),
  north: createNamedEntries({ yecheng: '邺城', julu: '钜鹿', shangdang: '上党', beiping: '北平', xieliang: '解良' }),
  northwest: createNamedEntries({ wuwei: '武威', xiqiang: '西羌', xiongnu: '匈奴', huashan: '华山', changan: '长安' }),
  south: createNamedEntries({ chengdu: '成都', nanman: '南蛮', wulin: '武陵', shanyue: '山越', changsha: '长沙' }),
  southeast: createNamedEntries({ xiangyang: '襄阳', jianye: '建业', chaisang: '柴桑', jiangxia: '江夏', zhongshan: '钟山' }),
}

const career = {
  zhanshi: { name: '战士', intro: '擅长近身作战，伤害与防御都很高，容易上手。' },
  cike: { name: '刺客', intro: '从远处发起攻击，行动迅捷，难以被追上。' },
  fashi: { name: '法师', intro: '能对任何位置造成法术伤害，但自身十分脆弱。' },
  jisi: { name: '祭司', intro: '能召唤大量随从，但惧怕范围攻击。' },
  fangshi: { name: '方士', intro: '以各种法术强化队友。' },
  moushi: { name: '谋士', intro: '善用计谋与阵法，威力强大，风险也高。' },
  yisheng: { name: '医生', intro: '治疗并支援队友，常是敌人的首要目标。' },
  yanshi: { name: '偃师', intro: '能制造机关助战，但花费不菲。' },
}

export default {
  story: { version: 1, career, character: createNamedEntries({ zuoci: '左慈', yuji: '于吉', nanhua: '南华' }), scene },
} satisfies Partial<ModeModule>
