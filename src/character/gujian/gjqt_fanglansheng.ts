export const gjqt_fanglansheng: Character = {
  entry: ['male', 'wu', 3, ['fanyin', 'mingkong', 'fumo']],
  intro:
    '琴川方家的小少爷，一介书生，跟着出家的父亲学了些降魔的佛法。他话多心热，为逃一桩亲事离家远行，历经生离死别之后，终于回去担起了自己的责任。',
  skills: {
    fanyin: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) =>
        game.filterPlayer(
          (seat) =>
            seat !== player && (seat.isLinked() || seat.isTurnedOver() || seat.countCards('j') > 0 || (seat.isDamaged() && seat.isMinHp())),
        ),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              const relief =
                (target.isMinHp() ? 5 : 0) +
                (target.isTurnedOver() ? 5 : 0) +
                (target.countCards('j') ? 2 : 0) +
                (target.isLinked() ? 1 : 0)
              return attitude > 0 ? relief + attitude : 0
            },
          }),
        ({ target }) => {
          target.link(false)
          target.turnOver(false)
          if (target.countCards('j')) target.discard(target.getCards('j'))
        },
        ({ target }) => {
          if (target.isMinHp()) target.recover()
        },
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    mingkong: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ num }, player) => num >= 1 && !player.countCards('h'),
      content: [
        ({ trigger }) => {
          trigger.num--
          if (!trigger.source) return
          trigger.source.storage.mingkong = true
          trigger.source.addTempSkill('mingkong2')
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && !target.countCards('h') && !player.hasSkillTag('jueqing', false, target)) return 0.1
          },
        },
      },
    },
    mingkong2: {
      vanish: true,
      trigger: { source: ['damageEnd', 'damageZero'] },
      forced: true,
      popup: false,
      audio: false,
      filter: (_event, player) => player.storage.mingkong,
      content: [
        ({ player }) => {
          player.draw()
          player.storage.mingkong = false
          player.removeSkill('mingkong2')
        },
      ],
    },
    fumo: {
      trigger: { player: 'damageAfter' },
      direct: true,
      filter: ({ source }, player) => source?.isAlive() && ['red', 'black'].some((color) => player.countCards('h', { color }) > 1),
      content: [
        ({ player, trigger: { source } }) =>
          player
            .askDiscard({
              target: source,
              filterCard: (card: Card, player: Player) => {
                const [first] = ui.selected.cards
                const color = get.color(card)
                return first ? color === get.color(first) : player.countCards('h', { color }) > 1
              },
              selectCard: 2,
              worth: get.damageEffect(source, player, player, 'thunder') > 0 && 8,
              line: 'thunder',
            })
            .set('complexCard', true),
        ({ trigger }) => trigger.source.damage('thunder', 'nocard'),
      ],
      ai: { maixie_defend: true, threaten: 0.8 },
    },
  },
  texts: {
    gjqt_fanglansheng: '方兰生',
    fanyin: '梵音',
    fanyin_info: '结束阶段，你可以令一名其他角色复原武将牌并弃置判定区里的牌，然后若其体力值为全场最少（或之一），其回复1点体力。',
    mingkong: '明空',
    mingkong_info: '锁定技，当你受到伤害时，若你没有手牌，此伤害-1，然后伤害来源摸一张牌。',
    fumo: '伏魔',
    fumo_info: '当你受到伤害后，你可以弃置两张颜色相同的手牌，对伤害来源造成1点雷电伤害。',
  },
}
