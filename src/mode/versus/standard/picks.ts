/** The screen where the local player builds both teams and sets the rules. After each pick, the other side gets a character too. */
import type { LineUp } from '../command.ts'
import { listCharacters } from '../offer.ts'
import { flipCoin } from '../sides.ts'
import { RULE_NAMES, getRule, RULES, setRule } from './rules.ts'

const CAPTION = '选择角色'
const KINGDOMS = ['wei', 'shu', 'wu', 'qun']

const countCharactersPerSide = (): number => getRule('number') + getRule('replace_number')

/** Sorts the characters by kingdom if all are shown. Otherwise, shuffles them. */
const sortCharacters = (ids: string[]): string[] => {
  if (getRule('choice') !== '∞') return ids.randomSort()
  const getKingdomIndex = (id: string): number => [...KINGDOMS, lib.character[id][1]].indexOf(lib.character[id][1])
  // Keeps all versions of a character together.
  const removePrefix = (id: string): string => id.slice(id.indexOf('_') + 1)
  return ids.sort((a, b) => getKingdomIndex(a) - getKingdomIndex(b) || lib.sort.name(removePrefix(a), removePrefix(b)))
}

/** Adds a row of buttons for each rule. Returns a function that highlights the chosen buttons. */
const addRules = (dialog: Dialog, changed: () => void): (() => void) => {
  dialog.add('选项')
  const table = ui.create.div('.rules', dialog.content)
  const rowUpdaters = RULE_NAMES.map((key) => {
    const { name, choices } = RULES[key]
    const row = ui.create.div(table)
    ui.create.div(row).textContent = name
    const buttons = choices.map((value) =>
      ui.create.div('.tdnode', value === true ? '开' : value === false ? '关' : String(value), row, () => {
        if (_status.dragged) return
        setRule(key, value)
        changed()
      }),
    )
    return (): void => {
      row.classList.toggle('disabled', key === 'main_zhu' && !getRule('zhu'))
      buttons.forEach((button, i) => button.classList.toggle('bluebg', choices[i] === getRule(key)))
    }
  })
  return () => rowUpdaters.forEach((updateRow) => updateRow())
}

/** Opens the screen for picking both teams. The returned line-up is complete when the event continues. */
export const pickTeams = (event: GameEvent): LineUp => {
  const lineUp: LineUp = { friend: [], enemy: [], color: flipCoin() }
  const { friend, enemy } = lineUp
  const candidates = sortCharacters(listCharacters().filter((id) => !lib.config.forbidversus.includes(id)))
  const dialog = ui.create.dialog(CAPTION, [[], 'character'])
  const row = dialog.querySelector('.buttons')!

  const isFree = (id: string): boolean => !friend.includes(id) && !enemy.includes(id)
  const isComplete = (): boolean => friend.length === enemy.length && friend.length >= countCharactersPerSide()
  /** Returns the characters to show, always including the picked ones. */
  const listShownCharacters = (): string[] => {
    const choice = getRule('choice')
    let freePlaces = (typeof choice === 'number' ? choice : Infinity) - friend.length - enemy.length
    return candidates.filter((id) => !isFree(id) || freePlaces-- > 0)
  }
  /** Returns a random character that no team has, if possible one that is shown. */
  const findFreeCharacter = (): string | undefined => listShownCharacters().filter(isFree).randomGet() ?? candidates.find(isFree)

  const updateDialog = (): void => {
    const old = dialog.buttons
    dialog.buttons = listShownCharacters().map((id) => old.find(({ link }) => link === id) ?? ui.create.button(id, 'character'))
    row.replaceChildren(...(dialog.buttons as unknown as Node[]))
    for (const { link, dataset } of dialog.buttons) {
      if (isFree(link)) continue
      dataset.side = String(friend.includes(link) === lineUp.color)
      dataset.pick = friend.includes(link) ? '己方' : '对方'
    }
    markRules()
    control.firstChild!.textContent = isComplete() ? '开始' : '补全'
    event.without = isComplete() ? ['cheat', 'cheat2'] : ['cheat2']
    game.showCharacterControls()
  }

  const pickCharacter = ({ link }: Button): void => {
    if (!isFree(link) || isComplete()) return
    ;(friend.length > enemy.length ? enemy : friend).push(link)
    const counterpick = friend.length > enemy.length && !getRule('assign_enemy') && findFreeCharacter()
    if (counterpick) {
      enemy.push(counterpick)
      dialog.setCaption('对方选择了' + get.translation(counterpick))
    }
    updateDialog()
  }

  const completeTeams = (): void => {
    const needed = 2 * countCharactersPerSide()
    if (candidates.length < needed)
      return void dialog.setCaption(`可选武将不足：需要${needed}名，目前只有${candidates.length}名。请减少人数，或开启更多武将包`)
    for (const side of [friend, enemy]) side.splice(countCharactersPerSide())
    for (const side of [friend, enemy]) while (side.length < countCharactersPerSide()) side.push(findFreeCharacter()!)
    game.closeCharacterControls()
    control.close()
    dialog.close()
    event.showConfig = false
    delete event.switchToAuto
    game.resume()
  }

  const markRules = addRules(dialog, updateDialog)
  dialog.classList.add('teams', 'fixed', 'noupdate', 'fullwidth', 'fullheight')
  Object.assign(event, { dialog, showConfig: true, without: ['cheat2'], switchToAuto: completeTeams })
  event.custom.replace.button = pickCharacter
  const clearTeams = (): string[] => {
    friend.length = enemy.length = 0
    sortCharacters(candidates)
    dialog.setCaption(CAPTION)
    return listShownCharacters()
  }
  event.reroll = Object.assign(clearTeams, { free: true })
  game.showCharacterControls()
  const control = ui.create.control('补全', completeTeams)
  updateDialog()
  lib.init.onfree()
  game.pause()
  if (_status.auto || lib.config.test_game) setTimeout(() => event.switchToAuto?.(), 500)
  return lineUp
}
