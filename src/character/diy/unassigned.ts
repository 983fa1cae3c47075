/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    batu: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => player.countCards('h') < game.countGroup(),
      content: [({ player }) => player.draw(game.countGroup() - player.countCards('h'))],
      ai: { threaten: 1.3 },
    },
    tiangong: {
      group: 'tiangong2',
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'thunder',
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        threaten: 0.5,
        effect: { target: (card) => (card.name === 'tiesuo' || get.tag(card, 'thunderDamage') ? 0 : undefined) },
      },
    },
    tiangong2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      popup: false,
      priority: 1,
      filter: ({ nature }) => nature === 'thunder',
      content: [({ player }) => player.draw()],
    },
    ciqiu: {
      unique: true,
      group: 'ciqiu2',
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && event.player.isHealthy() && event.notLink(),
      content: [
        ({ trigger }) => {
          trigger.num++
          trigger.$assassination = true
        },
      ],
    },
    ciqiu2: {
      trigger: { global: 'dying' },
      forced: true,
      priority: 9,
      logTarget: 'player',
      filter: ({ player: victim, reason, source }, player) =>
        victim !== player && source === player && reason.$assassination && !player.storage.ciqiu2,
      content: [
        ({ player, trigger }) => {
          player.storage.ciqiu2 = true
          trigger.player.die()
        },
        ({ trigger }) => {
          if (trigger.player.isAlive()) return
          trigger.dropReactions()
          trigger.cancel()
        },
      ],
    },
    siji: {
      trigger: { player: 'phaseDiscardEnd' },
      frequent: true,
      filter: ({ cards }) => cards?.some(({ name }) => name === 'sha'),
      content: [({ player, trigger }) => player.draw(2 * trigger.cards.filter(({ name }) => name === 'sha').length)],
    },
    diykuanggu: {
      trigger: { source: 'damageEnd' },
      forced: true,
      content: [
        ({ player, trigger: { player: victim, num } }) => {
          if (get.distance(victim, player, 'attack') > 1) player.draw(num)
          else player.recover(num)
        },
      ],
    },
    diyduanliang: { group: ['diyduanliang1', 'diyduanliang2'], ai: { threaten: 1.2 } },
    diyduanliang1: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he', { type: 'basic', color: 'black' }) > 0,
      filterCard: { type: 'basic', color: 'black' },
      filterTarget: (_card, player, target) => player.canUse({ name: 'bingliang' }, target),
      check: (card) => 7 - get.value(card),
      discard: false,
      lose: false,
      content: [
        ({ player, target, cards }) => {
          player.useCard({ name: 'bingliang' }, cards, target)
          player.draw()
        },
      ],
      ai: { order: 9, result: { target: (player, target) => get.effect(target, { name: 'bingliang' }, player, target) } },
    },
    diyduanliang2: {
      mod: { targetInRange: (card, player, target) => (card.name === 'bingliang' && get.distance(player, target) <= 2) || undefined },
    },
    yaliang: { inherit: 'wangxi' },
    xiongzi: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ player, trigger }) => void (trigger.num += 1 + Math.floor(player.countCards('e') / 2))],
    },
    honglian: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source && source !== player && source.countDiscardableCards(player, 'he', { color: 'red' }) > 0,
      check: ({ source }, player) => get.attitude(player, source) < 0,
      content: [({ player, trigger: { source } }) => source.discard(source.getDiscardableCards(player, 'he', { color: 'red' }))],
    },
    zonghuo: {
      trigger: { source: 'damageBefore' },
      direct: true,
      priority: 10,
      filter: ({ nature }, player) => nature !== 'fire' && player.countCards('h') > 0,
      content: [
        ({ player, trigger: { player: victim, nature } }) =>
          player.askDiscard({
            target: victim,
            worth: get.damageEffect(victim, player, player, 'fire') > get.damageEffect(victim, player, player, nature) && 7,
            line: 'fire',
          }),
        ({ trigger }) => void (trigger.nature = 'fire'),
      ],
    },
    shaoying: {
      trigger: { source: 'damageAfter' },
      direct: true,
      among: ({ player: victim }) => game.filterPlayer((seat) => seat !== victim && get.distance(victim, seat) <= 1),
      filter: ({ nature }) => nature === 'fire',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.damageEffect(target, player, player, 'fire'),
            line: 'fire',
          }),
        ({ player, target }) => {
          const [card] = get.cards(1)
          if (!card) return
          card.discard()
          player.showCards(card)
          if (get.color(card) === 'red') target.damage('fire')
        },
      ],
    },
    xicai: { inherit: 'jianxiong' },
    diyjianxiong: {
      mode: ['identity'],
      trigger: { global: 'dieBefore' },
      forced: true,
      filter: (event, player) => event.player !== game.zhu && _status.currentPhase === player,
      content: [
        ({ trigger }) =>
          game.broadcastAll((seat: Player) => {
            seat.identity = 'fan'
            seat.showIdentity?.()
          }, trigger.player),
      ],
    },
    diyqiangxi: {
      inherit: 'qiangxi',
      content: [
        ({ player, cards }) => {
          if (!cards.length) player.loseHp()
        },
        ({ target }) => target.damage(),
        ({ player, target }) => {
          if (target.isAlive() && target.countCards('he')) player.discardPlayerCard(target, 'he')
        },
      ],
      ai: {
        order: 8,
        result: {
          target: (player, target) => (ui.selected.cards.length || player.hp > target.hp ? get.damageEffect(target, player, target) : 0),
        },
      },
    },
    zaiqix: {
      trigger: { player: 'phaseDrawBefore' },
      filter: (_event, player) => player.isDamaged(),
      check: (_event, player) => player.maxHp - player.hp > 1 || player.countCards('h') >= 2,
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(player.maxHp - player.hp + 1)
          player.showCards(event.cards)
        },
        ({ player, cards }) => {
          const hearts = cards.filter((card) => get.suit(card) === 'heart')
          const rest = cards.filter((card) => !hearts.includes(card))
          for (const card of hearts) card.discard()
          if (hearts.length) player.recover(hearts.length)
          if (rest.length) player.gain(rest, 'gain2')
        },
      ],
    },
    diyzaiqi: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [({ player, trigger }) => void (trigger.num += player.maxHp - player.hp)],
    },
  },
  translate: {
    batu: '霸图',
    batu_info: '结束阶段，你可以将手牌补至X张（X为现存的势力数）。',
    ciqiu: '刺酋',
    ciqiu2: '刺酋',
    ciqiu_info: '锁定技，你使用【杀】对未受伤的角色造成的伤害+1；首次有其他角色因此伤害进入濒死状态时，其立即死亡。',
    siji: '伺机',
    siji_info: '弃牌阶段结束时，你于此阶段每弃置过一张【杀】，便可以摸两张牌。',
    diykuanggu: '狂骨',
    diykuanggu_info: '锁定技，当你造成伤害后，若你在受伤角色的攻击范围内，你回复等量的体力，否则你摸等量的牌。',
    diyduanliang: '断粮',
    diyduanliang1: '断粮',
    diyduanliang2: '断粮',
    diyduanliang_info: '出牌阶段限一次，你可以将一张黑色基本牌当【兵粮寸断】使用，然后摸一张牌；你可以对距离2以内的角色使用【兵粮寸断】。',
    yaliang: '雅量',
    yaliang_info: '当你对其他角色造成1点伤害后，或受到其他角色造成的1点伤害后，你可以与其各摸一张牌。',
    xiongzi: '雄姿',
    xiongzi_info: '锁定技，摸牌阶段，你多摸X+1张牌（X为你装备区里牌数的一半，向下取整）。',
    honglian: '红莲',
    honglian_info: '当你受到其他角色造成的伤害后，你可以令其弃置所有红色牌。',
    zonghuo: '纵火',
    zonghuo_info: '当你即将造成非火焰伤害时，你可以弃置一张手牌，将之改为火焰伤害。',
    shaoying: '烧营',
    shaoying_info:
      '当你造成火焰伤害后，你可以选择受伤角色距离1以内的另一名角色，然后展示牌堆顶的牌并将之置入弃牌堆：若为红色，你对该角色造成1点火焰伤害。',
    xicai: '惜才',
    xicai_info: '当你受到伤害后，你可以获得造成此伤害的牌。',
    diyjianxiong: '奸雄',
    diyjianxiong_info: '锁定技，身份局中，于你的回合内死亡的非主公角色，其身份改为反贼。',
    diyqiangxi: '强袭',
    diyqiangxi_info: '出牌阶段限一次，你可以弃置一张武器牌或失去1点体力，对你攻击范围内的一名角色造成1点伤害，然后你可以弃置其一张牌。',
    zaiqix: '再起',
    zaiqix_info:
      '摸牌阶段，若你已受伤，你可以改为亮出牌堆顶的X+1张牌（X为你已损失的体力值）：其中每有一张红桃牌，你弃置之并回复1点体力，然后获得其余的牌。',
    diyzaiqi: '再起',
    diyzaiqi_info: '锁定技，摸牌阶段，你多摸X张牌（X为你已损失的体力值）。',
  },
} satisfies Partial<CharacterPack>
