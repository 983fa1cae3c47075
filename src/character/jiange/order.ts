/** No pack list contains this pack yet, so it is not loaded. */
export default {
  order: {
    character: ['jg_pangtong', 'jg_huangyueying', 'jg_zhugeliang', 'jg_liubei', 'jg_xiahouyuan', 'jg_caozhen', 'jg_zhanghe', 'jg_simayi'],
  },
} satisfies Order
