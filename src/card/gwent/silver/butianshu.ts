import { silverSpell } from '../tiers.ts'

export const gw_butianshu: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    filterTarget: true,
    $listDelayedTricks: (): string[] =>
      Object.keys(lib.card).filter((name) => {
        const { type, mode, vanish } = lib.card[name]
        return type === 'delay' && !vanish && (!mode || mode.includes(get.mode()))
      }),
    content: [
      ({ event, player, target, card }) => {
        const tricks: string[] = lib.card.gw_butianshu.$listDelayedTricks()
        if (tricks.every((name) => target.hasJudge(name))) return event.finish()
        player
          .chooseButton(['卜天术', [tricks.map((name) => [card.suit ?? '', card.number ?? '', name]), 'vcard']], true)
          .set('target', target)
          .set('filterButton', ({ link }) => !_status.event.target.hasJudge(link[2]))
          .set('ai', ({ link: [, , name] }) => {
            const { player, target } = _status.event
            const wishes: Record<string, number> = { bingliang: target.countCards('h') <= 1 ? 2 : 0.7, lebu: 1, guiyoujie: 0.5, caomu: 0.3 }
            return get.effect(target, { name }, player, player) > 0 ? (wishes[name] ?? 0.2) : 0
          })
      },
      ({ target, result }) => {
        const trick = game.createCard(result.links[0][2])
        target.$draw(trick)
        game.delay(0.7)
        target.addJudge(trick)
      },
    ],
    ai: {
      order: 6,
      value: 8,
      useful: [5, 1],
      result: {
        player: (player, target) => {
          const tricks: string[] = target ? lib.card.gw_butianshu.$listDelayedTricks() : []
          return Math.max(0, ...tricks.map((name) => get.effect(target, { name }, player, player)))
        },
      },
    },
  },
  texts: { gw_butianshu: '卜天术', gw_butianshu_info: '出牌阶段，对一名角色使用。将任意一张延时锦囊牌置入其判定区。' },
}
