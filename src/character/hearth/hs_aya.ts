import { createDerivedKind } from './derived.ts'

export const hs_aya: Character = {
  entry: ['female', 'wu', 3, ['ayuling', 'qingzun']],
  intro: '青莲帮年轻的当家，笑起来天真烂漫。她从古老的玉石里唤醒傀儡，一个比一个高大。',
  skills: {
    ayuling: {
      trigger: { player: 'damageEnd' },
      frequent: true,
      content: [({ player }) => player.gainNew('hsqingyu_' + ['feibiao', 'hufu', 'zhao', 'zhanfang', 'shandian'].randomGet(), 'draw')],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            const damage = get.tag(card, 'damage')
            if (!damage) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hasFriend() && target.hp >= 2) return [1, damage * (target.hp >= 4 ? 2 : target.hp === 3 ? 1.5 : 0.5)]
          },
        },
      },
    },
    qingzun: {
      alter: true,
      mark: true,
      marktext: '玉',
      group: ['qingzun_count', 'qingzun_draw1', 'qingzun_draw2'],
      init: (player) => void (player.storage.qingzun = 0),
      /** Returns how many of the skill's two extra draws the seat has unlocked. */
      $countExtraDraws: (player: Player) =>
        (get.is.altered('qingzun') ? [3, 9] : [2, 6]).filter((needed) => player.storage.qingzun >= needed).length,
      intro: {
        content: (count: number, player: Player) =>
          count
            ? `手牌上限+${count}${['', '；准备阶段，你可以摸一张牌', '；准备阶段和结束阶段，你可以摸一张牌'][lib.skill.qingzun.$countExtraDraws(player)]}`
            : '未使用过青玉牌',
      },
      mod: { maxHandcard: (player, limit) => limit + (player.storage.qingzun ?? 0) },
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: ({ card }) => card.name.startsWith('hsqingyu_'),
          content: [({ player }) => player.changeMarks('qingzun')],
        },
        draw1: {
          trigger: { player: 'phaseBegin' },
          frequent: true,
          filter: (_event, player) => lib.skill.qingzun.$countExtraDraws(player) >= 1,
          content: [({ player }) => player.draw()],
        },
        draw2: {
          trigger: { player: 'phaseEnd' },
          frequent: true,
          filter: (_event, player) => lib.skill.qingzun.$countExtraDraws(player) >= 2,
          content: [({ player }) => player.draw()],
        },
      },
    },
  },
  cards: {
    hsqingyu_feibiao: {
      ...createDerivedKind('hs_aya', 'hsqingyu'),
      filterTarget: (_card, _player, target) => target.countCards('he') > 0,
      content: [
        ({ player, target }) => target.discard(['h', 'e'].flatMap((zone) => target.getDiscardableCards(player, zone).randomGets(1))),
      ],
      ai: {
        order: 8,
        value: 6,
        useful: 3,
        result: { target: (_player, target) => -Math.sign(target.countCards('h')) - Math.sign(target.countCards('e')) },
      },
    },
    hsqingyu_zhanfang: {
      ...createDerivedKind('hs_aya', 'hsqingyu'),
      filterTarget: true,
      content: [
        ({ target }) => {
          target.gainMaxHp()
          target.draw()
        },
      ],
      ai: {
        order: 5,
        value: 4,
        useful: 3,
        result: { target: (_player, target) => (target.isDamaged() ? 1 : target.maxHp < 3 ? 2 : target.maxHp === 3 ? 1.5 : 1.2) },
      },
    },
    hsqingyu_hufu: {
      ...createDerivedKind('hs_aya', 'hsqingyu'),
      filterTarget: true,
      content: [({ target }) => target.changeHujia()],
      ai: { order: 5, value: 6, useful: 3, result: { target: (_player, target) => 2 / Math.sqrt(Math.max(1, target.hp)) } },
    },
    hsqingyu_shandian: {
      ...createDerivedKind('hs_aya', 'hsqingyu'),
      filterTarget: true,
      content: [({ target }) => target.damage('thunder')],
      ai: { order: 5, value: 8, useful: 5, result: { target: -1 }, tag: { damage: 1, thunderDamage: 1, natureDamage: 1 } },
    },
    hsqingyu_zhao: {
      ...createDerivedKind('hs_aya', 'equip'),
      subtype: 'equip1',
      distance: { attackFrom: -1 },
      onEquip: [({ player }) => player.draw()],
      ai: { order: 9, value: 4, useful: 5 },
    },
  },
  texts: {
    hs_aya: '艾雅',
    ayuling: '玉灵',
    ayuling_info: '当你受到伤害后，你可以获得一张随机的青玉牌。',
    qingzun: '青樽',
    qingzun_info: '你每使用过一张青玉牌，手牌上限便+1；累计两张后，你可以于准备阶段摸一张牌；累计六张后，你可以于结束阶段摸一张牌。',
    qingzun_info_alter: '你每使用过一张青玉牌，手牌上限便+1；累计三张后，你可以于准备阶段摸一张牌；累计九张后，你可以于结束阶段摸一张牌。',
    hsqingyu_feibiao: '青玉飞镖',
    hsqingyu_feibiao_info: '出牌阶段，对一名有牌的角色使用，随机弃置其一张手牌和一张装备区里的牌。',
    hsqingyu_zhanfang: '青玉绽放',
    hsqingyu_zhanfang_info: '出牌阶段，对一名角色使用，其加1点体力上限并摸一张牌。',
    hsqingyu_hufu: '青玉护符',
    hsqingyu_hufu_info: '出牌阶段，对一名角色使用，其获得1点护甲。',
    hsqingyu_shandian: '青玉闪电',
    hsqingyu_shandian_info: '出牌阶段，对一名角色使用，对其造成1点雷电伤害。',
    hsqingyu_zhao: '青玉之爪',
    hsqingyu_zhao_info: '当你装备此牌时，你摸一张牌。',
  },
}
