/** The battles of the campaign: the enemies, the reward, and what is saved at the end. */
import { endArenaBattle } from './arena.ts'
import { listByTiers, TIERS, getTokenValues } from './rarity.ts'
import { listCollection, createAddition } from './save.ts'

declare global {
  interface Status {
    /** The difficulty of the battle. Undefined in challenges and in the arena. */
    difficulty?: keyof typeof DIFFICULTIES
    /** The id of the challenged character. */
    challenge?: string
    /** How many tokens it costs to recruit the challenged character after a win. */
    challengeMoney?: number
    victory?: boolean
  }
  interface Game {
    /** The money for a win. */
    reward: number
  }
}

/** The tiers of the enemies, and the `bonus` in money for fighting without a ruler or against a larger side. */
export const DIFFICULTIES = {
  leader_easy: { tiers: ['d', 'c', 'bm'], bonus: 10 },
  leader_medium: { tiers: ['b', 'bp', 'am'], bonus: 20 },
  leader_hard: { tiers: ['a', 'ap', 's'], bonus: 40 },
}

/** The money for defeating an enemy, by tier. */
const ENEMY_VALUES = [50, 40, 32, 25, 19, 14, 10, 7, 5]
/** The money that is subtracted for each of the player's own units, by tier. */
const OWN_COSTS = [25, 20, 16, 12, 9, 7, 5, 3, 2]

const sumByTier = (ids: string[], table: number[]): number =>
  ids.reduce((total, id) => total + (table[TIERS.indexOf(get.rank(id))] ?? 0), 0)

export const calculateReward = ({
  mylist,
  enemylist,
  difficulty,
  lord,
}: Pick<Status, 'mylist' | 'enemylist' | 'difficulty' | 'lord'>): number => {
  const bonus = difficulty ? DIFFICULTIES[difficulty].bonus : 0
  const extraEnemies = enemylist.length - mylist.length
  const sizeBonus = extraEnemies * (extraEnemies > 0 ? bonus : bonus / 2)
  return Math.max(3 * enemylist.length, sumByTier(enemylist, ENEMY_VALUES) - sumByTier(mylist, OWN_COSTS) + sizeBonus) + (lord ? 0 : bonus)
}

/** Returns the challenged character and companions of a similar tier. */
export const drawChallengedSide = (id: string, own: string[]): string[] => {
  const place = Math.max(0, TIERS.indexOf(get.rank(id)))
  const side = [id]
  for (let left = Math.max(2, own.length - 1); left; left--) {
    const tiers = Math.random() < 0.7 ? [TIERS[place]] : [TIERS[place - 1], TIERS[place + 1]].filter(Boolean)
    side.push(...listByTiers(tiers, [...side, ...own]).randomGets(1))
  }
  return side
}

/** Returns `count` random enemies. Uses characters of disabled packs only if the enabled packs have too few. */
const drawEnemies = (tiers: string[], count: number, own: string[]): string[] => {
  const pool = listByTiers(tiers, own)
  for (const id of lib.hiddenCharacters) if (pool.length > count) pool.remove(id)
  return pool.randomGets(count)
}

/** The selected entries in each row of the campaign screen. */
export type Choice = Record<'lord' | 'character' | 'difficulty' | 'number' | 'challenge', string[]>

/** Stores both sides and the reward. Returns false if the local player cancels a challenge. */
export const setUpBattle = ({ lord: [lord], character, difficulty, number, challenge: [challenge] }: Choice): boolean => {
  const price = challenge ? getTokenValues(challenge).price : 0
  const warning = `即将挑战${get.translation(challenge)}，战斗胜利后可消耗${price}招募令招募该武将，无论是否招募，挑战列表将被刷新。是否继续？`
  if (challenge && !confirm(warning)) return false
  const own = [...(lord ? [lord] : []), ...(character.length ? character : listCollection().randomGets(lord ? 2 : 3))]
  Object.assign(_status, { lord, mylist: own })
  if (challenge) Object.assign(_status, { challenge, challengeMoney: price, enemylist: drawChallengedSide(challenge, own) })
  else {
    _status.difficulty = (difficulty[0] ?? 'leader_easy') as keyof typeof DIFFICULTIES
    _status.enemylist = drawEnemies(DIFFICULTIES[_status.difficulty].tiers, Number(number[0]?.at(-1) ?? 3), own)
  }
  game.reward = calculateReward(_status)
  return true
}

const canRecruitChallenged = (): boolean => !!_status.challenge && !!_status.victory && game.data.dust >= _status.challengeMoney!

export const showAndPayReward = (dialog: Dialog, won: boolean): void => {
  _status.victory = won
  if (!won && _status.zhaoxiang) dialog.addText(`招降${get.translation(_status.zhaoxiang)}成功`)
  if (!won || _status.enterArena) return
  dialog.addText(`获得${game.reward}金`)
  if (canRecruitChallenged()) dialog.addText(`招降所需招募令：${_status.challengeMoney}/${game.data.dust}`)
  game.changeMoney(game.reward)
}

export const endBattle = (): void => {
  const { enterArena, challenge, challengeMoney, victory, zhaoxiang } = _status
  if (enterArena) return endArenaBattle()
  if (!challenge || !(victory || zhaoxiang)) return
  const list = game.getLeaderList()
  game.changeCampaign((data) => (data.challenge = list))
  if (!canRecruitChallenged()) return
  const recruitChallenged = (): void => {
    const addCharacters = createAddition([challenge])
    game.changeCampaign((data) => {
      if (data.character.includes(challenge)) return
      data.dust -= challengeMoney!
      addCharacters(data)
    })
    game.reload()
  }
  ui.create.control('招降' + get.translation(challenge), recruitChallenged).disableBriefly()
}
