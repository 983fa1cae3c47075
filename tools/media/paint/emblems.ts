/** Which emblem stands for a card: by its id, else by what its name says, else by its kind. */
import { random } from './random.ts'

export interface Card {
  id: string
  name: string
  type?: string
  subtype?: string
}

/** The cards that everybody knows. */
const BY_ID: Record<string, string> = {
  sha: 'sword-clash', shan: 'dodging', tao: 'peach', jiu: 'jug', du: 'poison-bottle',
  wugu: 'grain-bundle', taoyuan: 'three-friends', nanman: 'elephant', wanjian: 'arrow-cluster', juedou: 'sword-brandish', wuzhong: 'gift-of-knowledge', shunshou: 'sheep', guohe: 'japanese-bridge', jiedao: 'backstab', wuxie: 'shield-reflect', huogong: 'fire-bowl', tiesuo: 'crossed-chains',
  lebu: 'drum', shandian: 'lightning-storm', bingliang: 'old-wagon', fulei: 'chain-lightning', caomu: 'high-grass', huoshan: 'volcano', hongshui: 'big-wave',
  bagua: 'yin-yang', renwang: 'bordered-shield', tengjia: 'layered-armor', baiyin: 'lion', lanyinjia: 'chain-mail', minguangkai: 'breastplate', huxinjing: 'mirror-mirror',
  zhuge: 'crossbow', cixiong: 'crossed-swords', qinggang: 'broadsword', qinglong: 'glaive', zhangba: 'barbed-spear', guanshi: 'battle-axe', fangtian: 'sharp-halberd', qilin: 'bow-arrow', hanbing: 'ice-spear', zhuque: 'feathered-wing', guding: 'machete', qibaodao: 'curvy-knife', zhungangshuo: 'flanged-mace', yinyueqiang: 'thrown-spear', wuliu: 'two-handed-sword', sanjian: 'trident', feilongduofeng: 'double-dragon',
  jueying: 'horse-head', dilu: 'cavalry', zhuahuang: 'horse-head', hualiu: 'cavalry', chitu: 'horse-head', dawan: 'cavalry', zixin: 'horse-head', jingfanma: 'cavalry',
  muniu: 'bull', dinglanyemingzhu: 'pearl-necklace', taipingyaoshu: 'scroll-unfurled', yuxi: 'wax-seal',
  shengdong: 'megaphone', zengbin: 'campfire', qijia: 'armor-downgrade', jinchan: 'scarab-beetle', g_jinchan2: 'scarab-beetle', xietianzi: 'throne-king', shuiyanqijunx: 'big-wave', shuiyanqijuny: 'big-wave', lulitongxin: 'shaking-hands', lianjunshengyan: 'jug', chiling: 'scroll-quill', diaohulishan: 'tiger-head', huoshaolianying: 'burning-tree', yuanjiao: 'shaking-hands', zhibi: 'all-seeing-eye', yiyi: 'meditation',
  diaobingqianjiang: 'rally-the-troops', caochuanjiejian: 'arrow-cluster', shezhanqunru: 'discussion', youdishenru: 'mantrap', suolianjia: 'crossed-chains', geanguanhuo: 'spyglass', toulianghuanzhu: 'swap-bag', fudichouxin: 'cauldron', shuiyanqijun: 'big-wave', wangmeizhike: 'plum', chenhuodajie: 'robber',
  changshezhen: 'snake-spiral', shepanzhen: 'snake-spiral', tianfuzhen: 'sun-cloud', dizaizhen: 'mountains', fengyangzhen: 'tornado', yunchuizhen: 'fluffy-cloud', qixingzhen: 'sparkles', longfeizhen: 'dragon-spiral', huyizhen: 'tiger', niaoxiangzhen: 'raven', pozhenjue: 'rule-book',
  xuanyuanjian: 'ancient-sword', pangufu: 'war-axe', donghuangzhong: 'ringing-bell', qiankundai: 'swap-bag', daihuofenglun: 'flaming-sheet', xiayuncailing: 'bow-tie-ribbon', qinglianxindeng: 'lotus-flower', fengxueren: 'ice-spear',
  mianlijinzhen: 'sewing-needle', liutouge: 'dice-six-faces-six', mutoumianju: 'ceremonial-mask', jinlianzhu: 'lotus', guisheqi: 'flying-flag', xianluhui: 'steam', zhufangshenshi: 'scroll-unfurled', shencaojie: 'curled-leaf', yangpijuan: 'treasure-map', liuxinghuoyu: 'meteor-impact', jiguanyuan: 'raven',
  tiesuo_mark: 'crossed-chains', chess_shezhang: 'brick-wall', chess_chuzhang: 'broken-wall',
}

