export const swd_huzhongxian: Character = {
  entry: ['male', 'wu', 3, ['daofa', 'xielv', 'hujing']],
  pairs: ['swd_jiliang', 'swd_jipeng', 'swd_xiyan'],
  intro: '栖身于炼妖壶中的仙人，通晓道法与音律。久居壶中天地，看尽人间兴替，总想凭一己之力为世间另立一番秩序。',
  skills: {
    daofa: {
      trigger: { global: 'damageAfter' },
      logTarget: 'source',
      filter: ({ source }, player) => source && source !== player && source.countCards('he') > 0,
      check: ({ source }, player) => get.attitude(player, source) < 0,
      content: [({ trigger }) => trigger.source.chooseToDiscard('he', true)],
      ai: { expose: 0.2, threaten: 1.5 },
    },
    xielv: {
      trigger: { player: 'phaseDiscardEnd' },
      $isInTune: (player: Player): boolean =>
        player.countCards('h') > 1 && new Set(player.getCards('h').map((card) => get.color(card))).size === 1,
      filter: (_event, player) =>
        lib.skill.xielv.$isInTune(player) && (player.isDamaged() || game.hasPlayer((seat) => seat.countCards('j'))),
      check: (_event, player) =>
        player.isDamaged() || game.countPlayer((seat) => seat.countCards('j') && Math.sign(get.attitude(player, seat))) > 0,
      content: [
        ({ player }) => player.showHandcards(),
        ({ player }) => player.recover(),
        ({ player }) => {
          for (const seat of game.filterPlayer((each) => each.countCards('j')).sortBySeat(player)) {
            player.line(seat, 'green')
            seat.discard(seat.getCards('j'))
          }
        },
      ],
      ai: { expose: 0.1 },
    },
    hujing: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: () => get.cardPile('lianyaohu'),
      content: [
        ({ player }) => {
          const pot = get.cardPile('lianyaohu')
          if (!pot) return
          ui.special.append(pot.fix())
          player.equip(pot)
          player.$gain2(pot)
          game.delayx()
        },
      ],
      mod: {
        maxHandcard: (player, limit) => {
          if (player.getEquip('lianyaohu')) return limit + 2
        },
      },
    },
  },
  texts: {
    swd_huzhongxian: '壶中仙',
    daofa: '道法',
    daofa_info: '每当其他角色造成伤害后，你可以令其弃置一张牌。',
    xielv: '谐率',
    xielv_info: '弃牌阶段结束时，若你的手牌不少于两张且颜色均相同，你可以展示手牌，回复1点体力，然后弃置场上所有判定区里的牌。',
    hujing: '壶境',
    hujing_info: '锁定技，结束阶段，若牌堆或弃牌堆里有【炼妖壶】，你装备之；当你装备着【炼妖壶】时，你的手牌上限+2。',
  },
}
