export const yxs_baosi: Character = {
  entry: ['female', 'wu', 3, ['jieyin', 'fenghuo']],
  intro:
    '西周末年褒国所献的美人，深得周幽王宠爱，幽王为她废去申后与太子。她生性不爱笑，相传幽王为博她一笑，屡次点燃烽火戏弄诸侯。后来申侯联合犬戎攻破镐京，烽火再起而无人来救，西周就此灭亡。',
  skills: {
    fenghuo: {
      enable: 'chooseToUse',
      viewAs: { name: 'nanman' },
      filterCard: true,
      position: 'e',
      viewAsFilter: (player) => player.countCards('e') > 0,
      prompt: '将一张装备区内的牌当南蛮入侵使用',
      check: (card) => {
        const player = _status.currentPhase ?? _status.event.player
        if (player.countCards('he', { subtype: get.subtype(card)! }) > 1) return 11 - get.equipValue(card)
        return player.countCards('h') < player.hp ? 6 - get.value(card) : 2 - get.equipValue(card)
      },
      ai: { order: 9, threaten: 1.1 },
    },
  },
  texts: {
    yxs_baosi: '褒姒',
    fenghuo: '烽火',
    fenghuo_info: '你可以将装备区里的一张牌当【南蛮入侵】使用。',
  },
}
