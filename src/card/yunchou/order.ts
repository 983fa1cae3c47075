export default {
  order: {
    card: [
      'diaobingqianjiang',
      'caochuanjiejian',
      'geanguanhuo',
      'shezhanqunru',
      'youdishenru',
      'wangmeizhike',
      'chenhuodajie',
      'fudichouxin',
      'shuiyanqijun',
      'toulianghuanzhu',
      'huoshan',
      'hongshui',
      'suolianjia',
    ],
  },
} satisfies Order
