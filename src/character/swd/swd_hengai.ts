export const giveHandCard: Skill = {
  enable: 'phaseUse',
  filter: (_event, player) => player.countCards('h') > 0,
  filterCard: true,
  lose: false,
  prepare: 'give2',
}
export const getGiftValue = (): number => (ui.selected.cards[0]?.name === 'du' ? -1 : 1)

export const swd_hengai: Character = {
  entry: ['female', 'shu', 3, ['funiao', 'ningxian', 'hlingbo']],
  pairs: ['zhugeliang', 'sp_zhugeliang'],
  intro: '飞羽十杰之一，以符鸟传讯、以笙音御敌。她本是天上的仙子，为守护轩辕剑气留在人间，默默陪伴在朝云身旁。',
  skills: {
    funiao: {
      ...giveHandCard,
      usable: 1,
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => (card.name === 'du' ? 20 : 7 - get.value(card)),
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player, false)
          player.draw()
        },
      ],
      ai: { order: 2, result: { target: getGiftValue } },
    },
    ningxian: {
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { color: 'black' }) > 0,
      content: [
        ({ player }) =>
          player
            .chooseCardTarget({
              prompt: get.prompt('ningxian'),
              position: 'he',
              complexSelect: true,
              filterCard: (card, player) => get.color(card) === 'black' && lib.filter.cardDiscardable(card, player),
              selectCard: [1, player.countCards('he', { color: 'black' })],
              filterTarget: lib.filter.notMe,
              selectTarget: () => {
                if (ui.selected.targets.length > ui.selected.cards.length) game.uncheck('target')
                return ui.selected.cards.length
              },
              ai1: (card) => (ui.selected.cards.length < _status.event.$foes ? 9 - get.value(card) : 0),
              ai2: (target) => get.damageEffect(target, _status.event.player, _status.event.player),
            })
            .set(
              '$foes',
              game.countPlayer((seat) => seat !== player && get.damageEffect(seat, player, player) > 0),
            )
            .orEnd(),
        ({ player, result: { cards, targets } }) => {
          player.discard(cards)
          player.logSkill('ningxian', targets)
          for (const seat of targets.sortBySeat(player)) seat.damage()
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -0.5]
            if (!target.hasFriend() && (get.mode() !== 'guozhan' || !player.hasFriend())) return
            return target.countCards('h') > 2 || target.countCards('e', { color: 'black' }) ? [1, 0, 0, -1] : [1, -0.5]
          },
        },
      },
    },
    hlingbo: {
      audio: ['lingbo', 2],
      trigger: { player: 'respond' },
      frequent: true,
      filter: ({ card }) => card?.name === 'shan',
      content: [({ player }) => player.draw(2)],
      /** The effect of a card that the target must answer with `name`. Answering lets the target draw cards. */
      $getResponseEffect: (target: Player, name: string): number[] => {
        const [answers, hand] = [target.countCards('h', name), target.countCards('h')]
        if (answers > 1 || (answers && hand > 2)) return [0, 1]
        if (answers || hand > 2) return [0, 0]
        return hand > 1 ? [1, 0.5] : [1.5, 0]
      },
      ai: {
        useShan: true,
        mingzhi: false,
        threaten: 0.8,
        effect: {
          target: (card, _player, target) => {
            if (get.tag(card, 'respondShan')) return lib.skill.hlingbo.$getResponseEffect(target, 'shan')
          },
        },
      },
    },
  },
  texts: {
    swd_hengai: '横艾',
    funiao: '符鸟',
    funiao_info: '出牌阶段限一次，你可以将一张手牌交给一名其他角色，然后摸一张牌。',
    ningxian: '凝霰',
    ningxian_info: '每当你受到伤害后，你可以弃置任意张黑色牌，对等量的其他角色各造成1点伤害。',
    hlingbo: '凌波',
    hlingbo_info: '每当你打出【闪】时，你可以摸两张牌。',
  },
}
