/** Beasts, spirits and machines: which emblem shows them, and how the brush paints it. */
import { type Canvas, blot, dot, glow, stroke } from '../brush.ts'
import { alpha, GOLD, INK, type Kingdom, mix } from '../colours.ts'
import { random } from '../random.ts'
import { type Folk, type Person, personOf } from './looks.ts'

/** Finds an emblem's outline (in a field of 512 by 512) by its name. */
export type Emblems = (name: string) => Path2D | undefined

/** Those whose names do not tell what they are. */
const BY_ID: Record<string, string> = {
  nianshou: 'spiked-dragon-head', nianshou_heti: 'spiked-dragon-head', nianshou_jingjue: 'spiked-dragon-head', nianshou_renxing: 'lion', nianshou_ruizhi: 'spiked-dragon-head', nianshou_baonu: 'oni',
  hundun: 'bull', qiongqi: 'tiger-head', taotie: 'sharped-teeth-skull', taowu: 'boar', zhuyin: 'sea-dragon', zhuque: 'eagle-emblem', chiyuzhuque: 'eagle-emblem', xuanwu: 'sea-turtle', lingjiaxuanwu: 'turtle',
  fudibian: 'tiger', shihuosuanni: 'lion', tuntianchiwen: 'sea-dragon', lieshiyazi: 'wolf-head', jinchidiao: 'eagle-head', beimingjukun: 'whale-tail', niutou: 'minotaur', mamian: 'horse-head',
  luocha: 'oni', yecha: 'evil-wings', chi: 'spectre', mo: 'ghost', wang: 'floating-ghost', liang: 'imp-laugh', xingtian: 'battle-axe', fenghuang: 'eagle-emblem',
  siwangzhiyi: 'spiked-dragon-head', alaikesita: 'dragon-head', alextrasza: 'dragon-head', yisela: 'dragon-head', ysera: 'dragon-head', nuoziduomu: 'spiked-dragon-head', nozdormu: 'spiked-dragon-head', maligousi: 'dragon-head', malygos: 'dragon-head', sapphiron: 'dragon-breath', kchromaggus: 'hydra', bchillmaw: 'dragon-breath',
  aolajier: 'tornado', alakir: 'tornado', neptulon: 'trident', jialakesi: 'horned-skull', kelushi: 'dinosaur-rex', huofu: 'boar', misha: 'bear-head', leiouke: 'wolf-head', jiaziruila: 'hydra',
  kcthun: 'eyestalk', yogg: 'tentacles-skull', enzoth: 'kraken-tentacle', yashaji: 'six-eyes', loatheb: 'mushroom', malorne: 'stag-head', morgl: 'fish-monster', blingtron: 'vintage-robot', anomalus: 'crystal-growth', pyros: 'fire-silhouette', kalimosi: 'ice-golem',
  laxiao: 'skull-crossed-bones', yinggencao: 'plant-roots', zhihuanhua: 'mushrooms-cluster', yangyanwageli: 'angel-outfit', kazhakusi: 'lizardman', ashamoer: 'eagle-head',
  wensidun: 'gorilla', baolei: 'robot-golem', orisa: 'battle-mech', luobo: 'horse-head', zhangyujushou: 'octopus', haizhiyezhu: 'boar-tusks', linjing: 'evil-tree', nvyemo: 'vampire-dracula', xiaohuanglong: 'dragon-head',
  fennuxiaoji: 'chicken', lifaji: 'razor', conglinshouwei: 'evil-tree', baohuzhishu: 'deku-tree', xukongkongmo: 'spectre', morishouwei: 'daemon-skull', kongjuzhanma: 'horse-head', liegou: 'hound', guangmingquan: 'well', mojinbaozi: 'spotted-mushroom',
}

/** What a name says: the first rule that fits wins. */
const BY_NAME: [RegExp, ...string[]][] = [
  [/图腾|神像/, 'totem-head', 'totem', 'totem-mask'],
  [/狼人/, 'werewolf'],
  [/鱼人|蓝腮|蛮鱼/, 'fish-monster'],
  [/树|木人|邪木|花$|草$|根/, 'evil-tree', 'deku-tree'],
  [/机甲|机器|机关|魔像|傀儡|发条|石像|攻城|柱$/, 'robot-golem', 'metal-golem-head', 'mecha-head'],
  [/火元素|火妖|烈焰|地狱火|焰灵/, 'fire-silhouette', 'burning-skull'],
  [/水元素|冰/, 'ice-golem'],
  [/元素|巨人|岩|顽石/, 'rock-golem', 'golem-head'],
  [/龙/, 'dragon-head', 'spiked-dragon-head', 'sea-dragon'],
  [/豹/, 'saber-toothed-cat-head'],
  [/虎/, 'tiger-head'],
  [/狮/, 'lion'],
  [/熊/, 'bear-head'],
  [/猛犸/, 'mammoth'],
  [/象/, 'elephant-head'],
  [/[猿猴猩]/, 'gorilla', 'monkey'],
  [/狼/, 'wolf-head', 'direwolf'],
  [/[狗犬]/, 'hound'],
  [/[鹰雕鹫凤雀]/, 'eagle-head'],
  [/枭/, 'owl'],
  [/蛇/, 'cobra', 'snake-totem'],
  [/龟/, 'sea-turtle', 'turtle'],
  [/[蛙蟾]/, 'frog'],
  [/[羊]$/, 'sheep', 'ram'],
  [/驼|战马/, 'horse-head'],
  [/鸡/, 'chicken'],
  [/蛛/, 'masked-spider', 'spider-alt'],
  [/甲虫|虫/, 'scarab-beetle'],
  [/软泥|泥怪/, 'transparent-slime'],
  [/魔眼|之眼/, 'eyestalk'],
  [/小鬼/, 'imp', 'imp-laugh'],
  [/恶魔|虚空|暗影$|子嗣/, 'daemon-skull', 'horned-skull'],
  [/之魂|幽灵|食尸鬼|鬼$|无常/, 'spectre', 'ghost'],
  [/精灵$/, 'fairy'],
  [/铠甲/, 'breastplate'],
]
/** Riders, tamers and the like are people, whatever their names begin with. */
const PEOPLE = /骑士|骑手|勇士|[师者使兵匠侍官]$|卫士|祭司|牧师|战士|配偶|射手|守卫者|矮人|侏儒|人$/
/** Elsewhere a 龙 or 凤 is a person's name. */
const BEASTS_LIVE_IN = /^(mode_)?(hearth|stone|gwent|boss|chess|tafang|jiange)$/

