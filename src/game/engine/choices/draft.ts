/** The person and the computer draft characters from one pool, two at a time, and then each fields some of their own. */
import { define } from '../../base/define.ts'

declare global {
  interface DraftSettings {
    /** How many each side drafts, and how many of them it fields. */
    width: number
    num: number
    /** The height of a portrait by its width. */
    ratio: number
    /** Names the place of a fielded character. */
    update?(place: number, count: number): string | undefined
    /** Whether the person begins. */
    first: boolean | 'rand'
  }
  interface Status {
    /** The flag of the person's side. After a draft: whether they began it. */
    color?: boolean
  }
  interface Result {
    /** Of a draft: whom the person and the computer field. */
    friend: string[]
    enemy: string[]
  }
}

/** The four picks that come round. A draft begins with the second one of a pair. */
const PICKS = ['请选择两名武将', '请选择一名武将', undefined, undefined]
const TAKES_BEST = 0.7

/** Early picks are fielded more often. */
const fieldByComputer = (drafted: Button[], count: number): Button[] => {
  let lots = drafted.flatMap((portrait, i) => Array<Button>(drafted.length - i).fill(portrait))
  return Array.from({ length: count }, () => {
    const drawn = lots.randomGet()
    lots = lots.filter((lot) => lot !== drawn)
    return drawn
  }).randomSort()
}

