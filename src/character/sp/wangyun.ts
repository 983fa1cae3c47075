export const wangyun: Character = {
  entry: ['male', 'qun', 4, ['wylianji', 'moucheng']],
  skills: {
    wylianji: {
      enable: 'phaseUse',
      usable: 1,
      $fits: (card: CardLike): boolean => {
        const { multitarget, enable } = lib.card[card.name]
        return card.name === 'sha' || (get.type(card, 'trick') === 'trick' && get.color(card) === 'black' && !multitarget && !!enable)
      },
      /** Returns the seats that the chosen seat can use the card on, except the owner of the skill. */
      $findPossibleTargets: (card: CardLike, player: Player, target: Player): Player[] =>
        game.filterPlayer((seat) => seat !== player && target.canUse(card, seat)),
      filter: (_event, player) => player.hasCard(lib.skill.wylianji.$fits),
      filterCard: (card) => lib.skill.wylianji.$fits(card),
      filterTarget: (card, player, target) =>
        target !== player &&
        !target.isMin() &&
        (player.canUse(card, target, false) || lib.skill.wylianji.$findPossibleTargets(card, player, target).length > 0),
      check: (card) => (card.name === 'sha' ? 1 : !get.tag(card, 'damage') ? 0 : get.tag(card, 'multineg') ? 5 : 2),
      discard: false,
      delay: 0,
      content: [
        ({ event, player, target, cards }) => {
          event._oncancel = () => cards[0].discard()
          player.showCards(cards, `${get.translation(player)}对${get.translation(target)}发动了【连计】`)
        },
        ({ event, player, target }) => {
          const weapon = get.cardPile2((card) => get.subtype(card) === 'equip1')
          if (weapon) {
            ui.special.append(weapon)
            return void (target.equip(weapon, true).delay = true)
          }
          player.popup('连计失败')
          game.log('牌堆中无装备')
          event._oncancel!()
          event.finish()
        },
        ({ event, player, target, cards: [card] }) => {
          const strikes = target.isIn() && lib.skill.wylianji.$findPossibleTargets(card, player, target).length > 0
          const suffers = target.isIn() && player.canUse(card, target, false)
          const [owner, name] = [get.translation(player), get.translation(card)]
          if (strikes && suffers)
            target
              .chooseControl()
              .set('prompt', '连计')
              .set('choiceList', [
                `对除${owner}以外的角色使用${name}，并将装备区里的武器牌交给该牌的一个目标角色`,
                `视为${owner}对你使用${name}，并将装备区内的武器牌交给${owner}`,
              ])
          else if (strikes || suffers) event._result = { index: Number(suffers) } as Result
          else {
            event._oncancel!()
            event.finish()
          }
        },
        ({ event, player, target, cards: [card], result }) => {
          const { $content_give, $content_use, $findPossibleTargets } = lib.skill.wylianji
          event._oncancel = undefined
          if (result.index) event.insert($content_use, { player, target, card })
          else event.insert($content_give, { player: target, card, targets: $findPossibleTargets(card, player, target) })
        },
      ],
      $content_use: [
        ({ player, target, card }) => player.useCard(card, target),
        ({ target, card }) => {
          if ((card as Card).isInPile() && target.isIn()) target.gain(card, 'gain2')
        },
        ({ player, target }) => {
          const weapon = target.getEquip(1)
          if (!weapon) return
          target.line(player)
          target.give(weapon, player)
        },
      ] satisfies Steps,
      $content_give: [
        ({ player, card, targets }) => {
          const { selectTarget } = lib.card[card.name]
          const count = get.select(typeof selectTarget === 'function' ? selectTarget(card, player) : selectTarget)
          if (count[1] === -1) return
          player
            .askTarget({
              among: targets,
              count,
              forced: true,
              skill: false,
              prompt: `选择${get.translation(card)}的目标`,
              ai: (target, player) => get.effect(target, _status.event.$card, player, player),
            })
            .set('$card', card)
        },
        ({ player, card, targets }) => player.useCard(card, targets.slice()),
        ({ event, player, targets }) => {
          const weapon = player.getEquip(1)
          const alive = targets.filter((seat) => seat.isAlive())
          if (!weapon || !alive.length) event.finish()
          else if (alive.length === 1) event.target = alive[0]
          else player.askTarget({ among: alive, forced: true, skill: false, prompt: `将${get.translation(weapon)}交给一名角色` })
        },
        ({ player, target }) => {
          player.line(target)
          player.give(player.getEquip(1)!, target)
        },
      ] satisfies Steps,
      ai: {
        order: 7,
        result: {
          target: (player, target) => {
            const [card] = ui.selected.cards
            if (
              !card ||
              !game.hasPlayer((seat) => target.canUse(card, seat, card.name !== 'sha') && get.effect(seat, card, target, player) > 0)
            )
              return 0
            return (target.getEquip(1) ? 0.6 : 1) * (target.hasSkillTag('noe') ? 2 : 1)
          },
        },
      },
    },
    moucheng: {
      unique: true,
      derivation: ['jingong', 'wy_meirenji', 'wy_xiaolicangdao'],
      trigger: { global: 'damageEnd' },
      forced: true,
      popup: false,
      init: (player) => void (player.storage.moucheng = 0),
      filter: (event, player) =>
        event.source !== player && event.getParent(2).name === 'useCard' && event.getParent(3).name === 'wylianjiInserted',
      content: [
        ({ event, player, trigger }) => {
          player.changeMarks('moucheng', trigger.num)
          if (player.storage.moucheng >= 3) event.trigger('mouchengAwaken')
        },
      ],
      intro: { content: '已造成#点伤害' },
      group: 'moucheng_awaken',
      subSkill: {
        awaken: {
          trigger: { player: 'mouchengAwaken' },
          forced: true,
          skillAnimation: true,
          content: [
            ({ player }) => {
              player.awakenSkill('moucheng')
              player.removeSkill('wylianji')
              player.addSkill('jingong')
            },
          ],
        },
      },
    },
    jingong: {
      enable: 'phaseUse',
      usable: 1,
      delay: 0,
      $fits: (card: Card): boolean => card.name === 'sha' || get.type(card) === 'equip',
      filter: (_event, player) => player.hasCard(lib.skill.jingong.$fits, 'he'),
      content: [
        ({ player }) => {
          const names = [...get.inpile('trick', 'trick').randomGets(2), Math.random() < 0.5 ? 'wy_meirenji' : 'wy_xiaolicangdao']
          const wanted = names.filter((name) =>
            game.hasPlayer((seat) => player.canUse(name, seat, true, false) && get.effect(seat, { name }, player, player) > 0),
          )
          player
            .chooseButton(['矜功', [names.map((name) => ['锦囊', '', name]), 'vcard']])
            .set('filterButton', ({ link }, player) => player.hasUseTarget(link[2], true, false))
            .set('$worths', Object.fromEntries(wanted.map((name) => [name, Math.random() + (lib.card[name].derivation ? 0.5 : 0)])))
            .set('ai', ({ link }) => _status.event.$worths[link[2]] ?? 0)
            .orEnd()
        },
        ({ player, result }) => {
          const [[, , name]] = result.links
          player
            .chooseUseAs(
              { name },
              {
                prompt: `将一张装备牌或【杀】当作${get.translation(name)}使用`,
                position: 'he',
                filterCard: lib.skill.jingong.$fits,
                ai1: (card) => 7 - get.value(card),
              },
            )
            .orEnd()
        },
        ({ player }) => player.addTempSkill('jingong2'),
      ],
      ai: { order: 2, result: { player: (player) => (!player.getStat('damage') && (player.hp <= 2 || player.needsToDiscard()) ? 0 : 1) } },
    },
    jingong2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => !player.getStat('damage'),
      content: [({ player }) => player.loseHp()],
    },
  },
  cards: {
    wy_meirenji: {
      type: 'trick',
      fullskin: true,
      vanish: true,
      derivation: 'wangyun',
      enable: true,
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male' && target.countCards('h') > 0,
      content: [
        ({ player, target }) =>
          player.oneByOne(
            game.filterPlayer((seat) => seat !== player && seat !== target && seat.sex === 'female'),
            [
              ({ event, target: beauty }) => {
                if (!target.countCards('h')) return event.finish()
                beauty.gainPlayerCard(target, 'he', true)
                target.line2([beauty, player])
              },
              ({ event, target: beauty }) =>
                beauty.countCards('h') ? beauty.chooseCard(true, `将一张手牌交给${get.translation(player)}`) : event.finish(),
              ({ target: beauty, result }) => beauty.give(result.cards, player),
            ],
          ),
        ({ player, target }) => {
          const lead = target.countCards('h') - player.countCards('h')
          if (!lead || !target.isIn()) return
          const [hurt, source] = lead > 0 ? [target, player] : [player, target]
          source.line(hurt)
          hurt.damage(source)
        },
      ],
      ai: {
        order: 6,
        result: {
          target: (player, target) => {
            const taken = Math.min(
              target.countCards('h'),
              game.countPlayer((seat) => seat !== player && seat !== target && seat.sex === 'female'),
            )
            const [theirs, own] = [target.countCards('h') - taken, player.countCards('h') - 1 + taken]
            if (theirs === own && !taken) return 0
            if (own <= theirs) return -3
            return player.hp === 1 || taken === 1 ? 0 : -1
          },
        },
      },
    },
    wy_xiaolicangdao: {
      type: 'trick',
      fullskin: true,
      vanish: true,
      derivation: 'wangyun',
      enable: true,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ target }) => {
          if (target.isDamaged()) target.draw(Math.min(5, target.maxHp - target.hp))
        },
        ({ target }) => target.damage(),
      ],
      ai: {
        order: 6,
        tag: { damage: 1 },
        result: {
          target: (_player, target) => {
            const drawn = Math.min(5, target.maxHp - target.hp)
            if (target.hp === 1) return drawn >= 3 ? 0 : target.hasSkillTag('maixie_hp') ? -1 : -3
            return drawn === 2 ? 0 : drawn - 3 + target.hp ** 0.2
          },
        },
      },
    },
  },
  texts: {
    wangyun: '王允',
    wylianji: '连计',
    wylianji_info:
      '出牌阶段限一次，你可以展示一张【杀】或黑色锦囊牌，令一名其他角色装备牌堆中的一张武器牌并选择一项：对除你以外的角色使用此牌，并将武器牌交给其中一个目标；或视为你对其使用此牌，其获得此牌并将武器牌交给你。',
    moucheng: '谋逞',
    moucheng_info: '觉醒技，当其他角色因“连计”展示的牌累计造成至少3点伤害后，你失去技能【连计】，获得技能【矜功】。',
    jingong: '矜功',
    jingong_info:
      '出牌阶段限一次，你可以将一张装备牌或【杀】当随机三种锦囊牌（其中之一为【美人计】或【笑里藏刀】）中的一种使用；若如此做，结束阶段，若你本回合没有造成过伤害，你失去1点体力。',
    jingong2: '矜功',
    wy_meirenji: '美人计',
    wy_meirenji_info:
      '出牌阶段，对一名有手牌的其他男性角色使用。其余每名女性角色依次获得其一张牌并交给你一张手牌，然后你与其之中手牌较少的一方对另一方造成1点伤害。',
    wy_xiaolicangdao: '笑里藏刀',
    wy_xiaolicangdao_info: '出牌阶段，对一名其他角色使用。其摸X张牌（X为其已损失的体力值且至多为5），然后你对其造成1点伤害。',
  },
}
