import { charm } from '../charm.ts'

export const yunvyuanshen: CardFile = {
  kind: { ...charm, ai: { ...charm.ai, value: 9 } },
  skills: {
    yunvyuanshen_skill: {
      trigger: { player: 'dying' },
      forced: true,
      // Runs before other players are asked to rescue the seat.
      priority: 6.1,
      mark: 'card',
      intro: { content: '下一进入濒死状态时回复一点体力' },
      onremove: true,
      filter: (_event, player) => player.hp <= 0,
      content: [
        ({ player }) => {
          player.recover()
          player.removeSkill('yunvyuanshen_skill')
        },
      ],
    },
  },
  texts: {
    yunvyuanshen: '玉女元参',
    yunvyuanshen_info: '出牌阶段，对一名角色使用。其下一次进入濒死状态时，回复1点体力。',
    yunvyuanshen_skill: '玉女元参',
    yunvyuanshen_skill_info: '下一次进入濒死状态时，回复1点体力。',
  },
}
