export const chenqun: Character = {
  entry: ['male', 'wei', 3, ['pindi', 'faen']],
  intro:
    '字长文，颍川许昌人，出身名门，历仕曹操、曹丕、曹叡三代。创立九品中正制，以品第选拔官员，又主持制定《魏律》。曹丕临终时受诏辅政，官至司空。',
  skills: {
    pindi: {
      enable: 'phaseUse',
      position: 'he',
      filterCard: (card, player) => !player.storage.pindi_type?.includes(get.type2(card)),
      filterTarget: (_card, player, target) => target !== player && !player.storage.pindi_target?.includes(target),
      check: (card) => 6 + get.skillCount('pindi', _status.event.player) - get.value(card),
      content: [
        ({ event, player, target, cards }) => {
          ;(player.storage.pindi_target ??= []).push(target)
          ;(player.storage.pindi_type ??= []).push(get.type2(cards[0]))
          event.num = get.skillCount('pindi', player)
          const [name, count] = [get.translation(target), get.cnNumber(event.num)]
          player
            .chooseControlList([`令${name}摸${count}张牌`, `令${name}弃置${count}张牌`])
            .set('choice', get.attitude(player, target) > 0 ? 0 : 1)
        },
        ({ target, num, result }) => (result.index === 0 ? target.draw(num) : target.chooseToDiscard(num, 'he', true)),
        ({ player, target }) => {
          if (target.isDamaged()) player.link(true)
        },
      ],
      group: 'pindi_clear',
      onremove: ['pindi_target', 'pindi_type'],
      subSkill: {
        clear: {
          trigger: { player: 'phaseAfter' },
          silent: true,
          content: [
            ({ player }) => {
              delete player.storage.pindi_target
              delete player.storage.pindi_type
            },
          ],
        },
      },
      ai: { order: 8, threaten: 1.8, result: { player: 1 } },
    },
    faen: {
      audio: 2,
      trigger: { global: ['turnOverAfter', 'linkAfter'] },
      logTarget: 'player',
      filter: ({ name, player: seat }) => (name === 'link' ? seat.isLinked() : !seat.isTurnedOver()),
      check: ({ player: seat }, player) => get.attitude(player, seat) > 0,
      content: [({ trigger }) => trigger.player.draw()],
      ai: { expose: 0.2 },
    },
    dingpin: {
      audio: 2,
      enable: 'phaseUse',
      usable: 3,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: (_card, _player, target) => target.isDamaged() && !target.tempSkills.dingpin2,
      check: (card) => 6 - get.value(card),
      content: [
        ({ target }) => target.judge((card) => (get.color(card) === 'black' ? 1 : -1)),
        ({ player, target, result }) => {
          if (!result.bool) return player.turnOver()
          if (target.isDamaged()) target.draw(target.maxHp - target.hp)
          target.addTempSkill('dingpin2')
        },
      ],
      ai: { order: 9, result: { target: (player, target) => Number(player.isTurnedOver() || target.maxHp - target.hp >= 2) } },
    },
    dingpin2: {},
  },
  texts: {
    chenqun: '陈群',
    pindi: '品第',
    pindi_info:
      '出牌阶段，你可以弃置一张牌并选择一名其他角色（每回合每种类别、每名角色各限一次），令其摸X张牌或弃置X张牌（X为你本回合发动此技能的次数）；然后若其已受伤，你横置。',
    faen: '法恩',
    faen_info: '当一名角色翻至正面或横置后，你可以令其摸一张牌。',
    dingpin: '定品',
    dingpin_info:
      '出牌阶段限三次，你可以弃置一张手牌，令一名已受伤的角色判定：若为黑色，其摸等同于其已损失体力值的牌，且本回合不能再成为此技能的目标；否则你翻面。',
  },
}
