export const zhugeliang: Character = {
  entry: ['male', 'shu', 3, ['xinguanxing', 'kongcheng']],
  pairs: ['huangyueying'],
  intro:
    '字孔明，琅琊阳都人，人称“卧龙”。隆中一对定下三分天下之策，辅佐刘备建立蜀汉。受托孤后治国严明，南平孟获，五次北伐曹魏，公元234年病逝五丈原。鞠躬尽瘁，死而后已。',
  skills: {
    guanxing: {
      audio: 2,
      audioname: ['jiangwei'],
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [({ player }) => player.stargaze(Math.min(5, game.players.length))],
      ai: { guanxing: true },
    },
    /** Tells the AI to nullify the delayed trick, because 观星 found no card that makes the trick fail. */
    guanxing_fail: {},
    xinguanxing: {
      audio: 'guanxing',
      alter: true,
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      frequent: true,
      filter: (_event, player, name) => name === 'phaseBegin' || player.hasSkill('xinguanxing_on'),
      content: [
        ({ player }) => {
          const few = game.countPlayer() < 4 ? 3 : 5
          player.stargaze(get.is.altered('xinguanxing') ? few : Math.min(5, game.players.length)).sinks = true
        },
        ({ event, player, result }) => {
          if (get.is.altered('xinguanxing') && event.triggername === 'phaseBegin' && !result.top) player.addTempSkill('xinguanxing_on')
        },
      ],
      subSkill: { on: {} },
    },
    kongcheng: {
      mod: {
        targetEnabled: (card, _player, target) => {
          if (!target.countCards('h') && (card.name === 'sha' || card.name === 'juedou')) return false
        },
      },
      ai: { noh: true, skillTagFilter: (player) => player.countCards('h') === 1 },
      group: 'kongcheng1',
    },
    kongcheng1: {
      audio: 2,
      trigger: { player: 'loseEnd' },
      forced: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some((card) => card.original === 'h'),
      content: [],
    },
  },
  texts: {
    zhugeliang: '诸葛亮',
    guanxing: '观星',
    guanxing_info: '准备阶段，你可以观看牌堆顶的X张牌（X为存活角色数且至多为5），然后将这些牌以任意顺序置于牌堆顶或牌堆底。',
    xinguanxing: '观星',
    xinguanxing_info: '准备阶段，你可以观看牌堆顶的X张牌（X为存活角色数且至多为5），然后将这些牌以任意顺序置于牌堆顶或牌堆底。',
    xinguanxing_info_alter:
      '准备阶段，你可以观看牌堆顶的五张牌（存活角色数小于4时改为三张），然后将这些牌以任意顺序置于牌堆顶或牌堆底；若你将这些牌均置于牌堆底，你可以于结束阶段再次发动【观星】。',
    kongcheng: '空城',
    kongcheng_info: '锁定技，若你没有手牌，你不能成为【杀】和【决斗】的目标。',
    kongcheng1: '空城',
  },
}
