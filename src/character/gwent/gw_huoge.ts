import { drunkSkill, wineCard } from '../../card/wine.ts'

export const gw_huoge: Character = {
  entry: ['male', 'qun', 3, ['gwjinli']],
  intro: '玛哈坎的矮人长老，脾气和山里的铁一样硬，最看重的是祖宗的规矩与麦酒。',
  skills: {
    gwjinli: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: (_card, _player, target) => !target.hasSkill('gwjinli_jiu'),
      check: (card) => 8 - get.value(card),
      content: [({ target }) => target.addSkill('gwjinli_jiu')],
      subSkill: {
        jiu: {
          mark: 'image',
          intro: { content: '结束阶段，随机获得一个正面效果；&个回合后将先祖麦酒收入手牌' },
          onremove: true,
          init: (player) => {
            player.storage.gwjinli_jiu = 2
            player.syncStorage('gwjinli_jiu')
          },
          trigger: { player: 'phaseEnd' },
          forced: true,
          content: [
            ({ player }) => player.getBuff(),
            ({ player }) => {
              if (!player.countDown('gwjinli_jiu')) player.gainNew('gw_xianzumaijiu')
            },
          ],
        },
      },
      ai: { order: 2, threaten: 1.5, result: { target: (_player, target) => 1 / (1 + target.hp) / Math.sqrt(1 + target.countCards('h')) } },
    },
    gw_xianzumaijiu: {
      ...drunkSkill,
      trigger: { source: 'damageEnd' },
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ player }) => {
          game.asyncDraw(player.getFriends(true).sortBySeat(player))
          player.removeSkill('gw_xianzumaijiu')
        },
      ],
    },
  },
  cards: {
    gw_xianzumaijiu: {
      ...wineCard,
      type: 'special',
      fullborder: 'gold',
      derivation: 'gw_huoge',
      vanish: true,
      ai: {
        ...wineCard.ai,
        basic: {
          useful: (_card, index) => (_status.event.player.hp > 1 ? [5, 1] : [7.3, 4])[Math.min(index, 1)],
          value: (_card, player, index) => (player.hp > 1 ? [5, 1] : [7.3, 4])[Math.min(index, 1)],
        },
        result: { target: (player, target) => lib.card.gw_xianzumaijiu.$getWineValue(player, target, (seat: Player) => !seat.hujia) },
      },
    },
    /** This skill only provides the picture of a mark. */
    gwjinli_jiu: { fullimage: true, image: 'card/gw_xianzumaijiu', gainnable: false },
  },
  texts: {
    gw_huoge: '霍格',
    gwjinli: '金醴',
    gwjinli_info:
      '出牌阶段限一次，你可以弃置一张手牌，令一名角色在其接下来的两个结束阶段各获得一个随机正面效果，然后获得一张【先祖麦酒】。',
    gwjinli_jiu: '先祖麦酒',
    gw_xianzumaijiu: '先祖麦酒',
    gw_xianzumaijiu_info:
      '出牌阶段限一次，对自己使用，本回合的下一张【杀】若由你造成伤害，你与所有友方角色各摸一张牌；濒死时，对自己使用，回复1点体力',
  },
}
