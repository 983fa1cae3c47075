export const swd_haidapang: Character = {
  entry: ['female', 'wu', 3, ['bingjian', 'rumeng']],
  intro: '圆滚滚的海中精怪，性情温吞，最爱睡觉。惹恼了她，不是挨上一支冰箭，就是被拖进醒不来的梦里。',
  skills: {
    bingjian: {
      enable: 'phaseUse',
      usable: 1,
      line: 'thunder',
      filter: (_event, player) => player.countCards('h', { name: 'sha', color: 'black' }) > 0,
      filterCard: { name: 'sha', color: 'black' },
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ target }) => target.showHandcards(),
        ({ target }) => {
          const dodges = target.getCards('h', 'shan')
          if (dodges.length) target.discard(dodges)
          else target.damage('thunder')
        },
      ],
      ai: { order: 5, expose: 0.2, result: { target: (player, target) => get.damageEffect(target, player, target, 'thunder') } },
    },
    rumeng: {
      trigger: { global: 'phaseUseBefore' },
      direct: true,
      filter: (event, player) => event.player !== player && player.hasCard((card) => get.type(card) !== 'basic', 'he'),
      content: [
        ({ player, trigger: { player: dreamer } }) =>
          player.askDiscard({
            target: dreamer,
            filterCard: (card) => get.type(card) !== 'basic',
            position: 'he',
            worth: get.attitude(player, dreamer) < 0 && dreamer.countCards('h') > 2 && 6,
          }),
        ({ trigger }) =>
          trigger.player
            .chooseToDiscard({ type: 'basic' }, '入梦：弃置一张基本牌或跳过出牌及弃牌阶段')
            .set('ai', (card) => 5 - get.value(card)),
        ({ trigger, result }) => {
          if (result.bool) return
          trigger.cancel()
          trigger.player.skip('phaseDiscard')
        },
      ],
    },
  },
  texts: {
    swd_haidapang: '海大胖',
    bingjian: '冰箭',
    bingjian_info:
      '出牌阶段限一次，你可以弃置一张黑色【杀】，令一名其他角色展示手牌并弃置其中所有的【闪】；若没有【闪】，你对其造成1点雷电伤害。',
    rumeng: '入梦',
    rumeng_info: '其他角色的出牌阶段开始前，你可以弃置一张非基本牌，令其弃置一张基本牌，否则其跳过出牌阶段和弃牌阶段。',
  },
}
