export const hs_malorne: Character = {
  entry: ['male', 'wu', 3, ['enze', 'chongsheng']],
  intro: '通体雪白的巨鹿，荒野的半神。他为守护众生而倒下，又总在月光下归来。',
  skills: {
    enze: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target.countCards('h') !== player.countCards('h'),
      content: [
        ({ player, target }) => {
          const lead = player.countCards('h') - target.countCards('h')
          const isRevised = get.is.altered('enze')
          if (lead > 0) target.draw(Math.min(lead, isRevised ? 2 : 3))
          else if (lead < 0) target.chooseToDiscard(true, isRevised ? Math.min(-lead, 2) : -lead)
        },
      ],
      ai: {
        threaten: 1.8,
        expose: 0.2,
        result: { player: (player, target) => (player.countCards('h') - target.countCards('h')) * get.attitude(player, target) },
        order: () => {
          const { player } = _status.event
          const getWorth = (seat: Player) => (player.countCards('h') - seat.countCards('h')) * get.attitude(player, seat)
          const [best] = game.filterPlayer((seat) => getWorth(seat) > 0).sort((a, b) => getWorth(b) - getWorth(a))
          return best && get.attitude(player, best) < 0 ? 0.5 : 10
        },
      },
    },
    chongsheng: {
      unique: true,
      mark: true,
      marktext: '生',
      intro: { content: 'time' },
      init: (player) => void (player.storage.chongsheng = 2),
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => type === 'dying' && dying === player && player.storage.chongsheng > 0,
      content: [
        ({ player }) => {
          const left = player.storage.chongsheng--
          player.hp = Math.min(left, player.maxHp)
          player.update()
          player.discard(player.getCards('hej'))
          player.draw(left)
          player.link(false)
          player.turnOver(false)
          player.markSkill('chongsheng', true)
          if (left === 1) player.unmarkSkill('chongsheng')
        },
      ],
      ai: {
        order: 1,
        save: true,
        skillTagFilter: (player) => player.storage.chongsheng > 0 && player.hp <= 0,
        result: { player: 10 },
        threaten: (_player, target) => (target.storage.chongsheng > 0 ? 0.6 : 1),
      },
    },
  },
  texts: {
    hs_malorne: '玛洛恩',
    enze: '恩泽',
    enze_info: '出牌阶段限一次，你可以令一名角色将手牌摸至或弃至与你相同（至多摸三张）。',
    enze_info_alter: '出牌阶段限一次，你可以令一名角色将手牌摸至或弃至与你相同（至多摸或弃两张）。',
    chongsheng: '重生',
    chongsheng_info:
      '每局限两次，当你处于濒死状态时，你可以将体力值调整至X，弃置区域里的所有牌，摸X张牌并复原武将牌（X首次为2，第二次为1）。',
  },
}
