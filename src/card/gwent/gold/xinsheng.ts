import { createGoldSpell } from '../tiers.ts'

export const gw_xinsheng: CardFile = {
  kind: createGoldSpell({
    $findReplaceableSeats: (): Player[] => game.filterPlayer((seat) => !seat.isUnseen() && !seat.isMin() && lib.character[seat.name]),
    /** The AI's value of giving this seat another character. */
    $getReplacementValue: (player: Player, seat: Player): number => {
      let attitude = get.attitude(player, seat)
      if (attitude < 0 && seat.isDamaged() && seat.hp <= 3) return -10
      if (seat.maxHp >= 3 && seat.hp <= 1) return 3 * attitude + (attitude > 0 ? 2 : 0)
      if (seat.maxHp >= 3 && seat.hp === 2) attitude *= attitude > 0 ? 1.5 : 1 / 1.5
      const rank = get.rank(seat.name, true)
      if (rank >= 7) return attitude > 0 ? attitude / 10 : -attitude / 5
      if (rank <= 4) return attitude < 0 ? -attitude / 10 : attitude
      return Math.abs(attitude / 2)
    },
    enable: () => lib.card.gw_xinsheng.$findReplaceableSeats().length > 0,
    content: [
      ({ event, player }) => {
        const { $findReplaceableSeats, $getReplacementValue } = lib.card.gw_xinsheng
        const taken = new Set([...game.players, ...game.dead].flatMap(({ name, name1, name2 }) => [name, name1, name2]))
        const isFree = (id: string): boolean => !taken.has(id) && !id.startsWith('subplayer') && !lib.filter.characterDisabled(id)
        const offered = get.gainableCharacters((_entry, id) => isFree(id)).randomGets(12)
        const seats: Player[] = $findReplaceableSeats().randomSort()
        if (!offered.length || !seats.length) return event.finish()
        event.$pick = seats.reduce((best, seat) => ($getReplacementValue(player, seat) > $getReplacementValue(player, best) ? seat : best))
        player
          .chooseButton(['选择一张武将牌', [offered, 'character']], true)
          .set('$side', get.attitude(player, event.$pick) > 0 ? 1 : -1)
          .set('ai', ({ link }) => _status.event.$side * get.rank(link, true))
      },
      ({ event, player, result }) => {
        event.$character = result.links[0]
        player.askTarget({
          among: lib.card.gw_xinsheng.$findReplaceableSeats(),
          forced: true,
          skill: false,
          prompt: `使用${get.translation(event.$character)}替换一名角色的武将牌`,
          ai: (seat) => Number(seat === _status.event.getParent().$pick),
        })
      },
      ({ event, player, target }) => {
        const { hp, name } = target
        target.reinit(name, event.$character)
        target.hp = Math.min(hp + 1, target.maxHp)
        target.update()
        player.line(target, 'green')
        game.log(`#b${get.translation(name)}`, '变为了', target)
        game.triggerEnter(target)
      },
    ],
    ai: { order: 0.5 },
  }),
  texts: {
    gw_xinsheng: '新生',
    gw_xinsheng_info: '观看12张随机的武将牌，选择一张替换一名角色的武将牌，并令其增加1点体力，然后结束出牌阶段。',
  },
}
