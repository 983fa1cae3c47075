export const re_liubei: Character = {
  entry: ['male', 'shu', 4, ['rerende', 'jijiang'], ['zhu']],
  skills: {
    rerende: {
      audio: 2,
      enable: 'phaseUse',
      filterCard: true,
      selectCard: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player && !player.storage.rerende2?.includes(target),
      discard: false,
      prepare: 'give2',
      check: (card) => {
        const { player } = _status.event
        const { cards: given } = ui.selected
        if (given[0]?.name === 'du') return 0
        if (!given.length && card.name === 'du') return 20
        const hand = player.countCards('h')
        if (given.length >= Math.max(2, hand - player.hp)) return 0
        const value = get.value(card)
        if (lib.skill.rerende.$aimsAtBonus(player)) return 10 - value
        const passesOn = (seat: Player): boolean =>
          seat.hasSkill('haoshi') &&
          !seat.isTurnedOver() &&
          !seat.hasJudge('lebu') &&
          get.attitude(seat, player) >= 3 &&
          get.attitude(player, seat) >= 3
        if (game.hasPlayer(passesOn)) return 11 - value
        if (hand > player.hp) return 10 - value
        return hand > 2 ? 6 - value : -1
      },
      /** Whether the computer gives cards away to use a basic card for nothing. */
      $aimsAtBonus: (player: Player) => player.isDamaged() && !(player.storage.rerende < 0) && player.countCards('h') > 1,
      content: [
        ({ event, player, target, cards }) => {
          const { storage } = player
          ;(storage.rerende2 ??= []).add(target)
          target.gain(cards, player)
          storage.rerende ??= 0
          if (storage.rerende >= 0) storage.rerende += cards.length
          if (storage.rerende < 2) return event.finish()
          storage.rerende = -1
          const choice = event.getParent('chooseToUse', true) ?? event
          const isUsable = (card: CardLike): boolean => {
            if (!lib.filter.cardUsable(card, player, choice)) return false
            return card.name === 'sha' ? player.hasUseTarget(card) : player.canUse(card, player)
          }
          const rows = [['sha'], ['sha', 'fire'], ['sha', 'thunder'], ['tao'], ['jiu']]
            .filter(([name, nature]) => isUsable({ name, nature }))
            .map((face) => ['基本', '', ...face])
          if (!rows.length) return event.finish()
          player.chooseButton(['是否视为使用一张基本牌？', [rows, 'vcard']]).set('ai', ({ link: [, , name, nature] }: Button) => {
            const { player } = _status.event
            if (name === 'jiu') return 0.5
            if (name === 'tao') return player.hp === 1 || (player.hp === 2 && !player.hasShan()) || player.needsToDiscard() ? 5 : 1
            const isWorthIt = (seat: Player): boolean => player.canUse({ name }, seat) && get.effect(seat, { name }, player, player) > 0
            if (!game.hasPlayer(isWorthIt)) return 0
            return nature === 'fire' ? 2.95 : nature === 'thunder' ? 2.92 : 2.9
          })
        },
        ({ player, result }) => {
          if (!result.bool) return
          const [[, , name, nature]] = result.links
          if (name === 'sha') player.chooseUseTarget({ name, nature }, '选择出杀目标')
          else player.useCard({ name }, player)
        },
      ],
      group: 'rerende1',
      onremove: ['rerende', 'rerende2'],
      ai: {
        order: (_skill, player) => (player.isDamaged() && !(player.storage.rerende >= 2) && player.countCards('h') > 1 ? 10 : 4),
        threaten: 0.8,
        result: {
          target: (player, target) => {
            if (target.hasSkillTag('nogain')) return 0
            if (ui.selected.cards[0]?.name === 'du') return target.hasSkillTag('nodu') ? 0 : -10
            if (target.hasJudge('lebu')) return 0
            const [own, theirs] = [player.countCards('h'), target.countCards('h')]
            const keeps = theirs >= own - 1 && own <= player.hp && !target.hasSkill('haoshi')
            return keeps && !lib.skill.rerende.$aimsAtBonus(player) ? 0 : Math.max(1, 5 - theirs)
          },
        },
        effect: {
          target: (card, player, target) => {
            if (player !== target || get.type(card) !== 'equip' || !player.getEquip(card)) return
            if (game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) > 0)) return 0
          },
        },
      },
    },
    rerende1: {
      trigger: { player: 'phaseUseBegin' },
      silent: true,
      content: [({ player }) => void Object.assign(player.storage, { rerende: 0, rerende2: [] })],
    },
  },
  texts: {
    re_liubei: '界刘备',
    rerende: '仁德',
    rerende_info:
      '出牌阶段，你可以将任意张手牌交给一名本阶段未以此法获得过牌的其他角色；当你于一个阶段内以此法给出的牌首次达到两张或更多时，你可以视为使用一张基本牌。',
  },
}
