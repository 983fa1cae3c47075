export const ow_kuangshu: Character = {
  entry: ['male', 'shu', 3, ['liudan', 'shoujia', 'shihuo']],
  intro:
    '在废墟里捡破烂长大的爆破狂，头发永远冒着烟，一条腿早已换成了木桩。他走到哪里就炸到哪里，榴弹会弹向何处连他自己也不知道，只要看见火光就笑得停不下来。',
  skills: {
    liudan: {
      trigger: { player: 'useCard' },
      $findBystanders: ({ card, player, targets }: GameEvent): Player[] =>
        game.filterPlayer((seat) => seat !== player && !targets.includes(seat) && lib.filter.targetEnabled(card, player, seat)),
      filter: (event) => event.card.name === 'sha' && !event.finished && lib.skill.liudan.$findBystanders(event).length > 0,
      check: (event, player) =>
        lib.skill.liudan
          .$findBystanders(event)
          .reduce((sum: number, seat: Player) => sum + get.effect(seat, event.card, player, player), 0) >= 0,
      content: [
        ({ player, trigger }) => {
          const hitSeats: Player[] = lib.skill.liudan.$findBystanders(trigger).filter(() => Math.random() < 0.5)
          if (!hitSeats.length) return
          trigger.addTargets(hitSeats)
          game.log(hitSeats, '被追加为额外目标')
          player.line(hitSeats, 'green')
        },
      ],
    },
    shoujia: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      discard: false,
      lose: false,
      prepare: 'give2',
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('shoujia2'),
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          target.storage.shoujia_trapper = player
          target.addSkill('shoujia2')
          target.stash('shoujia2', cards)
        },
      ],
      ai: { order: 1, expose: 0.2, threaten: 1.4, result: { target: -1 } },
    },
    shoujia2: {
      group: 'shoujia3',
      onremove: ['shoujia_trapper'],
      intro: {
        nocount: true,
        mark: (dialog, cards: Card[], { storage: { shoujia_trapper: trapper } }) => {
          if (trapper?.isUnderControl(true)) dialog.add(cards)
          else return `已成为${trapper ? get.translation(trapper) : '其他角色'}的兽夹目标`
        },
      },
      trigger: { player: 'useCardToBegin' },
      forced: true,
      filter: ({ card, target }, player) =>
        target && target !== player && player.stashed('shoujia2').some((trap) => get.suit(trap) === get.suit(card)),
      content: [
        ({ player }) => player.showCards(player.stashed('shoujia2'), `${get.translation(player)}发动了【兽夹】`),
        ({ player }) => {
          player.removeSkill('shoujia2')
          player.turnOver(true)
        },
      ],
    },
    shoujia3: {
      trigger: { global: 'damageEnd' },
      forced: true,
      filter: (event, player) => event.player === player.storage.shoujia_trapper,
      content: [({ player }) => player.removeSkill('shoujia2')],
    },
    shihuo: {
      trigger: { global: 'damageEnd' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    ow_kuangshu: '狂鼠',
    liudan: '榴弹',
    liudan_info: '当你使用【杀】时，你可以令每名不是目标的其他角色各有50%的机率成为额外目标。',
    shoujia: '兽夹',
    shoujia_info:
      '出牌阶段限一次，你可以将一张手牌背面朝上置于一名其他角色的武将牌上。当其对别的角色使用同花色的牌时，移去此牌，其翻至背面；当你受到伤害后，移去此牌。',
    shoujia2: '兽夹',
    shoujia3: '兽夹',
    shihuo: '嗜火',
    shihuo_info: '锁定技，当一名角色受到火焰伤害后，你摸一张牌。',
  },
}
