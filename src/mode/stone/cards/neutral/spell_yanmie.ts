import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_yanmie: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    stoneact: 3,
    content: [
      ({ event, player, target }) => {
        event.$own = player.getCards('e')
        event.$theirs = target.getCards('e')
        player.lose(event.$own, ui.special)
        target.lose(event.$theirs, ui.special)
        event._oncancel = () => {
          for (const worn of [...event.$own, ...event.$theirs]) if (get.position(worn) === 's') worn.discard()
        }
      },
      ({ event, player, target }) => {
        if (event.$own.length) player.$give(event.$own, target)
        if (event.$theirs.length) target.$give(event.$theirs, player)
        for (const worn of event.$theirs) player.equip(worn)
        for (const worn of event.$own) target.equip(worn)
      },
      ({ player, target }) => player.draw(target.countCards('h') - player.countCards('h')),
    ],
    ai: {
      order: 7,
      value: 1,
      useful: 1,
      result: {
        target: (player, target) =>
          2 * (player.countCards('e') - target.countCards('e')) < Math.max(0, target.countCards('h') - player.countCards('h')) ? -1 : 0,
      },
    },
  },
  texts: { spell_yanmie: '极恶之咒', spell_yanmie_info: '与敌方主将交换装备区内的牌，若其手牌比你多，你摸牌至与其相同' },
}
