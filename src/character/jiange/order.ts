/** The commanders at the pass. No pack list names this pack: it waits until one does. */
export default {
  order: {
    character: ['jg_pangtong', 'jg_huangyueying', 'jg_zhugeliang', 'jg_liubei', 'jg_xiahouyuan', 'jg_caozhen', 'jg_zhanghe', 'jg_simayi'],
  },
} satisfies Order
