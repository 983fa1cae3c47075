import { afterDeath, onDeath } from '../../triggers.ts'
import { spell } from '../../spells.ts'

export const spell_conglinzhihun: CardFile = {
  kind: {
    ...spell,
    career: 'druid',
    stoneact: 3,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target.isMin() && target.side === player.side && !target.hasSkill('druid_conglinzhihun'),
    content: [({ target }) => target.addSkill('druid_conglinzhihun')],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: { player: (player) => (player.getFellow().filter((seat) => !seat.hasSkill('druid_conglinzhihun')).length >= 2 ? 1 : 0) },
    },
  },
  skills: {
    druid_conglinzhihun: {
      ...onDeath,
      mark: true,
      intro: { content: '你死亡后，己方主将召唤一个树人' },
      content: [({ player }) => player.getLeader().addSkill('druid_conglinzhihun2')],
      ai: { threaten: 0.8 },
    },
    druid_conglinzhihun2: {
      ...afterDeath(({ player }) => {
        game.delay()
        player.addFellowAuto('stone_shurenx')
      }),
      filter: (event) => event.player.hasSkill('druid_conglinzhihun'),
    },
  },
  texts: {
    spell_conglinzhihun: '丛林之魂',
    spell_conglinzhihun_info: '令所有友方随从获得树魂：死亡后召唤一个树人',
    druid_conglinzhihun: '树魂',
    druid_conglinzhihun_info: '你死亡后，己方主将召唤一个树人',
  },
}
