/** 炼妖壶 can store cards. The stored cards are in the special zone, and listed in the field `storage.shouna` of 炼妖壶. */
import { createArtifact, createTreasure } from './gear.ts'

export const lianyaohu: CardFile = {
  kind: {
    ...createArtifact(createTreasure(['lianhua', 'shouna', 'lianyaohu_skill'], 6)),
    equipDelay: false,
    loseDelay: false,
    clearLose: true,
    onEquip: [({ player }) => player.markSkill('lianyaohu_skill')],
    onLose: [({ player }) => player.unmarkSkill('lianyaohu_skill')],
    $getStoredCards: (player: Player): Card[] => player.getEquip('lianyaohu')?.storage.shouna ?? [],
    /** Stores cards, or discards them if 炼妖壶 is not equipped any more. */
    $storeCards: (player: Player, cards: Card[]): void => {
      const pot = player.getEquip('lianyaohu')
      if (!pot) return cards.forEach((card) => card.discard())
      ui.special.append(...cards.map((card) => card.fix()))
      ;(pot.storage.shouna ??= []).push(...cards)
      player.updateMarks()
    },
  },
  skills: {
    shouna: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      check: (card) => 6 - get.value(card),
      content: [
        ({ event, player, target }) => {
          const card = target.getCards('h').randomGet()
          if (!card || !player.getEquip('lianyaohu')) return event.finish()
          target.$give(card, player)
          target.lose(card, ui.special)
          event.$taken = card
          event.forceDie = true
        },
        ({ event, player }) => {
          if (!event.$taken.destroyed && get.position(event.$taken) === 's') lib.card.lianyaohu.$storeCards(player, [event.$taken])
        },
      ],
      ai: { order: 5, result: { target: (_player, target) => -1 / Math.sqrt(1 + target.countCards('h')) } },
    },
    lianhua: {
      enable: 'phaseUse',
      usable: 1,
      delay: false,
      filter: (_event, player) => lib.card.lianyaohu.$getStoredCards(player).length > 1,
      content: [
        ({ player }) =>
          player.chooseCardButton(lib.card.lianyaohu.$getStoredCards(player), 2, '弃置两张壶中的牌，然后从牌堆中获得一张类别不同的牌'),
        ({ player, result }) => {
          if (!result.bool) return player.refundSkill('lianhua')
          const spent: Card[] = result.links
          player.$throw(spent)
          game.log(player, '弃置了', spent)
          lib.card.lianyaohu.$getStoredCards(player).removeArray(spent)
          for (const card of spent) card.discard()
          player.updateMarks()
          const found = get.cardPile2((card) => spent.every((other) => get.type2(other) !== get.type2(card)))
          if (found) player.gain(found, 'gain')
        },
      ],
      ai: { order: 11, result: { player: 1 } },
    },
    lianyaohu_skill: {
      mark: true,
      intro: {
        markcount: (_storage, player) => lib.card.lianyaohu.$getStoredCards(player).length,
        content: (_storage: unknown, player: Player) => `共有${get.cnNumber(lib.card.lianyaohu.$getStoredCards(player).length)}张牌`,
        mark: (dialog, _storage, player) => {
          const cards = lib.card.lianyaohu.$getStoredCards(player)
          if (!cards.length) return '共有〇张牌'
          dialog.addAuto(cards)
        },
      },
    },
  },
  texts: {
    lianyaohu: '炼妖壶',
    lianyaohu_bg: '壶',
    lianyaohu_info:
      '出牌阶段各限一次，你可以：1.弃置一张手牌，将一名其他角色的一张随机手牌置入壶中；2.弃置两张壶中的牌，从牌堆中获得一张与它们类别均不同的牌。',
    lianyaohu_skill: '炼妖壶',
    lianyaohu_skill_bg: '壶',
    shouna: '收纳',
    shouna_info: '出牌阶段限一次，你可以弃置一张手牌，将一名其他角色的一张随机手牌置入炼妖壶。',
    lianhua: '炼化',
    lianhua_info: '出牌阶段限一次，你可以弃置两张炼妖壶中的牌，从牌堆中获得一张与它们类别均不同的牌。',
  },
}
