/** Puts discarded cards on top of the pile, and lowers the owner's maximum hit points by one. */
const returnDiscardedCards: Steps = [
  ({ player }) => player.loseMaxHp(),
  ({ player }) => {
    const discarded = Array.from(ui.discardPile.children) as unknown as Card[]
    player.chooseCardButton('将至多3张任意顺置于牌堆顶（先选择的在上）', discarded, [1, 3], true).set('inOrder', true).orEnd()
  },
  ({ result }) => game.putOnPile(result.links),
]

export const ns_sunjian: Character = {
  entry: ['male', 'wu', 4, ['nswulie', 'nshunyou', 'nscangxi']],
  title: '#b玩家设计·江东猛虎',
  skills: {
    nswulie: {
      unique: true,
      limited: true,
      animationColor: 'metal',
      trigger: { player: 'phaseBegin' },
      filter: (_event, player) => !player.storage.nswulie && ui.discardPile.childElementCount > 0,
      check: () => false,
      content: [({ player }) => player.awakenSkill('nswulie'), ...returnDiscardedCards, ({ player }) => player.addTempSkill('nswulie_end')],
      subSkill: {
        end: {
          trigger: { player: 'phaseEnd' },
          prompt2: '减1点体力上限，将弃牌堆中的至多三张牌置于牌堆顶',
          filter: () => ui.discardPile.childElementCount > 0,
          check: () => false,
          content: returnDiscardedCards,
        },
      },
    },
    nshunyou: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', { type: 'basic' }) > 0,
      filterCard: { type: 'basic' },
      check: (card) => 7 - get.value(card),
      content: [
        ({ event, player }) => {
          const found: { trick?: Card; equip?: Card } = {}
          for (const card of Array.from(ui.discardPile.children) as unknown as Card[]) {
            const type = get.type(card, 'trick')
            if (type === 'trick' || type === 'equip') found[type] = card
            if (found.trick && found.equip) break
          }
          event.$equipment = found.equip
          if (found.trick || found.equip) player.gain(Object.values(found), 'gain2')
          else player.draw(Math.min(3, 1 + player.maxHp - player.hp))
        },
        ({ event, player }) => {
          const card: Card = event.$equipment
          if (!player.getCards('h').includes(card)) return event.finish()
          player
            .askTarget({
              prompt: `是否将${get.translation(card)}装备给一其角色？`,
              skill: false,
              filter: lib.filter.notMe,
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                return attitude > 1 && !target.countCards('e', { subtype: _status.event.$slot }) ? attitude : 0
              },
            })
            .set('$slot', get.subtype(card))
        },
        ({ event, player, target }) => {
          player.line(target, 'green')
          player.$give(event.$equipment, target)
          player.lose(event.$equipment, ui.special)
          target.equip(event.$equipment)
          game.delay(0.5)
        },
        () => game.delay(),
      ],
      ai: { order: 7, result: { player: 1 } },
    },
    nscangxi: {
      unique: true,
      zhuSkill: true,
      global: 'nscangxi2',
      init: (player) => void (player.storage.nscangxi = 0),
      intro: { content: '手牌上限+#' },
      mod: { maxHandcard: (player, limit) => limit + (player.storage.nscangxi ?? 0) },
    },
    nscangxi2: {
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      $findLords: (player: Player): Player[] =>
        game.filterPlayer((seat) => seat !== player && seat.hasZhuSkill('nscangxi', player)).sortBySeat(player),
      filter: ({ cards }, player) => cards?.length > 1 && player.group === 'wu' && lib.skill.nscangxi2.$findLords(player).length > 0,
      content: [
        ({ player }) =>
          player.oneByOne(lib.skill.nscangxi2.$findLords(player), [
            ({ player, target }) =>
              player
                .chooseBool(get.prompt('nscangxi', target))
                .set('choice', get.attitude(player, target) > 0)
                .orEnd(),
            ({ player, target }) => {
              const sign = get.sgnAttitude(player, target)
              player.logSkill('nscangxi', target)
              player.judge((card) => (get.color(card) === 'black' ? sign : 0))
            },
            ({ event, player, target, result }) => {
              if (result.color !== 'black') return event.finish()
              const name = get.translation(target.name)
              player
                .chooseControlList([`令${name}摸一张牌展示`, `令${name}手牌上永久+1`, `弃置一张牌并令${name}获得一张本回进入弃牌堆的牌`])
                .set('choice', target.needsToDiscard() ? 1 : 0)
            },
            ({ event, player, target, result: { index } }) => {
              if (index === 2) return player.chooseToDiscard('he', true)
              if (index === 0) target.draw('visible')
              if (index === 1) target.changeMarks('nscangxi')
              event.finish()
            },
            ({ event, target }) => {
              const discarded = get.discarded()
              if (!discarded.length) return event.finish()
              target.chooseCardButton('选择一张获得之', discarded, true).set('ai', ({ link }) => get.value(link))
            },
            ({ target, result }) => {
              if (result.links?.length) target.gain(result.links, 'gain2')
            },
          ]),
      ],
    },
  },
  texts: {
    ns_sunjian: '孙坚',
    nswulie: '武烈',
    nswulie_info:
      '限定技，准备阶段，你可以减1点体力上限，将弃牌堆中的至多三张牌以任意顺序置于牌堆顶；本回合的结束阶段，你可以再如此做一次。',
    nshunyou: '魂佑',
    nshunyou_info:
      '出牌阶段限一次，你可以弃置一张基本牌，获得弃牌堆底部的一张锦囊牌和一张装备牌，并可以将该装备牌置入一名其他角色的装备区；若两者都没有，改为摸X张牌（X为你已损失的体力值+1，至多为3）。',
    nscangxi: '藏玺',
    nscangxi2: '藏玺',
    nscangxi_info:
      '主公技，其他吴势力角色的弃牌阶段结束时，若其弃置了至少两张牌，其可以判定，若为黑色，其选择一项：令你摸一张牌并展示；令你的手牌上限永久+1；弃置一张牌，令你获得一张本回合进入弃牌堆的牌。',
  },
}
