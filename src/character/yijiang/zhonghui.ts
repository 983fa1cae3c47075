export const zhonghui: Character = {
  entry: ['male', 'wei', 4, ['quanji', 'zili']],
  intro: '字士季，颍川长社人，钟繇的幼子，少年早慧，是司马昭的心腹谋士。与邓艾分兵灭蜀后，诬陷邓艾，又同姜维合谋据蜀自立，因部下兵变而死。',
  skills: {
    quanji: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      frequent: true,
      locked: false,
      notemp: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => player.draw(trigger.num),
        ({ player, trigger: { num } }) => player.chooseCard(num, true, `将${get.cnNumber(num)}张手牌置于武将牌上作为“权”`).orEnd(),
        ({ player, result }) => {
          player.stash('quanji', result.cards)
          game.log(player, '将', result.cards, '置于武将牌上作为“权”')
        },
      ],
      intro: { content: 'cards' },
      mod: { maxHandcard: (player, limit) => limit + player.stashed('quanji').length },
      ai: {
        maixie: true,
        maixie_hp: true,
        threaten: 0.8,
        effect: {
          target: (card, player, target) => {
            const damage = Number(get.tag(card, 'damage'))
            if (!damage) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (!target.hasFriend() || target.hp < 2) return
            if (target.hp >= 4) return [0.5, 2 * damage]
            return target.hp === 3 || !target.hasSkill('paiyi') ? [0.5, 1.5 * damage] : [1, 0.5 * damage]
          },
        },
      },
    },
    zili: {
      audio: 3,
      unique: true,
      skillAnimation: true,
      derivation: 'paiyi',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.hasSkill('paiyi') && player.stashed('quanji').length >= 3,
      content: [
        ({ player }) => player.chooseDrawRecover(2, true, (_event, seat) => (seat.hp === 1 ? 'recover_hp' : 'draw_card')),
        ({ player }) => {
          player.loseMaxHp()
          player.addSkill('paiyi')
          player.awakenSkill('zili')
        },
      ],
    },
    paiyi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.stashed('quanji').length > 0,
      filterTarget: true,
      content: [
        ({ player }) => player.chooseCardButton(player.stashed('quanji'), true, '排异：移去一张“权”'),
        ({ player, target, result }) => {
          player.discardStash('quanji', result.links)
          target.draw(2)
        },
        ({ player, target }) => {
          if (target.countCards('h') > player.countCards('h')) target.damage()
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player, target) =>
            Number(target === player && player.countCards('h') + 2 <= player.hp + player.stashed('quanji').length),
        },
      },
    },
  },
  texts: {
    zhonghui: '钟会',
    quanji: '权计',
    quanji_info: '当你受到伤害后，你可以摸X张牌，然后将X张手牌置于武将牌上，称为“权”（X为伤害值）；每有一张“权”，你的手牌上限+1。',
    zili: '自立',
    zili_info: '觉醒技，准备阶段，若“权”的数量不少于三，你摸两张牌或回复1点体力，然后减1点体力上限，获得技能【排异】。',
    paiyi: '排异',
    paiyi_info: '出牌阶段限一次，你可以移去一张“权”，令一名角色摸两张牌；然后若其手牌多于你，你对其造成1点伤害。',
  },
}
