/** Skills that reveal a role, or return a player to their original side. */
const skill: Record<string, Skill> = {
  _xianshen: {
    mode: ['identity'],
    enable: 'phaseUse',
    filter: (_choice, player) => !player.identityShown,
    prompt: '亮明身份并摸一张牌（内奸摸三张）',
    content: [
      ({ player }) => {
        player.showIdentity!()
        player.draw(player.identity === 'nei' ? 3 : 1)
      },
    ],
    ai: {
      order: 10,
      result: {
        player: (player: Player) => Number(player.ai.shown === 0.95 || (player.ai.shown! >= 0.4 && player.countCards('h') < player.hp)),
      },
    },
  },
  _panbian: {
    mode: ['identity'],
    enable: 'phaseUse',
    filter: (_choice, player) => player.storage._zhaoxiang && !player.spy,
    filterCard: true,
    selectCard: 2,
    position: 'he',
    prompt: '弃置两张牌，恢复原来的身份',
    check: (card) => 6 - get.value(card),
    content: [
      ({ player }) => {
        player.returnToSide()
        game.checkResult!()
      },
    ],
    ai: { order: 10, result: { player: (player: Player) => (player.identity === 'zhong' ? -1 : 1) * get.situation!() } },
  },
  strategy_zhaxiang: {
    trigger: { player: ['useCardBefore', 'useSkillBefore'] },
    forced: true,
    popup: false,
    filter: (use, player) => player.spy && use.targets?.length === 1 && use.targets[0] !== player && use.getRand() < 1 / 3,
    content: [
      ({ player, trigger }) => {
        trigger.cancel()
        player.discard(player.getCards('he'))
        player.returnToSide()
        player.popup('暴露')
        game.log(player, '暴露了真实身份')
      },
      () => game.checkResult!(),
    ],
  },
}

export default { skill, translate: { _xianshen: '现身', _panbian: '叛变', strategy_zhaxiang: '暴露' } }
