export const huanghao: Character = {
  entry: ['male', 'shu', 3, ['qinqing', 'huisheng']],
  intro:
    '蜀汉的宦官，善于谄媚，深得刘禅宠信。董允死后逐渐专权，排挤姜维，又迷信鬼巫，压下魏军来犯的警报。蜀亡后邓艾想杀他，他以重金贿赂左右而得免。',
  skills: {
    qinqing: {
      mode: ['identity', 'versus'],
      available: (mode) => mode !== 'versus' || _status.mode === 'four',
      trigger: { player: 'phaseEnd' },
      direct: true,
      $findSeatsNearLord: (player: Player) => {
        const lord = get.zhu(player)
        return lord?.isZhu ? game.filterPlayer((seat) => seat !== player && seat !== lord && get.distance(seat, lord, 'attack') <= 1) : []
      },
      filter: (_event, player) => lib.skill.qinqing.$findSeatsNearLord(player).length > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            among: lib.skill.qinqing.$findSeatsNearLord(player),
            count: [1, Infinity],
            ai: (target, player) => {
              const hasCards = target.countCards('he') > 0
              if (get.attitude(player, target) <= 0) return Number(hasCards)
              return Number(!hasCards || target.countCards('h') > get.zhu(player)!.countCards('h'))
            },
          }),
        ({ player, targets }) => {
          for (const target of targets.sortBySeat(player)) {
            player.discardPlayerCard(target, 'he', true)
            target.draw()
          }
        },
        ({ player, targets }) => {
          const lord = get.zhu(player)
          const richer = lord ? targets.filter((seat) => seat.countCards('h') > lord.countCards('h')) : []
          if (richer.length) player.draw(richer.length)
        },
      ],
      ai: { threaten: 1.2 },
    },
    huisheng: {
      trigger: { player: 'damageBefore' },
      direct: true,
      filter: ({ source }, player) => source?.isIn() && player.countCards('he') > 0 && !player.storage.huisheng?.includes(source),
      content: [
        ({ player, trigger: { source } }) =>
          player
            .chooseCard('he', [1, player.countCards('he')], get.prompt2('huisheng', source))
            .set('$trusts', get.attitude(player, source) > 0)
            .set('$eager', player.hp === 1 || player.countCards('he', (card) => get.value(card) < 8) >= 2)
            .set('ai', (card) => {
              const { $trusts, $eager } = _status.event
              if ($trusts || $eager) return ($trusts ? 10 : 8) - get.value(card)
              return ui.selected.cards.length ? 0 : 7 - get.value(card)
            })
            .orEnd(),
        ({ event, player, trigger: { source }, result: { cards } }) => {
          player.logSkill('huisheng', source)
          game.delay()
          event.num = cards.length
          const mayRefuse = source.countCards('he') >= cards.length
          const caption =
            `${get.translation(player)}的【贿生】：获得其中一张牌并防止伤害` +
            (mayRefuse ? `，或取消并弃置${get.cnNumber(cards.length)}张牌` : '')
          source
            .chooseButton(!mayRefuse, [caption, cards])
            .set('$least', cards.length > 2 || get.attitude(source, player) >= 0 ? 0 : 8)
            .set('ai', ({ link }) => get.value(link) - _status.event.$least)
        },
        ({ player, trigger, num, result }) => {
          const { source } = trigger
          if (!result.bool) return source.chooseToDiscard('he', num, true)
          player.give(result.links, source)
          trigger.cancel()
          ;(player.storage.huisheng ??= []).push(source)
        },
      ],
    },
  },
  texts: {
    huanghao: '黄皓',
    qinqing: '寝情',
    qinqing_info:
      '结束阶段，你可以选择任意名攻击范围内含有主公的其他角色，依次弃置其一张牌并令其摸一张牌；然后你摸X张牌（X为其中手牌比主公多的角色数）。',
    huisheng: '贿生',
    huisheng_info:
      '当你受到伤害时，你可以令伤害来源观看你的任意张牌，其选择一项：获得其中一张并防止此伤害，然后你不能再对其发动此技能；或弃置等量的牌。',
  },
}
