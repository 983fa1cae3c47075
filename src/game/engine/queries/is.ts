/** Tests of values, skills and the layout of the table. */
import { define } from '../../base/define.ts'
import { getCurrentLayout } from './layouts.ts'

const SWIPE_OPTIONS = ['swipe_up', 'swipe_down', 'swipe_left', 'swipe_right'] as const
const MENU_OPTIONS = ['phonelayout', 'show_round_menu', 'round_menu_func', 'touchscreen', 'right_click', 'swipe', ...SWIPE_OPTIONS] as const

const opensMenu = (action: unknown): boolean => action === 'system' || action === 'menu'

const isMenuReachable = (options: Record<string, any>): boolean => {
  if (!options.phonelayout) return true
  if (options.show_round_menu && opensMenu(options.round_menu_func)) return true
  if (!options.touchscreen) return options.right_click === 'config'
  return !!options.swipe && SWIPE_OPTIONS.some((swipe) => opensMenu(options[swipe]))
}

const tests = {
  /** Whether this event uses a virtual card instead of a real one. */
  converted(event: GameEvent): boolean {
    return !(event.cards?.length === 1 && event.cards[0] === event.card)
  },
  safari(): boolean {
    const agent = navigator.userAgent.toLowerCase()
    return agent.includes('safari') && !agent.includes('chrome')
  },
  /** Whether no seat holds any of these cards. */
  freePosition(cards: Card[]): boolean {
    return cards.every((card) => get.itemtype(card) === 'card' && !card.hasPosition())
  },
  /** Whether changing this option would make the menu unreachable. If so, shows a warning. */
  nomenu(name?: string, value?: unknown): boolean {
    const options: Record<string, any> = Object.fromEntries(MENU_OPTIONS.map((option) => [option, lib.config[option]]))
    if (name) options[name] = value
    if (isMenuReachable(options)) return false
    if (name) setTimeout(() => game.showAlert('请将至少一个操作绑定为显示按钮或打开菜单，否则将永远无法打开菜单'))
    return true
  },
  /** Whether the revised version of a skill is used. */
  altered(skill: string): boolean {
    return !!_status.connectMode || !lib.config.vintageSkills.includes(skill)
  },
  node(value: unknown): value is Node {
    return value instanceof Node
  },
  div(value: unknown): value is HTMLDivElement {
    return value instanceof HTMLDivElement
  },
  map(value: unknown): boolean {
    return value instanceof Map
  },
  set(value: unknown): boolean {
    return value instanceof Set
  },
  /** Whether a value is a plain object. */
  object(value: unknown): value is Record<string, any> {
    return Object.prototype.toString.call(value) === '[object Object]'
  },
  /** Whether exactly one item has to be selected. */
  singleSelect(setting: any): boolean {
    if (typeof setting === 'function') return false
    const [min, max] = get.select(setting)
    return min === 1 && max === 1
  },
  /** In kingdom war: whether a seat or character is the ruler of a kingdom. */
  jun(who: any): boolean {
    if (get.mode() !== 'guozhan') return false
    if (typeof who === 'object' && who) who = who.isUnseen(0) ? undefined : who.name1
    return typeof who === 'string' && who.startsWith('gz_jun_')
  },
  /** Whether this is an offline battle of three against three. */
  versus(): boolean {
    return !_status.connectMode && get.mode() === 'versus' && _status.mode === 'three'
  },
  mobileMe(player: Player): boolean {
    return !!getCurrentLayout().corner && !game.chess && player.dataset.position === '0'
  },
  newLayout(): boolean {
    return game.layout !== 'default'
  },
  phoneLayout(): boolean {
    return !!lib.config.phonelayout && !!getCurrentLayout().oneRow
  },
  /** Whether the hand is shown in one row. */
  singleHandcard(): boolean {
    return !!game.singleHandcard || !!getCurrentLayout().oneRow
  },
  /** Whether a chained seat shows a picture instead of being rotated. */
  linked2(player: Player): boolean {
    if (lib.config.link_style2 !== 'rotate') return true
    if (game.chess) return false
    if (getCurrentLayout().tall) return true
    return player.dataset.position === '0' && ui.arena.classList.contains('oblongcard')
  },
  empty(record: object): boolean {
    for (const _ in record) return false
    return true
  },
  pos(text: unknown): boolean {
    return ['h', 'e', 'j', 'he', 'hj', 'ej', 'hej'].includes(text as string)
  },
  /** Whether a skill is locked, so that its owner cannot decline it. */
  locked(skill: string): boolean {
    const { locked, trigger, forced, mod } = lib.skill[skill]
    return locked !== false && !!((trigger && forced) || mod || locked)
  },
}
define(get.is, tests)

declare global {
  interface Is extends Of<typeof tests> {}
  interface Game {
    /** The id of the layout that the table has now. */
    layout: string
    singleHandcard?: boolean
    /** The table is a grid board. */
    chess?: boolean
  }
}
