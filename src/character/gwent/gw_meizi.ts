export const gw_meizi: Character = {
  entry: ['female', 'wei', 3, ['gwjieyin']],
  skills: {
    gwjieyin: {
      enable: 'phaseUse',
      group: 'gwjieyin_reset',
      init: (player) => void (player.storage.gwjieyin = []),
      filter: (_event, player) => lib.card.gw_wenyi && player.storage.gwjieyin.length < 3,
      chooseButton: {
        dialog: () => ['结印', [['gw_wenyi', 'gw_yanziyaoshui', 'gw_kunenfayin'].map((name) => ['', '', name]), 'vcard']],
        filter: ({ link }, player) => !player.storage.gwjieyin.includes(link[2]),
        check: ({ link: [, , name] }) => {
          const { player } = _status.event
          if (name === 'gw_kunenfayin') return 1
          if (name === 'gw_wenyi')
            return game
              .filterPlayer((seat) => seat.isMinHp())
              .reduce((sum, seat) => sum - Math.sign(get.attitude(player, seat)) * (seat.countCards('h') ? 1 : 2), 0) > 0
              ? 2
              : 0
          if (game.hasPlayer((seat) => get.attitude(player, seat) > 1 && seat.isMinHandcard())) return 3
          return (game.roundNumber - player.storage.gwjieyin_round) % 2 === 0 ? 0 : 0.5
        },
        backup: ([[, , name]]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name },
          popname: true,
          onuse: ({ card }, player) => {
            player.logSkill('gwjieyin')
            player.storage.gwjieyin.add(card.name)
          },
        }),
        prompt: ([[, , name]]) => `选择${get.translation(name)}的目标`,
      },
      subSkill: {
        reset: {
          trigger: { player: 'phaseBegin' },
          silent: true,
          content: [
            ({ player: { storage } }) => {
              const passed = game.roundNumber - (storage.gwjieyin_round ??= game.roundNumber)
              if (passed && passed % 2 === 0) Object.assign(storage, { gwjieyin: [], gwjieyin_round: game.roundNumber })
            },
          ],
        },
      },
      ai: { order: 6, result: { player: 1 } },
    },
  },
  texts: {
    gw_meizi: '梅兹',
    gwjieyin: '结印',
    gwjieyin_info: '出牌阶段，你可以视为使用【瘟疫】、【燕子药水】或【昆恩法印】，每种限一次；每过两轮，于你的准备阶段重置。',
  },
}
