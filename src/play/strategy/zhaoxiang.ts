/** Lets players bribe a dying seat with a card, so that it changes sides. */
const skill: Record<string, Skill> = {
  _zhaoxiang: {
    mode: ['identity'],
    enable: 'chooseToUse',
    /** Returns the new role of a seat that `player` recruits. */
    $getRecruitRole: ({ identity }: Player): string => (identity === 'zhu' || identity === 'mingzhong' ? 'zhong' : identity),
    $canRecruit: (player: Player, dying?: Player): boolean => {
      if (!dying || !player.countCards('h') || player.spy || player.identity === 'nei' || dying.identity === 'zhu') return false
      if (dying.storage._zhaoxiang || dying.storage.zhaoxiang2?.includes(player)) return false
      const { $getRecruitRole: sideOf } = lib.skill._zhaoxiang
      return !!player.identityShown && !!dying.identityShown && sideOf(player) !== sideOf(dying)
    },
    filter: ({ type, dying }, player) => type === 'dying' && lib.skill._zhaoxiang.$canRecruit(player, dying),
    filterCard: true,
    discard: false,
    prepare: 'throw',
    prompt: '出价一张手牌，招降濒死的角色',
    check: (card) => Math.max(1, get.value(card)),
    intro: { content: (role: string) => '已被招降，原来身份为' + get.translation(role + '2') },
    marktext: '降',
    content: [
      ({ event, player, cards: [offer] }) => {
        const dying = (event.target = event.getParent('chooseToUse').dying as Player)
        game.log(player, '的出价为', offer)
        const answer = Math.random() < get.value(offer, dying) / 15 ? 0 : Math.random() < 0.4 ? 1 : 2
        dying
          .chooseControl(['zhaoxiang_touxiang', 'zhaoxiang_zhaxiang', 'refuse'], answer)
          .set('prompt', `${get.translation(player)}以${get.translation(offer)}招降你`)
      },
      ({ event, result }) => {
        event.$answer = result.control
        game.delay(2)
      },
      ({ event, player, target, cards }) => {
        if (event.$answer === 'refuse') {
          target.popup('拒绝')
          game.log(target, '拒绝投降')
          target.storage.zhaoxiang2 = [...(target.storage.zhaoxiang2 ?? []), player]
          target.addSkill('zhaoxiang2')
          target.draw()
          return player.gain(cards, 'gain2')
        }
        const { $getRecruitRole: sideOf } = lib.skill._zhaoxiang
        const former = (target.storage._zhaoxiang = sideOf(target))
        target.popup('同意')
        game.log(target, '投降')
        target.markSkill('_zhaoxiang')
        target.gain(cards, 'gain2')
        target.changeSide(sideOf(player))
        target.recover(1 - target.hp)
        const deserted = target.identity === 'zhong' ? 'fan' : 'zhong'
        game.asyncDraw(game.filterPlayer((seat) => seat.identityShown && sideOf(seat) === deserted))
        if (event.$answer !== 'zhaoxiang_zhaxiang') return
        target.addSkill('strategy_zhaxiang')
        target.spy = former
        target.ai.shown = 0.1
      },
      () => game.checkResult!(),
    ],
    ai: {
      save: true,
      skillTagFilter: (player) => lib.skill._zhaoxiang.$canRecruit(player, _status.dying[0]),
      order: 10,
      result: { player: () => _status.event.getRand() - 0.4 },
    },
  },
  /** Prevents players from repeating a refused offer in the same turn. */
  zhaoxiang2: {
    trigger: { global: 'phaseAfter' },
    silent: true,
    onremove: true,
    content: [({ player }) => player.removeSkill('zhaoxiang2')],
  },
}

export default { skill, translate: { _zhaoxiang: '招降', zhaoxiang_touxiang: '投降', zhaoxiang_zhaxiang: '诈降' } }
