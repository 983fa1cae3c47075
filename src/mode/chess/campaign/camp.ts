/** The screen between battles, with the collection on the left and the next enemies on the right. Characters are recruited here. */
import { ARENA_FEE, payArena, showArena } from './arena.ts'
import { type Choice, DIFFICULTIES, setUpBattle } from './battle.ts'
import { labelRarity, pruneLists, getTokenValues } from './rarity.ts'
import { listCollection, createAddition, openSlot, showMoney } from './save.ts'
import { getBurst, createFace, openStage, revealCards, type Spot } from './stage.ts'

declare global {
  interface Game {
    /** Shows the screens of the campaign until a battle is set up. */
    leaderView(): void
  }
  interface Status {
    /** Whether the player is turning over the cards of new recruits. */
    kaibao?: boolean
  }
}

const RECRUIT_FEE = 100
const RECRUIT_SPOTS: Spot[] = [
  [0, -0.6],
  [-0.8, 0.6],
  [0.8, 0.6],
]
const MIN_COLLECTION_SIZE = 3
/** Larger collections can be filtered by letter. */
const MAX_UNFILTERED_CHARACTERS = 15

/** The maximum number of selected entries in each row. */
const MAX_SELECTED: Record<keyof Choice, number> = { lord: 1, character: 6, difficulty: 1, number: 1, challenge: 1 }
type RowName = keyof Choice
const ROW_NAMES = Object.keys(MAX_SELECTED) as RowName[]

const getInitial = (id: string): string => id[id.indexOf('_') + 1].toUpperCase()

const explainMoney = (panel: Dialog): void => {
  panel.add(`${game.data.money}金币`)
  panel.addText('通过战斗或竞技场可获得金币。花费100金币可招募3名随机武将；花费150金币可参加一次竞技场')
  panel.add(`${game.data.dust}招募令`)
  panel.addText(
    '通过遣返武将或竞技场可获得招募令。挑战武将成功后可通过招募令招募该武将，普通/稀有/史诗/传说武将分别花费40/100/400/1600招募令',
  )
}

/** Shows the letters that filter the collection. Pressing the active letter again shows all characters. */
const showLetters = (bar: HTMLElement, buttons: Button[]): void => {
  const filterByLetter = (letter?: string): void => {
    for (const node of bar.children) node.classList.toggle('on', node.textContent === letter)
    for (const button of buttons) button.classList.toggle('nodisplay', !!letter && getInitial(button.link) !== letter)
  }
  function press(this: HTMLElement): void {
    _status.clicked = true
    filterByLetter(this.classList.contains('on') ? undefined : this.textContent!)
  }
  const letters = buttons.length > MAX_UNFILTERED_CHARACTERS ? [...new Set(buttons.map(({ link }) => getInitial(link)))].sort() : []
  bar.replaceChildren(...letters.map((letter) => ui.create.div('.underlinenode', letter, press)))
  filterByLetter()
}

const dismissCharacters = (ids: string[]): void => {
  if (listCollection().length - ids.length < MIN_COLLECTION_SIZE) return alert('至少需要保留3名武将')
  const tokens = ids.reduce((sum, id) => sum + getTokenValues(id).dismissed, 0)
  if (!confirm(`${ids.map((id) => get.translation(id)).join('、')}将被遣返，一共将获得${tokens}个招募令。是否确定遣返？`)) return
  game.changeCampaign((data) => {
    for (const id of ids.filter((each) => data.character.includes(each))) {
      data.character.remove(id)
      data.dust += getTokenValues(id).dismissed
    }
  })
}

/** Buys new characters. Saves them before the animation, in case the page is closed. */
const drawRecruits = (): void => {
  const drawn = RECRUIT_SPOTS.map(() => game.getLeaderCharacter())
  const addCharacters = createAddition(drawn)
  game.changeCampaign((data) => {
    data.money -= RECRUIT_FEE
    addCharacters(data)
  })
  _status.kaibao = true
  ui.arena.classList.add('leaderhide')
  const stage = openStage()
  const closeRecruits = (): void => {
    stage.delete()
    ui.arena.classList.remove('leaderhide')
    _status.kaibao = false
  }
  revealCards(
    stage,
    drawn.map((id, i) => [createFace(id), RECRUIT_SPOTS[i], getBurst(id)]),
    300,
    closeRecruits,
  )
}