const draft = (event: GameEvent, candidates: string[], { width, num, ratio, update, first }: DraftSettings): Steps => {
  let board: DraftBoard
  let buttons: HTMLElement[] = []
  /** In the order of their cells. */
  let pool: Button[] = []
  let [friend, enemy, fielded]: Button[][] = [[], [], []]
  let turn = 0
  /** What a press on a portrait does while the game waits for one. */
  let take: ((portrait: Button) => void) | undefined
  /** From the free choice: it takes the place of the next portrait that is pressed. */
  let replacing: string | undefined
  let uncover: (() => void) | undefined

  const prompt = (): void => board.say(replacing ? `用${get.translation(replacing)}替换一名武将` : take && PICKS[turn])
  const free = (): Button[] => pool.filter((portrait) => !friend.includes(portrait) && !enemy.includes(portrait))

  const pick = (portrait: Button): void => {
    const [side, row] = PICKS[turn] ? [friend, 3] : [enemy, 0]
    board.toCell(portrait, row * width + side.length)
    side.push(portrait)
    turn = (turn + 1) % PICKS.length
  }
  const pickByComputer = (): void => {
    const ranked = free().sort((a, b) => get.rank(b.link, true) - get.rank(a.link, true))
    pick(ranked.find(() => Math.random() < TAKES_BEST) ?? ranked.at(-1)!)
  }
  const pickByPerson = (portrait: Button): void => {
    if (replacing) board.redraw(portrait, replacing)
    replacing = undefined
    if (!free().includes(portrait)) return prompt()
    pick(portrait)
    goOn()
  }
  const field = (portrait: Button): void => {
    if (!friend.includes(portrait)) return
    if (fielded.includes(portrait)) {
      fielded.remove(portrait)
      board.redraw(portrait)
      board.toCell(portrait, 3 * width + friend.indexOf(portrait))
    } else fielded.push(portrait)
    portrait.classList.toggle('fielded')
    fielded.forEach(({ node }, place) => {
      const label = update?.(place, fielded.length)
      if (label) node.name.innerHTML = get.verticalStr(label)
    })
    board.present(fielded)
    if (fielded.length === num) goOn()
  }
  const waitFor = (press: typeof take): void => {
    take = press
    board.node.classList.add('choosing')
    game.pause()
  }
  const goOn = (): void => {
    take = replacing = undefined
    board.node.classList.remove('choosing')
    board.say()
    game.resume()
  }

  const restart = (): void => {
    event.step = 1
    if (take) goOn()
  }
  const redraw = (): void => {
    for (const portrait of pool.splice(0)) portrait.delete()
    restart()
  }
  const chooseFreely = (): void => {
    if (!take) return board.say('请等待敌方选将')
    replacing = undefined
    for (const button of event.dialogxx!.buttons)
      button.classList.toggle(
        'unselectable',
        pool.some(({ link }) => link === button.link),
      )
    uncover = board.cover(event.dialogxx!, prompt)
  }
  const addButtons = (): void => {
    const { system } = ui.create
    if (get.config('change_choice')) buttons = [system('换将', redraw, true), system('重选', restart, true)]
    if (!get.config('free_choose')) return
    game.preparePicker(event)
    buttons.push(system('自由选将', () => event.dialogxx && chooseFreely(), true))
    event.custom.replace.button = (button: Button) => {
      if (button.classList.contains('unselectable')) return
      replacing = button.link
      uncover?.()
    }
    event.custom.add.window = (taken: boolean) => {
      if (taken || !replacing) return
      replacing = undefined
      prompt()
    }
  }

  return [
    () => {
      if (game.lacksCharacters(candidates.length, 2 * width)) return
      board = ui.create.draftBoard(width, ratio)
      addButtons()
      for (const button of [ui.auto, ui.wuxie]) button.hide()
    },
    () => {
      _status.color = first === 'rand' ? Math.random() < 0.5 : first
      turn = _status.color ? 1 : 3
      ;[friend, enemy] = [[], []]
      if (pool.length) pool.randomSort()
      else pool = candidates.randomGets(2 * width).map((id) => board.addPortrait(id, (portrait) => take?.(portrait)))
      pool.forEach((portrait, i) => board.toCell(portrait, width + i))
      game.delay()
      lib.init.onfree()
    },
    () => {
      // The last portrait needs no press.
      if (PICKS[turn] && !_status.auto && free().length > 1) {
        waitFor(pickByPerson)
        return prompt()
      }
      pickByComputer()
      game.delay()
    },
    () => {
      if (!free().length) return
      if (turn === 2) game.delay()
      event.goto(2)
    },
    () => {
      for (const button of buttons) button.remove()
      board.node.classList.add('deciding')
      board.say(`选择${get.cnNumber(num)}名出场武将`)
      for (const portrait of friend) portrait.classList.add('selectable')
      if (_status.auto) fielded = fieldByComputer(friend, num)
      else waitFor(field)
    },
    () => {
      board.say('比赛即将开始')
      game.delay(2)
    },
    () => {
      board.node.delete()
      for (const button of [ui.auto, ui.wuxie]) button.show()
      const ids = (portraits: Button[]): string[] => portraits.map(({ link }) => link)
      event.result = { friend: ids(fielded), enemy: ids(fieldByComputer(enemy, num)) } as Result
    },
  ]
}

type About = number | boolean | string[] | Partial<DraftSettings> | ((value: any, count: number) => unknown)

const drafts = {
  /**
   * In any order: the candidates or a test for them, and then `update`; `width`, `num` and `ratio`; `first`; or a record of settings.
   * The next step gets `result.friend` and `result.enemy`.
   */
  chooseCharacterDouble(...args: About[]): void {
    const [width = 8, num = 3, ratio = 1.2] = args.filter((arg) => typeof arg === 'number')
    const [admits, update] = args.filter((arg) => typeof arg === 'function') as [((id: string) => unknown)?, DraftSettings['update']?]
    const first = args.find((arg) => typeof arg === 'boolean') ?? 'rand'
    const settings = args.find((arg) => typeof arg === 'object' && !Array.isArray(arg)) as Partial<DraftSettings> | undefined
    const candidates =
      args.find((arg) => Array.isArray(arg)) ??
      Object.keys(lib.character).filter((id) => (admits ? admits(id) : !lib.filter.characterDisabled(id)))
    const event = game.createEvent('chooseCharacter', false)
    event.setContent(draft(event, candidates, { width, num, ratio, update, first, ...settings }))
  },
}
define(game, drafts)

declare global {
  interface Game extends Of<typeof drafts> {}
}
