import { immunity } from '../immunity.ts'

export const gz_luxun: Character = {
  entry: ['male', 'wu', 3, ['gzqianxun', 'duoshi']],
  skills: {
    gzqianxun: {
      ...immunity,
      audio: 'qianxun',
      filter: ({ card }) => ['shunshou', 'lebu'].includes(card.name),
      ai: { effect: { target: (card) => (['shunshou', 'lebu'].includes(card.name) ? [0, 0, 0, 0] : undefined) } },
    },
    duoshi: {
      enable: 'chooseToUse',
      usable: 4,
      viewAs: { name: 'yiyi' },
      filterCard: { color: 'red' },
      viewAsFilter: (player) => player.countCards('h', { color: 'red' }) > 0,
      /** Seats of the same kingdom are valid targets even if the owner is hidden: using the skill reveals the owner. */
      filterTarget: (card, player, target) =>
        player.sameIdentityAs!(target) &&
        game.checkMod<unknown>(card, player, target, 'unchanged', 'playerEnabled', player) !== false &&
        game.checkMod<unknown>(card, player, target, 'unchanged', 'targetEnabled', target) !== false,
      check: (card) => 5 - get.value(card),
    },
  },
  texts: {
    gz_luxun: '陆逊',
    gzqianxun: '谦逊',
    gzqianxun_info: '锁定技，当你成为【顺手牵羊】或【乐不思蜀】的目标时，此牌对你无效。',
    duoshi: '度势',
    duoshi_info: '每回合限四次，你可以将一张红色手牌当【以逸待劳】使用。',
  },
}
