export const ns_liuzhang: Character = {
  entry: ['male', 'qun', 3, ['nsanruo', 'nsxunshan', 'nskaicheng']],
  title: '#r玩家设计·暗弱之主',
  skills: {
    nsanruo: {
      unique: true,
      locked: true,
      $canHide: ({ name }: CardLike): boolean => name === 'sha' || (lib.card[name]?.type === 'trick' && !lib.card[name].multitarget),
      init: ({ node }) => {
        for (const row of [node.handcards1, node.handcards2]) {
          row.classList.add('nsanruo')
          row.cardMod ??= {}
          row.cardMod.nsanruo = (card) => (lib.skill.nsanruo.$canHide(card) ? ['暗弱', '杀或普通锦囊牌对你不可见'] : undefined)
        }
        const hidden = '.nsanruo > .card:is([data-card-type="trick"]:not([data-card-multitarget="1"]), [data-card-name="sha"])'
        // Replaces the card frame, which would reveal the type of the hidden card.
        const paper = `background-image: url("${lib.assetURL}theme/woodden/card_other.jpg") !important`
        ui.css.nsanruo ??= lib.init.sheet(`${hidden} * { visibility: hidden !important }`, `${hidden} { ${paper} }`)
      },
      onremove: (player) => {
        for (const row of [player.node.handcards1, player.node.handcards2]) {
          row.classList.remove('nsanruo')
          delete row.cardMod?.nsanruo
        }
      },
      ai: { neg: true },
    },
    nsxunshan: {
      mod: {
        selectTarget: (card, player, range) => {
          if (_status.auto || !player.hasSkill('nsanruo') || !player.getCards('h').includes(card as Card)) return
          if (!lib.skill.nsanruo.$canHide(card) || lib.card[card.name].notarget) return
          // The player must always choose targets, because fixed targets would reveal what the hidden card is.
          range[0] = Math.max(1, range[0])
          range[1] = game.countPlayer()
        },
      },
      ai: { combo: 'nsanruo' },
    },
    nskaicheng: {
      unique: true,
      zhuSkill: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) =>
        player.hasZhuSkill('nskaicheng') &&
        player.countCards('h', lib.skill.nsanruo.$canHide) > 0 &&
        game.hasPlayer((seat) => seat !== player && seat.group === 'qun'),
      filterCard: (card) => lib.skill.nsanruo.$canHide(card),
      filterTarget: (_card, player, target) => target !== player && target.group === 'qun',
      discard: false,
      lose: false,
      // Leaves the hidden card out of the history bar, which would reveal it.
      logv: false,
      content: [
        ({ player, target, cards: [card] }) =>
          target.chooseBool(`是否将${get.translation(card)}告知${get.translation(player)}`).set('choice', get.attitude(target, player) > 0),
        ({ event, player, target, cards: [card], result }) => {
          event.$told = result.bool
          const news = result.bool ? `你展示的手牌为${get.translation(card)}` : `${get.translation(target)}拒绝告知你卡牌信息`
          if (!player.hasUseTarget(card)) return player.chooseControl('确定').set('prompt', news)
          player
            .chooseBool('是否使用展示的牌？')
            .set('prompt2', `${news}。如果你使用此牌，则在结算后摸一张牌；如果你不使用此牌，则结束出牌阶段`)
        },
        ({ event, player, cards: [card], result }) => {
          if (result.bool && !result.control) return player.chooseUseTarget(card, event.$told ? undefined : '选择此牌的目标')
          game.endPlayPhase()
          event.finish()
        },
        ({ player }) => player.draw(),
      ],
      ai: { combo: 'nsanruo' },
    },
  },
  texts: {
    ns_liuzhang: '刘璋',
    nsanruo: '暗弱',
    nsanruo_info: '锁定技，你手牌中的【杀】和普通锦囊牌（【借刀杀人】等同时作用于多个目标的牌除外）对你不可见。',
    nsxunshan: '循善',
    nsxunshan_info: '锁定技，你使用因【暗弱】而不可见的牌时，可以指定任意名合法目标（托管时无效）。',
    nskaicheng: '开城',
    nskaicheng_info:
      '主公技，出牌阶段限一次，你可以将一张因【暗弱】而不可见的牌展示给一名其他群势力角色，其可以告知你此牌是什么。然后你选择一项：使用此牌并摸一张牌，或结束出牌阶段。',
  },
}
