export default {
  order: {
    card: [
      'pozhenjue',
      'changshezhen',
      'tianfuzhen',
      'dizaizhen',
      'fengyangzhen',
      'yunchuizhen',
      'qixingzhen',
      'shepanzhen',
      'longfeizhen',
      'huyizhen',
      'niaoxiangzhen',
    ],
  },
} satisfies Order
