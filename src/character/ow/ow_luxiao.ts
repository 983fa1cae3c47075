export const ow_luxiao: Character = {
  entry: ['male', 'wu', 3, ['yuedong', 'kuoyin', 'huhuan']],
  intro:
    '从贫民街区走出来的音乐人，踩着滑轮，背着音箱。他曾带领街坊赶走强占家园的财团，此后巡演世界；他的曲子时而催人疾行，时而抚平伤痛，听过的人都忍不住跟上节拍。',
  skills: {
    yuedong: {
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => !player.storage.yuedong_recover || seat.isDamaged()),
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 1 + (player.storage.yuedong_num ?? 0)],
            ai: (target, player) => {
              if (player.storage.yuedong_recover) return get.recoverEffect(target, player, player)
              const wish = get.attitude(player, target) / Math.sqrt(2 + target.countCards('h'))
              if (target !== player) return wish
              const most = 1 + (player.storage.yuedong_num ?? 0)
              const surplus = player.needsToDiscard(most)
              return !surplus ? wish * 1.1 : wish / (surplus > 1 ? 5 : most > 1 ? 3 : 4)
            },
          }),
        ({ player, targets }) => {
          const amount = 1 + (player.storage.yuedong_eff ?? 0)
          if (player.storage.yuedong_recover) for (const seat of targets.sortBySeat(player)) seat.recover(amount, player)
          else game.asyncDraw(targets, amount)
        },
      ],
      ai: { expose: 0.2, threaten: 1.6 },
    },
    kuoyin: {
      alter: true,
      enable: 'phaseUse',
      group: 'kuoyin2',
      filter: (_event, player) => {
        const { yuedong_num, yuedong_eff } = player.storage
        return player.countCards('he') > 0 && !(yuedong_num && (yuedong_eff || get.is.altered('kuoyin')))
      },
      position: 'he',
      filterCard: true,
      selectCard: () => {
        const { yuedong_num, yuedong_eff } = _status.event.player.storage
        return get.is.altered('kuoyin') || yuedong_eff ? 1 : yuedong_num ? 2 : [1, 2]
      },
      check: (card) => {
        const { player } = _status.event
        const { yuedong_recover, yuedong_num } = player.storage
        const friends = game.filterPlayer((seat) => get.attitude(player, seat) > 0)
        const beneficiaries = yuedong_recover ? friends.filter((seat) => seat.hp <= 2 && seat.maxHp > 2) : friends
        if (beneficiaries.length > 1 && !yuedong_num) return ui.selected.cards.length ? 0 : 7 - get.value(card)
        return yuedong_recover ? 0 : (friends.length > 2 ? 6 : 5) - get.value(card)
      },
      content: [
        ({ player, cards }) => {
          if (cards.length === 1) player.storage.yuedong_num = 2
          else player.storage.yuedong_eff = 1
        },
      ],
      ai: { threaten: 1.6, order: 10.1, result: { player: 1 } },
    },
    kuoyin2: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [({ player }) => Object.assign(player.storage, { yuedong_recover: false, yuedong_num: 0, yuedong_eff: 0 })],
    },
    huhuan: {
      enable: 'phaseUse',
      group: 'kuoyin2',
      filter: (_event, player) => player.countCards('he') >= 2 && !player.storage.yuedong_recover,
      position: 'he',
      filterCard: true,
      selectCard: 2,
      check: (card) => 6 - get.value(card),
      content: [({ player }) => void (player.storage.yuedong_recover = true)],
      ai: {
        order: 10.2,
        result: {
          player: (player) => {
            const weak = game.filterPlayer((seat) => get.attitude(player, seat) > 0 && seat.hp <= 2 && seat.maxHp > 2)
            return Number(weak.length + weak.filter((seat) => seat.hp === 1).length >= 3)
          },
        },
      },
    },
  },
  texts: {
    ow_luxiao: '卢西奥',
    yuedong: '乐动',
    yuedong_info: '出牌阶段结束时，你可以令一名角色摸一张牌。',
    kuoyin: '扩音',
    kuoyin_info:
      '出牌阶段各限一次，你可以弃置一张牌，令本回合【乐动】的目标数改为至多三名；或弃置两张牌，令本回合【乐动】的摸牌数或回复量+1。',
    kuoyin_info_alter: '出牌阶段限一次，你可以弃置一张牌，令本回合【乐动】的目标数改为至多三名。',
    huhuan: '互换',
    huhuan_info: '出牌阶段限一次，你可以弃置两张牌，令本回合【乐动】的效果由摸牌改为回复等量的体力。',
  },
}
