export default {
  order: {
    character: [
      'gjqt_bailitusu',
      'gjqt_fengqingxue',
      'gjqt_xiangling',
      'gjqt_fanglansheng',
      'gjqt_yinqianshang',
      'gjqt_hongyu',
      'gjqt_yuewuyi',
      'gjqt_wenrenyu',
      'gjqt_xiayize',
      'gjqt_aruan',
      'gjqt_xunfang',
      'gjqt_ouyangshaogong',
    ],
  },
} satisfies Order
