export const sundeng: Character = {
  entry: ['male', 'wu', 4, ['kuangbi']],
  pairs: ['sunquan'],
  intro:
    '字子高，孙权的长子，立为太子，有诸葛恪等“四友”辅弼。待人谦和，体恤百姓，出猎时必避开良田，多次劝谏父亲。三十三岁病逝，临终仍上疏举荐贤才。',
  skills: {
    kuangbi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ player, target }) =>
          target
            .chooseCard('he', [1, 3], true, `匡弼：将1~3张牌置于${get.translation(player)}的武将牌上`)
            .set('$most', get.attitude(target, player) > 0 ? 7 : 0)
            .set('ai', (card) => _status.event.$most - get.value(card))
            .orEnd(),
        ({ player, target, result }) => {
          target.$give(result.cards, player)
          player.addSkill('kuangbi_draw')
          player.stash('kuangbi_draw', result.cards)
          player.storage.kuangbi_draw_source = target
        },
      ],
      subSkill: {
        draw: {
          trigger: { player: 'phaseBegin' },
          forced: true,
          mark: true,
          intro: { content: 'cards' },
          onremove: ['kuangbi_draw', 'kuangbi_draw_source'],
          content: [
            ({ player }) => {
              const cards = player.unstash('kuangbi_draw')
              const source: Player | undefined = player.storage.kuangbi_draw_source
              player.gain(cards, 'gain2')
              if (cards.length && source?.isAlive()) source.draw(cards.length)
              player.removeSkill('kuangbi_draw')
            },
          ],
        },
      },
      ai: {
        order: 1,
        result: { player: 1, target: (player, target) => (get.attitude(player, target) > 0 ? Math.sqrt(target.countCards('he')) : 0) },
      },
    },
  },
  texts: {
    sundeng: '孙登',
    kuangbi: '匡弼',
    kuangbi_info: '出牌阶段限一次，你可以令一名有牌的其他角色将一至三张牌置于你的武将牌上；你的下个准备阶段，你获得这些牌，其摸等量的牌。',
  },
}
