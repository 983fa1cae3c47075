export default {
  order: {
    character: ['shen_guanyu', 'shen_zhaoyun', 'shen_zhugeliang', 'shen_lvmeng', 'shen_zhouyu', 'shen_simayi', 'shen_caocao', 'shen_lvbu'],
  },
} satisfies Order
