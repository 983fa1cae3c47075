import { createTreasure } from './gear.ts'

export const qinglonglingzhu: CardFile = {
  kind: createTreasure(['qinglonglingzhu'], 5),
  skills: {
    qinglonglingzhu: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ nature, player: hurt, _notrigger }, player) =>
        nature && hurt.isAlive() && !_notrigger.includes(hurt) && hurt.countGainableCards(player, 'he') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player
            .gainPlayerCard(hurt, 'he', get.prompt('qinglonglingzhu', hurt))
            .set('logSkill', ['qinglonglingzhu', hurt])
            .set('ai', (button) => (get.attitude(_status.event.player, _status.event.target) > 0 ? 0 : get.buttonValue(button))),
      ],
    },
  },
  texts: {
    qinglonglingzhu: '青龙灵珠',
    qinglonglingzhu_ab: '灵珠',
    qinglonglingzhu_info: '每当你造成属性伤害后，你可以获得受伤角色的一张牌。',
  },
}
