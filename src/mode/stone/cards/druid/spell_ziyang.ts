import { targetsCaster, spell } from '../../spells.ts'

export const spell_ziyang: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'druid',
    stoneact: 3,
    enable: (_card, player) => player.deckCards,
    content: [
      ({ event, player }) => {
        event.$waits = player.hasSkill('druid_ziyang')
        if (!event.$waits) player.chooseControl('获得行动值', '摸牌', player.countCards('h') <= 1 ? 1 : 0)
      },
      ({ event, player, result }) => {
        if (event.$waits || result.control === '摸牌') player.drawDeck(3)
        else player.addSkill('druid_ziyang')
      },
    ],
    ai: { order: 1, value: 4, useful: 4, result: { player: 1 } },
  },
  skills: {
    druid_ziyang: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      mark: true,
      intro: { content: '下个出牌阶段开始时，获得四点行动值' },
      marktext: '养',
      content: [
        ({ event, player }) => {
          player.gainAct(4)
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: {
    spell_ziyang: '滋养',
    spell_ziyang_info: '你的下个出牌阶段开始时获得四点行动值，或从牌库中获得三张牌',
    druid_ziyang: '滋养',
    druid_ziyang_info: '下个出牌阶段开始时，获得四点行动值',
  },
}
