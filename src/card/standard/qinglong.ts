const info = '当你使用的【杀】被目标角色打出的【闪】抵消后，你可以对其再使用一张【杀】。'
const infoForKingdomWar = '锁定技，当你使用牌时，所有角色不能明置武将牌，直到此牌结算结束。'

export const qinglong: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['qinglong_skill', 'qinglong_guozhan'],
    ai: {
      basic: { equipValue: 3.5 },
      equipValue: (_card, player) => Math.min(4, 2.5 + player.countCards('h', 'sha')),
    },
  },
  skills: {
    qinglong_skill: {
      trigger: { player: 'shaMiss' },
      direct: true,
      filter: ({ target }, player) => get.mode() !== 'guozhan' && player.canUse('sha', target) && player.hasSha(),
      content: [
        ({ event, player, trigger }) => {
          const { target } = trigger
          // 酒 must not strengthen the second attack. Removes it here, and restores it below if the player declines.
          event.$drunk = player.hasSkill('jiu')
          if (event.$drunk) game.broadcastAll((seat) => void seat.removeSkill('jiu'), player)
          const choice = player.chooseToUse(get.prompt('qinglong', target), { name: 'sha' }, target, -1)
          Object.assign(choice, { logSkill: 'qinglong_skill', addCount: false })
        },
        ({ event, player, result }) => {
          if (event.$drunk && !result.bool) game.broadcastAll((seat) => void seat.addSkill('jiu'), player)
        },
      ],
    },
    /** In kingdom war: nobody can reveal a character while a card of the weapon's owner takes effect. */
    qinglong_guozhan: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: () => get.mode() === 'guozhan',
      content: [
        ({ trigger }) => {
          for (const seat of game.filterPlayer()) {
            seat.addTempSkill('qinglong_guozhan_mingzhi')
            ;(seat.storage.qinglong_guozhan_mingzhi ??= []).add(trigger.card)
          }
        },
      ],
    },
    qinglong_guozhan_mingzhi: {
      trigger: { global: 'useCardAfter' },
      silent: true,
      vanish: true,
      onremove: true,
      filter: (event, player) => player.storage.qinglong_guozhan_mingzhi?.includes(event.card),
      content: [
        ({ player, trigger }) => {
          const cards: CardLike[] = player.storage.qinglong_guozhan_mingzhi
          cards.remove(trigger.card)
          if (!cards.length) player.removeSkill('qinglong_guozhan_mingzhi')
        },
      ],
      ai: { nomingzhi: true },
    },
  },
  texts: {
    qinglong: '青龙偃月刀',
    qinglong_bg: '偃',
    qinglong_info: info,
    qinglong_info_guozhan: infoForKingdomWar,
    qinglong_skill: '青龙偃月刀',
    qinglong_skill_info: info,
    qinglong_guozhan_info: infoForKingdomWar,
  },
}
