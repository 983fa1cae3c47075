/** Soldiers on horses and in chariots. */
const skill: Record<string, Skill> = {
  qingqibing: {
    mod: {
      selectTarget: (card, _player, range) => {
        if (card.name === 'sha' && range[1] !== -1) range[1]++
      },
    },
  },
  zhongqibing: {
    inherit: 'huojianbing2',
    filter: ({ directHit }) => !directHit,
    mod: {
      selectTarget: (...check) => lib.skill.qingqibing.mod!.selectTarget!(...check),
      globalTo: (_from, _to, distance) => distance + 1,
    },
  },
  qisheshou: {
    trigger: { player: 'shaBefore' },
    forced: true,
    filter: ({ finished }) => !finished,
    content: [
      ({ player }) => player.judge((card) => (get.suit(card) === 'spade' ? -1 : 1)),
      ({ trigger, result }) => {
        if (result.judge < 0) trigger.cancel()
      },
    ],
    mod: {
      selectTarget: (...check) => lib.skill.qingqibing.mod!.selectTarget!(...check),
      targetInRange: (...check) => lib.skill.gongjianbing.mod!.targetInRange!(...check),
      playerEnabled: (...check) => lib.skill.gongjianbing.mod!.playerEnabled!(...check),
    },
  },
  qingchebing: {
    mod: {
      globalFrom: (_from, _to, distance) => distance - 1,
      selectTarget: (card, _player, range) => {
        if (card.name === 'sha') range.fill(-1)
      },
    },
  },
  zhongchebing: {
    group: 'qingchebing',
    mod: {
      globalTo: (_from, _to, distance) => distance + 1,
      targetEnabled: (card, player, target) => {
        if (card.name === 'sha' && get.distance(target, player) <= 1) return false
      },
      cardEnabled: (card) => {
        if (get.type(card) === 'equip') return false
      },
    },
  },
}

const translate = {
  qingqibing: '轻骑兵',
  qingqibing_info: '你的【杀】可以额外指定一名目标。',
  zhongqibing: '重骑兵',
  zhongqibing_info: '你的【杀】可以额外指定一名目标，且需要两张【闪】才能抵消；其他角色与你的距离+1。',
  qisheshou: '骑射手',
  qisheshou_info:
    '你的【杀】无距离限制且可以额外指定一名目标，但不能指定距离1以内的角色；你的【杀】对每名目标生效前须判定，若为黑桃则对其无效。',
  qingchebing: '轻车兵',
  qingchebing_info: '锁定技，你与其他角色的距离-1；你的【杀】须指定所有合法的目标。',
  zhongchebing: '重车兵',
  zhongchebing_info:
    '锁定技，你与其他角色的距离-1，其他角色与你的距离+1；你的【杀】须指定所有合法的目标；你距离1以内的角色不能对你使用【杀】；你不能使用装备牌。',
}

export default { skill, translate }
