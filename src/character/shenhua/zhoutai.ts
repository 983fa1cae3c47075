export const zhoutai: Character = {
  entry: ['male', 'wu', 4, ['buqu', 'fenji']],
  intro:
    '字幼平，九江下蔡人，与蒋钦同投孙策。宣城遇山贼突袭，他以身护卫孙权，身被十二创而不退。后孙权于濡须设宴，令其解衣，指其伤疤一一询问，每问一处便敬酒一杯。',
  skills: {
    buqu: {
      audio: 2,
      trigger: { player: 'dieBefore' },
      forced: true,
      filter: (_event, player) => player.maxHp > 0 && player.hp <= 0,
      content: [
        ({ event, player }) => {
          const [card] = get.cards()
          if (!card) return event.finish()
          event.card = card
          player.stash('buqu', card)
          player.showCards(player.stashed('buqu'), '不屈')
        },
        ({ player, trigger, card }) => {
          const wounds: Card[] = player.storage.buqu
          if (wounds.some((wound) => wound !== card && get.number(wound) === get.number(card))) return
          trigger.cancel()
          if (player.hp > 0) return
          player.hp = 1
          player.update()
        },
      ],
      mod: {
        maxHandcard: (player, limit) => {
          const wounds: Card[] | undefined = player.storage.buqu
          if (wounds?.length) return limit - player.hp + wounds.length
        },
      },
      marktext: '创',
      intro: { content: 'cards' },
    },
    /** The seat stores cards instead of falling below 0 hit points. */
    gzbuqu: {
      audio: 'buqu',
      locked: true,
      trigger: { player: 'changeHp' },
      frequent: true,
      priority: -15,
      filter: ({ num }, player) => num < 0 && player.hp <= 0,
      init: ({ storage }) => void (storage.gzbuqu = []),
      intro: { content: 'cards' },
      group: ['gzbuqu_recover', 'gzbuqu_die'],
      content: [
        ({ event, player }) => {
          // Revealing the character for this skill may have healed the seat, by completing a perfect pair.
          if (player.hp > 0) return event.finish()
          const wounds: Card[] = player.storage.gzbuqu
          const missing = (wounds.length ? 0 : 1) - player.hp
          player.stash('gzbuqu', get.topCards(missing))
          player.showCards(wounds, `${get.translation(player)}的不屈牌`)
          player.hp = 0
          player.update()
        },
        ({ player }) => lib.skill.gzbuqu.$updateNoDying(player),
      ],
      /** The seat does not have to be rescued while all stored cards have different numbers. */
      $updateNoDying: (player: Player) => {
        const numbers = player.storage.gzbuqu.map(get.number)
        player.nodying = new Set(numbers).size === numbers.length
      },
      $removeWounds: (player: Player, cards: Card[]) => {
        game.log(player, '移去了不屈牌', cards)
        for (const card of player.unstash('gzbuqu', cards)) card.discard()
        player.$throw(cards)
        if (!player.stashed('gzbuqu').length) player.nodying = false
      },
      ondisable: true,
      onremove: (player) => {
        const wounds: Card[] = player.storage.gzbuqu.slice()
        if (!wounds.length) return
        player.hp = 1 - wounds.length
        player.update()
        lib.skill.gzbuqu.$removeWounds(player, wounds)
        player.dying({})
      },
      subSkill: {
        recover: {
          trigger: { player: 'changeHp' },
          silent: true,
          filter: ({ num }, player) => num > 0 && player.storage.gzbuqu.length > 0,
          content: [
            ({ event, player }) => {
              const wounds: Card[] = player.storage.gzbuqu
              const healed = player.hp
              player.hp = Math.max(0, healed - wounds.length + 1)
              player.update()
              if (healed >= wounds.length) {
                lib.skill.gzbuqu.$removeWounds(player, wounds.slice())
                return event.finish()
              }
              player.chooseCardButton(`移去${get.cnNumber(healed)}张不屈牌`, true, wounds, healed).set('ai', ({ link }: Button) => {
                const left = _status.event.player.storage.gzbuqu.filter(
                  (card: Card) => card !== link && !ui.selected.buttons.some((button) => button.link === card),
                )
                return left.some((card: Card) => get.number(card) === get.number(link)) ? 1 : 0
              })
            },
            ({ player, result }) => {
              lib.skill.gzbuqu.$removeWounds(player, result.links)
              lib.skill.gzbuqu.$updateNoDying(player)
            },
          ],
        },
        die: {
          trigger: { player: 'dieBegin' },
          silent: true,
          filter: (_event, player) => player.storage.gzbuqu.length > 0,
          content: [({ player }) => lib.skill.gzbuqu.$removeWounds(player, player.storage.gzbuqu.slice())],
        },
      },
      ai: { mingzhi: true },
    },
    fenji: {
      audio: 2,
      trigger: { global: 'discardAfter' },
      filter: ({ player: discarding, cards }) => discarding !== _status.currentPhase && cards.some((card) => card.original === 'h'),
      check: ({ player: discarding }, player) => player.hp > 1 && get.attitude(player, discarding) > 2,
      content: [
        ({ player, trigger }) => {
          player.line(trigger.player, 'green')
          player.loseHp()
        },
        ({ trigger }) => trigger.player.draw(2),
      ],
    },
  },
  texts: {
    zhoutai: '周泰',
    buqu: '不屈',
    buqu_info:
      '锁定技，当你即将死亡时，你将牌堆顶的一张牌置于你的武将牌上，称为“创”：若此牌的点数与其他“创”均不同，你回复至1点体力，否则你死亡。若你有“创”，你的手牌上限等于“创”的数量。',
    gzbuqu: '不屈',
    gzbuqu_info:
      '锁定技，当你的体力值降至0或更低时，你每失去1点体力，便将牌堆顶的一张牌置于你的武将牌上，若这些牌的点数均不同，你不进入濒死状态；你每回复1点体力，便移去其中的一张牌。',
    fenji: '奋激',
    fenji_info: '当一名角色于其回合外弃置手牌后，你可以失去1点体力，然后令其摸两张牌。',
  },
}
