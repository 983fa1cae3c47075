export const guojia: Character = {
  entry: ['male', 'wei', 3, ['tiandu', 'yiji']],
  intro:
    '字奉孝，颍川阳翟人，曹操最倚重的谋士。曾以“十胜十败”论断言曹操必胜袁绍，又力主轻兵奇袭乌桓。三十八岁病逝于北征归途，曹操赤壁兵败后叹道：“郭奉孝在，不使孤至此。”',
  skills: {
    tiandu: {
      audio: 2,
      trigger: { player: 'judgeEnd' },
      filter: ({ result, nogain }) => !get.owner(result!.card) && !nogain?.(result!.card),
      frequent: ({ result }) => result!.card.name !== 'du' && get.mode() !== 'guozhan',
      check: ({ result }) => result.card.name !== 'du',
      content: [({ player, trigger }) => player.gain(trigger.result!.card, 'gain2')],
    },
    yiji: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      frequent: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ event, trigger }) => event.takeTop(2 * trigger.num),
        ({ event, player, cards }) => {
          if (!cards.length) return event.finish()
          event._result = { links: cards } as Result
          if (cards.length === 1) return
          const choice = player.chooseCardButton('将“遗计”牌分配给任意角色', true, cards, [1, cards.length])
          choice.set('ai', () => (ui.selected.buttons.length ? 0 : 1))
        },
        ({ event, player, cards, result: { links } }) => {
          event.$given = links
          event.cards = cards.filter((card) => !links.includes(card))
          player
            .chooseTarget(`将${get.translation(links)}交给一名角色`, true)
            .set('harmful', get.value(links[0], player, 'raw') < 0)
            .set('ai', (target: Player) => {
              const { player, harmful } = _status.event
              const attitude = get.attitude(player, target)
              if (harmful) return -attitude
              return attitude > 0 ? attitude / (1 + target.countCards('h')) : attitude / 100
            })
        },
        ({ event, player, result }) => {
          const [target] = result.targets
          const { $given: given } = event
          player.line(target, 'green')
          target.gain(given, 'draw')
          game.log(target, `获得了${get.cnNumber(given.length)}张牌`)
          event.goto(1)
        },
      ],
      /** The effect of a damage card for the AI. The damaged owner can give cards to friends. */
      $getDamageCardEffect: (card: CardLike, player: Player, target: Player) => {
        if (!get.tag(card, 'damage')) return
        if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
        if (!target.hasFriend()) return
        const friendly = get.attitude(player, target) > 0
        const worth = !friendly ? 1 : player.needsToDiscard() ? 0.7 : 0.5
        if (target.hp >= 4) return [1, 2 * worth]
        if (target.hp === 3) return [1, 1.5 * worth]
        if (target.hp === 2) return [1, 0.5 * worth]
      },
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: { target: (card, player, target) => lib.skill.yiji.$getDamageCardEffect(card, player, target) },
      },
    },
  },
  texts: {
    guojia: '郭嘉',
    tiandu: '天妒',
    tiandu_info: '当你的判定牌生效后，你可以获得之。',
    yiji: '遗计',
    yiji_info: '当你受到1点伤害后，你可以观看牌堆顶的两张牌，并将这些牌分配给任意角色。',
  },
}

declare global {
  interface GameEvent {
    /** Returns whether other skills must not gain this judgement card. */
    nogain?: (card: CardLike) => unknown
    /** Whether the given cards are harmful. */
    harmful?: boolean
  }
}
