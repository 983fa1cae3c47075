import { createDerivedKind } from './derived.ts'

export const hs_lafamu: Character = {
  entry: ['male', 'shu', 4, ['xieneng']],
  intro: '自封“至尊考古学家”的虚灵大盗。他从不亲手挖掘，只等别人把神器挖出来。',
  skills: {
    xieneng: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.chooseNewCard(['hsshenqi_morijingxiang', 'hsshenqi_kongbusangzhong', 'hsshenqi_nengliangzhiguang'], {
            skill: 'xieneng',
            ai: () => 1 - Math.random(),
          }),
      ],
      ai: { threaten: 1.3, effect: { target: ({ name }) => (name === 'guiyoujie' ? [0, 1] : undefined) } },
    },
  },
  cards: {
    hsshenqi_nengliangzhiguang: {
      ...createDerivedKind('hs_lafamu', 'hsshenqi'),
      enable: (_card, player) => !player.isTurnedOver(),
      filterTarget: true,
      content: [
        ({ target }) => {
          target.gainMaxHp()
          target.recover()
          target.draw(4)
        },
      ],
      contentAfter: [({ player }) => player.turnOver(true)],
      ai: {
        order: 5,
        value: 10,
        useful: 5,
        result: { target: (_player, target) => (target.hp <= 1 ? 2 : target.countCards('h') < target.hp || target.hp === 2 ? 1.5 : 1) },
      },
    },
    hsshenqi_kongbusangzhong: {
      ...createDerivedKind('hs_lafamu', 'hsshenqi'),
      enable: (_card, player) => !player.isTurnedOver(),
      selectTarget: -1,
      filterTarget: (_card, player, target) => target !== player,
      content: [({ target }) => target.damage()],
      contentAfter: [({ player }) => player.turnOver(true)],
      ai: { order: 9, value: 10, useful: 5, result: { target: -2 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
    },
    hsshenqi_morijingxiang: {
      ...createDerivedKind('hs_lafamu', 'hsshenqi'),
      enable: (_card, player) => !player.isTurnedOver(),
      selectTarget: -1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('hej') > 0,
      content: [
        ({ player, target }) => {
          if (target.countCards('hej')) player.gainPlayerCard(target, 'hej', true)
        },
      ],
      contentAfter: [({ player }) => player.turnOver(true)],
      ai: { order: 9.5, value: 10, useful: 5, result: { player: 1 }, tag: { multitarget: 1, multineg: 1, loseCard: 1, gain: 1 } },
    },
  },
  texts: {
    hs_lafamu: '拉法姆',
    xieneng: '邪能',
    xieneng_info: '结束阶段，你可以选择获得一张神器牌。',
    hsshenqi_nengliangzhiguang: '能量之光',
    hsshenqi_nengliangzhiguang_info: '限武将牌正面朝上时使用，令一名角色加1点体力上限、回复1点体力并摸四张牌，然后你翻至背面。',
    hsshenqi_kongbusangzhong: '恐怖丧钟',
    hsshenqi_kongbusangzhong_info: '限武将牌正面朝上时使用，对所有其他角色各造成1点伤害，然后你翻至背面。',
    hsshenqi_morijingxiang: '末日镜像',
    hsshenqi_morijingxiang_info: '限武将牌正面朝上时使用，获得所有其他角色区域里的各一张牌，然后你翻至背面。',
  },
}
