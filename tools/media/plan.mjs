/** Lists the media files that the game needs, with the data to create them. */
import { pathToFileURL } from 'node:url'

/**
 * The field `mode` is the mode that defines the character.
 * @typedef {{ sex: string, group: string, name: string, pack?: string, mode?: string }} Character
 */
/**
 * The fields of a card's definition that select its picture.
 * @typedef {{ type?: string, name: string, pack?: string, mode?: string, fullskin?: boolean,
 *   fullimage?: boolean, fullborder?: string, modeimage?: string, cardimage?: string, image?: string }} Card
 */
/** @typedef {{ characters: Record<string, Character>, cards: Record<string, Card>, texts: string }} Content */

/** The source file of each font in the game. `lishu` is the fallback for glyphs that the others lack. */
export const FONTS = {
  xinwei: 'ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
  huangcao: 'liu-jian-mao-cao/files/liu-jian-mao-cao-chinese-simplified-400-normal.woff2',
  xiaozhuan: 'zcool-xiaowei/files/zcool-xiaowei-chinese-simplified-400-normal.woff2',
  lishu: 'lxgw-wenkai/files/lxgw-wenkai-latin-500-normal.woff2',
}

/** Additional portraits that skills show. Maps each portrait to the character whose sex and kingdom it uses. */
const ADDITIONAL_PORTRAITS = {
  gw_laomaotou2: 'gw_laomaotou',
  gw_hanmuduoer: 'gw_nitelila',
  hs_selajin2: 'hs_selajin',
  hs_pyros1: 'hs_pyros',
  hs_pyros2: 'hs_pyros',
  pal_longkuigui: 'pal_longkui',
  yxs_handingdun: 'yxs_luobinhan',
  swd_satan: 'swd_septem',
  mtg_qianzhuo: 'mtg_lilianna',
  mtg_nisha: 'mtg_lilianna',
  mtg_ayeni: 'mtg_jiding',
}
/** Portraits for seats with an unknown character. */
const SILHOUETTES = {
  default_silhouette_male: { sex: 'male', group: 'qun', name: '' },
  default_silhouette_female: { sex: 'female', group: 'qun', name: '' },
}

/** Portraits for the dialogues of the story. */
const SPEAKERS = ['player', 'nanhua', 'zuoci', 'yuji'].map((id) => [id, { sex: 'male', group: 'qun', name: '', mode: 'story' }])

/** The picture of each mode on the start screen: a landscape and a character. */
const START_PICTURES = {
  identity: ['shengshi_bg', ['caocao', '曹操', 'male', 'wei']],
  guozhan: ['huangtian_bg', ['sunquan', '孙权', 'male', 'wu']],
  versus: ['zhanhuo_bg', ['lvbu', '吕布', 'male', 'qun']],
  connect: ['taoyuan_bg', ['daqiao', '大乔', 'female', 'wu']],
  boss: ['ol_bg', ['boss_luocha', '罗刹', 'male', 'shen']],
  chess: ['yinxiang_bg', ['guojia', '郭嘉', 'male', 'wei']],
  tafang: ['september_bg', ['huangyueying', '黄月英', 'female', 'shu']],
  stone: ['zhulin_bg', ['hs_antonidas', '安东尼达斯', 'male', 'qun']],
  brawl: ['zhanhuo_bg', ['zhangfei', '张飞', 'male', 'shu']],
}

/** The characters of `guozhan` use the pictures of the ordinary characters. */
const getPicturePath = (id, mode) => {
  if (mode === 'guozhan') return `image/character/${/^gz_shibing/.test(id) ? id.slice(3, 11) : id.slice(3)}.jpg`
  return mode ? `image/mode/${mode}/character/${id}.jpg` : `image/character/${id}.jpg`
}

function* listPortraits({ characters }, countSkins, findAppearance) {
  const additionalPortraits = Object.entries(ADDITIONAL_PORTRAITS).flatMap(([id, base]) =>
    characters[base] ? [[id, characters[base]]] : [],
  )
  // If characters share a picture, only the first of them is drawn, so put the characters of modes last.
  const everyone = [...Object.entries({ ...characters, ...SILHOUETTES }), ...additionalPortraits, ...SPEAKERS].sort(
    ([, a], [, b]) => Number(!!a.mode) - Number(!!b.mode),
  )
  for (const [id, { sex, group, name, pack, mode }] of everyone) {
    const path = getPicturePath(id, mode)
    const shown = mode === 'guozhan' ? path.slice('image/character/'.length, -4) : id
    const data = { id: shown, name, sex, group, pack: mode ? `mode_${mode}` : pack, appearance: findAppearance(shown) }
    yield { path, kind: 'portrait', data, width: 360, height: 432 }
    for (let skin = 1; skin <= countSkins(id); skin++)
      yield { path: `image/skin/${id}/${skin}.jpg`, kind: 'portrait', data: { ...data, skin }, width: 360, height: 432 }
  }
}

