import { showBanner, createGoldSpell } from '../tiers.ts'

export const gw_niuquzhijing: CardFile = {
  kind: createGoldSpell({
    enable: (_card, player) => game.hasPlayer(({ hp }) => hp !== player.hp),
    contentBefore: [
      ({ player }) => {
        const strongest = game.filterPlayer((seat) => seat.isMaxHp())
        player.line(strongest)
        for (const seat of strongest) seat.animate('target')
        game.delay()
      },
      () => {
        const givers = game.filterPlayer((seat) => seat.isMaxHp())
        const takers = game.filterPlayer((seat) => seat.isMinHp())
        for (let i = 0; i < Math.max(givers.length, takers.length); i++) givers[i % givers.length].line(takers[i % takers.length], 'green')
      },
      ...showBanner,
    ],
    content: [
      () => {
        const changes = game.filterPlayer().map((seat) => ({ seat, change: Number(seat.isMinHp()) - Number(seat.isMaxHp()) }))
        for (const { seat, change } of changes) {
          if (!change) continue
          seat.hp += change
          seat.maxHp += change
          seat.$damagepop(change, change > 0 ? 'wood' : undefined)
          seat.update()
        }
      },
    ],
    ai: {
      order: 3.5,
      result: {
        player: (player) =>
          game.countPlayer((seat) => Math.sign(get.attitude(player, seat)) * (seat.isMaxHp() ? -1 : Number(seat.isMinHp()))),
      },
    },
  }),
  texts: {
    gw_niuquzhijing: '纽曲之镜',
    gw_niuquzhijing_info:
      '令全场体力值最多的角色减少1点体力和体力上限，体力值最少的角色增加1点体力和体力上限（不触发技能），然后结束出牌阶段。',
  },
}
