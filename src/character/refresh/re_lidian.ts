export const re_lidian: Character = {
  entry: ['male', 'wei', 3, ['xunxun', 'wangxi']],
  intro:
    '字曼成，山阳钜野人。好学问，敬重儒士，不与诸将争功，军中称其长者。与张辽素有私怨，合肥之战却说“岂可以私憾而忘公义”，随其率八百人大破孙权。三十六岁去世。',
  skills: {
    xunxun: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      check: (_event, player) => !player.hasSkill('reyiji2'),
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(4)
          player.chooseCardButton('选择获得两张牌', event.cards, 2).set('ai', get.buttonValue)
        },
        ({ player, cards, result: { bool, links } }) => {
          if (!bool) return game.putOnPile(cards)
          game.putOnPile(
            cards.filter((card) => !links.includes(card)),
            'bottom',
          )
          player.gain(links, 'draw')
          game.log(player, '获得了两张牌')
        },
      ],
    },
    wangxi: {
      audio: 2,
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      filter: ({ player: hurt, source, num, _notrigger }) => {
        if (_notrigger.includes(hurt) || num <= 0 || !source || source === hurt) return false
        return source.isAlive() && hurt.isAlive()
      },
      logTarget: ({ player: hurt, source }, player) => (hurt === player ? source : hurt),
      check: ({ player: hurt, source }, player) => get.attitude(player, hurt === player ? source : hurt) > -3,
      content: [({ trigger: { player: hurt, source, num } }) => game.asyncDraw([hurt, source], num), () => game.delay()],
      ai: { maixie: true, maixie_hp: true },
    },
  },
  texts: {
    re_lidian: '李典',
    xunxun: '恂恂',
    xunxun_info: '摸牌阶段，你可以改为观看牌堆顶的四张牌，获得其中的两张，然后将其余的牌置于牌堆底。',
    wangxi: '忘隙',
    wangxi_info: '当你对其他角色造成伤害后，或受到其他角色造成的伤害后，若其存活，你可以与其各摸X张牌（X为伤害值）。',
  },
}
