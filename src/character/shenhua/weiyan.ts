export const weiyan: Character = {
  entry: ['male', 'shu', 4, ['xinkuanggu', 'qimou']],
  intro:
    '字文长，义阳人，随刘备入蜀，屡立战功，破格拔擢镇守汉中。北伐时请率精兵出子午谷直取长安，诸葛亮以为悬危而不用。性矜高，与杨仪水火不容，诸葛亮死后相争被杀。',
  skills: {
    xinkuanggu: {
      audio: 'kuanggu',
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, num }, player) => num > 0 && get.distance(player, hurt) <= 1,
      content: [
        ({ event, trigger }) => void (event.num = trigger.num),
        ({ player }) => player.chooseDrawRecover(get.prompt('xinkuanggu')).set('logSkill', 'xinkuanggu'),
        ({ event, result }) => {
          if (result.control !== 'cancel2' && --event.num > 0) event.goto(1)
        },
      ],
    },
    kuanggu: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ player: hurt }, player) => get.distance(player, hurt) <= 1 && player.isDamaged(),
      content: [({ player, trigger }) => player.recover(trigger.num)],
    },
    qimou: {
      unique: true,
      limited: true,
      skillAnimation: 'legend',
      animationColor: 'metal',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.qimou,
      content: [
        ({ player }) => {
          player.awakenSkill('qimou')
          player
            .chooseControl(['一', '二', '三', '四', '五', '六'])
            .set('prompt', '失去任意点体力')
            .set('ai', () => lib.skill.qimou.$chooseHpCost(_status.event.player) - 1)
        },
        ({ player, result }) => {
          const points = result.index + 1
          player.storage.qimou2 = points
          player.loseHp(points)
          player.addTempSkill('qimou2')
        },
      ],
      /** The number of hit points that the AI spends. */
      $chooseHpCost: (player: Player): number => {
        const attacks = player.countCards('h', 'sha')
        if (player.hp >= 4 && attacks >= 3) return 3
        return player.hp >= 3 && attacks >= 2 ? 2 : 1
      },
      ai: {
        order: 2,
        result: {
          player: (player) => {
            const attack = { name: 'sha' }
            if (player.hp === 1 || !player.countCards('h', 'sha')) return 0
            if (!lib.filter.cardEnabled(attack, player) || lib.filter.cardUsable(attack, player)) return 0
            const price = lib.skill.qimou.$chooseHpCost(player)
            const isGoodVictim = (seat: Player): boolean =>
              seat.hp <= price &&
              get.distance(player, seat, 'attack') <= price + 1 &&
              player.canUse(attack, seat, false) &&
              get.effect(seat, attack, player) > 0
            return game.hasPlayer(isGoodVictim) ? 1 : 0
          },
        },
      },
    },
    qimou2: {
      onremove: true,
      mod: {
        cardUsable: (card, player, limit) => {
          if (card.name === 'sha' && typeof limit === 'number') return limit + player.storage.qimou2
        },
        globalFrom: (from, _to, distance) => distance - from.storage.qimou2,
      },
    },
  },
  texts: {
    weiyan: '魏延',
    xinkuanggu: '狂骨',
    xinkuanggu_info: '当你对距离1以内的角色造成1点伤害后，你可以摸一张牌或回复1点体力。',
    kuanggu: '狂骨',
    kuanggu_info: '锁定技，当你对距离1以内的角色造成1点伤害后，你回复1点体力。',
    qimou: '奇谋',
    qimou_info:
      '限定技，出牌阶段，你可以失去任意点体力，然后直到回合结束，你与其他角色的距离-X，且你可以多使用X张【杀】（X为你失去的体力值）。',
  },
}
