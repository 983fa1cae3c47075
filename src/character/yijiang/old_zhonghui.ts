/** Skills of 旧钟会, who is defined in the pack `old`. Each awakening gives the next skill. */
export default {
  skill: {
    zzhenggong: {
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: ({ source }) => source?.countCards('e') > 0,
      content: [
        ({ player, trigger: { source } }) =>
          player
            .choosePlayerCard(source, 'e', get.prompt('zzhenggong', source))
            .set('ai', ({ link }) => (get.attitude(_status.event.player, _status.event.target) <= 0 ? get.equipValue(link) : 0))
            .orEnd(),
        ({ player, trigger: { source }, result }) => {
          player.logSkill('zzhenggong', source)
          source.$give(result.cards, player)
          player.equip(result.cards[0])
        },
      ],
      ai: { maixie_defend: true },
    },
    zquanji: {
      trigger: { global: 'phaseBegin' },
      priority: 15,
      logTarget: 'player',
      filter: ({ player: acting }, player) => acting !== player && acting.countCards('h') > 0 && player.countCards('h') > 0,
      check: ({ player: acting }: GameEvent, player) => {
        const [attitude, hand] = [get.attitude(player, acting), acting.countCards('h')]
        if (attitude < 0) return hand <= 2 && player.countCards('h') > hand + 1
        return attitude > 0 && acting.hasJudge('lebu') && hand > acting.hp + 1
      },
      content: [
        ({ player, trigger }) => player.chooseToCompare(trigger.player),
        ({ trigger, result }) => {
          if (!result.bool) return
          trigger.player.skip('phaseJudge')
          trigger.untrigger()
        },
      ],
      ai: { expose: 0.2 },
    },
    zbaijiang: {
      unique: true,
      skillAnimation: true,
      derivation: ['zyexin', 'zzili'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.zbaijiang && player.countCards('e') >= 2,
      content: [
        ({ player }) => {
          player.storage.zbaijiang = true
          player.removeSkill(['zzhenggong', 'zquanji', 'zbaijiang'])
          player.addSkill(['zyexin', 'zzili'])
          player.gainMaxHp()
        },
      ],
    },
    zyexin: {
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      frequent: true,
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          const cards: Card[] = get.cards()
          player.$draw(cards)
          player.stash('zyexin', cards)
        },
      ],
      group: 'zyexin2',
    },
    zyexin2: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.stashed('zyexin').length > 0,
      filterCard: true,
      selectCard: [1, Infinity],
      lose: false,
      delay: false,
      prompt: '用任意数量的手牌与等量的“权”交换',
      content: [
        ({ player, cards }) => player.stash('zyexin', cards, 'quiet'),
        ({ player, cards: { length } }) =>
          player
            .chooseCardButton(player.stashed('zyexin'), length, true, `选择${length}张牌作为手牌`)
            .set('ai', ({ link }) => get.value(link)),
        ({ player, result }) => player.gain(player.unstash('zyexin', result.links)).quiet(),
      ],
      ai: { order: 5, result: { player: 1 } },
    },
    zzili: {
      unique: true,
      skillAnimation: true,
      derivation: 'zpaiyi',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.zzili && player.stashed('zyexin').length >= 4,
      content: [
        ({ player }) => {
          player.storage.zzili = true
          player.loseMaxHp()
          player.addSkill('zpaiyi')
          player.removeSkill('zzili')
        },
      ],
    },
    zpaiyi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      $listPlaceable: (player: Player) => player.stashed('zyexin').filter((card) => ['delay', 'equip'].includes(get.type(card)!)),
      filter: (_event, player) => lib.skill.zpaiyi.$listPlaceable(player).length > 0,
      content: [
        ({ player }) =>
          player
            .chooseCardButton(lib.skill.zpaiyi.$listPlaceable(player) as Card[], get.prompt('zpaiyi'))
            .set('ai', ({ link }) => get.value(link))
            .orEnd(),
        ({ event, player, result }) => {
          const card: Card = (event.$card = result.links[0])
          player
            .askTarget({
              among: game.filterPlayer((seat) => (get.type(card) === 'delay' ? !seat.hasJudge(card.name) : !seat.isMin())),
              prompt: `排异：将${get.translation(card)}置入一名角色的区域`,
              ai: (target, player) => get.effect(target, _status.event.$card, player, player),
            })
            .set('$card', card)
        },
        ({ event, player, target }) => {
          const [card] = player.unstash('zyexin', event.$card)
          game.delay()
          if (get.type(card) === 'equip') {
            player.$give(card, target)
            target.equip(card)
          } else {
            player.$throw(card)
            target.addJudge(card)
          }
          if (target !== player) player.draw()
        },
      ],
    },
  },
  translate: {
    zzhenggong: '争功',
    zzhenggong_info: '当你受到伤害后，你可以将伤害来源装备区里的一张牌移入你的装备区。',
    zquanji: '权计',
    zquanji_info: '其他角色的准备阶段，你可以与其拼点；若你赢，其跳过判定阶段。',
    zbaijiang: '拜将',
    zbaijiang_info: '觉醒技，准备阶段，若你的装备区里有至少两张牌，你加1点体力上限，失去【争功】和【权计】，获得【野心】和【自立】。',
    zyexin: '野心',
    zyexin_info: '当你造成或受到伤害后，你可以将牌堆顶的一张牌置于武将牌上，称为“权”。出牌阶段限一次，你可以用任意张手牌交换等量的“权”。',
    zyexin2: '野心',
    zzili: '自立',
    zzili_info: '觉醒技，准备阶段，若“权”的数量不少于四，你减1点体力上限，获得技能【排异】。',
    zpaiyi: '排异',
    zpaiyi_info: '结束阶段，你可以将“权”中的一张装备牌或延时锦囊牌置入一名角色的装备区或判定区；若该角色不是你，你摸一张牌。',
  },
} satisfies Partial<CharacterPack>
