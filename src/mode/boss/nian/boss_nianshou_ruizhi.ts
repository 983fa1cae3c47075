import { createBeastForm } from './boss_nianshou_heti.ts'

export const boss_nianshou_ruizhi: Character = {
  entry: createBeastForm(['boss_ruizhi']),
  skills: {
    boss_ruizhi: {
      trigger: { global: 'phaseBegin' },
      forced: true,
      logTarget: 'player',
      line: 'green',
      /** Returns the zones in which a seat has more than one card: `h` for the hand, `e` for the equipment. */
      $findCrowdedZones: (seat: Player) => ['h', 'e'].filter((zone) => seat.countCards(zone) > 1).join(''),
      filter: (event, player) => event.player !== player && lib.skill.boss_ruizhi.$findCrowdedZones(event.player),
      content: [
        ({ event, trigger: { player: seat } }) => {
          const zones: string = (event.$zones = lib.skill.boss_ruizhi.$findCrowdedZones(seat))
          seat
            .chooseCard(zones, zones.length, true, '选择保留一张手牌和一张装备区内的牌，然后弃置其它牌', (card: Card) =>
              ui.selected.cards.every((kept) => get.position(kept) !== get.position(card)),
            )
            .set('complexCard', true)
            .set('ai', (card) => get.value(card))
        },
        ({ event, trigger: { player: seat }, result }) =>
          seat.discard(seat.getCards(event.$zones).filter((card) => !result.cards.includes(card))),
      ],
    },
  },
  texts: {
    boss_nianshou_ruizhi: '睿智年兽',
    boss_ruizhi: '睿智',
    boss_ruizhi_info: '锁定技，其他角色的回合开始时，其保留一张手牌和一张装备区里的牌，弃置其余的牌。',
  },
}
