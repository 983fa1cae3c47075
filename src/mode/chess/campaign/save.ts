/** What a campaign remembers, in one of five slots. Whatever belongs together is one change: the page may be left at any moment. */
import { tokensOf } from './rarity.ts'

declare global {
  interface Campaign {
    /** The time when it began, by which it is known on every device, and how often it has changed since. */
    begun?: number
    changes?: number
    money: number
    /** Recruit tokens. */
    dust: number
    /** Draws since the last legendary one. */
    legend: number
    /** The collection, and who may be challenged. */
    character: string[]
    challenge?: string[]
    /** The run in the arena, and one that was put aside. */
    arena?: ArenaRun
    _arena?: ArenaRun
  }
  interface Game extends Of<typeof operations> {
    /** The campaign of the chosen slot. It is changed through `changeCampaign`. */
    data: Campaign
  }
  interface Ui {
    money?: HTMLDivElement
  }
  interface Lib {
    hiddenCharacters: string[]
  }
}

const CHALLENGERS = 6
/** So many draws have the usual chance of a legend; from then on it grows, and a hundred later it is certain. */
const USUAL_DRAWS = 20

const fresh = (): Campaign => ({ begun: Date.now(), money: 300, dust: 0, legend: 0, character: [] })

/** Another slot that is chosen in the menu waits for the next start. */
let slot = 'save1'

export const showMoney = (): void => {
  if (ui.money) ui.money.innerHTML = `<span><i>⚑</i>${game.data.dust}</span><span><i>㉤</i>${game.data.money}</span>`
}

/** Who is in the collection and exists: the others wait there for their pack. */
export const collection = (): string[] => game.data.character.filter((id) => lib.character[id])

export const legendChance = (draws: number): number => 0.01 + (0.99 * Math.max(0, draws - USUAL_DRAWS) ** 2) / 10_000

const challengersBeside = (owned: string[]): string[] => {
  const strangers = (lib.rank.all as string[]).filter((id) => !owned.includes(id))
  return strangers.length ? strangers.randomGets(CHALLENGERS) : ['chess_xingtian']
}

/** The change that files characters: a new one joins, one that is there pays tokens. A challenger who joins renews the list. */
export const filing = (ids: string[]): ((data: Campaign) => void) => {
  const challengers = challengersBeside([...game.data.character, ...ids])
  return (data) => {
    for (const id of ids) {
      if (data.character.includes(id)) data.dust += tokensOf(id).duplicate
      else data.character.push(id)
    }
    if (ids.some((id) => data.challenge?.includes(id))) data.challenge = challengers
  }
}

const operations = {
  leaderLord: ['leader_caocao', 'leader_liubei', 'leader_sunquan'],
  initLeaderSave(name: string): void {
    game.save(name, fresh())
  },
  /** The change runs twice, on this page's copy and on what is stored: it must only compute. */
  changeCampaign(change: (data: Campaign) => unknown): void {
    const follow = (): void => {
      game.data = lib.storage[slot] ?? game.data
      showMoney()
    }
    const count = (data: Campaign): void => {
      change(data)
      data.changes = (data.changes ?? 0) + 1
    }
    void game.changeSaved(slot, fresh(), count).then(follow)
    follow()
  },
  /** Stores `game.data` as it is: for who has changed it by hand. */
  saveData(): void {
    game.save(slot, game.data)
  },
  changeMoney(amount: number): void {
    game.changeCampaign((data) => (data.money += amount))
  },
  changeDust(amount: number): void {
    game.changeCampaign((data) => (data.dust += amount))
  },
  getLeaderList(): string[] {
    return challengersBeside(game.data.character)
  },
  /** One draw. A rarity of which nobody exists gives way to the next. */
  getLeaderCharacter(): string {
    const { legend, epic, rare, common } = lib.rank.rarity as Record<Rarity, string[]>
    const isLegend = Math.random() < legendChance(game.data.legend)
    game.changeCampaign((data) => (data.legend = isLegend ? 0 : data.legend + 1))
    const lists = [legend, epic, rare, common, lib.rank.all as string[]]
    const first = isLegend ? 0 : Math.random() < 0.05 ? 1 : Math.random() < 0.3 ? 2 : 3
    return lists.find((list, i) => i >= first && list.length)!.randomGet()
  },
}

/** Opens the chosen slot. A new campaign begins with three common characters. */
export const openSlot = (): void => {
  slot = get.config('chess_leader_save') ?? 'save1'
  if (!Array.isArray(lib.storage[slot]?.character)) game.initLeaderSave(slot)
  game.data = lib.storage[slot]
  if (collection().length && game.data.challenge?.some((id) => lib.character[id])) return
  const starters = collection().length ? [] : (lib.rank.rarity.common as string[]).randomGets(3)
  const challenge = challengersBeside([...game.data.character, ...starters])
  game.changeCampaign((data) => Object.assign(data, { challenge }).character.addArray(starters))
}

export default {
  game: operations,
  translate: { save1: '一', save2: '二', save3: '三', save4: '四', save5: '五' },
} satisfies Partial<ModeModule>
