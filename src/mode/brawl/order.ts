export default {
  order: {
    brawl: ['duzhansanguo', 'daozhiyueying', 'weiwoduzun', 'tongxingzhizheng', 'tongqueduopao', 'tongjiangmoshi', 'scene', 'stage'],
  },
} satisfies Order
