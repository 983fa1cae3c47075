import { silverSpell } from '../tiers.ts'

/** The AI's value of using this bronze spell. */
const getBronzeSpellValue = ({ link: [, , name] }: Button): number => {
  const { player } = _status.event
  const isFoe = (seat: Player): boolean => get.attitude(player, seat) < 0
  const possibleTargets = game.filterPlayer((seat) => player.canUse(name, seat))
  const useful = possibleTargets.filter((seat) => get.effect(seat, { name }, player, player) > 0)
  const getMaximum = (seats: Player[], worth: (seat: Player) => number): number => Math.max(0, ...seats.map(worth))
  switch (name) {
    case 'gw_ciguhanshuang':
      return getMaximum(game.filterPlayer(isFoe), ({ next, previous }) => [0, 1, 3][[next, previous].filter(isFoe).length])
    case 'gw_baoxueyaoshui':
      return getMaximum(possibleTargets.filter(isFoe), (seat) =>
        seat.hasSkillTag('noh') ? 0 : ([0, 0, 2, 1.5][seat.countCards('h')] ?? 0.5),
      )
    case 'gw_aozuzhilei':
      return getMaximum(useful, ({ hp }) => (hp <= 2 ? 2.5 : hp === 3 ? 1.2 : 0.2))
    case 'gw_yanziyaoshui':
      return game.hasPlayer((seat) => get.attitude(player, seat) > 0 && seat.isMinHandcard()) ? 2 : 0.6
    default:
      return useful.length ? Math.random() : 0
  }
}

export const gw_zirankuizeng: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    notarget: true,
    $getBronzeSpellValue: getBronzeSpellValue,
    content: [
      ({ event, player, card }) => {
        const spells = Object.keys(lib.card).filter((name) => get.subtype(name) === 'spell_bronze')
        const usable = spells.filter((name) => lib.card[name].notarget || player.hasUseTarget(name))
        if (!usable.length) return event.finish()
        player
          .chooseButton(['自然馈赠', [spells.map((name) => [card.suit ?? '', card.number ?? '', name]), 'vcard']], true)
          .set('$usable', usable)
          .set('filterButton', ({ link }) => _status.event.$usable.includes(link[2]))
          .set('ai', lib.card.gw_zirankuizeng.$getBronzeSpellValue)
      },
      ({ player, card, result }) => player.chooseUseTarget(game.createCard(result.links[0][2], card.suit, card.number)),
    ],
    ai: { order: 7, value: 7, useful: [4, 1], result: { player: 1 } },
  },
  texts: { gw_zirankuizeng: '自然馈赠', gw_zirankuizeng_info: '选择任意一张铜卡法术并使用之。' },
}
