export const yxs_zhaoyong: Character = {
  entry: ['male', 'shu', 3, ['zyhufu', 'hanbei']],
  intro:
    '即赵武灵王，战国时赵国的君主。他力排众议，推行胡服骑射，练成强大的骑兵，攻灭中山，击退林胡、楼烦，拓地千里，并筑长城守卫北疆。壮年传位于幼子，自号主父，后来在沙丘之乱中被困宫中饿死。',
  skills: {
    zyhufu: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => !player.getEquip(2),
      content: [({ trigger }) => void trigger.num++],
      mod: { maxHandcard: (player, limit) => (player.getEquip(2) ? limit + 5 : limit) },
      ai: { threaten: 1.3 },
    },
    hanbei: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: (_event, player) => player.getEquip(3) || player.getEquip(4),
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
  },
  texts: {
    yxs_zhaoyong: '赵雍',
    zyhufu: '胡服',
    zyhufu_info: '锁定技，若你没有防具，你摸牌阶段多摸一张牌；若你有防具，你的手牌上限+5。',
    hanbei: '捍北',
    hanbei_info: '锁定技，若你装备了坐骑，你使用的【杀】不能被闪避。',
  },
}