/** Pictures that no card definition refers to: fire and thunder 杀, and the potions that are created during a game. */
const OTHER_CARDS = {
  sha_fire: { type: 'basic', name: '火杀', fullskin: true },
  sha_thunder: { type: 'basic', name: '雷杀', fullskin: true },
  hsyaoshui: { type: 'hsyaoshui', name: '药水', fullimage: true },
}

function* listCardPictures({ cards }, findCardEmblem) {
  for (const [id, { type, name, mode, fullskin, fullimage, fullborder, modeimage, cardimage, image }] of Object.entries({
    ...cards,
    ...OTHER_CARDS,
  })) {
    // Skip cards without a picture of their own.
    if (cardimage || /^(ext|db|character):/.test(image ?? '')) continue
    const transparent = !fullimage && !fullborder && !image
    // Skip cards that show a glyph instead of a picture.
    if (transparent && !fullskin) continue
    const place = image ?? (modeimage || mode ? `mode/${modeimage || mode}/card/${id}` : `card/${id}`)
    const data = { id, name: name ?? id, type, transparent, ...findCardEmblem(place.split('/').at(-1)) }
    yield { path: `image/${place}.${transparent ? 'png' : 'jpg'}`, kind: 'card', data, width: 208, height: 208, hasText: !data.emblem }
  }
}

const getSoundPaths = (sound) => (sound.startsWith('card/') ? ['male', 'female'].map((sex) => sound.replace('/', `/${sex}/`)) : [sound])

/** Glyphs that every font contains, even if no text of the game uses them. */
const REQUIRED_GLYPHS =
  Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('') + '，。、；：？！“”‘’（）【】《》—…·「」〇♥♦♣♠'

/**
 * Lists the media files. `effort` is a rough measure of the time to create a file, and `hasText` marks pictures that need a font.
 * @param {Content} content
 * @param {Record<string, { file: string }>} bundles the code that creates each kind of file
 */
export async function planMedia(content, bundles) {
  const [{ countSkins }, { findAppearance, findCardEmblem, PLACES }, { VIEWS }, { ORNAMENTS }, { SOUNDS }] = await Promise.all(
    ['portrait', 'appearances', 'landscape', 'ornament', 'sound'].map((kind) => import(pathToFileURL(bundles[kind].file).href)),
  )
  const glyphs = [...new Set(REQUIRED_GLYPHS + content.texts)]
    .filter((glyph) => glyph >= ' ')
    .sort()
    .join('')
  const jobs = [
    ...listPortraits(content, countSkins, findAppearance),
    ...listCardPictures(content, findCardEmblem),
    ...Object.keys(VIEWS).map((view) => ({
      path: `image/background/${view}.jpg`,
      kind: 'landscape',
      data: { view },
      width: 1920,
      height: 1080,
      effort: 30,
    })),
    ...Object.entries(START_PICTURES).map(([mode, [view, [id, name, sex, group]]]) => ({
      path: `image/splash/${mode}.jpg`,
      kind: 'landscape',
      data: { view, person: { id, name, sex, group, appearance: findAppearance(id) } },
      width: 400,
      height: 600,
      effort: 10,
    })),
    ...Object.entries(PLACES).map(([id, [view, landmark]]) => ({
      path: `image/mode/story/scene/${id}.jpg`,
      kind: 'landscape',
      data: { view, place: { id, landmark } },
      width: 340,
      height: 520,
      effort: 5,
    })),
    ...Object.entries(ORNAMENTS).map(([ornament, { size }]) => ({
      path: ornament,
      kind: 'ornament',
      data: { ornament },
      width: size[0],
      height: size[1],
    })),
    ...Object.keys(SOUNDS).flatMap((sound) =>
      getSoundPaths(sound).map((path) => ({
        path: `audio/${path}.mp3`,
        kind: 'sound',
        data: sound,
        effort: sound.startsWith('background') ? 100 : 1,
      })),
    ),
    ...Object.entries(FONTS).map(([id, source]) => ({ path: `font/${id}.ttf`, kind: 'font', data: { source, glyphs }, effort: 20 })),
  ]
  const firstByPath = new Map()
  for (const job of jobs) if (!firstByPath.has(job.path)) firstByPath.set(job.path, job)
  return [...firstByPath.values()]
}

/** The credits and licences that must be distributed with the game, by their path in the build folder. */
export const NOTICES = {
  'NOTICE.md': 'NOTICE.md',
  ...Object.fromEntries(
    Object.entries(FONTS).map(([id, source]) => [`font/${id}-LICENSE.txt`, `node_modules/@fontsource/${source.split('/')[0]}/LICENSE`]),
  ),
}
