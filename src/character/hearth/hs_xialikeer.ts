import { selfTargetCard } from '../../card/self.ts'
import { createDerivedKind } from './derived.ts'

export const hs_xialikeer: Character = {
  entry: ['female', 'shu', 3, ['duxin']],
  intro: '螳螂妖中最精于用毒的英杰。在她看来，良药与剧毒的分别只在于递给了谁。',
  skills: {
    duxin: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      frequent: true,
      filter: (_event, player) => !player.countCards('h', { type: 'hsdusu' }),
      content: [
        ({ player }) => {
          const herbs = ['xueji', 'huangxuecao', 'shinancao', 'huoyanhua']
          if (lib.cardType.hslingjian !== undefined) herbs.push('kuyecao')
          const herb = herbs.randomGet()
          player.gainNew({ name: 'hsdusu_' + herb, nature: herb === 'huoyanhua' ? 'fire' : undefined }, 'draw')
        },
      ],
      ai: { threaten: 1.6 },
    },
    hsdusu_shinancao: {
      mark: true,
      marktext: '楠',
      intro: { content: '下一次造成的伤害+1' },
      nopop: true,
      logv: false,
      trigger: { source: 'damageBegin' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.removeSkill('hsdusu_shinancao')
        },
      ],
    },
  },
  cards: {
    hsdusu_xueji: {
      ...createDerivedKind('hs_xialikeer', 'hsdusu'),
      filterTarget: (_card, _player, target) => target.countCards('e') > 0,
      content: [({ target }) => target.randomDiscard(2, 'e')],
      ai: {
        order: 5,
        value: 5,
        result: { target: (_player, target) => (target.hasSkillTag('noe') ? 0 : target.countCards('e') >= 2 ? -1.5 : -1) },
      },
    },
    hsdusu_kuyecao: {
      ...createDerivedKind('hs_xialikeer', 'hsdusu'),
      filterTarget: (_card, _player, target) => !target.hasSkill('qianxing'),
      content: [({ target }) => target.addTempSkill('qianxing', { player: 'phaseBegin' })],
      ai: {
        order: 2,
        value: 5,
        result: {
          target: (player, target) => {
            if (target !== player && get.distance(player, target, 'absolute') <= 1) return 0
            return (target === player ? 1.5 : 1) * (target.hp === 1 ? 2 : target.hp === 2 && target.countCards('h') <= 2 ? 1.2 : 1)
          },
        },
      },
    },
    hsdusu_huangxuecao: {
      ...createDerivedKind('hs_xialikeer', 'hsdusu'),
      ...selfTargetCard,
      content: [({ target }) => target.draw(2)],
      ai: { order: 9, value: 10, result: { target: 1 } },
    },
    hsdusu_huoyanhua: {
      ...createDerivedKind('hs_xialikeer', 'hsdusu'),
      range: { attack: 1 },
      filterTarget: true,
      content: [({ target }) => target.damage('fire')],
      ai: { order: 5, value: 8, useful: 5, result: { target: -1 }, tag: { damage: 1, fireDamage: 1, natureDamage: 1 } },
    },
    hsdusu_shinancao: {
      ...createDerivedKind('hs_xialikeer', 'hsdusu'),
      filterTarget: (_card, _player, target) => !target.hasSkill('hsdusu_shinancao'),
      content: [({ target }) => target.addSkill('hsdusu_shinancao')],
      ai: { order: 7, value: 5, result: { target: (_player, target) => (target.hp <= 1 ? 0.2 : target.countCards('h') > 2 ? 1 : 0.5) } },
    },
  },
  texts: {
    hs_xialikeer: '夏克里尔',
    duxin: '毒心',
    duxin_info: '准备阶段和结束阶段，若你的手牌中没有毒素牌，你可以获得一张随机的毒素牌。',
    hsdusu_xueji: '血蓟',
    hsdusu_xueji_info: '出牌阶段，对一名装备区里有牌的角色使用，随机弃置其装备区里的两张牌。',
    hsdusu_kuyecao: '枯叶草',
    hsdusu_kuyecao_info: '出牌阶段，对一名角色使用，其获得潜行，直到其下个回合开始。',
    hsdusu_huangxuecao: '皇血草',
    hsdusu_huangxuecao_info: '出牌阶段，对自己使用，摸两张牌。',
    hsdusu_huoyanhua: '火焰花',
    hsdusu_huoyanhua_info: '出牌阶段，对攻击范围内的一名角色使用，对其造成1点火焰伤害。',
    hsdusu_shinancao: '石楠草',
    hsdusu_shinancao_info: '出牌阶段，对一名角色使用，其下一次造成的伤害+1。',
  },
}
