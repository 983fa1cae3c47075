export const pangde: Character = {
  entry: ['male', 'qun', 4, ['mashu', 'jianchu']],
  intro:
    '字令明，南安狟道人，先随马腾、马超，后归曹操。常乘白马，关羽军中谓之“白马将军”。樊城之战抬棺出阵，射中关羽额头；汉水暴涨，全军被淹，仍立而不跪，慷慨就死。',
  skills: {
    jianchu: {
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: ({ target }) => target.countCards('he') > 0,
      content: [
        ({ player, trigger: { target } }) =>
          player
            .discardPlayerCard(get.prompt('jianchu', target), target)
            .set('logSkill', ['jianchu', target])
            .set('$hostile', get.attitude(player, target) <= 0)
            .set('ai', ({ link }: Button) => (!_status.event.$hostile ? 0 : get.position(link) === 'e' ? get.value(link) : 1)),
        ({ trigger, result }) => {
          if (!result.bool) return
          if (get.type(result.cards[0]) === 'equip') trigger.directHit = true
          else {
            // Skips cards that another target of the attack has already gained.
            const cards = get.spent(trigger.cards)
            if (cards.length) trigger.target.gain(cards, 'gain2')
          }
        },
      ],
    },
    mengjin: {
      audio: 2,
      trigger: { player: 'shaMiss' },
      priority: -1,
      filter: ({ target }) => target.countCards('he') > 0,
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [({ player, trigger }) => player.discardPlayerCard(trigger.target, true)],
    },
  },
  texts: {
    pangde: '庞德',
    jianchu: '鞬出',
    jianchu_info: '当你使用【杀】指定一名角色为目标后，你可以弃置其一张牌：若此牌为装备牌，其不能打出【闪】；否则其获得此【杀】。',
    mengjin: '猛进',
    mengjin_info: '当你使用的【杀】被目标角色的【闪】抵消后，你可以弃置其一张牌。',
  },
}
