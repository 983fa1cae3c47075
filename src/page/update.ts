/** The version of the game and its change log. */
export default {
  version: '0.1',
  update: '0.1',
  changeLog: [
    '九种模式：身份、国战、对决、挑战、战棋、塔防、炉石、乱斗和联机',
    '十六个武将包，六百多名武将',
    '十个卡牌包，牌堆可自行增减',
    '对局结束后可观看录像',
  ],
  files: [],
}
