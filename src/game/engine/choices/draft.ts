/** A draft: the player and the AI take turns in picking two characters from a pool. Then each side plays with some of its characters. */
import { define } from '../../base/define.ts'

declare global {
  interface DraftSettings {
    /** How many characters each side picks. */
    width: number
    /** How many of the picked characters each side plays with: its line-up. */
    num: number
    /** The height of a portrait divided by its width. */
    ratio: number
    /** Returns the label, such as 主帅, for a place in the line-up. `count` is the current size of the line-up. */
    update?(place: number, count: number): string | undefined
    /** Whether the player picks first. */
    first: boolean | 'rand'
  }
  interface Status {
    /** Whether the player has picked first in the draft. */
    color?: boolean
  }
  interface Result {
    /** After a draft: the characters that the player plays with. */
    friend: string[]
    /** After a draft: the characters that the AI plays with. */
    enemy: string[]
  }
}

/** The prompts for two picks by the player, then two by the AI. */
const PICK_PROMPTS = ['请选择两名武将', '请选择一名武将', undefined, undefined]
const BEST_PICK_PROBABILITY = 0.7

/** Returns a random line-up for the AI. Characters that the AI has picked early are more likely. */
const chooseLineUpForAi = (drafted: Button[], count: number): Button[] => {
  let weightedPortraits = drafted.flatMap((portrait, i) => Array<Button>(drafted.length - i).fill(portrait))
  return Array.from({ length: count }, () => {
    const drawn = weightedPortraits.randomGet()
    weightedPortraits = weightedPortraits.filter((lot) => lot !== drawn)
    return drawn
  }).randomSort()
}

