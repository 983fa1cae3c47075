/** Helpers for the treasures of rulers. A treasure can hold cards. */

declare global {
  interface Player {
    /** Places cards on a treasure. The cards stay there when the owner dies. */
    enshrine(treasure: string, cards: Card[]): void
    /** Takes a card off a treasure. The card stays in the special zone. */
    release(treasure: string, card: Card): Card
  }
  interface Get {
    /** The cards with this name that are in the discard pile, or on their way there. */
    inDiscardPile(name: string): Card[]
    /** Shows a treasure's cards in the info panel of its mark. Returns the description. */
    treasureintro(dialog: Dialog, treasure: string, player: Player): string
  }
}

export const treasure = {
  unique: true,
  forceunique: true,
  nopop: true,
  mark: true,
} satisfies Skill

export default {
  element: {
    player: {
      enshrine(treasure, cards) {
        ui.special.append(...cards.map((card) => card.fix()))
        this.storage[treasure].push(...cards)
        this.markSkill(treasure, true)
      },
      release(treasure, card) {
        this.storage[treasure].remove(card)
        this.markSkill(treasure, true)
        return card
      },
    },
  },
  get: {
    treasureintro(dialog, treasure, player) {
      const cards = player.stashed(treasure)
      if (cards.length) dialog.addSmall(cards)
      return lib.translate[treasure + '_info']
    },
    inDiscardPile(name) {
      const cards = new Set([...(ui.discardPile.children as unknown as Card[]), ...get.discarded()])
      return get.spent([...cards]).filter((card) => card.name === name)
    },
  },
} satisfies Partial<ModeModule>
