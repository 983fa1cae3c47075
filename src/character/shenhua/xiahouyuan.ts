/** Asks for a target at any distance. `$costText` of the skill describes the cost, and `check` returns whether the AI accepts it. */
const askTarget: Steps = [
  ({ event, player, trigger }) => {
    const { $costText, check } = lib.skill[event.name]
    player
      .askTarget({
        prompt2: $costText + '，视为使用一张【杀】',
        filter: (_card, player, target) => player.canUse('sha', target, false),
        ai: (target) => (_status.event.$wanted ? get.effect(target, { name: 'sha' }) : 0),
      })
      .set('$wanted', !!check!(trigger, player))
  },
]

export const xiahouyuan: Character = {
  entry: ['male', 'wei', 4, ['xinshensu']],
  intro:
    '字妙才，沛国谯县人，夏侯惇族弟。用兵神速，军中称“三日五百，六日一千”。平定凉州马超、韩遂余部，虎步关右；公元219年镇守汉中，定军山一战被黄忠所斩。',
  skills: {
    xinshensu: { group: ['shensu1', 'shensu2', 'shensu4'] },
    shensu: { group: ['shensu1', 'shensu2'] },
    shensu1: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      direct: true,
      $costText: '跳过判定阶段和摸牌阶段',
      check: (_event, player) => player.countCards('h') > 2,
      content: [
        ...askTarget,
        ({ player, targets }) => {
          player.useCard({ name: 'sha' }, targets, false)
          player.skip('phaseJudge')
          player.skip('phaseDraw')
        },
      ],
    },
    shensu2: {
      audio: 2,
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            prompt2: '跳过出牌阶段并弃置一张装备牌，视为使用一张【杀】',
            position: 'he',
            filterCard: { type: 'equip' },
            filter: (_card, player, target) => player.canUse('sha', target, false),
            check: (card) => (_status.event.player.needsToDiscard() ? 0 : 6 - get.value(card)),
            ai: (target) => get.effect(target, { name: 'sha' }),
          }),
        ({ player, trigger, targets }) => {
          player.useCard({ name: 'sha' }, targets)
          trigger.cancel()
        },
      ],
    },
    shensu4: {
      audio: 'shensu1',
      trigger: { player: 'phaseDiscardBefore' },
      direct: true,
      $costText: '跳过弃牌阶段并翻面',
      check: (_event, player) => player.needsToDiscard() || player.isTurnedOver(),
      content: [
        ...askTarget,
        ({ player, trigger, targets }) => {
          player.turnOver()
          player.useCard({ name: 'sha' }, targets, false)
          trigger.cancel()
        },
      ],
    },
  },
  texts: {
    xiahouyuan: '夏侯渊',
    xinshensu: '神速',
    xinshensu_info:
      '你可以选择任意项：1.跳过判定阶段和摸牌阶段；2.跳过出牌阶段并弃置一张装备牌；3.跳过弃牌阶段并翻面。你每选择一项，便视为使用一张【杀】（无距离限制）。',
    shensu: '神速',
    shensu_info:
      '你可以选择任意项：1.跳过判定阶段和摸牌阶段；2.跳过出牌阶段并弃置一张装备牌。你每选择一项，便视为使用一张【杀】（无距离限制）。',
    shensu1: '神速',
    shensu2: '神速',
    shensu4: '神速',
  },
}
