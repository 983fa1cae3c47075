export const ow_zhixuzhiguang: Character = {
  entry: ['female', 'qun', 3, ['guangshu']],
  intro:
    '能把光塑成实体的建筑师，施工时的手势如同古典舞蹈。她在混乱与贫穷中长大，因此深信唯有秩序才能带来幸福；护盾、哨塔与通道，都在她指尖分毫不差地成形。',
  skills: {
    guangshu: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, _player, target) => !['heart', 'diamond', 'club', 'spade'].some((suit) => target.hasSkill(`guangshu_${suit}`)),
      check: (card) => (get.suit(card) === 'spade' ? 7 : 6) - get.value(card),
      content: [({ target, cards }) => target.addSkill(`guangshu_${get.suit(cards[0])}`)],
      subSkill: {
        heart: {
          name: '光盾',
          mark: true,
          intro: { content: '下次受到伤害时回复一点体力' },
          trigger: { player: 'damageEnd' },
          forced: true,
          priority: 6,
          content: [
            ({ player }) => {
              player.removeSkill('guangshu_heart')
              player.recover()
            },
          ],
        },
        diamond: {
          name: '光流',
          mark: true,
          intro: { content: '下次造成伤害时摸两张牌' },
          trigger: { source: 'damageEnd' },
          forced: true,
          content: [
            ({ player }) => {
              player.removeSkill('guangshu_diamond')
              player.draw(2)
            },
          ],
        },
        club: {
          name: '光井',
          mark: true,
          intro: { content: '无法使用杀直到下一回合结束' },
          mod: { cardEnabled: (card) => (card.name === 'sha' ? false : undefined) },
          trigger: { player: 'phaseEnd' },
          silent: true,
          content: [({ player }) => player.removeSkill('guangshu_club')],
        },
        spade: {
          name: '光塔',
          mark: true,
          intro: { content: '下个结束阶段受到一点无来源的雷电伤害' },
          trigger: { player: 'phaseEnd' },
          forced: true,
          content: [
            ({ player }) => {
              player.removeSkill('guangshu_spade')
              player.damage('thunder', 'nosource')
            },
          ],
        },
      },
      ai: {
        expose: 0.2,
        threaten: 1.6,
        order: 5,
        result: {
          target: (player, target) => {
            const [card] = ui.selected.cards
            const suit = card && get.suit(card)
            if (suit === 'heart') return target.hp === 1 ? 1 : 0.1
            if (suit === 'diamond') return 1 + Math.sqrt(target.countCards('h'))
            if (suit === 'club') return -target.countCards('h') - Math.sqrt(target.countCards('h', 'sha'))
            return suit === 'spade' ? get.damageEffect(target, player, target, 'thunder') : 0
          },
        },
      },
    },
  },
  texts: {
    ow_zhixuzhiguang: '秩序之光',
    guangshu: '光枢',
    guangshu_info:
      '出牌阶段，你可以弃置一张牌，按花色赋予一名没有光枢效果的角色一种效果：红桃，下次受到伤害后回复1点体力；方片，下次造成伤害后摸两张牌；梅花，不能使用【杀】直到其下个结束阶段；黑桃，其下个结束阶段受到1点无来源的雷电伤害。',
  },
}
