import { createTreasure } from './gear.ts'

export const shuchui: CardFile = {
  kind: createTreasure(['shuchui'], 5.5),
  skills: {
    shuchui: {
      enable: 'phaseUse',
      usable: 1,
      filter: (event, player) => player.countCards('h', 'sha') > 0 && lib.filter.cardUsable({ name: 'sha' }, player, event),
      filterTarget: (_card, player, target) => player.canUse('sha', target),
      content: [
        ({ event, player }) => {
          event.$left = 3
          player.storage.shuchui2 = false
          player.addTempSkill('shuchui2')
        },
        ({ event, player, target }) => {
          const [attack] = player.getCards('h', 'sha')
          if (!attack || !target.isAlive() || !event.$left--) return
          player.useCard(attack, target)
          event.redo()
        },
        ({ player }) => {
          if (player.storage.shuchui2) player.draw()
          player.removeSkill('shuchui2')
        },
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.11,
        result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) },
      },
    },
    /** Records whether an attack of 鼠槌 has dealt damage. */
    shuchui2: {
      trigger: { source: 'damageEnd' },
      silent: true,
      onremove: true,
      filter: ({ card }) => card?.name === 'sha',
      content: [({ player }) => void (player.storage.shuchui2 = true)],
    },
  },
  texts: {
    shuchui: '鼠槌',
    shuchui_info: '出牌阶段限一次，你可以指定攻击范围内的一名角色，依次对其使用手牌中的至多三张【杀】；若造成了伤害，你摸一张牌。',
  },
}