const createDraftSteps = (event: GameEvent, candidates: string[], { width, num, ratio, update, first }: DraftSettings): Steps => {
  let board: DraftBoard
  let buttons: HTMLElement[] = []
  /** All portraits, in the order of their cells. */
  let pool: Button[] = []
  let [friend, enemy, fielded]: Button[][] = [[], [], []]
  let turn = 0
  /** Called when a portrait is pressed while the game waits for the player. */
  let onPortraitPress: ((portrait: Button) => void) | undefined
  /** A character that the player has picked from all characters. It replaces the next portrait that is pressed. */
  let replacing: string | undefined
  /** Closes the picker of all characters, while it is open. */
  let closePicker: (() => void) | undefined

  const showPrompt = (): void =>
    board.say(replacing ? `用${get.translation(replacing)}替换一名武将` : onPortraitPress && PICK_PROMPTS[turn])
  const listAvailable = (): Button[] => pool.filter((portrait) => !friend.includes(portrait) && !enemy.includes(portrait))

  const pickPortrait = (portrait: Button): void => {
    const [side, row] = PICK_PROMPTS[turn] ? [friend, 3] : [enemy, 0]
    board.moveToCell(portrait, row * width + side.length)
    side.push(portrait)
    turn = (turn + 1) % PICK_PROMPTS.length
  }
  const pickForAi = (): void => {
    const rankedPortraits = listAvailable().sort((a, b) => get.rank(b.link, true) - get.rank(a.link, true))
    pickPortrait(rankedPortraits.find(() => Math.random() < BEST_PICK_PROBABILITY) ?? rankedPortraits.at(-1)!)
  }
  const pickForPlayer = (portrait: Button): void => {
    if (replacing) board.redraw(portrait, replacing)
    replacing = undefined
    if (!listAvailable().includes(portrait)) return showPrompt()
    pickPortrait(portrait)
    continueDraft()
  }
  const toggleLineUp = (portrait: Button): void => {
    if (!friend.includes(portrait)) return
    if (fielded.includes(portrait)) {
      fielded.remove(portrait)
      board.redraw(portrait)
      board.moveToCell(portrait, 3 * width + friend.indexOf(portrait))
    } else fielded.push(portrait)
    portrait.classList.toggle('fielded')
    fielded.forEach(({ node }, place) => {
      const label = update?.(place, fielded.length)
      if (label) node.name.innerHTML = get.verticalStr(label)
    })
    board.present(fielded)
    if (fielded.length === num) continueDraft()
  }
  const waitForPress = (press: typeof onPortraitPress): void => {
    onPortraitPress = press
    board.node.classList.add('choosing')
    game.pause()
  }
  const continueDraft = (): void => {
    onPortraitPress = replacing = undefined
    board.node.classList.remove('choosing')
    board.say()
    game.resume()
  }

  const restartDraft = (): void => {
    closePicker?.()
    event.step = 1
    if (onPortraitPress) continueDraft()
  }
  const replacePool = (): void => {
    for (const portrait of pool.splice(0)) portrait.delete()
    restartDraft()
  }
  const chooseReplacement = (): void => {
    if (!onPortraitPress) return board.say('请等待敌方选将')
    if (closePicker) return closePicker()
    replacing = undefined
    for (const button of event.dialogxx!.buttons)
      button.classList.toggle(
        'unselectable',
        pool.some(({ link }) => link === button.link),
      )
    closePicker = board.cover(event.dialogxx!, () => {
      closePicker = undefined
      showPrompt()
    })
  }
  const addDraftButtons = (): void => {
    const { system } = ui.create
    if (get.config('change_choice')) buttons = [system('换将', replacePool, true), system('重选', restartDraft, true)]
    if (!get.config('free_choose')) return
    game.preparePicker(event)
    buttons.push(system('自由选将', () => event.dialogxx && chooseReplacement(), true))
    event.custom.replace.button = (button: Button) => {
      if (button.classList.contains('unselectable')) return
      replacing = button.link
      closePicker?.()
    }
    event.custom.add.window = (taken: boolean) => {
      if (taken || !replacing) return
      replacing = undefined
      showPrompt()
    }
  }

  return [
    () => {
      if (game.lacksCharacters(candidates.length, 2 * width)) return
      board = ui.create.draftBoard(width, ratio)
      addDraftButtons()
      for (const button of [ui.auto, ui.wuxie]) button.hide()
    },
    () => {
      _status.color = first === 'rand' ? Math.random() < 0.5 : first
      // The side that begins picks only one character at first.
      turn = _status.color ? 1 : 3
      ;[friend, enemy] = [[], []]
      if (pool.length) pool.randomSort()
      else pool = candidates.randomGets(2 * width).map((id) => board.addPortrait(id, (portrait) => onPortraitPress?.(portrait)))
      pool.forEach((portrait, i) => board.moveToCell(portrait, width + i))
      game.delay()
      lib.init.onfree()
    },
    () => {
      // The last portrait is picked automatically.
      if (PICK_PROMPTS[turn] && !_status.auto && listAvailable().length > 1) {
        waitForPress(pickForPlayer)
        return showPrompt()
      }
      pickForAi()
      game.delay()
    },
    () => {
      if (!listAvailable().length) return
      if (turn === 2) game.delay()
      event.goto(2)
    },
    () => {
      for (const button of buttons) button.remove()
      board.node.classList.add('deciding')
      board.say(`选择${get.cnNumber(num)}名出场武将`)
      for (const portrait of friend) portrait.classList.add('selectable')
      if (_status.auto) fielded = chooseLineUpForAi(friend, num)
      else waitForPress(toggleLineUp)
    },
    () => {
      board.say('比赛即将开始')
      game.delay(2)
    },
    () => {
      board.node.delete()
      for (const button of [ui.auto, ui.wuxie]) button.show()
      const getCharacterIds = (portraits: Button[]): string[] => portraits.map(({ link }) => link)
      event.result = { friend: getCharacterIds(fielded), enemy: getCharacterIds(chooseLineUpForAi(enemy, num)) } as Result
    },
  ]
}

type DraftArgument = number | boolean | string[] | Partial<DraftSettings> | ((value: any, count: number) => unknown)

const gameMethods = {
  /** Starts a draft. The next step gets `result.friend` and `result.enemy`. */
  chooseCharacterDouble(...args: DraftArgument[]): void {
    const [width = 8, num = 3, ratio = 1.2] = args.filter((arg) => typeof arg === 'number')
    const [isCandidate, update] = args.filter((arg) => typeof arg === 'function') as [((id: string) => unknown)?, DraftSettings['update']?]
    const first = args.find((arg) => typeof arg === 'boolean') ?? 'rand'
    const settings = args.find((arg) => typeof arg === 'object' && !Array.isArray(arg)) as Partial<DraftSettings> | undefined
    const candidates =
      args.find((arg) => Array.isArray(arg)) ??
      Object.keys(lib.character).filter((id) => (isCandidate ? isCandidate(id) : !lib.filter.characterDisabled(id)))
    const event = game.createEvent('chooseCharacter', false)
    event.setContent(createDraftSteps(event, candidates, { width, num, ratio, update, first, ...settings }))
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
