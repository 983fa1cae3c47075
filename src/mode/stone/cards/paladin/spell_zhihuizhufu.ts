import { spell } from '../../spells.ts'

export const spell_zhihuizhufu: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 1,
    enable: (_card, player) => !player.isMin(),
    filterTarget: (_card, _player, target) => target.isMin() && !target.hasSkill('paladin_zhihuizhufu'),
    content: [
      ({ player, target }) => {
        target.storage.paladin_zhihuizhufu = player
        target.addSkill('paladin_zhihuizhufu')
      },
    ],
    ai: { order: 2, value: 5, useful: 5, result: { player: (_player, target) => target.hp } },
  },
  skills: {
    paladin_zhihuizhufu: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      mark: true,
      intro: { content: (caster?: Player) => `准备阶段，${caster ? get.translation(caster) : '施法者'}从牌库中获得一张牌` },
      filter: (_event, player) => game.players.includes(player.storage.paladin_zhihuizhufu),
      content: [({ player }) => player.storage.paladin_zhihuizhufu.drawDeck()],
    },
  },
  texts: {
    spell_zhihuizhufu: '智慧祝福',
    spell_zhihuizhufu_info: '选择一名随从，在其每个准备阶段，你从牌库中获得一张牌',
    paladin_zhihuizhufu: '智慧祝福',
  },
}
