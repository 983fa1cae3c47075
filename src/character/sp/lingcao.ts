export const lingcao: Character = {
  entry: ['male', 'wu', 4, ['dujin']],
  pairs: ['lingtong'],
  intro: '吴郡余杭人，凌统之父。为人侠义有胆气，孙策起兵时即来追随，每战常为先锋。随孙权征江夏时轻舟独进，中箭身亡。',
  skills: {
    dujin: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      frequent: true,
      content: [({ player, trigger }) => void (trigger.num += 1 + Math.floor(player.countCards('e') / 2))],
    },
  },
  texts: {
    lingcao: '凌操',
    dujin: '独进',
    dujin_info: '摸牌阶段，你可以多摸X+1张牌（X为你装备区里牌数的一半，向下取整）。',
  },
}
