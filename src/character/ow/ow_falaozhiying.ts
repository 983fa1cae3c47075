export const ow_falaozhiying: Character = {
  entry: ['female', 'shu', 3, ['feidan', 'huoyu', 'feiying']],
  intro:
    '出身军人世家的安保队长，自幼仰望着母亲那一代英雄长大。她身披带翼的飞行战甲，盘旋在敌人够不着的高空，把责任看得重于一切，火箭齐射之时犹如天降火雨。',
  skills: {
    feidan: {
      mod: { targetInRange: (card, player, target) => (card.name === 'sha' ? get.distance(player, target) > 1 : undefined) },
      trigger: { source: 'damageAfter' },
      direct: true,
      filter: ({ card }, player) => card?.name === 'sha' && player.countCards('h') > 0,
      content: [
        ({ event, player, trigger: { player: victim } }) => {
          const seats = (event.targets = game.filterPlayer((seat) => seat !== victim && get.distance(victim, seat) <= 1).sortBySeat(player))
          if (!seats.length) return event.finish()
          player.askDiscard({ target: seats, worth: seats.reduce((sum, seat) => sum + get.damageEffect(seat, player, player), 0) > 0 && 7 })
        },
        // Damages all targets in one step, because the skill ends if its owner dies.
        ({ player, targets }) => targets.forEach((seat) => seat.damage(player, 'nocard')),
      ],
    },
    huoyu: {
      unique: true,
      limited: true,
      animationColor: 'fire',
      line: 'fire',
      enable: 'phaseUse',
      filter: (_event, player) => !!lib.card.chiyuxi && !player.storage.huoyu && player.countCards('he', { color: 'red' }) >= 2,
      position: 'he',
      filterCard: { color: 'red' },
      selectCard: 2,
      filterTarget: (_card, player, target) => player.canUse('chiyuxi', target),
      selectTarget: -1,
      multitarget: true,
      multiline: true,
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, targets }) => {
          player.awakenSkill('huoyu')
          targets.sortBySeat(player)
          player.useCard({ name: 'chiyuxi' }, targets.slice()).animate = false
        },
        ({ player, targets }) => void (player.useCard({ name: 'chiyuxi' }, targets.slice()).animate = false),
      ],
      ai: {
        order: 5,
        result: { target: (player, target) => (player.hasUnknown() ? 0 : get.effect(target, { name: 'chiyuxi' }, player, target)) },
      },
    },
  },
  texts: {
    ow_falaozhiying: '法老之鹰',
    feidan: '飞弹',
    feidan_info:
      '你的【杀】只能对距离大于1的角色使用，且不受攻击范围限制。当你使用【杀】造成伤害后，你可以弃置一张手牌，对受伤角色距离1以内的其余角色各造成1点伤害。',
    huoyu: '火雨',
    huoyu_info: '限定技，出牌阶段，你可以弃置两张红色牌，视为连续使用两张【炽羽袭】。',
  },
}
