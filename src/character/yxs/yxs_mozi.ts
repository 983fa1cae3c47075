export const yxs_mozi: Character = {
  entry: ['male', 'qun', 3, ['jieyong', 'feigong', 'jianai']],
  intro:
    '名翟，战国初年的思想家，墨家的创始人。主张兼爱、非攻、尚贤、节用，门徒纪律严明，其学与儒家并称显学。他又精于器械与守城之术，曾奔走十日十夜赶到郢都，与公输般演练攻守，使楚王打消了伐宋的念头。',
  skills: {
    jieyong: {
      trigger: { player: 'useCardAfter' },
      direct: true,
      filter: ({ card }, player) =>
        get.itemtype(card) === 'card' &&
        get.position(card as Card) === 'd' &&
        !player.hasSkill('jieyong2') &&
        player.hasCard({ color: 'black' }, 'he'),
      content: [
        ({ player, trigger: { card } }) =>
          player
            .chooseToDiscard('he', { color: 'black' }, `是否弃置一张黑色牌并收回${get.translation(card)}？`)
            .set('prompt2', '节用：每回合限一次')
            .set('logSkill', 'jieyong')
            .set('$prize', get.value(card))
            .set('ai', (card) => _status.event.$prize - get.value(card))
            .orEnd(),
        ({ player, trigger }) => {
          if ((trigger.card as Card).isInPile()) player.gain(trigger.card, 'gain2')
          player.addTempSkill('jieyong2', ['phaseAfter', 'phaseBegin'])
        },
      ],
      ai: { threaten: 1.3 },
    },
    jieyong2: {},
    feigong: {
      trigger: { global: 'useCard' },
      direct: true,
      priority: 15,
      filter: ({ card, player: user, targets, finished }, player) =>
        card.name === 'sha' && !finished && user !== player && !targets.includes(player) && player.countCards('h', 'sha') > 0,
      content: [
        ({ player, trigger: { card, player: user, targets } }) => {
          const aim = targets.length ? `对${get.translation(targets)}` : ''
          player
            .chooseToDiscard({ name: 'sha' }, get.prompt('feigong'))
            .set('prompt2', `弃置一张杀令${get.translation(user)}${aim}的${get.translation(card)}失效`)
            .set('logSkill', ['feigong', user])
            .set('autodelay', true)
            .set('$willing', targets.reduce((sum, seat) => sum + get.effect(seat, card, user, player), 0) < 0)
            .set('ai', (card) => _status.event.$willing && 9 - get.value(card))
            .orEnd()
        },
        ({ trigger }) => trigger.cancel(),
      ],
      ai: { threaten: 1.2, expose: 0.2 },
    },
    jianai: {
      trigger: { player: 'recoverEnd' },
      check: (event, player) => {
        const cause = event.getParent()
        if (cause.name === 'taoyuan' && cause.player === player) return false
        const getNeed = (seat: Player): number => Number(seat.isDamaged()) + (seat.hp === 1 && seat.maxHp > 2 ? 0.5 : 0)
        return game.countPlayer((seat) => seat !== player && getNeed(seat) * Math.sign(get.attitude(player, seat))) > 0
      },
      content: [
        ({ player }) => {
          for (const seat of game.players) if (seat !== player) seat.recover()
        },
      ],
      ai: { expose: 0.1 },
    },
  },
  texts: {
    yxs_mozi: '墨子',
    jieyong: '节用',
    jieyong_info: '每回合限一次，当你使用的牌进入弃牌堆后，你可以弃置一张黑色牌并收回之。',
    jieyong2: '节用',
    feigong: '非攻',
    feigong_info: '当其他角色使用【杀】时，若你不是目标，你可以弃置一张【杀】，令其失效。',
    jianai: '兼爱',
    jianai_info: '当你回复体力后，你可以令所有其他角色各回复1点体力。',
  },
}