/** The first rule that fits wins; several emblems share a rule by chance. */
const BY_NAME: [RegExp, ...string[]][] = [
  [/图腾/, 'totem', 'totem-head', 'snake-totem'],
  [/龙/, 'dragon-head', 'dragon-spiral', 'double-dragon'],
  [/虎/, 'tiger-head'], [/狼/, 'wolf-head'], [/[犬狗]/, 'hound'], [/蛛/, 'masked-spider'], [/蛇/, 'cobra'], [/[鸦鸟羽]/, 'raven', 'feather'], [/蝶/, 'butterfly'], [/牛/, 'bull'], [/马|驹/, 'horse-head', 'cavalry'],
  [/弩/, 'crossbow'], [/弓|射击|穿杨/, 'bow-arrow'], [/箭/, 'arrow-flights', 'barbed-arrow'], [/枪|矛|槊/, 'thrown-spear', 'barbed-spear'], [/戟/, 'sharp-halberd'], [/斧/, 'battle-axe', 'war-axe'], [/锤/, 'flanged-mace', 'thor-hammer'],
  [/剑|锋/, 'broadsword', 'ancient-sword', 'two-handed-sword'], [/刀|刃/, 'machete', 'glaive', 'katana'], [/镖|标/, 'flying-shuriken', 'dart'], [/针/, 'sewing-needle'], [/琴/, 'harp'], [/鼓/, 'drum'], [/钟|铃/, 'ringing-bell'], [/笛|箫/, 'flute'], [/扇/, 'feathered-wing'],
  [/甲|铠/, 'breastplate', 'layered-armor', 'chain-mail'], [/盾|护/, 'bordered-shield', 'bordered-shield'], [/袍|衣|绫/, 'robe'], [/盔|冠|冕/, 'imperial-crown', 'crested-helmet'], [/镜/, 'mirror-mirror'], [/面具/, 'ceremonial-mask'],
  [/雷|电/, 'lightning-storm', 'chain-lightning', 'focused-lightning'], [/火|炎|焰|焚|燃|烈/, 'fire', 'fire-ring', 'fire-wave', 'fireball'], [/冰|雪|霜|寒/, 'ice-spear', 'snowflake-2', 'frostfire'], [/水|浪|潮|洪/, 'big-wave', 'water-splash'], [/风/, 'tornado', 'half-tornado'], [/山|岩|石/, 'mountains', 'falling-rocks'], [/云|雾/, 'fluffy-cloud', 'dust-cloud'], [/星/, 'falling-star', 'sparkles'], [/月/, 'moon', 'evil-moon'], [/日|阳|光/, 'sun', 'barbed-sun'],
  [/酒/, 'jug', 'beer-horn'], [/药|散|丹/, 'health-potion', 'mortar'], [/毒/, 'poison-bottle'], [/茶|羹|汤/, 'bubbling-bowl'], [/饺|包|糕|糯/, 'dumpling'], [/粮|稻|谷|饭/, 'grain-bundle', 'bowl-of-rice'], [/豆腐|鱼|肉|鸡|藕/, 'bowl-of-rice', 'fish-cooked'],
  [/花|莲/, 'lotus-flower', 'flowers'], [/树|木|林/, 'tree-roots', 'bonsai-tree'], [/草|叶|根/, 'curled-leaf', 'plant-roots'], [/桃/, 'peach'], [/珠|玉|宝|晶/, 'emerald', 'gems', 'pearl-necklace'],
  [/书|典|卷|诀|策/, 'scroll-unfurled', 'open-book'], [/符|咒|令|诏/, 'scroll-quill', 'rolled-cloth'], [/旗/, 'flying-flag'], [/印|玺/, 'wax-seal'], [/[钱币金银]/, 'coins', 'two-coins'], [/[锁链]/, 'crossed-chains'], [/袋|囊/, 'swap-bag'], [/灯|烛/, 'candle-flame'], [/炸|爆|雷弹|弹/, 'bolt-bomb', 'bright-explosion'], [/机关|零件|机/, 'gears', 'cog'], [/陷阱|网/, 'mantrap', 'fishing-net'], [/船|舟/, 'sailboat'], [/车/, 'old-wagon'],
  [/死|亡|尸|骨|葬/, 'death-skull', 'crowned-skull'], [/鬼|魂|影|幽/, 'spectre', 'ghost', 'soul'], [/恶魔|魔/, 'daemon-skull', 'evil-eyes'], [/神圣|圣|祝福|治疗|愈/, 'holy-grail', 'health-increase', 'angel-wings'], [/心/, 'heart-wings', 'soul-vessel'], [/眼|视|侦|探/, 'all-seeing-eye', 'spyglass'], [/怒|狂|血|吼/, 'bleeding-heart', 'sword-wound'], [/变|幻|镜像/, 'duality-mask', 'magic-swirl'], [/召唤|门/, 'magic-gate', 'magic-portal'], [/智|知识/, 'gift-of-knowledge', 'open-book'], [/奥术|法/, 'magic-swirl', 'crystal-wand', 'bolt-spell-cast'], [/斩|杀|刺|击|打/, 'sword-clash', 'saber-slash', 'backstab'], [/偷|窃|盗|劫/, 'robber', 'snatch'], [/跑|疾|冲锋/, 'sprint', 'running-ninja'],
]

