import { createDerivedKind } from './derived.ts'

export const hs_ysera: Character = {
  entry: ['female', 'wu', 4, ['bimeng']],
  intro: '绿龙之王，翡翠梦境的守望者。她终年闭目沉睡，却在梦中看见万物本来的模样。',
  skills: {
    bimeng: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      $dreams: ['hsmengjing_feicuiyoulong', 'hsmengjing_huanxiaojiemei', 'hsmengjing_suxing', 'hsmengjing_mengye', 'hsmengjing_mengjing'],
      content: [({ player }) => player.gainNew(lib.skill.bimeng.$dreams.randomGet(), 'draw')],
      ai: { threaten: 2 },
    },
    hsmengjing_mengye: {
      mark: 'image',
      intro: { content: '结束阶段，弃置所有牌' },
      trigger: { player: 'phaseEnd' },
      forced: true,
      priority: -1,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) => {
          player.discard(player.getCards('he'))
          player.removeSkill('hsmengjing_mengye')
        },
      ],
    },
  },
  cards: {
    hsmengjing_feicuiyoulong: {
      ...createDerivedKind('hs_ysera', 'hsmengjing'),
      filterTarget: true,
      content: [({ target }) => target.damage()],
      ai: { order: 5, value: 10, useful: 5, result: { target: -1 }, tag: { damage: 1 } },
    },
    hsmengjing_suxing: {
      ...createDerivedKind('hs_ysera', 'hsmengjing'),
      selectTarget: -1,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ event, target }) => {
          event.$doomed = target.getCards('he', (card) => lib.filter.cardDiscardable(card, target)).randomGets(2)
          target.loseHp()
        },
        ({ event, target }) => {
          // A dying seat may have used some of these cards to save itself.
          const left = target.getCards('he', (card) => event.$doomed.includes(card))
          if (left.length) target.discard(left)
        },
      ],
      ai: { order: 6, value: 10, useful: 5, result: { target: -1 } },
    },
    hsmengjing_mengye: {
      ...createDerivedKind('hs_ysera', 'hsmengjing'),
      filterTarget: true,
      content: [
        ({ target }) => {
          target.draw()
          target.addSkill('hsmengjing_mengye')
        },
      ],
      ai: {
        order: 1,
        value: 10,
        useful: 5,
        result: { target: (_player, target) => (target.hasSkill('hsmengjing_mengye') ? 0.5 : -target.countCards('he')) },
      },
    },
    hsmengjing_mengjing: {
      ...createDerivedKind('hs_ysera', 'hsmengjing'),
      filterTarget: (_card, _player, target) => !target.hasJudge('lebu') || target.countCards('e') > 0,
      content: [
        ({ target }) => {
          if (target.countCards('e')) target.gain(target.getCards('e'), 'gain2')
        },
        ({ target }) => {
          if (!target.hasJudge('lebu')) target.addJudge(game.createCard('lebu'))
        },
      ],
      ai: {
        order: 2,
        value: 10,
        useful: 5,
        result: {
          target: (_player, target) => {
            const room = target.hp - target.countCards('he') - 2
            return room > -1 ? -1 : room - Math.min(3, Math.max(0, 3 - target.hp))
          },
        },
      },
    },
    hsmengjing_huanxiaojiemei: {
      ...createDerivedKind('hs_ysera', 'hsmengjing'),
      filterTarget: (_card, _player, target) => target.isDamaged(),
      content: [({ target }) => target.recover()],
      ai: { order: 6, value: 10, useful: [7, 4], result: { target: (player, target) => get.recoverEffect(target, player, target) } },
    },
  },
  texts: {
    hs_ysera: '伊瑟拉',
    bimeng: '碧梦',
    bimeng_info: '结束阶段，你可以获得一张随机的梦境牌。',
    hsmengjing_feicuiyoulong: '翡翠幼龙',
    hsmengjing_feicuiyoulong_info: '出牌阶段，对一名角色使用，对其造成1点伤害。',
    hsmengjing_suxing: '苏醒',
    hsmengjing_suxing_info: '出牌阶段，对所有其他角色使用，目标失去1点体力并随机弃置两张牌。',
    hsmengjing_mengye: '梦魇',
    hsmengjing_mengye_info: '出牌阶段，对一名角色使用，其摸一张牌，并于其下个有牌的结束阶段弃置所有牌。',
    hsmengjing_mengjing: '梦境',
    hsmengjing_mengjing_info: '出牌阶段，对一名角色使用，其将装备区里的牌收回手牌，然后将一张【乐不思蜀】置入其判定区。',
    hsmengjing_huanxiaojiemei: '欢笑姐妹',
    hsmengjing_huanxiaojiemei_info: '出牌阶段，对一名已受伤的角色使用，其回复1点体力。',
  },
}
