export const zhangsong: Character = {
  entry: ['male', 'shu', 3, ['qiangzhi', 'xiantu']],
  intro:
    '字子乔，蜀郡人，刘璋的别驾，其貌不扬而过目成诵。出使时受曹操冷遇，转而向刘备献上西川地图，愿为内应。后被兄长张肃告发，为刘璋所杀。',
  skills: {
    qiangzhi: {
      audio: 2,
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      filter: ({ finished }) => !finished,
      intro: { content: '$牌' },
      content: [
        ({ player }) => player.askTarget({ ai: () => Math.random() }),
        ({ player, target }) => {
          const card = target.getCards('h').randomGet()
          player.showCards(card)
          player.storage.qiangzhi = get.type2(card)
          player.markSkill('qiangzhi', true)
        },
      ],
      group: ['qiangzhi2', 'qiangzhi3'],
    },
    qiangzhi2: {
      trigger: { player: 'useCard' },
      frequent: true,
      filter: ({ card }, player) => get.type2(card) === player.storage.qiangzhi,
      content: [({ player }) => player.draw()],
      ai: { threaten: 1.4 },
    },
    qiangzhi3: {
      trigger: { player: 'phaseUseEnd' },
      silent: true,
      content: [
        ({ player }) => {
          delete player.storage.qiangzhi
          player.unmarkSkill('qiangzhi')
        },
      ],
    },
    xiantu: {
      audio: 2,
      unique: true,
      forceunique: true,
      trigger: { global: 'phaseUseBegin' },
      logTarget: 'player',
      filter: ({ player: acting, finished }, player) => !finished && acting !== player && acting.isIn(),
      check: ({ player: acting }: GameEvent, player) => {
        if (get.attitude(player, acting) < 5 || player.maxHp - player.hp >= 2) return false
        if (player.hp === 1 || (player.hp === 2 && player.countCards('h') < 2)) return false
        return acting.countCards('h') < acting.hp
      },
      content: [
        ({ player }) => player.draw(2),
        ({ player, trigger }) =>
          player.chooseCard(2, 'he', true, `交给${get.translation(trigger.player)}两张牌`).set('ai', (card) => {
            if (ui.selected.cards[0]?.name === card.name) return -1
            return get.tag(card, 'damage') || get.type(card) === 'equip' ? 1 : 0
          }),
        ({ player, trigger: { player: acting }, result }) => {
          player.give(result.cards, acting)
          acting.storage.xiantu = player
          acting.addSkill('xiantu2')
        },
      ],
      ai: { threaten: 1.1, expose: 0.3 },
    },
    xiantu2: {
      audio: false,
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      vanish: true,
      onremove: ['xiantu'],
      content: [
        ({ player }) => {
          player.storage.xiantu?.loseHp()
          player.removeSkill('xiantu2')
        },
      ],
      group: 'xiantu3',
    },
    xiantu3: { audio: false, trigger: { source: 'dieAfter' }, forced: true, content: [({ player }) => player.removeSkill('xiantu2')] },
  },
  texts: {
    zhangsong: '张松',
    qiangzhi: '强识',
    qiangzhi_info: '出牌阶段开始时，你可以随机展示一名其他角色的一张手牌；此阶段内，每当你使用与之类别相同的牌时，你可以摸一张牌。',
    qiangzhi2: '强识',
    xiantu: '献图',
    xiantu_info: '其他角色的出牌阶段开始时，你可以摸两张牌，然后交给其两张牌；此阶段结束时，若其未于此阶段内杀死过角色，你失去1点体力。',
    xiantu2: '献图',
    xiantu3: '献图',
  },
}
