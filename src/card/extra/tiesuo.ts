export const tiesuo: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    chongzhu: true,
    selectTarget: [1, 2],
    filterTarget: true,
    content: [({ target }) => target.link()],
    ai: {
      basic: { order: 7, useful: 4, value: 4 },
      wuxie: () => (Math.random() < 0.5 ? 0 : undefined),
      result: {
        target: (player, target) => {
          if (target.isLinked()) {
            if (target.hasSkillTag('link')) return 0
            const immunityCount = ['nofire', 'nothunder'].filter((tag) => target.hasSkillTag(tag)).length
            return [2, 0.5, 0][immunityCount]
          }
          // Chaining only one enemy is not worth it for the AI.
          const isUnchainedEnemy = (seat: Player): boolean => seat !== target && !seat.isLinked() && get.attitude(player, seat) <= -1
          return get.attitude(player, target) >= 0 || ui.selected.targets.length || game.hasPlayer(isUnchainedEnemy) ? -0.9 : 0
        },
      },
      tag: { multitarget: 1, multineg: 1, norepeat: 1 },
    },
  },
  texts: {
    tiesuo: '铁锁连环',
    tiesuo_bg: '锁',
    tiesuo_info: '出牌阶段使用，选择1至2个角色，分别横置或重置这些角色',
  },
}
