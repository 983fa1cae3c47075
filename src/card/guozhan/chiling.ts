export const chiling: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    mode: ['guozhan'],
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isUnseen(),
    content: [
      ({ event, target }) => {
        const texts: Record<string, string> = {
          reveal: '明置一张武将牌，然后摸一张牌',
          lose: '失去1点体力',
          discard: '弃置一张装备牌',
        }
        // Skills can prevent the reveal when the card is used, but not when it takes effect again at the end of the turn.
        if (event.type === 'card' && target.hasSkillTag('nomingzhi', false, undefined, true)) delete texts.reveal
        if (!target.countCards('he', { type: 'equip' })) delete texts.discard
        event.$options = Object.keys(texts)
        const choice = target.chooseControl().set('choiceList', Object.values(texts)).set('prompt', '敕令')
        choice.set('ai', lib.card.chiling.chooseai)
      },
      ({ event, target, result }) => {
        const option = event.$options[result.index]
        if (option === 'reveal') {
          target.chooseControl('主将', '副将', get.rand(2)).set('prompt', '选择要明置的武将牌')
          return
        }
        if (option === 'lose') target.loseHp()
        else target.chooseToDiscard('he', { type: 'equip' }, true)
        event.finish()
      },
      ({ target, result }) => {
        target.showCharacter!(result.index)
        target.draw()
      },
    ],
    chooseai: (event, player) => {
      const { controls } = _status.event
      const even = Math.random() < 0.5
      if (controls.includes('选项三')) return even ? '选项一' : '选项三'
      if (!event.$options.includes('reveal')) return controls.includes('选项二') ? '选项二' : '选项一'
      return player.hasSkillTag('maixie_hp') || player.hp <= 2 || even ? '选项一' : '选项二'
    },
    ai: {
      basic: { order: 6 },
      result: { target: -1 },
      tag: { multitarget: 1, multineg: 1 },
    },
  },
  skills: {
    /** A 敕令 that is discarded, or revealed in a judgement, is removed from the game, and takes effect again at the end of the turn. */
    _chiling1: {
      mode: ['guozhan'],
      trigger: { player: 'discardAfter' },
      forced: true,
      popup: false,
      filter: ({ cards }) => get.spent(cards).some((card) => card.name === 'chiling'),
      content: [
        ({ player, trigger }) => {
          for (const card of get.spent(trigger.cards)) if (card.name === 'chiling') lib.skill._chiling1.$removeFromGame(card)
          player.popup('chiling')
        },
      ],
      $removeFromGame: (card: Card): void => {
        card.fix()
        card.parentNode?.removeChild(card)
        _status.chiling = true
      },
    },
    _chiling2: {
      mode: ['guozhan'],
      trigger: { player: 'judgeAfter' },
      forced: true,
      popup: false,
      filter: ({ result }) => result?.card?.name === 'chiling' && get.position(result.card) === 'd',
      content: [
        ({ player, trigger }) => {
          lib.skill._chiling1.$removeFromGame(trigger.result!.card)
          player.popup('chiling')
        },
      ],
    },
    _chiling3: {
      mode: ['guozhan'],
      trigger: { player: 'phaseAfter' },
      forced: true,
      popup: false,
      filter: () => !!_status.chiling,
      content: [
        ({ player }) => {
          _status.chiling = false
          player.oneByOne(
            game.filterPlayer((seat) => seat.isUnseen()),
            (seat) =>
              Object.assign(game.createEvent('chiling', false).setContent(lib.card.chiling.content!), { player: seat, target: seat }),
          )
        },
      ],
    },
  },
  texts: {
    chiling: '敕令',
    chiling_info:
      '出牌阶段，对所有没有势力的角色使用。目标角色选择一项：1、明置一张武将牌，然后摸一张牌；2、弃置一张装备牌；3、失去1点体力。当【敕令】因判定或弃置而置入弃牌堆时，系统将之移出游戏，然后系统于当前回合结束后视为对所有没有势力的角色使用【敕令】',
  },
}

declare global {
  interface CardKind {
    /** Returns the AI's choice for 敕令. */
    chooseai?(event: GameEvent, player: Player): string
  }
  interface Status {
    /** Whether a 敕令 was removed from the game this turn. */
    chiling?: boolean
  }
}
