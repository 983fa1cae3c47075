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
    hshuanling_old: {
      trigger: { player: 'useCardAfter' },
      forced: true,
      usable: 1,
      filter: ({ card, targets }, player) =>
        get.type(card, 'trick') === 'trick' && targets.length === 1 && targets[0] !== player && targets[0].isIn(),
      content: [
        ({ player, trigger }) => {
          const [target] = trigger.targets
          const tricks = get
            .inpile2('trick')
            .filter(
              (name) => !lib.card[name].multitarget && player.canUse(name, target) && get.effect(target, { name }, player, player) > 0,
            )
          if (tricks.length) player.useCard(game.createCard(tricks.randomGet()), target, false)
        },
      ],
    },
    hshuanling_old2: {
      trigger: { player: 'useCard' },
      direct: true,
      filter: (event, player) => {
        const { type, multitarget } = lib.card[event.card.name]
        return (
          (type === 'basic' || type === 'trick') &&
          !multitarget &&
          !event.finished &&
          player.countCards('he') > 0 &&
          (event.targets.length > 1 || event.otherTargets().length > 0)
        )
      },
      content: [
        ({ event, player, trigger }) => {
          event.$adds = trigger.otherTargets().length > 0
          event.$asks = event.$adds && trigger.targets.length > 1
          const ways = ['增加', '减少'].map((way) => `弃置任意张牌 ，并为${get.translation(trigger.card)}${way}等量的目标`)
          if (event.$asks)
            player
              .chooseControlList(get.prompt('hshuanling'), ways)
              .set('choice', get.effect(player, trigger.card, player, player) >= 0 ? 0 : 1)
              .orEnd()
        },
        ({ event, player, trigger, result }) => {
          const adds = event.$asks ? result.index === 0 : event.$adds
          const among = adds ? trigger.otherTargets() : trigger.targets.slice()
          const most = adds ? among.length : among.length - 1
          const sign = (event.$sign = adds ? 1 : -1)
          const wanted = Math.min(2, among.filter((seat) => sign * get.effect(seat, trigger.card, player, player) > 0).length)
          player
            .chooseCardTarget({
              prompt: `弃置任意张牌，并为${get.translation(trigger.card)}${adds ? '增加' : '减少'}等量的目标`,
              position: 'he',
              selectCard: [1, most],
              filterCard: (card, player) => lib.filter.cardDiscardable(card, player),
              selectTarget: () => Math.max(1, ui.selected.cards.length),
              filterTarget: (_card, _player, target) => _status.event.$among.includes(target),
              ai1: (card) => {
                const { player, $wanted, $sign } = _status.event
                const { length } = ui.selected.cards
                if (length >= $wanted || ($sign < 0 && !player.needsToDiscard(length))) return 0
                const worth = get.value(_status.event.getTrigger().card)
                return ($sign < 0 ? Math.max(5, worth) : worth) - get.value(card) - 1
              },
              ai2: (target) => {
                const { player, $sign } = _status.event
                return $sign * get.effect(target, _status.event.getTrigger().card, player, player)
              },
            })
            .set('$among', among)
            .set('$wanted', wanted)
            .set('$sign', sign)
            .orEnd()
        },
        ({ event, player, trigger, result }) => {
          player.logSkill('hshuanling', result.targets)
          player.discard(result.cards).delay = false
          if (event.$sign > 0) trigger.addTargets(result.targets)
          else trigger.targets.removeArray(result.targets)
        },
      ],
      ai: { expose: 0.2 },
    },
    hsxiujian: {
      trigger: { player: 'useCardToAfter' },
      forced: true,
      filter: ({ card, target }, player) => get.type(card, 'trick') === 'trick' && player.getEnemies().includes(target),
      content: [({ player, trigger }) => player.useCard({ name: 'sha' }, trigger.target, false)],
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
