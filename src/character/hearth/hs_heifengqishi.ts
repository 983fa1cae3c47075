import { createDerivedKind } from './derived.ts'

export const hs_heifengqishi: Character = {
  entry: ['male', 'qun', 4, ['hstianqi']],
  skills: {
    hstianqi: {
      enable: 'phaseUse',
      usable: 1,
      group: 'hstianqi_win',
      /** The horsemen and their suits, by equipment slot. */
      $horsemen: [
        ['hstianqi_dalian', 'spade'],
        ['hstianqi_shali', 'heart'],
        ['hstianqi_suolasi', 'diamond'],
        ['hstianqi_nazigelin', 'club'],
      ],
      $listMissing: (player: Player) => lib.skill.hstianqi.$horsemen.filter((_horseman: string[], i: number) => !player.getEquip(i + 1)),
      $countHorsemen: (player: Player) => player.countCards('e', ({ name }) => name.startsWith('hstianqi_')),
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: (card, player) => get.position(card as Card) === 'e' || lib.skill.hstianqi.$listMissing(player).length > 0,
      discard: false,
      lose: false,
      delay: 0,
      check: (card) => {
        if (get.position(card) === 'h') return (get.type(card) === 'equip' ? 9 : 7) - get.value(card)
        return card.name.startsWith('hstianqi_') ? 0 : (9 - get.value(card)) / 5
      },
      content: [
        ({ event, player, cards }) => {
          event.$wasWorn = get.position(cards[0]) === 'e'
          player.discard(cards)
        },
        ({ event, player }) => {
          if (event.$wasWorn) return player.draw(2)
          const [name, suit] = lib.skill.hstianqi.$listMissing(player).randomGet() ?? []
          if (name) player.equip(game.createCard(name, suit, 1), true)
          if (!event.isMine()) game.delay(0.5)
        },
      ],
      subSkill: {
        win: {
          trigger: { player: 'phaseBegin' },
          forced: true,
          priority: 30,
          skillAnimation: 'legend',
          filter: (_event, player) => lib.skill.hstianqi.$countHorsemen(player) === 4,
          content: [
            () => game.delay(),
            ({ player }) => {
              game.showIdentity?.()
              game.over(player.isUnderControl(true) || player.getFriends().includes(game.me))
            },
          ],
        },
      },
      ai: {
        order: 9,
        result: { player: 1 },
        threaten: (_player, target) => [1, 1.3, 1.6, 4][lib.skill.hstianqi.$countHorsemen(target)] ?? 1,
      },
    },
    hstianqi_dalian: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [({ player, trigger }) => player.recover(trigger.num)],
    },
    hstianqi_shali: {
      trigger: { player: 'recoverEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [({ player, trigger }) => player.changeHujia(trigger.num)],
    },
  },
  cards: {
    hstianqi_dalian: {
      ...createDerivedKind('hs_heifengqishi', 'equip'),
      subtype: 'equip1',
      destroy: 'hstianqi',
      distance: { attackFrom: -1 },
      skills: ['hstianqi_dalian'],
      ai: { equipValue: 10 },
    },
    hstianqi_shali: {
      ...createDerivedKind('hs_heifengqishi', 'equip'),
      subtype: 'equip2',
      destroy: 'hstianqi',
      distance: { attackFrom: -1 },
      skills: ['hstianqi_shali'],
      ai: { equipValue: 10 },
    },
    hstianqi_nazigelin: {
      ...createDerivedKind('hs_heifengqishi', 'equip'),
      subtype: 'equip4',
      destroy: 'hstianqi',
      distance: { globalFrom: -1 },
      equipDelay: false,
      onEquip: [({ player }) => player.changeHujia()],
      ai: { equipValue: 10 },
    },
    hstianqi_suolasi: {
      ...createDerivedKind('hs_heifengqishi', 'equip'),
      subtype: 'equip3',
      destroy: 'hstianqi',
      distance: { globalTo: 1 },
      loseDelay: false,
      onLose: [
        ({ player }) => {
          if (!player.isDamaged()) return
          player.logSkill('hstianqi_suolasi')
          player.recover()
        },
      ],
      ai: { equipValue: 10 },
    },
  },
  texts: {
    hs_heifengqishi: '黑锋骑士',
    hstianqi: '天启',
    hstianqi_info:
      '出牌阶段限一次，你可以选择一项：弃置一张手牌，随机装备一件天启骑士（不替换现有装备）；或弃置一张装备区里的牌，摸两张牌。天启骑士离开装备区后销毁。准备阶段，若你装备着全部四件天启骑士，你获得游戏胜利。',
    hstianqi_dalian: '达里安',
    hstianqi_dalian_info: '锁定技，当你造成伤害后，你回复等量的体力。',
    hstianqi_shali: '莎莉',
    hstianqi_shali_info: '你的攻击范围+1；锁定技，当你回复体力后，你获得等量的护甲。',
    hstianqi_nazigelin: '纳兹戈林',
    hstianqi_nazigelin_info: '你计算与其他角色的距离-1；当你装备此牌时，你获得1点护甲。',
    hstianqi_suolasi: '索拉斯',
    hstianqi_suolasi_info: '其他角色计算与你的距离+1；当此牌离开你的装备区时，你回复1点体力。',
  },
}
