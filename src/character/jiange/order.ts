/** This pack is not loaded yet, because no list of packs contains it. */
export default {
  order: {
    character: ['jg_pangtong', 'jg_huangyueying', 'jg_zhugeliang', 'jg_liubei', 'jg_xiahouyuan', 'jg_caozhen', 'jg_zhanghe', 'jg_simayi'],
  },
} satisfies Order
