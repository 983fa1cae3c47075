export const caozhi: Character = {
  entry: ['male', 'wei', 3, ['luoying', 'jiushi']],
  pairs: ['zhenji'],
  intro:
    '字子建，曹操之子，建安文学的代表，著有《洛神赋》《白马篇》，后人誉为“才高八斗”。一度几乎被立为太子，却因任性嗜酒而失宠；曹丕即位后屡遭贬徙，郁郁而终。',
  skills: {
    luoying: {
      unique: true,
      gainable: true,
      group: ['luoying_discard', 'luoying_judge'],
      subfrequent: ['discard', 'judge'],
      $listDiscardedClubs: (cards: Card[]) => get.spent(cards).filter((card) => get.suit(card) === 'club'),
      subSkill: {
        discard: {
          audio: 2,
          trigger: { global: 'discardAfter' },
          frequent: 'check',
          filter: (event, player) => event.player !== player && lib.skill.luoying.$listDiscardedClubs(event.cards).length > 0,
          check: ({ cards }) => !lib.skill.luoying.$listDiscardedClubs(cards).some(({ name }: Card) => name === 'du'),
          content: [
            ({ trigger }) => {
              if (trigger.delay === false) game.delay()
            },
            ({ player, trigger }) => player.gain(lib.skill.luoying.$listDiscardedClubs(trigger.cards), 'gain2'),
          ],
        },
        judge: {
          audio: 2,
          trigger: { global: 'judgeAfter' },
          frequent: 'check',
          filter: ({ player: judged, result }, player) =>
            judged !== player && result && lib.skill.luoying.$listDiscardedClubs([result.card]).length > 0,
          check: ({ result }) => result.card.name !== 'du',
          content: [({ player, trigger }) => player.gain(trigger.result!.card, 'gain2')],
        },
      },
    },
    jiushi: { group: ['jiushi1', 'jiushi2', 'jiushi3'] },
    jiushi1: {
      audio: 2,
      enable: 'chooseToUse',
      filter: (event, player) => {
        if (player.isTurnedOver()) return false
        return event.type === 'phase'
          ? lib.filter.filterCard({ name: 'jiu' }, player, event)
          : event.type === 'dying' && event.dying === player
      },
      content: [
        ({ player }) => {
          player.turnOver()
          player.useCard({ name: 'jiu' }, player)
        },
      ],
      /** Returns whether the AI has a good target for an attack that 酒 strengthens. */
      $hasVictim: (player: Player) => {
        const attacks = player.getCards('h', 'sha')
        if (!attacks.length || player.countCards('h', 'jiu') || (player.getEquip('zhuge') && attacks.length > 1)) return false
        const getEffect = (seat: Player): number => get.effect(seat, { name: 'sha' }, player, player)
        const enemies = game.filterPlayer((seat) => get.attitude(player, seat) < 0 && player.canUse('sha', seat, true, true))
        const [victim] = enemies.sort((a, b) => getEffect(b) - getEffect(a))
        if (!victim || getEffect(victim) <= 0 || victim.getEquip('baiyin')) return false
        if (victim.getEquip('tengjia') && !player.getEquip('zhuque') && !attacks.some(({ nature }) => nature === 'fire')) return false
        if (victim.getEquip('renwang') && !attacks.some((card) => get.color(card) === 'red')) return false
        return (player.getEquip('guanshi') && player.countCards('he') > 2) || victim.countCards('h') <= 3
      },
      ai: {
        save: true,
        skillTagFilter: (player) => player.hp <= 0 && !player.isTurnedOver(),
        order: 5,
        result: {
          player: (player) => {
            if (_status.event.type === 'phase') return lib.skill.jiushi1.$hasVictim(player) ? 1 : 0
            return _status.event.dying === player || player.isTurnedOver() ? 3 : 0
          },
        },
        effect: {
          target: (card, player, target) => {
            if (card.name === 'guiyoujie') return [0, 0.5]
            if (!target.isTurnedOver() || !get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hp !== 1) return [1, target.countCards('h') / 2]
          },
        },
      },
    },
    jiushi2: {
      trigger: { player: 'damageBegin' },
      silent: true,
      filter: (_event, player) => player.isTurnedOver(),
      content: [({ player }) => void (player.storage.jiushi = true)],
    },
    jiushi3: {
      audio: 2,
      trigger: { player: 'damageAfter' },
      filter: (_event, player) => player.storage.jiushi,
      check: (_event, player) => player.isTurnedOver(),
      prompt2: '将武将牌翻面',
      content: [
        ({ player }) => {
          player.storage.jiushi = false
          player.turnOver()
        },
      ],
    },
  },
  texts: {
    caozhi: '曹植',
    luoying: '落英',
    luoying_info: '当其他角色的梅花牌因弃置或判定而进入弃牌堆后，你可以获得之。',
    luoying_discard: '落英',
    luoying_judge: '落英',
    luoying_judge_noconf: '落英·判定',
    jiushi: '酒诗',
    jiushi_info: '若你的武将牌正面朝上，你可以翻面，视为使用一张【酒】；若你在武将牌背面朝上时受到伤害，你可以在伤害结算后翻面。',
    jiushi1: '酒诗',
    jiushi2: '酒诗',
    jiushi3: '酒诗',
  },
}
