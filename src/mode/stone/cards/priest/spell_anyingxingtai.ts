import { targetsCaster, spell } from '../../spells.ts'

export const spell_anyingxingtai: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'priest',
    stoneact: 2,
    enable: (_card, player) => player.career === 'priest' && (player.storage.anyingxingtai ?? 0) < 2,
    chongzhu: true,
    content: [
      ({ player }) => {
        player.storage.anyingxingtai = (player.storage.anyingxingtai ?? 0) + 1
        player.syncStorage('anyingxingtai')
        player.markSkill('priest_anyingxingtai')
      },
    ],
    ai: { order: 6.1, value: 3, useful: 3, result: { player: 1 } },
  },
  skills: {
    priest_anyingxingtai: {
      intro: { content: (_stored: unknown, player: Player) => `职业技能改为造成${get.cnNumber(player.storage.anyingxingtai)}点伤害` },
    },
  },
  texts: {
    spell_anyingxingtai: '暗影形态',
    spell_anyingxingtai_info: '你的职业技能改为造成一点伤害；若已处于暗影形态，则改为造成两点伤害。可以重铸',
    priest_anyingxingtai: '暗影形态',
  },
}
