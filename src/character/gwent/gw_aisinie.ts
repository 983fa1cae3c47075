export const gw_aisinie: Character = {
  entry: ['female', 'wu', 3, ['huihun']],
  intro: '布洛克莱昂森林的树精女王，银发银眸，擅闯林界的人只会得到一支箭作为回答。',
  skills: {
    huihun: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      group: ['huihun_count', 'huihun_count2'],
      onremove: true,
      filter: (_event, player) => get.spent(player.storage.huihun).length > 0,
      content: [({ player }) => player.gain(get.spent(player.storage.huihun).slice(0, 2), 'gain2')],
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: (_event, player) => _status.currentPhase === player,
          content: [
            ({ player, trigger }) => (player.storage.huihun ??= []).addArray(trigger.cards.filter((card) => get.color(card) === 'red')),
          ],
        },
        count2: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.huihun] },
      },
      ai: { threaten: 1.8 },
    },
  },
  texts: { gw_aisinie: '埃丝涅', huihun: '回魂', huihun_info: '结束阶段，你可以从弃牌堆中获得你本回合使用过的前两张红色牌。' },
}
