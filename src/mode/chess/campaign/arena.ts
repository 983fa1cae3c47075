/** The arena: the player picks nine characters and sends up to three into each battle, until twelve wins or until all are dead. */
import { awardPrizes } from './prizes.ts'
import { listByTiers, TIERS } from './rarity.ts'
import { createFace, layCard, moveCard, openStage, setCaption, type Spot } from './stage.ts'

declare global {
  interface ArenaRun {
    win: number
    /** Characters that cannot fight again. Fighters are added before a battle, and removed if they survive a victory. Reinforcements stay. */
    dead: string[]
    /** The survivors of the last battle. They begin the next one with one hit point less. */
    acted: string[]
    /** The characters offered for the next pick. */
    choice?: string[]
    /** The characters that the player has picked so far. */
    arenachoice: string[]
  }
  interface Status {
    /** Whether this is a battle in the arena. */
    enterArena?: boolean
  }
}

export const ARENA_FEE = 150
const PICK_COUNT = 9
const MAX_FIGHTERS = 3
const MAX_WINS = 12
const TIERS_ASCENDING = TIERS.toReversed()

const getRun = (): ArenaRun => game.data.arena!

const changeRun = (change: (run: ArenaRun) => unknown): void => game.changeCampaign(({ arena }) => arena && change(arena))

const drawOffer = (picks: string[]): string[] | undefined =>
  picks.length < PICK_COUNT ? listByTiers([TIERS_ASCENDING[picks.length]], picks).randomGets(3) : undefined

/** Continues a paused run, or begins a new one and pays the fee. */
export const payArena = (): void => {
  const choice = drawOffer([])
  game.changeCampaign((data) => {
    if (data.arena) return
    if (!data._arena) data.money -= ARENA_FEE
    data.arena = data._arena ?? { win: 0, dead: [], acted: [], choice, arenachoice: [] }
    delete data._arena
  })
}

const getRowSpot = (place: number, count: number): Spot => [(place - (count - 1) / 2) * 0.58, 0.8, 0.5]
const getGridSpot = (place: number): Spot => [((place % 3) - 1) * 0.95, (Math.floor(place / 3) - 1) * 0.88, 0.8]

const pauseRun = (): void => {
  game.changeCampaign((data) => {
    data._arena ??= data.arena
    delete data.arena
  })
  game.reload()
}

/** Marks the fighters as dead before the battle. Otherwise, players could avoid a defeat by closing the page. */
const setUpArenaBattle = (fighters: string[]): void => {
  const level = Math.min(getRun().win, TIERS_ASCENDING.length - 2)
  changeRun(({ dead }) => dead.addArray(fighters))
  const enemylist = listByTiers(TIERS_ASCENDING.slice(level, level + 2), fighters).randomGets(MAX_FIGHTERS)
  Object.assign(_status, { enterArena: true, mylist: fighters, enemylist })
}

const showGrid = (event: GameEvent, stage: HTMLDivElement, cards: HTMLDivElement[]): void => {
  const { arenachoice: picks, dead, acted, win } = getRun()
  const living = picks.filter((id) => !dead.includes(id) && lib.character[id])
  let chosen: string[] = []
  const updateSelection = (): void =>
    picks.forEach((id, i) => {
      cards[i].classList.toggle('chosen', chosen.includes(id))
      cards[i].classList.toggle('spent', !living.includes(id) || (chosen.length >= MAX_FIGHTERS && !chosen.includes(id)))
    })
  picks.forEach((id, i) => {
    moveCard(cards[i], getGridSpot(i))
    if (acted.includes(id)) ui.create.div('.tired', '疲劳', cards[i])
    cards[i].listen(() => {
      _status.clicked = true
      if (chosen.includes(id)) chosen.remove(id)
      else if (!cards[i].classList.contains('spent')) chosen.push(id)
      updateSelection()
    })
  })
  updateSelection()
  ui.create.div('.purse', `${win}胜`, stage)
  if (!living.length || win >= MAX_WINS) return awardPrizes(stage)

  setCaption(stage, '选择至多三名武将出战')
  event.custom.add.window = (taken: boolean) => {
    if (!taken) chosen = []
    updateSelection()
  }
  const closeControls = (): void => controls.forEach((control) => control.close())
  const controls: Control[] = [
    ui.create.control('开始战斗', () => {
      setUpArenaBattle(chosen.length ? living.filter((id) => chosen.includes(id)) : living.randomGets(MAX_FIGHTERS))
      closeControls()
      stage.delete()
      game.resume()
    }),
    ui.create.control('返回', pauseRun),
    ui.create.control('放弃', () => {
      if (!confirm('放弃后剩余战斗将视为战败并结算奖励，是否确定放弃？')) return
      closeControls()
      awardPrizes(stage)
    }),
  ]
}

export const showArena = (event: GameEvent): void => {
  const stage = openStage()
  const { arenachoice: picks } = getRun()
  const cards = picks.map((id, i) =>
    layCard(stage, createFace(id), picks.length < PICK_COUNT ? getRowSpot(i, picks.length) : getGridSpot(i)),
  )
  const showOffer = (): void => {
    const { choice, arenachoice: before } = getRun()
    if (!choice?.length) return showGrid(event, stage, cards)
    setCaption(stage, `选择一名武将（${before.length + 1}/${PICK_COUNT}）`)
    const offered = choice.map((id, i) => layCard(stage, createFace(id), [[0, -1.3, 1.3][i], -0.4], i))
    const pickCharacter = (id: string, card: HTMLDivElement): void => {
      if (!offered.includes(card)) return
      const arenachoice = [...before, id]
      const next = drawOffer(arenachoice)
      changeRun((arena) => Object.assign(arena, { arenachoice, choice: next }))
      for (const other of offered.splice(0)) if (other !== card) other.delete()
      card.style.removeProperty('--order')
      cards.push(card)
      cards.forEach((each, i) => moveCard(each, getRowSpot(i, cards.length)))
      setTimeout(showOffer, next ? 300 : 1000)
    }
    offered.forEach((card, i) => card.listen(() => pickCharacter(choice[i], card)))
  }
  showOffer()
}

/** Saves the result of a battle. After a victory, the survivors can fight again, except reinforcements. */
export const endArenaBattle = (): void => {
  const { victory, arenaAdd: helpers = [] } = _status
  const survivors = victory
    ? _status.mylist.filter(
        (id) => !helpers.includes(id) && game.players.some((unit) => unit.side === game.me.side && unit.fieldedAs === id),
      )
    : []
  changeRun((arena) => {
    if (victory) arena.win++
    arena.acted = survivors
    arena.dead = arena.dead.filter((id) => !survivors.includes(id))
  })
}
