export const xinxianying: Character = {
  entry: ['female', 'wei', 3, ['zhongjian', 'caishi']],
  skills: {
    zhongjian: {
      enable: 'phaseUse',
      usable: 2,
      filter: (_event, player) => {
        if (!player.countCards('h') || (get.skillCount('zhongjian', player) && !player.hasSkill('zhongjian2'))) return false
        return game.hasPlayer((seat) => seat !== player && seat.countCards('h') > seat.hp)
      },
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > target.hp,
      check: () => Math.random(),
      lose: false,
      intro: {
        content: (_value: unknown, player: Player) => '手牌上限' + player.storage.caishi,
        markcount: (_value, player) => player.storage.caishi,
      },
      content: [
        ({ player, cards }) => player.showCards(cards),
        ({ event, target, cards: [card] }) => {
          const spare = target.countCards('h') - target.hp
          if (spare <= 0) return event.finish()
          const shown = target.getCards('h').randomGets(spare)
          target.showCards(shown)
          event.$color = shown.some((each) => get.color(each) === get.color(card))
          event.$number = shown.some((each) => get.number(each) === get.number(card))
        },
        ({ event, player, target }) => {
          if (!event.$color) return event.goto(4)
          const draws = get.attitude(player, target) >= 0 || player.countCards('h') < target.countCards('h')
          player.chooseControlList(['摸一张牌', `弃置${get.translation(target)}一张牌`], true).set('choice', draws ? 0 : 1)
        },
        ({ player, target, result }) => (result.index === 0 ? player.draw() : player.discardPlayerCard(target, 'he', true)),
        ({ event, player }) => {
          if (event.$number) player.addTempSkill('zhongjian2')
          if (event.$number || event.$color) return
          if (player.hasSkill('caishi')) lib.skill.caishi.$changeHandLimit(player, -1)
          else {
            if (player.hasSkill('zhongjian3')) player.storage.zhongjian3--
            player.addSkill('zhongjian3')
            player.markSkill('zhongjian3', true)
          }
          player.popup('杯具')
        },
      ],
      ai: {
        order: 8,
        result: { player: (player, target) => (target.countCards('h') - target.hp) * (get.attitude(player, target) < 0 ? 1.5 : 1) },
      },
    },
    zhongjian2: {},
    zhongjian3: {
      init: (player) => void (player.storage.zhongjian3 = -1),
      onremove: true,
      mark: true,
      intro: { content: '手牌上限#' },
      mod: { maxHandcard: (player, limit) => limit + player.storage.zhongjian3 },
    },
    caishi: {
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      locked: false,
      init: (player) => void (player.storage.caishi = 0),
      onremove: (player) => {
        player.unmarkSkill('zhongjian')
        delete player.storage.caishi
      },
      intro: { content: (value: number) => (value ? `手牌上限${value > 0 ? '+' : ''}${value}` : '手牌上限无变化') },
      mod: { maxHandcard: (player, limit) => limit + (player.storage.caishi ?? 0) },
      /** 忠鉴 and 才识 change the same hand limit. The mark of 才识 shows an increase, the mark of 忠鉴 a decrease. */
      $changeHandLimit: (player: Player, change: number) => {
        const value: number = (player.storage.caishi += change)
        player.syncStorage('caishi')
        player.updateMarks('caishi')
        if (value > 0) player.markSkill('caishi')
        else player.unmarkSkill('caishi')
        if (value < 0) player.markSkill('zhongjian')
        else player.unmarkSkill('zhongjian')
      },
      content: [
        ({ player }) => {
          const more = '手牌上限+1，然后本回合你的牌不能对其他角色使用'
          if (player.isDamaged())
            return player
              .chooseControlList(get.prompt('caishi'), [more, '回复1点体力，然后本回合你的牌不能对自己使用'])
              .set('choice', 1)
              .orEnd()
          player
            .chooseBool(get.prompt('caishi'))
            .set('prompt2', more)
            .set('choice', player.skipList.includes('phaseUse') || !player.needsToDiscard(1))
            .orEnd()
        },
        ({ player, result }) => {
          const heals = result.index === 1
          player.logSkill('caishi')
          player.addTempSkill(heals ? 'caishi3' : 'caishi2')
          if (heals) player.recover()
          else lib.skill.caishi.$changeHandLimit(player, 1)
        },
      ],
    },
    caishi2: { mod: { playerEnabled: (_card, player, target) => (target === player ? undefined : false) } },
    caishi3: { mod: { playerEnabled: (_card, player, target) => (target === player ? false : undefined) } },
  },
  texts: {
    xinxianying: '辛宪英',
    zhongjian: '忠鉴',
    zhongjian_info:
      '出牌阶段限一次，你可以展示一张手牌，再随机展示一名其他角色的X张手牌（X为其手牌数减体力值）。若其中有与你的牌颜色相同的，你摸一张牌或弃置其一张牌；有点数相同的，本回合此技能改为限两次；均没有，你的手牌上限-1。',
    zhongjian_bg: '鉴',
    zhongjian3: '忠鉴',
    zhongjian3_bg: '鉴',
    caishi: '才识',
    caishi_info:
      '摸牌阶段开始时，你可以选择一项：手牌上限+1，然后本回合你的牌不能对其他角色使用；或回复1点体力，然后本回合你的牌不能对自己使用。',
  },
}
