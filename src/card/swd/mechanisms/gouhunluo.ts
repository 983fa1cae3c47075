import { mechanismCard } from '../../mechanism.ts'

export const gouhunluo: CardFile = {
  kind: {
    ...mechanismCard,
    filterTarget: (_card, _player, target) => !target.hasSkill('gouhunluo'),
    content: [
      ({ player, target }) => {
        Object.assign(target.storage, { gouhunluo: 3, gouhunluo2: player })
        target.syncStorage('gouhunluo')
        target.addSkill('gouhunluo')
      },
    ],
    ai: { value: 5, order: 2, result: { target: (_player, target) => -1 / Math.max(1, target.hp) } },
  },
  skills: {
    gouhunluo: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      temp: true,
      nopop: true,
      mark: true,
      intro: {
        content: (left: number, { storage }: Player) => {
          // Replays do not store the user of the card.
          const user = storage.gouhunluo2 ? get.translation(storage.gouhunluo2) : '使用者'
          return (left > 1 ? `在${left}轮后${user}的` : `在${user}的下个`) + '准备阶段失去一点体力并弃置所有手牌'
        },
      },
      onremove: ['gouhunluo', 'gouhunluo2'],
      group: 'gouhunluo2',
      filter: (event, player) => event.player === player.storage.gouhunluo2,
      content: [
        ({ event, player }) => {
          if (player.countDown('gouhunluo')) return event.finish()
          player.logSkill('gouhunluo')
          player.loseHp()
        },
        ({ player }) => player.discard(player.getCards('h')),
      ],
    },
    gouhunluo2: {
      trigger: { global: 'dieBegin' },
      silent: true,
      filter: (event, player) => event.player === player.storage.gouhunluo2,
      content: [({ player }) => player.removeSkill('gouhunluo')],
    },
  },
  texts: { gouhunluo: '勾魂锣', gouhunluo_info: '出牌阶段，对一名角色使用。三轮后你的准备阶段，其失去1点体力并弃置所有手牌。' },
}
