import { createGoldSpell } from '../tiers.ts'

export const gw_aerdeyin: CardFile = {
  kind: createGoldSpell({
    enable: (_card, player) => player.getNeighbours().some((seat) => seat.isEnemiesOf(player)),
    content: [
      ({ player }) =>
        player.oneByOne(
          player.getNeighbours().filter((seat) => seat.isEnemiesOf(player)),
          [
            ({ player, target }) => {
              player.line(target, 'green')
              target.damage()
            },
            ({ target }) => {
              if (target.isIn() && target.turnOver(true)) target.addSkill('gw_aerdeyin')
            },
          ],
        ),
      () => game.delay(),
    ],
    ai: {
      order: 0.5,
      result: {
        player: (player) =>
          player.getNeighbours().reduce((sum, seat) => sum - Math.sign(get.attitude(player, seat)) * (seat === player.next ? 1.5 : 1), 0),
      },
    },
  }),
  skills: {
    /** A seat that missed its turn gets an extra turn in the next round. */
    gw_aerdeyin: {
      trigger: { global: 'roundStart' },
      silent: true,
      mark: true,
      marktext: '印',
      intro: { content: '新的一轮开始时，若武将牌正面朝上，则在当前回合结束后进行一个额外回合，否则将武将牌翻回正面' },
      content: [
        ({ player }) => {
          if (!player.turnOver(false)) return player.insertPhase()
          player.removeSkill('gw_aerdeyin')
          player.logSkill('gw_aerdeyin')
        },
      ],
      group: 'gw_aerdeyin_phase',
      subSkill: {
        phase: {
          trigger: { player: 'phaseBefore' },
          silent: true,
          filter: ({ skill }) => skill === 'gw_aerdeyin',
          content: [
            ({ player }) => {
              player.removeSkill('gw_aerdeyin')
              player.logSkill('gw_aerdeyin')
            },
          ],
        },
      },
    },
  },
  texts: {
    gw_aerdeyin: '阿尔德印',
    gw_aerdeyin_info:
      '对相邻的敌方角色各造成1点伤害，若其武将牌正面朝上则翻面；新的一轮开始时，若其武将牌正面朝上，其于当前回合结束后进行一个额外回合，否则翻回正面。然后结束出牌阶段。',
  },
}
