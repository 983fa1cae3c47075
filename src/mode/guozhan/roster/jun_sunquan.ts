import { treasure } from '../treasures.ts'

export const gz_jun_sunquan: Character = {
  entry: ['male', 'wu', 4, ['jiahe', 'lianzi', 'jubao', 'yuanjiangfenghuotu']],
  skills: {
    jiahe: {
      unique: true,
      forceunique: true,
      mark: true,
      derivation: 'yuanjiangfenghuotu',
      init: (player) => void (player.storage.yuanjiangfenghuotu ??= []),
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ card }, player) =>
        card && (card.name === 'sha' || get.type2(card) === 'trick') && player.storage.yuanjiangfenghuotu.length,
      content: [
        ({ player }) => player.chooseCardButton('将一张“烽火”置入弃牌堆', player.stashed('yuanjiangfenghuotu'), true).orEnd(),
        ({ player, result }) => {
          const beacon = player.release('yuanjiangfenghuotu', result.links[0])
          player.$throw(beacon)
          beacon.discard()
        },
      ],
      /** Returns how many beacons lie on the treasure of the seat's ruler. */
      $countBeacons: (player: Player): number => get.zhu(player, 'jiahe')?.stashed('yuanjiangfenghuotu').length ?? 0,
      global: ['jiahe_put', 'jiahe_skill'],
      ai: { threaten: 2 },
    },
    jiahe_put: {
      enable: 'phaseUse',
      usable: 1,
      prompt: '将一张装备牌置于“缘江烽火图”上',
      filter: (_event, player) => get.zhu(player, 'jiahe') && player.countCards('he', { type: 'equip' }),
      position: 'he',
      filterCard: { type: 'equip' },
      discard: false,
      prepare: (cards, player) => {
        const ruler = get.zhu(player, 'jiahe')!
        player.$give(cards, ruler, false)
        player.line(ruler, 'green')
      },
      check: (card) => {
        const { player } = _status.event
        const enough = lib.skill.jiahe.$countBeacons(player) >= 5
        const worth = 7 - get.value(card)
        if (get.position(card) === 'h') return worth + (enough ? -3 : 3)
        return enough && !player.hasSkillTag('noe') ? worth - 5 : worth
      },
      content: [
        ({ player, cards }) => {
          // Other skills may have moved the cards or removed the ruler.
          const laid = cards.filter((card) => !card.destroyed && get.position(card) === 's')
          const ruler = get.zhu(player, 'jiahe')
          if (ruler) ruler.enshrine('yuanjiangfenghuotu', laid)
          else for (const card of laid) card.discard()
        },
      ],
      ai: { order: 1, result: { player: 1 } },
    },
    jiahe_skill: {
      trigger: { player: 'phaseBeginStart' },
      direct: true,
      filter: (_event, player) => lib.skill.jiahe.$countBeacons(player) > 0,
      $prefers: (player: Player, skills: string[]): string => {
        const desperate = player.hp === 1 && player.hasSkill('hunshang')
        const fits = player.countCards('h') <= (desperate || player.hasSkill('yingzi') ? 0 : 1)
        const wanted = [fits && 'haoshi', 'shelie', !desperate && 'yingzi', 'duoshi']
        return wanted.map((wish) => skills.find((skill) => skill === wish)).find(Boolean) ?? [...skills, 'cancel2'].randomGet()
      },
      content: [
        ({ event, player }) => {
          const beacons = lib.skill.jiahe.$countBeacons(player)
          const skills = ['yingzi', 'haoshi', 'shelie', 'duoshi'].slice(0, beacons).filter((skill) => !player.hasSkill(skill))
          if (!skills.length) return event.finish()
          event.$twice = beacons >= 5
          const count = event.$twice ? ` (${event.$again ? 2 : 1}/2)` : ''
          player
            .chooseControl(skills, 'cancel2')
            .set('prompt', '缘江烽火图')
            .set('prompt2', '你可以获得下列一项技能直到回合结束' + count)
            .set('choice', lib.skill.jiahe_skill.$prefers(player, skills))
            .orEnd()
        },
        ({ event, player, result }) => {
          if (!event.$again) player.logSkill('jiahe')
          player.addTempSkill(result.control)
          game.log(player, '获得了技能', `【${get.translation(result.control)}】`)
          if (event.$twice && !event.$again) event.goto(0)
          event.$again = true
        },
      ],
    },
    lianzi: {
      derivation: 'gzzhiheng',
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      $count: (player: Player): number =>
        game
          .filterPlayer((seat) => seat.identity === 'wu')
          .reduce((sum, seat) => sum + seat.countCards('e'), player.stashed('yuanjiangfenghuotu').length),
      check: (card) => {
        const count = lib.skill.lianzi.$count(_status.event.player)
        if (get.type(card) === 'equip' || count < 2) return 0
        return (count >= 5 ? 8 : count >= 3 ? 7 : 3) - get.value(card)
      },
      content: [
        ({ event, player, cards }) => {
          event.$type = get.type2(cards[0])
          event.takeTop(lib.skill.lianzi.$count(player))
          if (event.cards.length) player.showCards(event.cards, '敛资')
          else event.finish()
        },
        ({ event, player, cards }) => {
          const gained = cards.filter((card) => get.type2(card) === event.$type)
          for (const card of cards) if (!gained.includes(card)) card.discard()
          if (gained.length) player.gain(gained, 'draw2')
          if (gained.length < 3 || !player.hasStockSkill('lianzi')) return
          player.removeSkill('lianzi')
          player.addSkill('gzzhiheng')
        },
      ],
      ai: { order: 7, result: { player: 1 } },
    },
    jubao: {
      unique: true,
      mod: {
        canBeGained: (card, _taker, owner) => {
          if (owner.getEquip(5) === card) return false
        },
      },
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: () => game.hasPlayer((seat) => seat.countCards('ej', 'dinglanyemingzhu')) || get.inDiscardPile('dinglanyemingzhu').length,
      content: [
        ({ player }) => player.draw(),
        ({ player }) => {
          const holder = game.players.find((seat) => seat !== player && seat.getEquip('dinglanyemingzhu'))
          if (!holder?.countGainableCards(player, 'he')) return
          player.line(holder, 'green')
          player.gainPlayerCard(holder, 'he', true)
        },
      ],
      ai: { threaten: 1.5 },
    },
    yuanjiangfenghuotu: {
      ...treasure,
      intro: { mark: (dialog, _cards, player) => get.treasureintro(dialog, 'yuanjiangfenghuotu', player) },
    },
  },
  texts: {
    gz_jun_sunquan: '君孙权',
    jiahe: '嘉禾',
    jiahe_info: '君主技，只要此武将牌处于明置状态，你便拥有“缘江烽火图”。',
    jiahe_put: '烽火',
    jiahe_skill: '缘江烽火图',
    lianzi: '敛资',
    lianzi_info:
      '出牌阶段限一次，你可以弃置一张手牌并亮出牌堆顶的X张牌（X为吴势力角色装备区里的牌数与“烽火”数之和），获得其中与弃置的牌类别相同的牌。若你以此法获得了至少三张牌，你失去此技能并获得技能【制衡】。',
    jubao: '聚宝',
    jubao_info:
      '锁定技，你装备区里的宝物牌不能被其他角色获得。结束阶段，若场上或弃牌堆里有【定澜夜明珠】，你摸一张牌，然后获得装备着此牌的其他角色的一张牌。',
    yuanjiangfenghuotu: '缘江烽火图',
    yuanjiangfenghuotu_info:
      '<ul><li>每名吴势力角色的出牌阶段限一次，其可以将一张装备牌置于此图上，称为“烽火”<li>吴势力角色的回合开始时，其可以按“烽火”的数量获得一项技能直到回合结束：一张起【英姿】，两张起【好施】，三张起【涉猎】，四张起【度势】；五张起可以选择两项<li>当你受到【杀】或锦囊牌造成的伤害后，你将一张“烽火”置入弃牌堆</ul>',
    yuanjiangfenghuotu_bg: '图',
    yuanjiangfenghuotu_ab: '江图',
  },
}
