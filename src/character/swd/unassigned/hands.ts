import { getGiftValue, giveHandCard } from '../swd_hengai.ts'

/** Unused skills that give cards to other seats or take them. */
export default {
  skill: {
    funiao_old: {
      ...giveHandCard,
      filterTarget: (_card, player, target) => target !== player && !target.storage.funiao,
      check: (card) => {
        const { player } = _status.event
        if (card.name === 'du') return 20
        return player.countCards('h') < player.hp ? 0 : 4 - get.value(card)
      },
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          target.storage.funiao = true
          target.addSkill('funiao2')
        },
        ({ player, target }) => player.viewHandcards(target),
      ],
      ai: { order: 1, result: { target: getGiftValue } },
    },
    funiao2: {
      trigger: { global: 'phaseUseEnd' },
      forced: true,
      popup: false,
      content: [({ player }) => void (player.storage.funiao = false)],
    },
    xielv_old: {
      trigger: { player: 'phaseDiscardEnd' },
      filter: (_event, player) => lib.skill.xielv.$isInTune(player),
      content: [
        ({ event, player }) => {
          event.num = player.countCards('h')
          event.$color = get.color(player.getCards('h')[0])
          player.showHandcards()
        },
        ({ player, num }) => player.askTarget({ count: [1, num], prompt: `选择至多${num}名角色各摸一张牌`, skill: false }),
        ({ event, targets }) => {
          for (const seat of targets) {
            seat.draw()
            if (seat.countCards('e', { color: event.$color })) seat.recover()
          }
        },
      ],
      ai: { threaten: 1.4, expose: 0.1 },
    },
    yunchou_old: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      selectCard: [1, Infinity],
      check: (card) => (ui.selected.cards.length ? 0 : 4 - get.value(card)),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target, cards }) => {
          const [lost] = target.randomDiscard('h')
          if (!lost) return
          const matchCount = cards.filter((card) => get.color(card) === get.color(lost)).length
          if (matchCount) player.draw(matchCount)
          if (matchCount < cards.length) target.draw(cards.length - matchCount)
        },
      ],
      ai: { order: 5, threaten: 1.3, result: { target: -0.5 } },
    },
    suiyan_old: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { type: 'basic' },
      filterTarget: (_card, player, target) => target !== player && target.countCards('e') > 0,
      content: [
        ({ player, target }) => {
          const broken = get.rand(0, 2)
          if (broken) target.randomDiscard(broken, 'e')
          else player.draw()
        },
      ],
      ai: { order: 7, threaten: 1.2, result: { target: -1 } },
    },
  },
  translate: {
    funiao_old_info: '出牌阶段，你可以将一张手牌交给一名其他角色并观看其手牌（每阶段对每名角色限一次）。',
  },
} satisfies Partial<CharacterPack>
