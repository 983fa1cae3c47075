export const hs_lrhonin: Character = {
  entry: ['male', 'wei', 4, ['bingyan', 'yufa']],
  intro: '红发的大法师，法师议会的领袖。他行事莽撞，却在最后一刻用传送门救下了别人，留下了自己。',
  skills: {
    bingyan: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !!lib.card.chiyuxi && !!lib.card.jingleishan && player.countCards('he') > 0,
      $getSpell: (card: Card) => ({ name: get.color(card) === 'red' ? 'chiyuxi' : 'jingleishan' }),
      position: 'he',
      filterCard: (card, player) => player.hasUseTarget(lib.skill.bingyan.$getSpell(card)),
      check: (card) => 6 - get.value(card),
      selectTarget: -1,
      filterTarget: (_card, player, target) =>
        ui.selected.cards.length > 0 && player.canUse(lib.skill.bingyan.$getSpell(ui.selected.cards[0]), target),
      complexSelect: true,
      discard: false,
      lose: false,
      delay: 0,
      line: false,
      log: 'notarget',
      multitarget: true,
      content: [({ player, cards, targets }) => player.useCard(lib.skill.bingyan.$getSpell(cards[0]), cards, targets)],
      ai: {
        order: 9.1,
        result: {
          target: (player, target) =>
            get.effect(
              target,
              ui.selected.cards.length ? lib.skill.bingyan.$getSpell(ui.selected.cards[0]) : { name: 'chiyuxi' },
              player,
              target,
            ),
        },
      },
    },
    yufa: {
      trigger: { global: 'phaseEnd' },
      direct: true,
      among: (event) => game.filterPlayer((seat) => seat !== event.player),
      group: ['yufa2', 'yufa3'],
      filter: (event, player) => event.player === player.storage.yufa,
      content: [({ player }) => player.askTarget(), ({ target }) => target.gainNew('chuansongmen')],
      ai: { maixie: true, maixie_hp: true, expose: 0.1 },
    },
    yufa2: {
      trigger: { player: 'damageEnd' },
      silent: true,
      filter: ({ source }, player) => source && source === _status.currentPhase && source !== player,
      content: [({ player, trigger }) => void (player.storage.yufa = trigger.source)],
    },
    yufa3: { trigger: { global: 'phaseBegin' }, silent: true, content: [({ player }) => void delete player.storage.yufa] },
  },
  texts: {
    hs_lrhonin: '罗宁',
    bingyan: '冰焰',
    bingyan_info: '出牌阶段限一次，你可以将一张红色牌当【炽羽袭】，或将一张黑色牌当【惊雷闪】使用。',
    yufa: '驭法',
    yufa_info: '其他角色的结束阶段，若其于本回合对你造成过伤害，你可以令除其以外的一名角色获得一张【传送门】。',
  },
}
