/** Saves the campaign in one of five slots. The page may be closed at any moment, so related changes are saved together. */
import { getTokenValues } from './rarity.ts'

declare global {
  interface Campaign {
    /** When the campaign was started. Used to recognise the same campaign in a backup. */
    begun?: number
    /** The number of changes since the campaign was started. */
    changes?: number
    money: number
    /** The number of recruit tokens. */
    dust: number
    /** The number of draws since the last legendary character. */
    legend: number
    /** The collected characters. */
    character: string[]
    /** The characters that the player can challenge. */
    challenge?: string[]
    /** The current run in the arena. */
    arena?: ArenaRun
    /** The paused run in the arena. */
    _arena?: ArenaRun
  }
  interface Game extends Of<typeof campaignMethods> {
    /** The campaign in the active slot. Change it with `changeCampaign`. */
    data: Campaign
  }
  interface Ui {
    money?: HTMLDivElement
  }
  interface Lib {
    hiddenCharacters: string[]
  }
}

const CHALLENGE_COUNT = 6
/** After this many draws without a legendary character, the chance grows. It reaches 100% another hundred draws later. */
const DRAWS_AT_BASE_CHANCE = 20

const createCampaign = (): Campaign => ({ begun: Date.now(), money: 300, dust: 0, legend: 0, character: [] })

/** The slot of the running campaign. A slot selected in the menu is used from the next start. */
let activeSlot = 'save1'

export const showMoney = (): void => {
  if (ui.money) ui.money.innerHTML = `<span><i>⚑</i>${game.data.dust}</span><span><i>㉤</i>${game.data.money}</span>`
}

/** Returns the collected characters that exist. Characters of disabled packs stay saved, but are not listed. */
export const listCollection = (): string[] => game.data.character.filter((id) => lib.character[id])

export const getLegendChance = (draws: number): number => 0.01 + (0.99 * Math.max(0, draws - DRAWS_AT_BASE_CHANCE) ** 2) / 10_000

const drawChallenges = (owned: string[]): string[] => {
  const candidates = (lib.rank.all as string[]).filter((id) => !owned.includes(id))
  return candidates.length ? candidates.randomGets(CHALLENGE_COUNT) : ['chess_xingtian']
}

/** Returns a function for `changeCampaign` that adds characters. Duplicates become tokens. */
export const createAddition = (ids: string[]): ((data: Campaign) => void) => {
  const challenges = drawChallenges([...game.data.character, ...ids])
  return (data) => {
    for (const id of ids) {
      if (data.character.includes(id)) data.dust += getTokenValues(id).duplicate
      else data.character.push(id)
    }
    if (ids.some((id) => data.challenge?.includes(id))) data.challenge = challenges
  }
}

const campaignMethods = {
  leaderLord: ['leader_caocao', 'leader_liubei', 'leader_sunquan'],
  initLeaderSave(name: string): void {
    game.save(name, createCampaign())
  },
  /** Changes the saved campaign. `change` is called for two copies of the data, so it must only modify its argument. */
  changeCampaign(change: (data: Campaign) => unknown): void {
    const updateLocalCopy = (): void => {
      game.data = lib.storage[activeSlot] ?? game.data
      showMoney()
    }
    const changeAndCount = (data: Campaign): void => {
      change(data)
      data.changes = (data.changes ?? 0) + 1
    }
    void game.changeSaved(activeSlot, createCampaign(), changeAndCount).then(updateLocalCopy)
    updateLocalCopy()
  },
  /** Saves `game.data` after it was changed directly. */
  saveData(): void {
    game.save(activeSlot, game.data)
  },
  changeMoney(amount: number): void {
    game.changeCampaign((data) => (data.money += amount))
  },
  changeDust(amount: number): void {
    game.changeCampaign((data) => (data.dust += amount))
  },
  getLeaderList(): string[] {
    return drawChallenges(game.data.character)
  },
  /** Draws a character. If no character of the drawn rarity exists, uses the next rarity. */
  getLeaderCharacter(): string {
    const { legend, epic, rare, common } = lib.rank.rarity as Record<Rarity, string[]>
    const isLegend = Math.random() < getLegendChance(game.data.legend)
    game.changeCampaign((data) => (data.legend = isLegend ? 0 : data.legend + 1))
    const lists = [legend, epic, rare, common, lib.rank.all as string[]]
    const first = isLegend ? 0 : Math.random() < 0.05 ? 1 : Math.random() < 0.3 ? 2 : 3
    return lists.find((list, i) => i >= first && list.length)!.randomGet()
  },
}

/** Opens the selected slot. A new campaign begins with three common characters. */
export const openSlot = (): void => {
  activeSlot = get.config('chess_leader_save') ?? 'save1'
  if (!Array.isArray(lib.storage[activeSlot]?.character)) game.initLeaderSave(activeSlot)
  game.data = lib.storage[activeSlot]
  if (listCollection().length && game.data.challenge?.some((id) => lib.character[id])) return
  const starters = listCollection().length ? [] : (lib.rank.rarity.common as string[]).randomGets(3)
  const challenge = drawChallenges([...game.data.character, ...starters])
  game.changeCampaign((data) => Object.assign(data, { challenge }).character.addArray(starters))
}

export default {
  game: campaignMethods,
  translate: { save1: '一', save2: '二', save3: '三', save4: '四', save5: '五' },
} satisfies Partial<ModeModule>
