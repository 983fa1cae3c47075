export const ow_maikelei: Character = {
  entry: ['male', 'shu', 4, ['shanguang', 'tiandan', 'shenqiang']],
  intro:
    '披着旧斗篷的独臂枪手，年轻时是荒漠里的亡命徒，后来改邪归正。如今他只接自己认为正当的活计，一把左轮六发子弹，对手往往还没看清他拔枪，决斗就已经结束。',
  skills: {
    shanguang: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'diamond' }) > 0,
      position: 'he',
      filterCard: { suit: 'diamond' },
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
      check: (card) => (card.name === 'sha' && _status.event.player.countCards('h', 'sha') < 3 ? 0 : 6 - get.value(card)),
      content: [({ target }) => target.addTempSkill('shanguang2')],
      ai: {
        order: 7.9,
        result: {
          target: (player, target) => {
            const hand = target.countCards('h')
            const isPrey =
              hand >= 3 && get.attitude(player, target) < 0 && player.countCards('h', 'sha') > 0 && player.canUse('sha', target)
            return isPrey && get.effect(target, { name: 'sha' }, player, player) > 0 ? -hand - 5 : -hand
          },
        },
      },
    },
    shanguang2: {
      inherit: 'nocards',
      mark: false,
      ai: {
        effect: {
          target: (card, _player, _target, current) =>
            current < 0 && (get.tag(card, 'respondShan') || get.tag(card, 'respondSha')) ? 1.5 : undefined,
        },
      },
    },
    tiandan: {
      trigger: { player: 'phaseDrawBegin' },
      $countMissingCards: (player: Player): number => Math.min(5, player.hp) - player.countCards('h'),
      filter: (_event, player) =>
        lib.skill.tiandan.$countMissingCards(player) > 0 && !['phaseUse', 'phaseDiscard'].some((phase) => player.skipList.includes(phase)),
      check: (_event, player) => lib.skill.tiandan.$countMissingCards(player) >= 2,
      content: [
        ({ player }) => {
          player.gainNew(Array<string>(lib.skill.tiandan.$countMissingCards(player)).fill('sha'))
          player.skip('phaseUse')
          player.skip('phaseDiscard')
        },
      ],
    },
    shenqiang: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ card }, player) => card?.name === 'sha' && _status.currentPhase === player,
      content: [({ player }) => player.refundCard('sha')],
    },
  },
  texts: {
    ow_maikelei: '麦克雷',
    shanguang: '闪光',
    shanguang_info: '出牌阶段限一次，你可以弃置一张方片牌，令攻击范围内的一名其他角色本回合不能使用或打出牌。',
    tiandan: '填弹',
    tiandan_info: '摸牌阶段开始时，你可以获得若干张【杀】，将手牌补至体力值（至多五张），然后跳过本回合的出牌阶段和弃牌阶段。',
    shenqiang: '神枪',
    shenqiang_info: '锁定技，当你于回合内使用【杀】造成伤害后，本回合你可以多使用一张【杀】。',
  },
}
