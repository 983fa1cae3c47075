export default {
  order: {
    card: [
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
      'muniu',
    ],
  },
} satisfies Order
