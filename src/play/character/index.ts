/** Adds skill cards to the pile. Each grants a random skill of one character. The menu does not offer this pack. */
import { createHelpPage } from '../help.ts'
import { SKILL_CARD } from './charactercard.ts'

declare global {
  interface Config {
    character_num_playpackconfig?: string
  }
}

const SUITS = ['heart', 'diamond', 'club', 'spade']
const EXCLUDED_TAGS: CharacterTag[] = ['forbidai', 'boss', 'hiddenboss']

const HELP_LINES = [
  '牌堆中随机加入5%的技能牌',
  '出牌阶段对自己使用，随机获得该武将的一个技能，直到你的下一个出牌阶段开始',
  '一个角色最多只能通过技能牌获得一个技能，新获得的技能将覆盖旧的',
  '不能获得主公技、限定技、觉醒技等特殊技能',
  '若该武将没有可获得的技能，改为摸两张牌',
]

const chooseCharacters = (): string[] => {
  const { forbidai, forbidall, forbiddouble, banned, character_num_playpackconfig: share } = lib.config
  const barred: string[] = [...forbidai, ...forbidall, ...banned, ...(get.config('double_character') ? forbiddouble : [])]
  const ids = Object.keys(lib.character).filter(
    (id) => !barred.includes(id) && !lib.character[id][4]?.some((tag) => EXCLUDED_TAGS.includes(tag)),
  )
  return ids.randomSort().slice(0, Math.ceil(lib.card.list.length * (Number.parseFloat(share!) || 0)))
}

const addCards = (ids: string[]): void => {
  for (const id of ids) {
    const name = id + '_charactercard'
    lib.card[name] = { ...SKILL_CARD, image: 'character/' + id, $character: id }
    lib.translate[name] = get.translation(id)
    lib.translate[name + '_info'] = get.skillintro(id, true, true)
    lib.card.list.push([SUITS.randomGet(), get.rand(1, 13), name])
  }
}

export default {
  arenaReady() {
    const ids = chooseCharacters()
    if (!get.replaying()) lib.video.push({ type: 'play', name: 'character', init: ids })
    addCards(ids)
  },
  video(this: PlayPack, recorded: unknown) {
    if (Array.isArray(recorded)) addCards(recorded.filter((id) => get.own(lib.character, id)))
    Object.assign(lib.skill, this.skill)
  },
  help: { 技能卡牌: createHelpPage(HELP_LINES) },
} satisfies Partial<PlayPack>
