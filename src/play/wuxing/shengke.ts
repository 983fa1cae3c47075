/** How the element of a card relates to the element of its target. */
type Relation = 'overcomes' | 'generates'

export const ELEMENT_RELATIONS: Record<string, Record<Relation | 'glyph', string>> = {
  metal: { glyph: '金', overcomes: 'wood', generates: 'water' },
  wood: { glyph: '木', overcomes: 'soil', generates: 'fire' },
  water: { glyph: '水', overcomes: 'fire', generates: 'wood' },
  fire: { glyph: '火', overcomes: 'metal', generates: 'soil' },
  soil: { glyph: '土', overcomes: 'water', generates: 'metal' },
}

export const describeRelations = (relation: Relation): string[] =>
  Object.values(ELEMENT_RELATIONS).map(
    (element) => element.glyph + (relation === 'overcomes' ? '克' : '生') + ELEMENT_RELATIONS[element[relation]].glyph,
  )

const _shengke: Skill = {
  trigger: { target: 'useCardToBegin' },
  forced: true,
  popup: false,
  $chart: ELEMENT_RELATIONS,
  /** Returns 1 for a card that generates the seat's element, -1 for a card that overcomes it, and 0 for all others. */
  $getElementEffect: (card: Card, { wunature }: Player): number => {
    const chart = lib.skill._shengke.$chart[card.wunature!]
    return chart ? Number(chart.generates === wunature) - Number(chart.overcomes === wunature) : 0
  },
  filter: ({ card }, player) => !_status.connectMode && lib.skill._shengke.$getElementEffect(card, player),
  content: [
    ({ player, trigger }) => {
      const [own, other] = [player.wunature, (trigger.card as Card).wunature].map((element) => get.translation(element))
      if (lib.skill._shengke.$getElementEffect(trigger.card, player) > 0) {
        game.log(player, `得到${other}属性卡牌的加成`)
        player.draw()
        player.popup(`${other}生${own}`)
      } else if (player.countCards('he')) {
        game.log(player, `被${other}属性的卡牌克制`)
        player.chooseToDiscard('he', true, `你被${other}属性卡牌克制，需弃置一张牌`).set('ai', (card) => -get.value(card))
        player.popup(`${other}克${own}`)
      }
    },
  ],
  ai: {
    effect: {
      target: (card, _player, target, current) => {
        const favour = current && lib.skill._shengke.$getElementEffect(card, target)
        if (favour) return [1, 0.3 * favour]
      },
    },
  },
}

export default { skill: { _shengke } }
