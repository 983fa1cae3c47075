export const zhibi: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    mode: ['guozhan'],
    chongzhu: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player && (target.countCards('h') > 0 || target.isUnseen(2)),
    content: [
      ({ event, player, target }) => {
        ;(player.storage.zhibi ??= []).add(target)
        const options: string[] = []
        if (target.countCards('h')) options.push('手牌')
        if (target.isUnseen(0)) options.push('主将')
        if (target.isUnseen(1)) options.push('副将')
        if (options.length > 1) player.chooseControl(options)
        else if (options.length) event._result = { control: options[0] } as Result
        else event.finish()
      },
      ({ player, target, result: { control } }) => {
        const shown = control === '手牌' ? target.getCards('h') : [[control === '主将' ? target.name1 : target.name2], 'character']
        game.log(player, '观看了', target, '的' + control)
        player.chooseControl('ok').set('dialog', [`${get.translation(target)}的${control}`, shown])
      },
    ],
    ai: {
      basic: { order: 9.5 },
      wuxie: () => 0,
      result: {
        player: (player, target) => {
          if (player.countCards('h') <= player.hp || player.storage.zhibi?.includes(target)) return 0
          return target.isUnseen() ? 1 : 0
        },
      },
    },
  },
  texts: {
    zhibi: '知己知彼',
    zhibi_info: '出牌阶段对一名其他角色使用，观看其手牌或武将牌',
  },
}
