/** An unused card. It has no rules text, so that it is never chosen as a random card. */
export const siwangchanrao: CardFile = {
  kind: {
    type: 'trick',
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ target }) => target.randomDiscard('h'),
      ({ player, target }) => {
        if (!target.countCards('h')) player.draw()
      },
    ],
    ai: { order: 9, value: 4, useful: 1, result: { target: -1, player: (_player, target) => Number(target?.countCards('h') === 1) } },
  },
  texts: { siwangchanrao: '死亡缠绕' },
}