/** Equipment is known by its place even when its name says nothing. */
const BY_KIND: Record<string, string[]> = {
  equip1: ['broadsword', 'glaive', 'sharp-halberd', 'thrown-spear', 'battle-axe', 'two-handed-sword', 'hook-swords'],
  equip2: ['breastplate', 'bordered-shield', 'layered-armor', 'chain-mail'],
  equip3: ['horse-head', 'cavalry'],
  equip4: ['horse-head', 'cavalry'],
  equip5: ['emerald', 'swap-bag', 'scroll-unfurled', 'gems'],
  spell: ['magic-swirl', 'crystal-wand', 'bolt-spell-cast', 'magic-portal'],
}

/** No emblem: the card shows the first glyph of its name instead. */
export function emblemOfCard({ id, name, type, subtype }: Card): string | undefined {
  const known = BY_ID[id] ?? BY_ID[id.replace(/_(plus|pro|skill)$/, '')]
  if (known) return known
  const [, ...emblems] = BY_NAME.find(([words]) => words.test(name)) ?? []
  const choice = emblems.length ? emblems : (BY_KIND[subtype ?? ''] ?? BY_KIND[type ?? ''])
  return choice && random(id).pick(choice)
}

/** Things that have a colour of their own, whatever their kind. */
export const TINTS: Record<string, [light: string, dark: string]> = {
  chitu: ['#c2452e', '#6e1a10'], zixin: ['#7d5a9c', '#40265c'], jueying: ['#5a6068', '#1d2126'], dilu: ['#8d9aa6', '#46525e'], zhuahuang: ['#d0a23c', '#6e5012'], hualiu: ['#96522c', '#4c2310'], jingfanma: ['#4e7d96', '#1f4356'],
  qinglong: ['#3f7d5a', '#173d28'], hanbing: ['#5f9fbe', '#1f5272'], zhuque: ['#d9572b', '#861d10'], qinggang: ['#4a7f92', '#1b4250'], guding: ['#7c7a70', '#33322c'], yinyueqiang: ['#8a93a4', '#3a4352'], zhangba: ['#6f6a3c', '#34310f'],
  bagua: ['#5f5a52', '#211d18'], tengjia: ['#6f8a3e', '#34481a'], baiyin: ['#8f969c', '#40474e'], renwang: ['#b08a3a', '#5c420e'], yuxi: ['#b8432d', '#6a160e'], muniu: ['#8a6238', '#452b10'], dinglanyemingzhu: ['#4f93a0', '#1a4a56'],
  tao: ['#d0627a', '#7c2238'], du: ['#5f8a4a', '#233f16'], jiu: ['#b8602d', '#6a2c0e'],
}