/** The emblem of a being that has no human face. */
export function emblemOf(person: Person): string | undefined {
  const id = personOf(person.id).replace(/^(hs|stone|gw|ow|swd|mtg)_/, '')
  const known = BY_ID[id] ?? BY_ID[id.replace(/x+$/, '')]
  if (known && (known !== 'battle-axe' || id === 'xingtian')) return known
  if (!BEASTS_LIVE_IN.test(person.pack ?? '')) return undefined
  const [words, ...emblems] = BY_NAME.find(([words]) => words.test(person.name)) ?? []
  if (!words || (PEOPLE.test(person.name) && !/狼人|鱼人|巨人|树人/.test(person.name))) return undefined
  return random(id).pick(emblems)
}

const FOLK: [RegExp, Folk][] = [
  [/精灵|树妖|德鲁伊|林地/, 'elf'],
  [/兽人|巨魔|食人魔|萨满|狂战|监工|巫医/, 'orc'],
  [/地精|侏儒|哥布林|小鬼/, 'goblin'],
  [/矮人/, 'dwarf'],
  [/恶魔|魅魔|痛苦|女王魔/, 'demon'],
  [/亡灵|死神|死亡|无常|女妖|黑锋|尸/, 'undead'],
]
const FOLK_BY_ID: Record<string, Folk> = {
  malfurion: 'elf', tyrande: 'elf', alleria: 'elf', liadrin: 'elf', waleera: 'elf', xsylvanas: 'elf', sainaliusi: 'elf', fandral: 'elf', yioufeisi: 'elf', falanxisika: 'elf', yisilinni: 'elf', feilafanruide: 'elf', aisinie: 'elf',
  sthrall: 'orc', jgarrosh: 'orc', geluomashi: 'orc', guldan: 'orc', selajin: 'orc', wvelen: 'demon', magni: 'dwarf', brann: 'dwarf', zhuoertan: 'dwarf', tuobiang: 'dwarf', pengpeng: 'goblin', finley: 'goblin',
  hanba: 'demon', baiwuchang: 'undead', heiwuchang: 'undead', sishen: 'undead', heiying: 'human',
}
export const folkOf = (person: Person): Folk => {
  const id = personOf(person.id).replace(/^(hs|stone|gw|ow|swd|mtg)_/, '')
  return FOLK_BY_ID[id] ?? (BEASTS_LIVE_IN.test(person.pack ?? '') ? FOLK.find(([words]) => words.test(person.name))?.[1] : undefined) ?? 'human'
}

/** An emblem in wet ink over its own colour, with dry streaks where the brush ran out. */
export function creature(canvas: Canvas, emblem: Path2D, { cloths }: Kingdom, wash: string, id: string) {
  const chance = random(`${id}/beast`)
  const cloth = chance.pick(cloths)
  const layer = new OffscreenCanvas(600, 720)
  const ink = layer.getContext('2d') as unknown as Canvas
  ink.scale(2, 2)
  const facing = chance() < 0.5 ? 1 : -1
  ink.save()
  ink.translate(150, 186)
  ink.scale(0.55 * facing, 0.55)
  ink.translate(-256, -256)
  const shade = ink.createLinearGradient(0, 0, 0, 512)
  shade.addColorStop(0, mix(cloth.main, INK, 0.25))
  shade.addColorStop(0.55, mix(cloth.dark, INK, 0.4))
  shade.addColorStop(1, INK)
  ink.fillStyle = shade
  ink.fill(emblem)
  ink.restore()
  ink.globalCompositeOperation = 'source-atop'
  glow(ink, 110, 110, 110, cloth.trim, 0.5)
  ink.globalCompositeOperation = 'destination-out'
  for (let i = 0; i < 60; i++) {
    const [x, y, length] = [chance() * 300, 40 + chance() * 290, chance.range(20, 80)]
    stroke(ink, [[x, y], [x + length * 0.5, y - length * 0.2], [x + length, y - length * 0.46]], chance.range(0.5, 2), { colour: alpha('#000000', chance.range(0.2, 0.75)) })
  }
  blot(canvas, 150, 190, 150, mix(wash, cloth.main, 0.5), 0.55, chance)
  glow(canvas, 150, 180, 130, '#fbf1da', 0.55)
  for (let i = 0; i < 26; i++) {
    const angle = chance() * 6.3
    const away = chance.range(112, 165)
    dot(canvas, 150 + Math.cos(angle) * away, 186 + Math.sin(angle) * away, chance.range(0.8, 4), alpha(i % 4 ? cloth.dark : GOLD, 0.6))
  }
  canvas.globalAlpha = 0.28
  canvas.drawImage(layer, 5, 6, 300, 360)
  canvas.globalAlpha = 1
  canvas.drawImage(layer, 0, 0, 300, 360)
}
