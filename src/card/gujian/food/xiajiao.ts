import { createFood } from './food.ts'

export const xiajiao = createFood('xiajiao', {
  name: '虾饺',
  effect: '你在摸牌阶段额外摸一张牌，并在摸牌阶段时弃置一张牌',
  turns: 3,
  eaten: [({ target }) => target.addTempSkill('xiajiao3')],
  skill: {
    trigger: { player: ['phaseUseBefore', 'phaseEnd'] },
    filter: (_event, player) => !player.hasSkill('xiajiao3'),
    content: [({ player }) => player.addTempSkill('xiajiao3')],
    group: 'xiajiao_draw',
    subSkill: {
      draw: {
        trigger: { player: 'phaseDrawBegin' },
        forced: true,
        content: [
          ({ player, trigger }) => {
            trigger.num++
            player.addTempSkill('xiajiao2')
          },
        ],
      },
    },
  },
  skills: {
    xiajiao2: { trigger: { player: 'phaseDrawAfter' }, silent: true, content: [({ player }) => player.chooseToDiscard('he', true)] },
    /** Stops the countdown of 虾饺 for the rest of the turn, so that no turn counts twice, and the turn of eating does not count. */
    xiajiao3: {},
  },
  ai: { value: 5, result: { target: 1 } },
})
