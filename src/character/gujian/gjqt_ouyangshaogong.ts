export const gjqt_ouyangshaogong: Character = {
  entry: ['male', 'shu', 3, ['yunyin', 'shishui', 'duhun']],
  intro:
    '青玉坛的丹芷长老，精于医道，雅擅琴音，望之如春风。他是上古仙人太子长琴残存的半魂，靠一世世渡魂苟延，千年的孤独早已把温柔熬成了执念。',
  skills: {
    yunyin: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: ['yunyin_count', 'yunyin_set'],
      onremove: true,
      $isUnusedSuit: (card: Card, player: Player): boolean => !player.storage.yunyin?.includes(get.suit(card)),
      /** Returns the card that the AI wants to use. */
      $chooseCardName: (player: Player): string => {
        const [feast, raid] = ['taoyuan', 'nanman'].map((name) =>
          game.players.reduce((sum, seat) => sum + Math.sign(get.effect(seat, { name }, player, player)), 0),
        )
        if (Math.max(feast, raid) > 1) return feast > raid ? 'taoyuan' : 'nanman'
        if (player.countCards('h') < player.hp && player.hp >= 2) return 'wuzhong'
        return player.isDamaged() && player.hp < 3 ? 'tao' : 'zengbin'
      },
      filter: (_event, player) => player.getCards('h').some((card) => lib.skill.yunyin.$isUnusedSuit(card, player)),
      content: [
        ({ player }) => player.askDiscard({ filterCard: lib.skill.yunyin.$isUnusedSuit, worth: 9 }),
        ({ player }) => {
          const names = lib.inpile.filter(
            (name) => ['basic', 'trick'].includes(lib.card[name].type!) && lib.filter.cardEnabled({ name }, player),
          )
          player
            .chooseVCardButton(names, '云音')
            .set('$wish', lib.skill.yunyin.$chooseCardName(player))
            .set('ai', ({ link }) => (link[2] === _status.event.$wish ? 1 : 0))
            .orEnd()
        },
        ({ player, result }) => player.chooseUseTarget({ name: result.links[0][2] }),
      ],
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ card }, player) => _status.currentPhase === player && get.suit(card),
          content: [({ player, trigger }) => (player.storage.yunyin ??= []).add(get.suit(trigger.card))],
        },
        set: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.yunyin] },
      },
      ai: { threaten: 1.5 },
    },
    shishui: {
      trigger: { player: 'useCardToBegin' },
      forced: true,
      filter: ({ card, target }) => target && get.color(card) === 'red',
      content: [
        ({ trigger: { card, target, targets } }) => {
          for (const seat of lib.card[card.name].multitarget ? targets : [target]) seat.loseHp()
        },
      ],
      ai: { halfneg: true, effect: { player: (card) => (get.color(card) === 'red' ? [1, 0, 1, -2] : undefined) } },
    },
    duhun: {
      alter: true,
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => type === 'dying' && dying === player && player.maxHp > 1 && player.countCards('h') > 0,
      filterTarget: (_card, player, target) =>
        target !== player && target.countCards('h') > 0 && target.hp > 0 && target.hp <= player.maxHp,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ event, player, target, result }) => {
          if (!result.bool) {
            player.die()
            return event.finish()
          }
          event.num = target.hp - player.hp
          player.loseMaxHp()
        },
        ({ event, player, target, num }) => {
          player.changeHp(num)
          if (get.is.altered('duhun')) event.finish()
          else target.changeHp(-num)
        },
        ({ event, player, target }) => {
          event.source = player
          target.dying(event)
        },
      ],
      ai: {
        order: 1,
        threaten: 2,
        save: true,
        skillTagFilter: (player) => player.maxHp > 1 && player.hp <= 0 && player.countCards('h') > 0,
        result: { target: -1, player: 1 },
      },
    },
  },
  texts: {
    gjqt_ouyangshaogong: '欧阳少恭',
    yunyin: '云音',
    yunyin_info: '结束阶段，你可以弃置一张与你本回合使用过的牌花色均不同的手牌，视为使用一张基本牌或普通锦囊牌。',
    shishui: '逝水',
    shishui_info: '锁定技，当你使用红色牌指定目标后，目标角色失去1点体力。',
    duhun: '渡魂',
    duhun_info:
      '濒死时，若你的体力上限大于1，你可以与一名体力值不大于你体力上限的角色拼点：若你赢，你减1点体力上限并与其交换体力值；若你没赢，你立即死亡。',
    duhun_info_alter:
      '濒死时，若你的体力上限大于1，你可以与一名体力值不大于你体力上限的角色拼点：若你赢，你减1点体力上限并将体力值变为与其相同；若你没赢，你立即死亡。',
  },
}
