/** The version that the page shows, and what is new in it. */
export default {
  version: '0.1',
  update: '0.1',
  changeLog: [
    '身份场开局：二至八人，主公、忠臣、反贼与内奸',
    '标准、神话再临、界限突破、神将与怀旧的一百多名武将',
    '标准、军争等六个牌堆，牌堆可自行增减',
    '对局结束后可观看录像',
  ],
  files: [],
}
