/** The version that the page shows, and what is new in it. */
export default {
  version: '0.1',
  update: '0.1',
  changeLog: ['第一次开局：身份场、标准牌堆与二十五名武将'],
  files: [],
}
