export default {
  order: {
    character: [
      ...['caocao', 'liubei', 'sunquan'].map((id) => 'leader_' + id),
      ...['zhangliao', 'huangzhong', 'taishici', 'sunshangxiang', 'diaochan'].map((id) => 'chess_' + id),
      ...['jinchidiao', 'beimingjukun', 'wuzhaojinlong', 'dongzhuo', 'xingtian'].map((id) => 'chess_' + id),
    ],
  },
} satisfies Order
