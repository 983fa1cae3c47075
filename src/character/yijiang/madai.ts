const forbidColour = (card: CardLike, player: Player): false | void => (get.color(card) === player.storage.qianxi2 ? false : undefined)

export const madai: Character = {
  entry: ['male', 'shu', 4, ['mashu', 'qianxi']],
  intro:
    '扶风茂陵人，马超的堂弟，随其归附刘备，马超临终以门户相托。屡从诸葛亮南征北伐；诸葛亮死后，他依计跟在魏延身边，出其不意将其斩杀。官至平北将军。',
  skills: {
    qianxi: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      content: [
        ({ player }) => {
          player.draw()
          player.chooseToDiscard('he', true).orEnd()
        },
        ({ event, player, result }) => {
          event.$color = get.color(result.cards[0])
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1),
            forced: true,
            skill: false,
            prompt: `潜袭：令一名角色本回合不能使用或打出${get.translation(event.$color)}的牌`,
            ai: (target, player) => -get.attitude(player, target),
          })
        },
        ({ event, player, target }) => {
          player.line(target, 'green')
          target.storage.qianxi2 = event.$color
          target.syncStorage('qianxi2')
          target.addSkill('qianxi2')
        },
      ],
    },
    qianxi2: {
      audio: false,
      trigger: { global: 'phaseAfter' },
      forced: true,
      // This only ends the effect. The seat does not use a skill.
      popup: false,
      vanish: true,
      onremove: true,
      mark: true,
      intro: { content: '不能使用或打出$的牌' },
      mod: { cardEnabled: forbidColour, cardRespondable: forbidColour, cardSavable: forbidColour },
      content: [({ player }) => player.removeSkill('qianxi2')],
    },
  },
  texts: {
    madai: '马岱',
    qianxi: '潜袭',
    qianxi_info: '准备阶段，你可以摸一张牌并弃置一张牌，然后令距离为1的一名其他角色本回合不能使用或打出与弃置的牌颜色相同的牌。',
    qianxi2: '潜袭',
    qianxi2_bg: '袭',
  },
}
