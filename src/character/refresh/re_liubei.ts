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
        const { $canStillHeal, $getGiftValue } = lib.skill.rende
        return $canStillHeal(player, player.storage.rerende) ? 10 - get.value(card) : $getGiftValue(card, player)
      },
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
          const rows = get.basicFaces((card) => {
            if (!lib.filter.cardUsable(card, player, choice)) return false
            return card.name === 'sha' ? player.hasUseTarget(card) : player.canUse(card, player)
          })
          if (!rows.length) return event.finish()
          player.chooseButton(['是否视为使用一张基本牌？', [rows, 'vcard']]).set('ai', ({ link: [, , name, nature] }: Button) => {
            const { player } = _status.event
            if (name === 'jiu') return 0.5
            if (name === 'tao') return player.hp === 1 || (player.hp === 2 && !player.hasShan()) || player.needsToDiscard() ? 5 : 1
            return get.faceValue({ name, nature })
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
            const { $getRecipientValue, $canStillHeal } = lib.skill.rende
            return $getRecipientValue(player, target, $canStillHeal(player, player.storage.rerende))
          },
        },
        effect: { target: (card, player, target) => lib.skill.rende.$getEquipEffect(card, player, target) },
      },
    },
    rerende1: {
      trigger: { player: 'phaseUseBegin' },
      silent: true,
      content: [({ player }) => Object.assign(player.storage, { rerende: 0, rerende2: [] })],
    },
  },
  texts: {
    re_liubei: '界刘备',
    rerende: '仁德',
    rerende_info:
      '出牌阶段，你可以将任意张手牌交给一名本阶段未以此法获得过牌的其他角色；当你于一个阶段内以此法给出的牌首次达到两张或更多时，你可以视为使用一张基本牌。',
  },
}
