/** 煅造 combines equipment with a part or relic into a new card that has the skills of both. */
const compose: Skill = {
  $isForgeable: (card: Card): boolean => {
    const { type, nopower, unique } = lib.card[card.name]
    return type === 'equip' && lib.inpile.includes(card.name) && !nopower && !unique && !card.nopower
  },
  $isMaterial: (card: Card): boolean => ['hslingjian', 'jiqi'].includes(get.type(card)!),
  /** Returns the value of equipment after forging it with a part, or with a relic. */
  $getForgedValue: (value: number, isRelic: boolean): number => {
    if (!isRelic) return Math.min(10, value + 1)
    const raised = value + 3
    if (raised > 10) return 10 + (raised - 10) / 10
    return raised < 9 ? 8 + raised / 10 : raised
  },
  /** Returns the name of the forged card. Defines the card if it does not exist yet. */
  process: (cards: Card[]): string => {
    const base = cards.find((card) => get.type(card) === 'equip')!
    const material = cards.find((card) => card !== base)!
    const name = `${base.name}_${material.name.replace(/^hslingjian_/, '')}`
    const legend = get.type(material) === 'jiqi'
    const { translate } = lib
    if (!lib.card[name]) {
      const kind = get.copy(lib.card[base.name])
      const skill = `${material.name}_${kind.subtype}`
      lib.card[name] = Object.assign(kind, {
        cardimage: kind.cardimage ?? base.name,
        vanish: true,
        source: [base.name, material.name],
        skills: [...(kind.skills ?? []), skill],
        [legend ? 'legend' : 'epic']: true,
      })
      translate[name] = translate[material.name + '_duanzao'] + get.translation(base.name, 'skill')
      translate[name + '_info'] = `${(translate[base.name + '_info'] ?? '').replace(/[.。]$/, '')}；${translate[skill + '_info']}`

      const values = (kind.ai ??= {})
      const holder = values.equipValue === undefined ? (values.basic ?? values) : values
      if (holder.equipValue === undefined) holder.equipValue = legend ? 7 : 1
      else if (typeof holder.equipValue === 'number')
        holder.equipValue = lib.skill.lingjianduanzao.$getForgedValue(holder.equipValue, legend)
      else
        holder.equipValue = (card, player) => {
          const { source, legend } = lib.card[card.name]
          const { equipValue, basic } = lib.card[source![0]].ai!
          const getBaseValue = (equipValue ?? basic!.equipValue) as (card: CardLike, player: Player) => number
          return lib.skill.lingjianduanzao.$getForgedValue(getBaseValue(card, player), legend)
        }
    }
    // The card may have been created in an earlier game, but the replay of this game needs it too.
    if (!lib.video.some((record) => record.type === 'newcard' && 'content' in record && record.content.name === name))
      game.addVideo('newcard', null, {
        name,
        translate: translate[name],
        info: translate[name + '_info'],
        card: base.name,
        legend,
        epic: !legend,
      })
    return name
  },
}

const forge: Skill = {
  enable: 'phaseUse',
  position: 'he',
  selectCard: 2,
  complexCard: true,
  discard: false,
  losetrigger: false,
  prepare: 'throw',
  longprompt: true,
  filter: (_event, player) => {
    const { $isForgeable, $isMaterial } = lib.skill.lingjianduanzao
    return player.hasCard($isMaterial, 'h') && player.hasCard($isForgeable, 'he')
  },
  filterCard: (card) => {
    const { $isForgeable, $isMaterial } = lib.skill.lingjianduanzao
    return [$isForgeable, $isMaterial].some((isKind) => isKind(card) && !ui.selected.cards.some((chosen) => isKind(chosen)))
  },
  /** Lists the effects that each material can add to the seat's equipment. */
  prompt: ({ player }: GameEvent) => {
    const cards = player.getCards('he')
    const listNames = (type: string): string[] => [...new Set(cards.filter((card) => get.type(card) === type).map(({ name }) => name))]
    const slots = [...new Set(listNames('equip').map((name) => get.subtype(name)!))]
    const getRules = (name: string, slot: string): string => lib.translate[`${name}_${slot}_info`]
    const createRow = (name: string, rarity: string, lines: string[]): string =>
      `<div class="material ${rarity}"><b>${get.translation(name)}</b><span>${lines.join('<br>')}</span></div>`
    const relics = listNames('jiqi').map((name) => createRow(name, 'relic', [getRules(name, slots[0])]))
    const parts = listNames('hslingjian').map((name) =>
      createRow(
        name,
        'part',
        slots.map((slot) => `${get.translation(slot)}：${getRules(name, slot)}`),
      ),
    )
    return [...relics.reverse(), ...parts].join('')
  },
  check: (card) => {
    if (get.type(card) === 'jiqi') return _status.event.player.needsToDiscard() ? 0.5 : 0
    return 1 + get.value(card) + (get.position(card) === 'e' ? 0.1 : 0)
  },
  content: [
    ({ event, player, cards }) => {
      for (const card of cards) card.discard()
      const forged = game.createCard(lib.skill.lingjianduanzao.process!(cards))
      const near = game.filterPlayer((seat) => !seat.isMin() && get.distance(player, seat) <= 1)
      if (!near.length) {
        player.gain(forged, 'gain2')
        return event.finish()
      }
      event.$forged = forged
      player.askTarget({
        among: near,
        forced: true,
        skill: false,
        prompt: '选择一个目标装备' + get.translation(forged.name),
        prompt2: lib.translate[forged.name + '_info'],
        ai: (target, player) => get.effect(target, _status.event.getParent().$forged, player, player),
      })
    },
    ({ event, player, target }) => {
      player.line(target, 'green')
      target.equip(event.$forged, true).quiet()
      game.delay()
    },
  ],
  ai: { order: 1, result: { player: 1 } },
}

export default {
  skill: { lingjianduanzao: compose, _lingjianduanzao: forge },
  translate: {
    _lingjianduanzao: '煅造',
    _lingjianduanzao_info: '出牌阶段，你可以将一张装备牌和一张可煅造的牌合成为一件强化装备，并装备给距离1以内的一名角色。',
  },
} satisfies Partial<CardPack>

declare global {
  interface CardFields {
    /** Set by skills that change a card. Such a card cannot be forged. */
    nopower?: boolean
  }
}
