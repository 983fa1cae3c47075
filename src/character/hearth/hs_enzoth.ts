export const hs_enzoth: Character = {
  entry: ['male', 'qun', 4, ['mengye']],
  skills: {
    mengye: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, _player, target) => target.countCards('h') > 0,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (target.hasSkillTag('nodu')) return 1.5 * attitude
              return target.hasCard(({ name }) => name !== 'du') ? -attitude : -attitude / 5
            },
          }),
        ({ target }) => {
          const card = target.getCards('h', ({ name }) => name !== 'du').randomGet()
          if (card) target.transformCard(card, 'du')
          target.changeHujia()
          game.log(target, '将一张手牌转化为', { name: 'du' })
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    hs_enzoth: '恩佐斯',
    mengye: '梦魇',
    mengye_info: '结束阶段，你可以令一名有手牌的角色将一张随机手牌转化为【毒】，然后其获得1点护甲。',
  },
}
