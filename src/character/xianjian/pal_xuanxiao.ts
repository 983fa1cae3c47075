export const pal_xuanxiao: Character = {
  entry: ['male', 'wei', 4, ['xuanyan', 'ningbin', 'xfenxin']],
  intro: '琼华派百年难遇的奇才，羲和剑的宿主。因阳炎侵体被冰封十九年，破冰之后执意举派飞升，宁可成魔，也不肯向天命低头。',
  skills: {
    xuanyan: { locked: true, group: ['xuanyan2', 'xuanyan3'] },
    xuanyan2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.nature === 'fire' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    xuanyan3: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ player }) => player.loseHp()],
      ai: {
        effect: {
          player: (card, player, target) =>
            player.hp <= 1 && target?.hp > 2 && get.tag(card, 'fireDamage') ? 'zeroplayertarget' : undefined,
        },
      },
    },
    ningbin: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ nature }) => nature === 'thunder',
      content: [({ player }) => player.recover()],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (get.tag(card, 'thunderDamage')) return [0, target.hp > 1 && target.hasSkill('xfenxin') ? 1.5 : 0]
          },
        },
      },
    },
    xfenxin: {
      alter: true,
      trigger: { player: 'changeHp' },
      forced: true,
      filter: ({ num }) => num !== 0,
      content: [({ player, trigger }) => player.draw(get.is.altered('xfenxin') ? 1 : Math.abs(trigger.num))],
      group: 'xfenxin2',
      ai: {
        effect: {
          target: (card) => {
            if (!get.tag(card, 'thunderDamage') && (get.tag(card, 'damage') || get.tag(card, 'recover'))) return [1, 0.2]
          },
        },
      },
    },
    xfenxin2: {
      trigger: { source: 'dieAfter' },
      forced: true,
      filter: () => !get.is.altered('xfenxin'),
      content: [
        ({ player }) => {
          player.gainMaxHp()
          player.recover()
        },
      ],
    },
  },
  texts: {
    pal_xuanxiao: '玄霄',
    xuanyan: '玄炎',
    xuanyan_info: '锁定技，你造成的火焰伤害+1（传导的除外）；当你造成火焰伤害后，你失去1点体力。',
    xuanyan2: '玄炎',
    ningbin: '凝冰',
    ningbin_info: '锁定技，当你受到雷电伤害后，你回复1点体力。',
    xfenxin: '焚心',
    xfenxin_info: '锁定技，你的体力值每变化1点，你摸一张牌；当你杀死一名角色后，你加1点体力上限并回复1点体力。',
    xfenxin_info_alter: '锁定技，当你的体力值变化后，你摸一张牌。',
    xfenxin2: '焚心',
  },
}
