export const re_xushu: Character = {
  entry: ['male', 'shu', 4, ['zhuhai', 'qianxin']],
  skills: {
    zhuhai: {
      trigger: { global: 'phaseEnd' },
      direct: true,
      filter: ({ player: ending }, player) => {
        if (!ending.isAlive() || !(ending.getStat('damage') > 0)) return false
        return lib.filter.targetEnabled({ name: 'sha' }, player, ending) && player.hasSha()
      },
      content: [
        ({ player, trigger: { player: ending } }) => {
          const question = `诛害：是否对${get.translation(ending)}使用一张杀？`
          player.chooseToUse({ name: 'sha' }, question, ending, -1).set('logSkill', 'zhuhai')
        },
      ],
    },
    qianxin: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: 'jianyan',
      trigger: { source: 'damageAfter' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player }) => {
          player.awakenSkill('qianxin')
          player.addSkill('jianyan')
          player.loseMaxHp()
        },
      ],
    },
    jianyan: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      delay: 0,
      filter: () => game.hasPlayer(({ sex }) => sex === 'male'),
      content: [
        ({ player }) =>
          player.chooseControl(['red', 'black', 'basic', 'trick', 'equip']).set('ai', () => {
            const { player } = _status.event
            if (!player.hasShan()) return 'basic'
            if (player.countCards('e') <= 1) return 'equip'
            return player.countCards('h') > 2 ? 'trick' : 'red'
          }),
        ({ event, player, result: { control } }) => {
          const card = get.cardPile2((each) => get.color(each) === control || get.type2(each) === control)
          if (!card) return event.finish()
          event.card = card
          player.showCards(card)
          player
            .chooseTarget(
              `选择一名男性角色送出${get.translation(card)}`,
              true,
              (_card: CardLike, _player: Player, { sex }: Player) => sex === 'male',
            )
            .set('harmful', get.type(card) !== 'equip' && get.value(card, player, 'raw') < 0)
            .set('ai', (target: Player) => {
              const { player, harmful } = _status.event
              return get.attitude(player, target) * (harmful ? -1 : 1)
            })
        },
        ({ player, card, result }) => {
          const [target] = result.targets
          player.line(target, 'green')
          target.gain(card, 'gain2')
        },
      ],
      ai: { order: 9, result: { player: 2 }, threaten: 1.2 },
    },
  },
  texts: {
    re_xushu: '界徐庶',
    zhuhai: '诛害',
    zhuhai_info: '一名其他角色的结束阶段，若其于本回合内造成过伤害，你可以对其使用一张【杀】（无距离限制）。',
    qianxin: '潜心',
    qianxin_info: '觉醒技，当你造成伤害后，若你已受伤，你减1点体力上限，然后获得技能【荐言】。',
    jianyan: '荐言',
    jianyan_info: '出牌阶段限一次，你可以选择一种颜色或类别，亮出牌堆中第一张符合的牌，然后令一名男性角色获得之。',
  },
}
