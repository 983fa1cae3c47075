import { createArtifact, createTreasure } from './gear.ts'

export const nvwashi: CardFile = {
  kind: createArtifact(createTreasure(['nvwashi'], 5)),
  skills: {
    nvwashi: {
      trigger: { global: 'dying' },
      priority: 6,
      logTarget: 'player',
      filter: (event, player) => event.player.hp <= 0 && player.hp > 1,
      check: (event, player) => get.attitude(player, event.player) >= 3 && !event.player.hasSkillTag('nosave'),
      content: [({ trigger }) => trigger.player.recover(), ({ player }) => player.loseHp()],
      ai: { threaten: 1.2, expose: 0.2 },
    },
  },
  texts: {
    nvwashi: '女娲石',
    nvwashi_bg: '石',
    nvwashi_info: '当一名角色进入濒死状态时，若你的体力值大于1，你可以令其回复1点体力，然后你失去1点体力。',
  },
}
