import { afterDeath, onDeath } from '../../triggers.ts'
import { targetsOwnMinion, spell } from '../../spells.ts'

export const spell_tanxianmao: CardFile = {
  kind: {
    ...spell,
    ...targetsOwnMinion,
    career: 'hunter',
    stoneact: 2,
    content: [
      ({ target }) => {
        target.grow()
        target.draw()
        target.addSkill('hunter_tanxianmao')
      },
    ],
    ai: { order: 2, value: 2, useful: 2, result: { target: (_player, target) => Math.max(1, 10 - target.hp) } },
  },
  skills: {
    hunter_tanxianmao: {
      ...onDeath,
      mark: true,
      intro: { content: '你死亡后，己方主将获得一张探险帽' },
      marktext: '帽',
      content: [({ player }) => player.getLeader().addSkill('hunter_tanxianmao2')],
    },
    hunter_tanxianmao2: {
      ...afterDeath(({ player }) => player.gainNew('spell_tanxianmao')),
      filter: (event) => event.player.hasSkill('hunter_tanxianmao'),
    },
  },
  texts: {
    spell_tanxianmao: '探险帽',
    spell_tanxianmao_info: '令一名友方随从增加一点体力和体力上限并摸一张牌；其死亡后，其主将获得一张探险帽',
    hunter_tanxianmao: '探险帽',
    hunter_tanxianmao_info: '你死亡后，己方主将获得一张探险帽',
  },
}
