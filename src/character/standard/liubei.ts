export const liubei: Character = {
  entry: ['male', 'shu', 4, ['rende', 'jijiang'], ['zhu']],
  pairs: ['guanyu', 'zhangfei', 'ganfuren'],
  intro:
    '字玄德，涿郡涿县人，汉中山靖王刘胜之后。织席贩履出身，与关羽、张飞恩若兄弟。三顾茅庐请得诸葛亮，联孙抗曹，取荆益二州。公元221年于成都称帝，次年败于夷陵，病逝白帝城。',
  skills: {
    rende: {
      audio: 2,
      enable: 'phaseUse',
      filterCard: true,
      selectCard: [1, Infinity],
      filterTarget: (_card, player, target) => target !== player,
      discard: false,
      prepare: 'give',
      check: (card) => {
        const { player } = _status.event
        const [given, second] = ui.selected.cards
        if (second || given?.name === 'du') return 0
        if (!given && card.name === 'du') return 20
        if (lib.skill.rende.$canStillHeal(player, player.storage.rende)) return 10 - get.value(card)
        return given ? -1 : lib.skill.rende.$getGiftValue(card, player)
      },
      /** Returns whether giving more cards can heal the owner. `given` is the number of cards given so far, or -1 after the healing. */
      $canStillHeal: (player: Player, given?: number) => player.isDamaged() && !(given! < 0) && player.countCards('h') > 1,
      /** The AI's value of giving a card away when this does not heal the owner. */
      $getGiftValue: (card: Card, player: Player) => {
        const hand = player.countCards('h')
        const value = get.value(card)
        const isGenerousFriend = (seat: Player): boolean =>
          seat.hasSkill('haoshi') &&
          !seat.isTurnedOver() &&
          !seat.hasJudge('lebu') &&
          get.attitude(seat, player) >= 3 &&
          get.attitude(player, seat) >= 3
        if (game.hasPlayer(isGenerousFriend)) return 11 - value
        if (hand > player.hp) return 10 - value
        return hand > 2 ? 6 - value : -1
      },
      /** The AI's value of giving the card to this seat. */
      $getRecipientValue: (player: Player, target: Player, paysOff: boolean) => {
        if (target.hasSkillTag('nogain')) return 0
        if (ui.selected.cards[0]?.name === 'du') return target.hasSkillTag('nodu') ? 0 : -10
        if (target.hasJudge('lebu')) return 0
        const [own, theirs] = [player.countCards('h'), target.countCards('h')]
        if (!paysOff && theirs >= own - 1 && own <= player.hp && !target.hasSkill('haoshi')) return 0
        return Math.max(1, 5 - theirs)
      },
      /** The AI gives equipment to a friend instead of replacing its own. */
      $getEquipEffect: (card: CardLike, player: Player, target: Player) => {
        if (player !== target || get.type(card) !== 'equip' || !player.getEquip(card)) return
        if (game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) > 0)) return 0
      },
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          const { storage } = player
          storage.rende ??= 0
          if (storage.rende < 0) return
          storage.rende += cards.length
          if (storage.rende < 2) return
          player.recover()
          storage.rende = -1
        },
      ],
      ai: {
        order: (_skill, player) => (player.isDamaged() && !(player.storage.rende >= 2) && player.countCards('h') > 1 ? 10 : 1),
        threaten: 0.8,
        result: {
          target: (player, target) => {
            const { $getRecipientValue, $canStillHeal } = lib.skill.rende
            return $getRecipientValue(player, target, $canStillHeal(player, player.storage.rende))
          },
        },
        effect: { target: (card, player, target) => lib.skill.rende.$getEquipEffect(card, player, target) },
      },
      group: 'rende1',
    },
    rende1: {
      trigger: { player: 'phaseUseBegin' },
      silent: true,
      content: [({ player }) => void (player.storage.rende = 0)],
    },
    jijiang: { zhuSkill: true, unique: true, group: ['jijiang1', 'jijiang2'] },
    jijiang1: {
      audio: 2,
      audioname: ['liushan'],
      trigger: { player: 'chooseToRespondBegin' },
      filter: (event, player) => {
        if (event.responded || player.storage.jijianging || !player.hasZhuSkill('jijiang')) return false
        return event.accepts({ name: 'sha' }) && game.hasPlayer((seat) => seat !== player && seat.group === 'shu')
      },
      check: ({ jijiang }) => !jijiang,
      content: [
        ({ player }) => {
          player.storage.jijianging = true
          const call = player.callGroup('shu', { name: 'sha' }, `是否替${get.translation(player)}打出一张杀？`).set('jijiang', true)
          call.set('autochoose', lib.filter.autoRespondSha)
          call.set('ai', () => get.attitude(_status.event.player, _status.event.source) - 2)
        },
        ({ player, trigger, result }) => {
          player.storage.jijianging = false
          if (result.bool) Object.assign(trigger, { result, responded: true, animate: false })
        },
      ],
    },
    jijiang2: {
      audio: 2,
      audioname: ['liushan'],
      enable: 'chooseToUse',
      prompt: '选择一名角色，其他蜀势力角色可以替你对其使用一张杀',
      filter: (event, player) => {
        if (!event.accepts({ name: 'sha' })) return false
        if (!player.hasZhuSkill('jijiang') || player.hasSkill('jijiang3')) return false
        return lib.filter.cardUsable({ name: 'sha' }, player) && game.hasPlayer((seat) => seat !== player && seat.group === 'shu')
      },
      filterTarget: (_card, player, target) => {
        const asked = _status.event._backup?.filterTarget
        return (!asked || asked({ name: 'sha' }, player, target)) && player.canUse('sha', target)
      },
      /** Asks the vassals for an attack on a seat. */
      $askVassals: (player: Player, target: Player) => {
        // The third argument is the request. By default, it is the current event.
        const isUsableAttack = (card: CardLike, _player: Player, { source, target } = _status.event): boolean =>
          card.name === 'sha' && source.canUse(card, target)
        const question = `是否替${get.translation(player)}对${get.translation(target)}使用一张杀`
        const call = player.callGroup('shu', isUsableAttack, question).set('target', target).set('jijiang', true)
        call.set('autochoose', lib.filter.autoRespondSha)
        return call.set('ai', (card: Card) => {
          const { player, source, target } = _status.event
          return get.effect(target, card, source, player)
        })
      },
      /** Uses the attack of a vassal. If no vassal responded, the lord can choose another card or skill. */
      $useVassalAttack: (player: Player, target: Player, { bool, cards }: Result) => {
        if (!bool) {
          player.addSkill('jijiang3')
          _status.event.getParent('chooseToUse').step = 0
        } else if (cards?.length === 1 && cards[0].name === 'sha') player.useCard(cards, target).animate = false
        // Uses a virtual attack if the vassal converted another card, or played a card from 木牛流马, which is already discarded.
        else player.useCard({ name: 'sha' }, target).animate = false
      },
      content: [
        ({ player, target }) => lib.skill.jijiang2.$askVassals(player, target),
        ({ player, target, result }) => lib.skill.jijiang2.$useVassalAttack(player, target, result),
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) - 0.1,
        result: {
          target: (player, target) => (player.hasSkill('jijiang3') ? 0 : get.effect(target, { name: 'sha' }, player, target)),
        },
      },
    },
    /** Prevents the lord from asking again right after nobody responded. */
    jijiang3: {
      trigger: { global: ['useCardAfter', 'useSkillAfter', 'phaseAfter'] },
      silent: true,
      filter: ({ skill }) => skill !== 'jijiang2' && skill !== 'qinwang2',
      content: [({ player }) => player.removeSkill('jijiang3')],
    },
  },
  texts: {
    liubei: '刘备',
    rende: '仁德',
    rende_info: '出牌阶段，你可以将任意张手牌交给其他角色；当你于一个阶段内以此法给出的牌首次达到两张或更多时，你回复1点体力。',
    jijiang: '激将',
    jijiang_info: '主公技，当你需要使用或打出一张【杀】时，你可以令其他蜀势力角色依次选择是否打出一张【杀】，视为由你使用或打出。',
    jijiang1: '激将',
    jijiang2: '激将',
  },
}

declare global {
  interface GameEvent {
    /** Marks a request for an attack that 激将 makes for a lord. */
    jijiang?: boolean
  }
}
