import { afterDeath, onDeath } from '../../triggers.ts'
import { spell } from '../../spells.ts'

export const spell_xianzuzhihun: CardFile = {
  kind: {
    ...spell,
    career: 'shaman',
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && !target.hasSkill('shaman_xianzuzhihun'),
    content: [({ target }) => target.addSkill('shaman_xianzuzhihun')],
    ai: {
      order: 5,
      value: 4,
      useful: 4,
      result: { target: (_player, target) => (lib.card[get.minionCard(target.name)]?.stoneact ?? 1) - 1 },
    },
  },
  skills: {
    shaman_xianzuzhihun: {
      ...onDeath,
      mark: true,
      intro: { content: '你死亡后，己方主将重新召唤你' },
      marktext: '魂',
      content: [
        ({ player }) => {
          const leader = player.getLeader()
          leader.storage.shaman_xianzuzhihun = player.name
          leader.addSkill('shaman_xianzuzhihun2')
        },
      ],
      ai: { threaten: 0.5 },
    },
    shaman_xianzuzhihun2: {
      ...afterDeath(({ player }) => {
        game.delay()
        player.addFellowAuto(player.storage.shaman_xianzuzhihun)
        delete player.storage.shaman_xianzuzhihun
      }),
      filter: (event, player) => event.player.hasSkill('shaman_xianzuzhihun') && player.storage.shaman_xianzuzhihun,
    },
  },
  texts: {
    spell_xianzuzhihun: '先祖之魂',
    spell_xianzuzhihun_info: '令一名随从获得转生：死亡后被重新召唤',
    shaman_xianzuzhihun: '转生',
    shaman_xianzuzhihun_info: '你死亡后，己方主将重新召唤你',
  },
}
