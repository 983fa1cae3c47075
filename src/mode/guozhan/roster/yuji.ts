export const gz_yuji: Character = {
  entry: ['male', 'qun', 3, ['qianhuan']],
  skills: {
    qianhuan: {
      marktext: '幻',
      intro: { content: 'cards' },
      group: ['qianhuan_add', 'qianhuan_use'],
      /** Whether the AI should use up an illusion to cancel this card. */
      $shouldCancel: (player: Player, { card, player: user, target }: GameEvent): boolean => {
        if (['tiesuo', 'diaohulishan', 'lianjunshengyan', 'zhibi', 'chiling', 'lulitongxin'].includes(card.name)) return false
        if (get.effect(target, card, user, player) >= 0) return false
        if (card.name === 'guohe') return target.countCards('he') < 3 && target.countCards('h') > 0
        if (card.name === 'sha' && target.mayHaveShan()) return false
        if (card.name === 'shuiyanqijunx') return target.countCards('e') > 1 && target.hp < 3
        return !get.tag(card, 'damage') || target.hp < 3
      },
      $isNew: (card: Card, player: Player): boolean =>
        !player.stashed('qianhuan').some((illusion) => get.suit(illusion) === get.suit(card)),
      subSkill: {
        add: {
          trigger: { global: 'damageEnd' },
          direct: true,
          filter: (event, player) =>
            player.sameIdentityAs!(event.player) && player.hasCard((card) => lib.skill.qianhuan.$isNew(card, player), 'he'),
          content: [
            ({ player }) =>
              player
                .chooseCard('he', get.prompt2('qianhuan'))
                .set('filterCard', (card, player) => lib.skill.qianhuan.$isNew(card, player))
                .set('$open', player.hasStockSkill('qianhuan'))
                .set('ai', (card) => (_status.event.$open ? 9 - get.value(card) : 0))
                .orEnd(),
            ({ player, result }) => {
              player.logSkill('qianhuan')
              player.$give(result.cards, player, false)
              player.stash('qianhuan', result.cards)
            },
          ],
        },
        use: {
          trigger: { global: 'useCardToBefore' },
          direct: true,
          filter: ({ card, target, targets, finished }, player) =>
            !finished &&
            player.stashed('qianhuan').length &&
            targets?.length === 1 &&
            target &&
            ['basic', 'trick'].includes(get.type2(card)!) &&
            player.sameIdentityAs!(target),
          content: [
            ({ player, trigger }) => {
              const [user, target, card] = [trigger.player, trigger.target, trigger.card].map((item) => get.translation(item))
              const offer = `<div class="text center">移去一张“千幻”牌令${user}对${target}的${card}失效</div>`
              player
                .chooseButton([get.prompt('qianhuan'), offer, player.stashed('qianhuan')])
                .set('$shouldCancel', lib.skill.qianhuan.$shouldCancel(player, trigger))
                .set('ai', () => _status.event.$shouldCancel)
                .orEnd()
            },
            ({ player, trigger, result }) => {
              player.discardStash('qianhuan', result.links)
              player.logSkill('qianhuan', trigger.player)
              trigger.cancel()
            },
          ],
        },
      },
      ai: { threaten: 1.8 },
    },
  },
  texts: {
    gz_yuji: '于吉',
    qianhuan: '千幻',
    qianhuan_info:
      '当与你势力相同的角色受到伤害后，你可以将一张花色与已有的“千幻”均不同的牌置于武将牌上，称为“千幻”。当与你势力相同的角色成为基本牌或锦囊牌的唯一目标时，你可以移去一张“千幻”，令此牌对其无效。',
  },
}
