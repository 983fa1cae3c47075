export const diy_feishi: Character = {
  entry: ['male', 'shu', 3, ['shuaiyan', 'moshou']],
  intro:
    '字公举，犍为南安人，初仕刘璋，后归刘备。曾奉命拜关羽为前将军，一席话说得不愿与黄忠同列的关羽受印。因上疏谏阻刘备称帝而遭贬，一生以率意直言著称。',
  skills: {
    shuaiyan: {
      trigger: { global: 'recoverAfter' },
      logTarget: 'player',
      filter: (event, player) => event.player !== player && _status.currentPhase !== player,
      content: [
        ({ player, trigger: { player: healed } }) => {
          const name = get.translation(player)
          const attitude = get.attitude(healed, player)
          const hasPlenty = !healed.countCards('e') && healed.countCards('h') > 2
          const refuses = healed.countCards('he') ? attitude < 0 && hasPlenty : attitude <= 0
          healed.chooseControlList('率言', [`令${name}摸一张牌`, `令${name}弃置你一张牌`], true).set('choice', refuses ? 1 : 0)
        },
        ({ player, trigger, result }) => {
          if (result.index === 0) player.draw()
          else if (trigger.player.countCards('he')) player.discardPlayerCard(trigger.player, 'he', true)
        },
      ],
      ai: { threaten: 1.2 },
    },
    moshou: { mod: { targetEnabled: ({ name }) => (name === 'bingliang' || name === 'lebu' ? false : undefined) } },
  },
  texts: {
    diy_feishi: '费诗',
    shuaiyan: '率言',
    shuaiyan_info: '当其他角色于你的回合外回复体力后，你可以令其选择一项：令你摸一张牌，或令你弃置其一张牌。',
    moshou: '墨守',
    moshou_info: '锁定技，你不能成为【兵粮寸断】和【乐不思蜀】的目标。',
  },
}
