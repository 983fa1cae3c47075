export const hs_taisi: Character = {
  entry: ['female', 'wei', 3, ['hsxingyi', 'hshuanling']],
  skills: {
    hsxingyi: {
      trigger: { global: 'useSkillAfter' },
      forced: true,
      filter: ({ skill, player: user }, player) =>
        !lib.filter.skillDisabled(skill!) &&
        _status.currentPhase === user &&
        user.isEnemiesOf(player) &&
        game.expandSkills(user.getStockSkills()).includes(skill!),
      content: [({ player, trigger }) => player.addTempSkill(trigger.skill!, { player: 'phaseAfter' })],
    },
    hshuanling: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'hshuanling_count',
      marktext: '灵',
      intro: { content: 'cards' },
      init: (player) => void (player.storage.hshuanling = []),
      filter: (_event, player) => player.storage.hshuanling.length > 0 && player.countCards('he') > 0,
      content: [
        ({ player }) => {
          const most = Math.min(Math.max(1, player.countCards('e')), player.storage.hshuanling.length)
          player
            .askDiscard({
              position: 'he',
              selectCard: [1, most],
              check: (card) => (get.position(card) === 'e' ? 7 : 8) - get.value(card),
              prompt: get.prompt2('hshuanling'),
            })
            .set('delay', false)
        },
        ({ event, player, result }) => {
          event.num = result.cards.length
          player.draw(event.num)
        },
        ({ event, player }) => {
          const stored: Card[] = player.storage.hshuanling
          if (--event.num > 0) event.redo()
          for (const trick of stored.slice().randomSort()) {
            const card = { name: trick.name, suit: trick.suit, number: trick.number, nature: trick.nature }
            const seats = game.filterPlayer(
              (seat) => lib.filter.targetEnabled2(card, player, seat) && get.effect(seat, card, player, player) > 0,
            )
            if (!seats.length) continue
            stored.remove(trick)
            if (stored.length) player.markSkill('hshuanling', true)
            else player.unmarkSkill('hshuanling')
            return player.useCard(game.createCard(card), seats.randomGet())
          }
        },
      ],
      subSkill: {
        count: {
          trigger: { global: 'useCard' },
          silent: true,
          filter: (event, player) => {
            const { type, multitarget, singleCard, enable } = lib.card[event.card.name]
            return (
              type === 'trick' &&
              enable &&
              !multitarget &&
              !singleCard &&
              event.targets.length === 1 &&
              !get.is.converted(event) &&
              event.player.isEnemiesOf(player)
            )
          },
          content: [
            ({ player, trigger }) => {
              player.storage.hshuanling.add(trigger.card)
              player.markSkill('hshuanling', true)
            },
          ],
        },
      },
    },
  },
  texts: {
    hs_taisi: '苔丝',
    hsxingyi: '星移',
    hsxingyi_info: '锁定技，当一名敌方角色于其回合内使用其武将牌上的主动技能后，你获得此技能，直到你的下个回合结束。',
    hshuanling: '幻灵',
    hshuanling_info:
      '当敌方角色使用单一目标的非转化普通锦囊牌时，你记录之。结束阶段，你可以弃置至多X张牌（X为你装备区里的牌数，至少为1，且不超过记录数）并摸等量的牌；每弃置一张牌，你随机使用一张记录的牌（随机指定对你有利的目标）。',
  },
}
