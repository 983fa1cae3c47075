export const boss_liubei: Character = {
  entry: ['male', 'shen', 8, ['xiaoxiong', 'boss_zhangwu'], ['shu', 'boss', 'bossallowed'], 'qun'],
  skills: {
    xiaoxiong: {
      unique: true,
      forceunique: true,
      group: 'xiaoxiong_damage',
      trigger: { global: 'useCardAfter' },
      forced: true,
      filter: ({ player: user, card }, player) => user !== player && ['basic', 'trick'].includes(get.type(card, 'trick')!),
      content: [({ player, trigger }) => player.gainNew(trigger.card)],
      ai: {
        effect: {
          // After three uses of the same trick, the AI spares the boss. Otherwise it could steal the boss's copy of 顺手牵羊 again and again.
          target: (card, player) => (get.type(card) === 'trick' && player.countUsed(card) >= 3 ? 'zeroplayertarget' : undefined),
        },
      },
      subSkill: {
        damage: {
          trigger: { global: 'phaseEnd' },
          forced: true,
          logTarget: 'player',
          filter: ({ player: seat }, player) => seat !== player && seat.isIn() && !seat.countUsed(),
          content: [({ trigger }) => trigger.player.damage()],
        },
      },
    },
    boss_zhangwu: {
      global: 'boss_zhangwu_ai',
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: ({ source }, player) => source?.isAlive() && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { source } }) =>
          player.askDiscard({ target: source, position: 'he', selectCard: [1, Infinity], worth: get.attitude(player, source) < 0 && 8 }),
        ({ event, player, trigger: { source }, result }) => {
          event.num = result.cards.length
          const count = get.cnNumber(event.num)
          source
            .chooseToDiscard(`章武：弃置${count}张牌，或取消并受到${count}点伤害`, 'he', event.num)
            .set('$hurts', get.damageEffect(source, player, source) < 0)
            .set('ai', (card) => (_status.event.$hurts ? 10 - get.value(card) : 0))
        },
        ({ trigger, num, result }) => {
          if (!result.bool) trigger.source.damage(num, 'nocard')
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && get.attitude(player, target) < 0 && player.countCards('he') < target.countCards('he'))
              return [0, 2]
          },
        },
      },
    },
    /** The AI does not heal the enemies of Liu Bei, because he would get a copy of the card. */
    boss_zhangwu_ai: {
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (card.name === 'recover' || !get.tag(card, 'recover') || target.hp <= 0) return
            if (game.hasPlayer((seat) => seat.hasSkill('xiaoxiong') && get.attitude(seat, target) < 0)) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    boss_liubei: '蜀汉烈帝',
    xiaoxiong: '枭雄',
    xiaoxiong_info:
      '锁定技，其他角色使用基本牌或锦囊牌后，你获得一张同样的牌；其他角色的结束阶段，若其本回合未使用过牌，你对其造成1点伤害。',
    boss_zhangwu: '章武',
    boss_zhangwu_info: '你受到伤害后，可以弃置任意张牌，令伤害来源弃置等量的牌或受到等量的伤害。',
  },
}
