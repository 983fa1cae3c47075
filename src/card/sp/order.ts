export default {
  order: {
    card: [
      'muniu',
      'jinchan',
      'qijia',
      'fulei',
      'qibaodao',
      'zhungangshuo',
      'yinyueqiang',
      'lanyinjia',
      'du',
      'shengdong',
      'zengbin',
      'caomu',
    ],
  },
} satisfies Order
