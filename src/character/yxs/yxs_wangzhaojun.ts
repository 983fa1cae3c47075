export const yxs_wangzhaojun: Character = {
  entry: ['female', 'wei', 3, ['heqin', 'wluoyan']],
  intro:
    '名嫱，南郡秭归人，四大美女之一，有“落雁”之誉。汉元帝时入宫，相传因不肯贿赂画工而多年不得召见。匈奴呼韩邪单于来朝求亲，她自请出塞，被封为宁胡阏氏，此后汉匈之间数十年不见烽烟，其墓世称青冢。',
  skills: {
    heqin: {
      skillAnimation: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.heqin,
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male',
      content: [
        ({ player, target }) => {
          player.awakenSkill('heqin')
          for (const [seat, partner] of [
            [player, target],
            [target, player],
          ]) {
            seat.storage.heqin = partner
            seat.addSkill('heqin2')
            seat.markSkillCharacter('heqin', partner, '和亲', '摸牌阶段摸牌数+1')
          }
        },
      ],
      ai: { order: 1, result: { target: 1 } },
    },
    heqin2: { trigger: { player: 'phaseDrawBegin' }, forced: true, content: [({ trigger }) => void trigger.num++], group: 'heqin3' },
    heqin3: {
      trigger: { player: 'dieBegin' },
      silent: true,
      content: [
        ({ player }) => {
          for (const seat of [player, player.storage.heqin as Player]) seat.unmarkSkill('heqin').removeSkill('heqin2')
        },
      ],
    },
    wluoyan: {
      trigger: { player: 'damageBefore' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.loseHp()
        },
      ],
      ai: { noDirectDamage: true },
    },
  },
  texts: {
    yxs_wangzhaojun: '王昭君',
    heqin: '和亲',
    heqin_info: '限定技，出牌阶段，你可以与一名其他男性角色和亲：你们摸牌阶段各多摸一张牌，直到其中一方死亡。',
    heqin2: '和亲',
    heqin3: '和亲',
    wluoyan: '落雁',
    wluoyan_info: '锁定技，当你即将受到伤害时，防止之，改为失去1点体力。',
  },
}
