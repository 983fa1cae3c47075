/** The stage: an empty table with large cards that show recruits, arena offers or prizes. */
import { getRarity, labelRarity } from './rarity.ts'

/** A position on the stage, measured in cards from the middle. */
export type Spot = [x: number, y: number, scale?: number]

const TURN_DURATION_MS = 300

export const openStage = (caption = ''): HTMLDivElement => {
  const stage = ui.create.div('.stage', ui.arena)
  ui.create.div('.caption', caption, stage)
  return stage
}

export const setCaption = (stage: HTMLElement, text: string): void => {
  stage.firstElementChild!.textContent = text
}

export const moveCard = (card: HTMLElement, [x, y, scale = 1]: Spot): void => {
  for (const [name, value] of Object.entries({ x, y, scale })) card.style.setProperty(`--${name}`, String(value))
}

export const createFace = (id: string): Button => {
  const face = labelRarity(ui.create.button(id, 'character', undefined, true))
  lib.setIntro(face)
  return face
}

/** Adds a card that moves from the middle to its spot. Cards that are added together start one after the other, by `order`. */
export const layCard = (stage: HTMLElement, face: Node, spot: Spot, order = 0): HTMLDivElement => {
  const card = ui.create.div('.stagecard', stage)
  card.append(face)
  card.style.setProperty('--order', String(order))
  moveCard(card, spot)
  return card
}

/** The animation that plays when a card is turned over. */
export type Burst = '$rare' | '$epic' | '$legend' | '$coin' | '$dust'

export const getBurst = (id: string): Burst | undefined => {
  const rarity = getRarity(id)
  return rarity === 'common' ? undefined : `$${rarity}`
}

/** Lays cards face down. When the player has turned them all over, the next press calls `done`. */
export const revealCards = (
  stage: HTMLDivElement,
  cards: [face: Node, spot: Spot, burst?: Burst][],
  delay: number,
  done: () => void,
): void => {
  let unseen = cards.length
  const countSeen = (): void => {
    if (!--unseen) setCaption(stage, '点击任意处继续')
  }
  setCaption(stage, '点击卡牌翻开')
  cards.forEach(([face, spot, burst], order) => {
    const card = layCard(stage, face, spot, order)
    card.classList.add('facedown')
    card.listen(() => {
      if (!card.classList.contains('facedown')) return
      _status.clicked = true
      card.classList.remove('facedown')
      if (burst && lib.config.animation && !lib.config.low_performance)
        setTimeout(() => lib.element.player[burst].call(card as unknown as Player), TURN_DURATION_MS + 150)
      setTimeout(countSeen, delay)
    })
  })
  stage.listen(() => {
    const isTurning = _status.clicked
    _status.clicked = true
    if (unseen || isTurning) return
    unseen--
    done()
  })
}
