export const swd_hupo: Character = {
  entry: ['male', 'wu', 3, ['dunxing', 'guiying']],
  intro: '行踪飘忽的少年，来去不留痕迹，人称鬼影。他手脚极快，常在旁人毫无察觉时就把东西掉了包。',
  skills: {
    dunxing: {
      trigger: { target: 'useCardToBefore' },
      direct: true,
      filter: (event, player) => event.player !== player && !event.finished && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: user, card } }) => {
          const canAnswer = (get.tag(card, 'respondSha') && player.hasSha()) || (get.tag(card, 'respondShan') && player.hasShan())
          const pays = !canAnswer && get.value(card, user, 'raw') >= 5 && get.effect(player, card, user, player) < 0
          player
            .askDiscard({
              position: 'he',
              check: (card) => {
                const { $pays, $isWide } = _status.event
                return $pays && (!$isWide || get.tag(card, 'multineg')) ? 7 - get.value(card) : 0
              },
              prompt2: `弃置一张牌并进行一次判定，若结果不为红桃则${get.translation(card)}失效`,
            })
            .set('$pays', pays)
            .set('$isWide', get.tag(card, 'multitarget'))
        },
        ({ player }) => player.judge((card) => (get.suit(card) === 'heart' ? -1 : 1)),
        ({ trigger, result }) => {
          if (result.suit !== 'heart') trigger.cancel()
        },
      ],
    },
    guiying: {
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'toulianghuanzhu' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      prompt: '将一张黑色牌当作偷梁换柱使用',
      check: (card) => {
        const { player } = _status.event
        return player.countCards('h') > player.hp ? 5 - get.value(card) : 0
      },
    },
  },
  texts: {
    swd_hupo: '琥珀',
    dunxing: '遁形',
    dunxing_info: '每当你成为其他角色使用的牌的目标时，你可以弃置一张牌并判定：若不为红桃，此牌对你无效。',
    guiying: '鬼影',
    guiying_info: '你可以将一张黑色牌当【偷梁换柱】使用。',
  },
}
