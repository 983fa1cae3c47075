export const quancong: Character = {
  entry: ['male', 'wu', 4, ['yaoming']],
  intro:
    '字子璜，吴郡钱唐人。年轻时奉父命贩米，却全部散给落难的士人，由此远近闻名。有勇有谋，参与石亭之战，娶孙权之女孙鲁班，官至右大司马。',
  skills: {
    yaoming: {
      audio: 2,
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      direct: true,
      filter: (_event, player) => !player.hasSkill('yaoming2') && game.hasPlayer((seat) => seat.countCards('h') !== player.countCards('h')),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target.countCards('h') !== player.countCards('h'),
            ai: (target, player) => get.attitude(player, target) * Math.sign(player.countCards('h') - target.countCards('h')),
          }),
        ({ player, target }) => {
          player.addTempSkill('yaoming2')
          if (target.countCards('h') < player.countCards('h')) target.draw()
          else target.randomDiscard('h')
        },
      ],
      ai: { expose: 0.2 },
    },
    yaoming2: {},
  },
  texts: {
    quancong: '全琮',
    yaoming: '邀名',
    yaoming_info: '每回合限一次，当你造成或受到伤害后，你可以令手牌比你多的一名角色随机弃置一张手牌，或令手牌比你少的一名角色摸一张牌。',
  },
}
