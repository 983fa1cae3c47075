import { createDerivedKind } from './derived.ts'

export const hs_kalimosi: Character = {
  entry: ['male', 'wu', 4, ['kqizhou']],
  skills: {
    kqizhou: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      group: 'kqizhou_add',
      filter: (_event, player) => player.storage.kqizhou,
      content: [
        ({ player }) => {
          delete player.storage.kqizhou
          player.chooseNewCard(['hsqizhou_feng', 'hsqizhou_shui', 'hsqizhou_huo', 'hsqizhou_tu'], {
            skill: 'kqizhou',
            ai: (name) => {
              const { player } = _status.event
              if (name === 'hsqizhou_tu') {
                if (!player.hasFriend()) return 0
                if (game.hasPlayer((seat) => seat.hp === 1 && get.attitude(player, seat) > 0)) return 2
              }
              if (name === 'hsqizhou_shui') {
                if (player.isHealthy()) return 0
                if (player.hp <= 1 && player.maxHp >= 3) return 3
              }
              return Math.random()
            },
          })
        },
      ],
      subSkill: {
        add: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ card }, player) => _status.currentPhase === player && get.type(card, 'trick') === 'trick',
          content: [({ player }) => void (player.storage.kqizhou = true)],
        },
      },
    },
  },
  cards: {
    hsqizhou_feng: {
      ...createDerivedKind('hs_kalimosi', 'hsqizhou'),
      selectTarget: -1,
      filterTarget: (_card, player, target) => target === player,
      content: [
        ({ event, player, target }) => {
          event.$enemies = target.getEnemies().sortBySeat(player)
          player.line(event.$enemies, 'thunder')
        },
        ({ event, player }) => {
          const enemy: Player | undefined = event.$enemies.shift()
          if (!enemy) return event.finish()
          if (!enemy.isIn()) return event.redo()
          event.$enemy = enemy
          enemy.animate('target')
          const isHarmless =
            get.damageEffect(enemy, player, enemy, 'thunder') >= 0 || player.hasSkillTag('notricksource') || enemy.hasSkillTag('notrick')
          enemy
            .chooseToRespond({ name: 'sha' })
            .set('autochoose', lib.filter.autoRespondSha)
            .set('$harmless', isHarmless)
            .set('ai', (card) => (_status.event.$harmless ? 0 : 11 - get.value(card)))
        },
        ({ event, result }) => {
          if (!result.bool) event.$enemy.damage('thunder')
          game.delayx(0.5)
          event.goto(1)
        },
      ],
      ai: { order: 8, value: 8, useful: [5, 1], result: { target: 1 } },
    },
    hsqizhou_shui: {
      ...createDerivedKind('hs_kalimosi', 'hsqizhou'),
      enable: (_card, player) => player.isDamaged(),
      selectTarget: -1,
      filterTarget: (_card, player, target) => target === player,
      content: [({ target }) => target.recover(2)],
      ai: { order: 8, value: 8, useful: [5, 1], result: { target: 2 }, tag: { recover: 1 } },
    },
    hsqizhou_huo: {
      ...createDerivedKind('hs_kalimosi', 'hsqizhou'),
      filterTarget: true,
      content: [({ target }) => target.damage('fire')],
      ai: { order: 5, value: 8, useful: [5, 1], result: { target: -1 }, tag: { damage: 1, fireDamage: 1, natureDamage: 1 } },
    },
    hsqizhou_tu: {
      ...createDerivedKind('hs_kalimosi', 'hsqizhou'),
      selectTarget: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player,
      content: [({ target }) => target.changeHujia()],
      ai: { order: 8, value: 8, useful: [5, 1], result: { target: 1 } },
    },
  },
  texts: {
    hs_kalimosi: '卡利莫斯',
    kqizhou: '祈咒',
    kqizhou_info: '准备阶段，若你于上个回合内使用过锦囊牌，你可以选择获得一张祈咒牌。',
    hsqizhou_feng: '风之祈咒',
    hsqizhou_feng_info: '出牌阶段，对自己使用，所有敌方角色依次打出一张【杀】，否则受到1点雷电伤害。',
    hsqizhou_shui: '水之祈咒',
    hsqizhou_shui_info: '出牌阶段，对已受伤的自己使用，回复2点体力。',
    hsqizhou_huo: '火之祈咒',
    hsqizhou_huo_info: '出牌阶段，对一名角色使用，对其造成1点火焰伤害。',
    hsqizhou_tu: '土之祈咒',
    hsqizhou_tu_info: '出牌阶段，对任意名其他角色使用，目标各获得1点护甲。',
  },
}
