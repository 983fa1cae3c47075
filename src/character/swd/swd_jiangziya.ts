export const swd_jiangziya: Character = {
  entry: ['male', 'wu', 3, ['mingfu', 'tianlun']],
  intro: '垂钓渭水的老者，后为周室的太师，辅佐武王伐纣。他上知天命，下役鬼神，执掌着封神的大局。',
  skills: {
    mingfu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { suit: 'club' },
      lose: false,
      prepare: 'throw',
      filter: (_event, player) => lib.card.guiyoujie && player.countCards('he', { suit: 'club' }) > 0,
      check: (card) => (card.name === 'du' ? 20 : 7 - Math.min(get.value(card), get.useful(card))),
      filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'guiyoujie' }, player, target),
      content: [({ target, cards }) => target.addJudge('guiyoujie', cards)],
      ai: { order: 8, result: { target: (player, target) => get.effect(target, { name: 'guiyoujie' }, player, target) } },
    },
    tianlun: {
      trigger: { global: 'judge' },
      direct: true,
      unique: true,
      $tricks: ({ card }: GameEvent): CardLike[] => [
        ...new Set([
          ...(get.itemtype(card) === 'card' && !['h', 'e'].includes(get.position(card)) ? [card] : []),
          ...game.players.flatMap((seat) => seat.getCards('j')),
        ]),
      ],
      filter: (event) => lib.skill.tianlun.$tricks(event).length > 0,
      content: [
        ({ player, trigger }) => {
          const { player: judged, judgestr } = trigger
          const question = `${get.translation(judged)}的${judgestr ?? ''}判定为${get.translation(judged.judging[0])}，${get.prompt('tianlun')}`
          player
            .chooseButton([question, lib.skill.tianlun.$tricks(trigger)])
            .set('ai', ({ link }) => get.rejudgeValue(link))
            .orEnd()
        },
        ({
          event,
          trigger,
          result: {
            links: [card],
          },
        }) => {
          event.card = card
          event.source = trigger.player
          if (get.position(card) !== 'j') return
          event.source = get.owner(card)!
          event.source.discard(card, false)
        },
        ({ player, trigger, source, card }) => {
          player.logSkill('tianlun', trigger.player)
          trigger.replaceJudged(card as Card, source)
          // Prevents the judged trick from moving to the next seat.
          if (card === trigger.card) (card as Card).expired = true
        },
      ],
      ai: { tag: { rejudge: 0.6 } },
    },
  },
  texts: {
    swd_jiangziya: '姜子牙',
    mingfu: '冥缚',
    mingfu_info: '出牌阶段限一次，你可以将一张梅花牌当【鬼幽结】置入一名角色的判定区。',
    tianlun: '天轮',
    tianlun_info: '当一名角色的判定牌亮出后，你可以用正在判定的延时锦囊牌或任意判定区里的一张牌代替之。',
  },
}
