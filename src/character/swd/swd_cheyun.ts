export const swd_cheyun: Character = {
  entry: ['female', 'wu', 3, ['cyxianjiang', 'cyqiaoxie', 'shengong']],
  pairs: ['swd_huanyuanzhi', 'swd_murongshi'],
  intro: '令狐国的木甲术传人，幼年遭难失去双足，靠亲手打造的义肢行走。她带着木甲兽云狐走遍列国，要为家学正名。',
  skills: {
    cyxianjiang: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      group: 'cyxianjiang_clear',
      init: (player) => void (player.storage.cyxianjiang = []),
      filter: ({ target, targets }, player) =>
        targets?.length === 1 &&
        target !== player &&
        !player.storage.cyxianjiang.includes(target) &&
        target.hasCard(({ name }) => !player.countCards('he', name), 'e'),
      content: [
        ({ player, trigger }) =>
          player
            .choosePlayerCard(trigger.target, 'e', get.prompt('cyxianjiang'))
            .set('ai', (button) => get.buttonValue(button))
            .set('filterButton', ({ link }, player) => !player.countCards('he', link.name))
            .orEnd(),
        ({ player, trigger, result }) => {
          player.logSkill('cyxianjiang')
          player.equip(game.createCard(result.links[0]), true)
          player.storage.cyxianjiang.push(trigger.target)
        },
      ],
      subSkill: {
        clear: { trigger: { global: 'phaseAfter' }, silent: true, content: [({ player }) => void (player.storage.cyxianjiang = [])] },
      },
    },
    cyqiaoxie: {
      alter: true,
      trigger: { player: ['loseEnd', 'equipEnd'] },
      frequent: true,
      filter: ({ name, swapped, cards }, player) =>
        name === 'equip'
          ? swapped || player.countCards('h') <= player.hp
          : !player.equiping && cards.some(({ original }) => original === 'e'),
      content: [
        ({ event, player, trigger }) => {
          if (trigger.name !== 'equip') return
          if (player.countCards('h') <= player.hp) player.draw()
          if (!trigger.swapped) event.finish()
        },
        ({ event, player }) => {
          const devices = get.inpile('jiguan').filter((name) => player.hasUseTarget(name))
          if (!devices.length) return event.finish()
          player.chooseVCardButton(devices.randomGets(get.is.altered('cyqiaoxie') ? 2 : 3), get.prompt('cyqiaoxie')).orEnd()
        },
        ({ player, result }) => {
          player.logSkill('cyqiaoxie')
          player.chooseUseTarget(game.createCard(result.links[0][2]))
        },
      ],
      ai: {
        noe: true,
        reverseEquip: true,
        effect: {
          target: (card) => {
            if (get.type(card) === 'equip') return [1, 3]
          },
        },
      },
    },
    shengong: {
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      /** Returns the armour of other seats when a dodge is needed, and their weapons when an attack is needed. */
      $listOfferedEquipment: (choice: GameEvent, player: Player): Card[] =>
        Object.entries({ shan: 2, sha: 1 }).flatMap(([name, slot]) =>
          choice.accepts({ name })
            ? game
                .filterPlayer((seat) => seat !== player)
                .flatMap((seat) => seat.getDiscardableCards(player, 'e', { subtype: `equip${slot}` }))
            : [],
        ),
      filter: (event, player) =>
        !event.responded && player.countCards('he') > 0 && lib.skill.shengong.$listOfferedEquipment(event, player).length > 0,
      content: [
        ({ player, trigger }) => {
          const cards: Card[] = lib.skill.shengong.$listOfferedEquipment(trigger, player)
          const dialog = ui.create.dialog(get.prompt('shengong'), cards, 'hidden')
          for (const { node, link } of dialog.buttons) node.info.textContent = get.translation(get.owner(link))
          dialog.addText(lib.translate.shengong_info)
          player
            .chooseButton(dialog)
            .set('ai', ({ link }) => {
              const holder = get.owner(link)!
              const needsIt = get.subtype(link) === 'equip2' ? !holder.hasShan() : !holder.hasSha()
              return (needsIt ? 11 : 5) - get.attitude(_status.event.player, holder)
            })
            .orEnd()
        },
        ({
          player,
          trigger,
          result: {
            links: [card],
          },
        }) => {
          const holder = get.owner(card)!
          trigger.dropReactions()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: get.subtype(card) === 'equip1' ? 'sha' : 'shan' } }
          player.logSkill('shengong', holder)
          holder.discard(card)
          holder.draw()
        },
        ({ player }) => {
          if (player.countCards('he')) player.chooseToDiscard('he', true)
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => {
            const held = target.countCards('he')
            if (held < 2) return held ? undefined : 1.5
            const isWornByFoe = (slot: number): boolean =>
              game.hasPlayer((seat) => seat !== target && get.attitude(target, seat) <= 0 && seat.getEquip(slot))
            if ((get.tag(card, 'respondShan') && isWornByFoe(2)) || (get.tag(card, 'respondSha') && isWornByFoe(1))) return 0.6 / held
          },
        },
      },
    },
  },
  texts: {
    swd_cheyun: '车芸',
    cyxianjiang: '仙匠',
    cyxianjiang_info: '每当你使用牌指定其他角色为唯一目标后，你可以复制其装备区里一张你没有的同名牌并装备之（每回合对每名角色限一次）。',
    cyqiaoxie: '巧械',
    cyqiaoxie_info:
      '每当你装备一张牌后，若你的手牌数不大于体力值，你可以摸一张牌；每当你失去装备区里的牌后，你可以从随机三张机关牌中选择一张使用。',
    cyqiaoxie_info_alter:
      '每当你装备一张牌后，若你的手牌数不大于体力值，你可以摸一张牌；每当你失去装备区里的牌后，你可以从随机两张机关牌中选择一张使用。',
    shengong: '神工',
    shengong_info:
      '每当你需要打出【杀】或【闪】时，你可以弃置一名其他角色的武器或防具，视为打出了【杀】或【闪】，然后其摸一张牌，你弃置一张牌。',
  },
}
