export const chess_zhangliao: Character = {
  entry: ['male', 'wei', 4, ['gongji', 'zhiming']],
  skills: {
    zhiming: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => event.card?.name === 'sha' && get.distance(event.player, player, 'attack') > 1,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    chess_zhangliao: '张辽',
    zhiming: '穿杨',
    zhiming_info: '锁定技，当你使用【杀】造成伤害时，若你不在目标的攻击范围内，此伤害+1。',
  },
}