const showCamp = (event: GameEvent): void => {
  const [left, right] = ['own', 'foes'].map((side) => {
    const dialog = ui.create.dialog('hidden')
    dialog.classList.add('camp', side, 'fixed', 'fullheight')
    return ui.arena.appendChild(dialog)
  })
  const addButtonRow = (dialog: Dialog, caption: string, ids: string[], type: ButtonType): HTMLElement => {
    dialog.add(caption)
    return dialog.add([ids, type])
  }
  const rows: Record<RowName, HTMLElement> = {
    lord: addButtonRow(left, '选择君主', game.leaderLord, 'character'),
    character: addButtonRow(left, '选择武将', listCollection().sort(lib.sort.character), 'character'),
    difficulty: addButtonRow(right, '战斗难度', Object.keys(DIFFICULTIES), 'text'),
    number: addButtonRow(right, '敌方人数', ['leader_2', 'leader_3', 'leader_5', 'leader_8'], 'text'),
    challenge: addButtonRow(
      right,
      '挑战武将',
      game.data.challenge!.filter((id) => lib.character[id]),
      'character',
    ),
  }
  const listButtons = (row: RowName): Button[] => [...rows[row].children] as unknown as Button[]
  for (const button of [...listButtons('character'), ...listButtons('challenge')]) labelRarity(button)
  const letters = ui.create.div('.letters')
  rows.character.before(letters)
  const chosen: Choice = { lord: [], character: [], difficulty: [], number: [], challenge: [] }

  const updateButtons = (): void => {
    for (const row of ROW_NAMES) {
      const full = chosen[row].length >= MAX_SELECTED[row] || (chosen.challenge.length > 0 && rows[row].closest('.foes') !== null)
      for (const { classList, link } of listButtons(row)) {
        classList.toggle('selected', chosen[row].includes(link))
        classList.toggle('unselectable', full && !chosen[row].includes(link))
      }
    }
    const { money, _arena: pausedRun } = game.data
    const available = [
      money >= ARENA_FEE || pausedRun,
      money >= RECRUIT_FEE,
      chosen.character.length && listCollection().length > MIN_COLLECTION_SIZE,
      true,
    ]
    controls.forEach(({ classList }, i) => classList.toggle('disabled', !available[i]))
  }
  const clearSelection = (): void => {
    for (const row of ROW_NAMES) chosen[row] = []
    updateButtons()
  }
  /** Updates the row of collected characters. New ones come first and are highlighted. */
  const showCollection = (): void => {
    const owned = listCollection()
    for (const button of listButtons('character')) if (!owned.includes(button.link)) rows.character.removeChild(button)
    const shown = listButtons('character').map(({ link }) => link)
    for (const id of owned.filter((each) => !shown.includes(each))) {
      const button = labelRarity(ui.create.button(id, 'character'))
      button.classList.add('glow2')
      rows.character.prepend(button)
    }
    showLetters(letters, listButtons('character'))
    clearSelection()
  }
  const leaveCamp = (): void => {
    for (const dialog of [left, right]) dialog.close()
    for (const control of controls) control.close()
    game.resume()
  }
  const actions: Record<string, () => void> = {
    竞技场() {
      payArena()
      leaveCamp()
    },
    招募() {
      drawRecruits()
      showCollection()
    },
    遣返() {
      dismissCharacters(chosen.character)
      showCollection()
    },
    开始战斗: () => (setUpBattle(chosen) ? leaveCamp() : clearSelection()),
  }
  const controls = Object.entries(actions).map(([label, act]) => ui.create.control(label, () => _status.kaibao || act()))

  event.custom.replace.button = (button: Button) => {
    const row = ROW_NAMES.find((each) => rows[each] === button.parentNode)
    if (!row || _status.kaibao || button.classList.contains('unselectable')) return
    if (chosen[row].includes(button.link)) chosen[row].remove(button.link)
    else chosen[row].push(button.link)
    if (chosen.challenge.length) Object.assign(chosen, { difficulty: [], number: [] })
    updateButtons()
  }
  // The press that closes the recruitment screen must not remove the highlights.
  let wasOpen = false
  event.custom.add.window = (taken: boolean) => {
    if (!_status.kaibao && !wasOpen) for (const { classList } of listButtons('character')) classList.remove('glow2')
    wasOpen = !!_status.kaibao
    if (!taken) clearSelection()
  }
  showCollection()
}

const leaderView: Steps = [
  ({ event }) => {
    pruneLists()
    openSlot()
    for (const button of [ui.wuxie, ui.auto]) button.hide()
    ui.arena.classList.add('mustering')
    lib.init.onfree()
    _status.imchoosing = true
    if (game.data.arena) return
    ui.money = ui.create.div('.purse', ui.arena)
    lib.setIntro(ui.money, explainMoney, true)
    showMoney()
    showCamp(event)
    game.pause()
  },
  ({ event }) => {
    ui.money?.delete()
    if (!game.data.arena) return
    showArena(event)
    game.pause()
  },
  () => {
    _status.imchoosing = false
    game.delay()
  },
  () => {
    ui.arena.classList.remove('mustering')
    for (const button of [ui.wuxie, ui.auto]) button.show()
  },
]

export default {
  game: { leaderView: () => void game.createEvent('leaderView', false).setContent(leaderView) },
  translate: {
    leader_easy: '简单',
    leader_medium: '普通',
    leader_hard: '困难',
    leader_2: '二',
    leader_3: '三',
    leader_5: '五',
    leader_8: '八',
  },
} satisfies Partial<ModeModule>
