/** Before a free battle, the local player picks units or challenges bosses. The other side is random. */
import { addRules, getRule } from './rules.ts'

declare global {
  interface Game {
    chooseCharacter(): void
  }
  interface Status {
    /** The characters that begin the battle on the local player's side. */
    mylist: string[]
    enemylist: string[]
    /** The substitutes of the local player's side. */
    replacelist?: string[]
    enemyreplacelist?: string[]
    /** The characters that can still join in the endless mode. */
    additionallist?: string[]
    /** Whether bosses fight against units. With `boss`, the local player controls the bosses. */
    vsboss?: boolean
    boss?: boolean
  }
}

const MAX_BOSSES = 4
const UNITS_PER_BOSS = 3

const EXCLUDED_TAGS: CharacterTag[] = ['chessboss', 'jiangeboss', 'minskin']

const isBoss = (id: string): boolean => !!lib.character[id][4]?.includes('chessboss')

const isOffered = (id: string): boolean =>
  !lib.character[id][4]?.some((tag) => EXCLUDED_TAGS.includes(tag)) &&
  !id.startsWith('treasure_') &&
  !lib.config.forbidchess.includes(id) &&
  !lib.filter.characterDisabled(id)

/** Returns the number of units on each side, including substitutes, but at most half of the available characters. */
const getSideSize = (characterCount: number): number =>
  Math.min(getRule('battle_number') + (getRule('additional_player') ? 0 : getRule('replace_number')), Math.floor(characterCount / 2))
const getOfferSize = (): number => getRule('battle_number') * 4 + getRule('replace_number') + 5

/** Adds the row of bosses. Returns functions that list the selected bosses and clear the selection. */
const addBosses = (dialog: Dialog, changed: () => void): { chosen(): string[]; clear(): void } => {
  const ids = Object.keys(lib.character).filter(isBoss)
  if (ids.length) dialog.add('挑战魔王')
  const buttons = ui.create.buttons(ids, 'character', ui.create.div('.buttons.bosses', dialog.content), true)
  const listSelectedButtons = (): Button[] => buttons.filter(({ classList }) => classList.contains('glow'))
  let acceptControl: Control | undefined
  const playAsBosses = (): void => {
    _status.boss = true
    ui.click.ok()
  }
  const updateButtons = (): void => {
    const chosen = listSelectedButtons()
    for (const button of buttons) button.classList.toggle('forbidden', chosen.length >= MAX_BOSSES && !chosen.includes(button))
    if (chosen.length) acceptControl ??= ui.create.control('应战', playAsBosses)
    else acceptControl = void acceptControl?.close()
  }
  for (const button of buttons) {
    lib.setIntro(button)
    button.listen(() => {
      _status.clicked = true
      if (button.classList.contains('forbidden')) return
      button.classList.toggle('glow')
      updateButtons()
      changed()
    })
  }
  return {
    chosen: () => listSelectedButtons().map(({ link }) => link),
    clear() {
      for (const button of buttons) button.classList.remove('glow')
      updateButtons()
    },
  }
}

const formSides = (picks: string[], bosses: string[], all: string[]): void => {
  const pool = all.filter((id) => !picks.includes(id)).randomSort()
  if (!bosses.length && !getRule('single_control')) picks.push(...pool.splice(0, getSideSize(all.length) - picks.length))
  game.addRecentCharacter(...picks)
  const mine = picks.slice(0, getRule('battle_number'))
  Object.assign(_status, { mylist: mine, replacelist: picks.slice(mine.length), vsboss: bosses.length > 0 })
  if (ui.coin && mine.length) _status.coinCoeff = get.coinCoeff(mine)
  if (_status.boss) {
    _status.enemylist = [...mine, ...pool.splice(0, bosses.length * UNITS_PER_BOSS - mine.length)]
    _status.mylist = bosses
  } else if (bosses.length) _status.enemylist = bosses
  else {
    _status.enemylist = pool.splice(0, mine.length)
    _status.enemyreplacelist = pool.splice(0, picks.length - mine.length)
  }
  if (getRule('additional_player')) _status.additionallist = pool
}

const chooseCharacter = (): void => {
  const pool = Object.keys(lib.character).filter(isOffered).randomSort()
  const listOffer = (): string[] => pool.slice(0, getOfferSize())
  const dialog = ui.create.dialog('选择出场角色', 'hidden')
  dialog.classList.add('fullwidth', 'fullheight', 'fixed', 'muster')
  const count: HTMLElement = dialog.add('0/0')
  dialog.add([listOffer(), 'character'])

  const countNeeded = (): number =>
    Math.min(bosses.chosen().length * UNITS_PER_BOSS, pool.length) || (getRule('single_control') ? getSideSize(pool.length) : 1)
  /** Updates the choice after a change of the rules. */
  const updateChoice = (): void => {
    // If one character is enough, select none, because a complete selection may be confirmed automatically.
    const picks = countNeeded() > 1 ? ui.selected.buttons.slice(0, countNeeded()).map(({ link }) => link) : []
    game.uncheck()
    if (dialog.buttons.length !== listOffer().length) dialog.offer(listOffer())
    ui.selected.buttons.push(...picks.flatMap((id) => dialog.buttons.find(({ link }) => link === id) ?? []))
    game.check()
  }
  const bosses = addBosses(dialog, updateChoice)
  addRules(dialog, updateChoice)
  dialog.listen(() => {
    if (!_status.clicked && bosses.chosen().length) {
      bosses.clear()
      updateChoice()
    }
  })

  const event = game.createEvent('chooseCharacter', false).setContent([
    ({ event }) => {
      if (game.lacksCharacters(pool.length, 2)) return
      ui.wuxie.hide()
      ui.arena.classList.add('mustering')
      const choice = game.me.chooseButton(dialog, true).quiet()
      Object.assign(choice, { onfree: true, selectButton: countNeeded })
      choice.custom.add.button = () => (count.textContent = `${ui.selected.buttons.length}/${countNeeded()}`)
      game.preparePicker(event)
      game.showCharacterControls()
    },
    ({ result }) => {
      formSides(result.links, bosses.chosen(), pool)
      bosses.clear()
      game.closeCharacterControls()
      ui.arena.classList.remove('mustering')
      ui.wuxie.show()
    },
  ])
  event.showConfig = true
  event.reroll = () => pool.randomSort().slice(0, getOfferSize())
}

export default { game: { chooseCharacter } } satisfies Partial<ModeModule>
