import { TRICK_ROWS } from './declarable.ts'

export const xunyou: Character = {
  entry: ['male', 'wei', 3, ['zhiyu', 'qice']],
  pairs: ['xunyu'],
  intro:
    '字公达，颍川颍阴人，荀彧之侄，曹操的谋主。擒吕布、斩颜良、袭乌巢皆有其谋，前后共画奇策十二。为人深密，曹操称他“外愚内智，外怯内勇”。',
  skills: {
    zhiyu: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      content: [
        ({ player }) => player.draw(),
        ({ player }) => player.showHandcards(),
        ({ player, trigger }) => {
          if (new Set(player.getCards('h').map((card) => get.color(card))).size <= 1) trigger.source?.chooseToDiscard(true)
        },
      ],
      ai: { maixie_defend: true, threaten: 0.9 },
    },
    qice: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      $offers: TRICK_ROWS,
      /** Returns the best trick for the AI: damage to all seats, healing for all seats, or drawing cards. */
      $choosePreferredEffect: (player: Player, seats: Player[]) => {
        let [harm, cure] = [1, 0]
        for (const seat of seats) {
          const side = Math.sign(get.attitude(player, seat))
          const isLow = seat.isDamaged() && seat.hp < 2
          harm -= side * (isLow ? 2 : 1)
          if (seat.isDamaged()) cure += side * (isLow ? 1.5 : 1)
        }
        if (harm > cure && harm > 0) return 'nanman'
        return harm < cure && cure > 0 ? 'taoyuan' : 'wuzhong'
      },
      chooseButton: {
        dialog: () => ['奇策', [lib.skill.qice.$offers, 'vcard']],
        filter: ({ link }, player) => lib.filter.filterCard({ name: link[2] }, player, _status.event.getParent()),
        check: ({ link }) => {
          const { player } = _status.event
          const diesInDuel = (seat: Player): boolean => seat.hp === 1 && get.damageEffect(seat, player, player) > 0 && !seat.hasSha()
          if (game.hasPlayer(diesInDuel)) return link[2] === 'juedou' ? 2 : -1
          return link[2] === lib.skill.qice.$choosePreferredEffect(player, game.players) ? 1 : -1
        },
        backup: ([row]) => ({ audio: 2, filterCard: true, selectCard: -1, popname: true, viewAs: { name: row[2] } }),
        prompt: ([row]) => `将全部手牌当作${get.translation(row[2])}使用`,
      },
      ai: {
        order: 1,
        threaten: 1.6,
        result: {
          player: (player) => {
            const hand = player.getCards('h')
            if (hand.length >= 3 && player.hp >= 3) return 0
            const sum = hand.reduce((sum, card) => sum + Math.max(0, get.value(card, player, 'raw')), 0)
            return 12 - (sum / hand.length) * Math.min(hand.length, player.hp)
          },
        },
      },
    },
  },
  texts: {
    xunyou: '荀攸',
    zhiyu: '智愚',
    zhiyu_info: '当你受到伤害后，你可以摸一张牌，然后展示所有手牌，若颜色均相同，伤害来源弃置一张手牌。',
    qice: '奇策',
    qice_info: '出牌阶段限一次，你可以将所有手牌（至少一张）当任意一张普通锦囊牌使用。',
    qice_backup: '奇策',
  },
}
