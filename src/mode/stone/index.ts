/** The duel of two leaders with decks and minions. */
import { addBuilderButton } from './builder.ts'
import { isStoneCard } from './catalogue.ts'
import { opening, prepareTable } from './opening.ts'
import { BUILDER_SECTIONS } from './sections.ts'

export default {
  sheets: ['stone'],
  start: [
    ({ event }) => {
      _status.mode = 'deck'
      game.initStone()
      ui.arena.classList.add('stone')
      if (game.playWaitingReplay()) return event.finish()
      addBuilderButton(BUILDER_SECTIONS, lib.onfree)
      prepareTable()
    },
    ...opening,
  ],
  game: {
    /** These cards would skip the play phase or turn seats over. */
    bannedcards: ['lebu', 'guiyoujie', 'xietianzi', 'lingjiandai', 'jiguanshu', 'sifeizhenmian', 'fengxueren', 'chuansongmen'],
    /** Before the discard pile is reshuffled, removes the cards that came from decks. */
    onwash(): void {
      for (const card of [...ui.discardPile.children] as unknown as Card[]) if (isStoneCard(card.name)) ui.discardPile.removeChild(card)
    },
  },
  cardType: { stonecard: -0.5, stonecharacter: 1 },
  translate: { stonecard: '法术', stonecharacter: '随从', mode_stone_card_config: '炉石模式', mode_stone_character_config: '炉石模式' },
} satisfies Partial<ModeModule>
