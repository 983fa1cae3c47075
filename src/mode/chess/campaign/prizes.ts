/** The end of an arena run: five prizes, which are worth more with every win. */
import { createAddition } from './save.ts'
import { type Burst, getBurst, createFace, revealCards, setCaption, type Spot } from './stage.ts'

type Prize = { character: string } | { kind: keyof typeof COINS; amount: number }

const COINS = {
  chess_coin: { field: 'money', sign: '㉤', burst: '$coin' },
  chess_dust: { field: 'dust', sign: '⚑', burst: '$dust' },
} as const

/** The value of the prizes, by the number of wins. */
const PRIZE_VALUES = [100, 120, 150, 190, 240, 300, 370, 450, 540, 640, 750, 870, 1000]
const CHARACTER_VALUE = 33
const PRIZE_SPOTS: Spot[] = [
  [0, -0.7],
  [-0.75, 0.65],
  [0.75, 0.65],
  [-1.5, -0.45],
  [1.5, -0.45],
]

const getRandomUpTo = (most: number): number => Math.max(1, Math.ceil(most * Math.random()))

export const drawPrizes = (wins: number): Prize[] => {
  const characterCount = Math.random() >= 0.4 ? 3 : wins >= 3 && Math.random() < 0.5 ? 4 : 2
  const share =
    ((PRIZE_VALUES[wins] ?? PRIZE_VALUES.at(-1)) - 100 + (3 - characterCount) * CHARACTER_VALUE) / (PRIZE_SPOTS.length - characterCount)
  return PRIZE_SPOTS.map((_, i): Prize => {
    if (i < characterCount) return { character: game.getLeaderCharacter() }
    const value = Math.round((0.8 + 0.4 * Math.random()) * share)
    if (Math.random() < 0.7) return { kind: 'chess_coin', amount: Math.max(getRandomUpTo(5), value) }
    return { kind: 'chess_dust', amount: Math.max(getRandomUpTo(3), Math.round(value / 3)) }
  }).randomSort()
}

const createCard = (prize: Prize, place: number): [Node, Spot, Burst?] => {
  if ('character' in prize) return [createFace(prize.character), PRIZE_SPOTS[place], getBurst(prize.character)]
  const { sign, burst } = COINS[prize.kind]
  return [ui.create.div('.coins', `<i>${sign}</i>${prize.amount}`), PRIZE_SPOTS[place], burst]
}

/** Ends the run. Saves the prizes before the animation, in case the page is closed. */
export const awardPrizes = (stage: HTMLDivElement): void => {
  const prizes = drawPrizes(game.data.arena!.win)
  const addCharacters = createAddition(prizes.flatMap((prize) => ('character' in prize ? prize.character : [])))
  game.changeCampaign((data) => {
    if (!data.arena) return
    delete data.arena
    addCharacters(data)
    for (const prize of prizes) if ('kind' in prize) data[COINS[prize.kind].field] += prize.amount
  })
  setCaption(stage, '')
  for (const card of stage.querySelectorAll<HTMLDivElement>('.stagecard')) setTimeout(() => card.delete(), 400 + 300 * Math.random())
  setTimeout(() => revealCards(stage, prizes.map(createCard), 1000, game.reload), 1000)
}
