export const chengyu: Character = {
  entry: ['male', 'wei', 3, ['shefu', 'benyu']],
  intro:
    '字仲德，东郡东阿人。吕布袭兖州时为曹操保全三城；又以七百兵守鄄城，不求增援，曹操赞其胆略过于孟贲、夏育。演义中献“十面埋伏”之计，大破袁绍于仓亭。',
  skills: {
    shefu: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'shefu2',
      // `shefu2` lists the recorded card names, in the order of the cards set aside.
      init: (player) => void (player.storage.shefu2 = []),
      onremove: ['shefu2'],
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => {
          const rows = ['basic', 'trick', 'delay'].flatMap((type) =>
            get.inpile(type).map((name) => [type === 'basic' ? '基本' : '锦囊', '', name]),
          )
          const weights: Record<string, number> = { sha: 5, shan: 4.5, tao: 4, wuzhong: 4, lebu: 3, shunshou: 3, nanman: 2, wanjian: 2 }
          player
            .chooseButton([get.prompt('shefu'), '<div class="text center">记录一种牌名，然后将一张手牌作为其“伏兵”</div>', [rows, 'vcard']])
            .set('$taken', player.storage.shefu2)
            .set('$worth', Object.fromEntries(rows.map(([, , name]) => [name, (weights[name] ?? 0) + 2 * Math.random()])))
            .set('filterButton', ({ link }) => !_status.event.$taken.includes(link[2]))
            .set('ai', ({ link }) => _status.event.$worth[link[2]])
            .orEnd()
        },
        ({ event, player, result }) => {
          event.$name = result.links[0][2]
          player.logSkill('shefu')
          player.chooseCard('h', '选择一张手牌作为“伏兵”', true).orEnd()
        },
        ({ event, player, result }) => {
          player.storage.shefu2.push(event.$name)
          lib.skill.shefu.$sendRecordedNames(player)
          player.$give(result.cards, player)
          player.stash('shefu', result.cards)
        },
      ],
      /** Sends the recorded names to the owner's page only. */
      $sendRecordedNames: (player: Player): void => {
        if (player.isOnline2()) player.send((names: string[]) => (game.me.storage.shefu2 = names), player.storage.shefu2)
      },
      intro: {
        mark: (dialog, cards: Card[], player) => {
          if (!cards?.length) return
          dialog.addSmall(cards)
          if (player.isUnderControl(true)) return player.storage.shefu2?.map((name: string) => get.translation(name)).join('、')
        },
      },
    },
    shefu2: {
      audio: 'shefu',
      trigger: { global: ['useCard', 'respondEnd'] },
      priority: 15,
      direct: true,
      filter: (event, player) =>
        _status.currentPhase !== player &&
        (event.name === 'respond' ? event.getParent(2).name === 'sha' : !event.finished) &&
        player.storage.shefu2?.includes(event.card.name),
      $isWorthIt: ({ name, card, player: user, targets }: GameEvent, player: Player): boolean => {
        if (name === 'respond' || card.name === 'wuxie') return get.attitude(player, user) < -1
        if (targets.reduce((sum, target) => sum + get.effect(target, card, user, player), 0) >= 0) return false
        if (card.name !== 'sha') return true
        const [first] = targets
        return first === player ? !player.countCards('h', 'shan') : first.hp === 1 || (first.countCards('h') <= 2 && first.hp <= 2)
      },
      content: [
        ({ player, trigger }) => {
          const aim = trigger.targets?.length ? '对' + get.translation(trigger.targets) : ''
          player
            .chooseBool(`设伏：是否令${get.translation(trigger.player)}${aim}的${get.translation(trigger.card.name)}失效？`)
            .set('choice', lib.skill.shefu2.$isWorthIt(trigger, player))
            .orEnd()
        },
        ({ player, trigger }) => {
          const place = player.storage.shefu2.indexOf(trigger.card.name)
          player.logSkill('shefu')
          player.storage.shefu2.splice(place, 1)
          player.discardStash('shefu', player.stashed('shefu').slice(place, place + 1))
          lib.skill.shefu.$sendRecordedNames(player)
          game.delay(2)
        },
        ({ trigger }) => {
          if (trigger.name === 'respond') trigger.getParent().result = { bool: false }
          else trigger.cancel()
          game.broadcastAll(() => ui.clear())
        },
      ],
      ai: { threaten: 1.8 },
    },
    benyu: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: ({ source }, player) => {
        if (!source) return false
        const [own, theirs] = [player.countCards('h'), source.countCards('h')]
        return own > theirs ? source.isAlive() : own < Math.min(theirs, 5)
      },
      content: [
        ({ event, player, trigger: { source } }) => {
          const [own, theirs] = [player.countCards('h'), source.countCards('h')]
          event.num = Math.min(theirs, 5) - own
          if (own < theirs) return player.chooseBool(get.prompt('benyu')).set('choice', true).orEnd()
          player
            .askDiscard({
              target: source,
              selectCard: [theirs + 1, own],
              check: (card) => (ui.selected.cards.length < _status.event.$wanted ? 8 - get.value(card) : 0),
              prompt: `贲育：是否弃置至少${theirs + 1}张手牌,并对${get.translation(source)}造成一点伤害？`,
            })
            .set('$wanted', theirs < 2 && get.damageEffect(source, player, player) > 0 ? theirs + 1 : 0)
        },
        ({ player, num, trigger: { source } }) => {
          if (num < 0) return source.damage(player, 'nocard')
          player.logSkill('benyu', source)
          player.draw(num)
        },
      ],
    },
  },
  texts: {
    chengyu: '程昱',
    shefu: '设伏',
    shefu_bg: '伏',
    shefu_info:
      '结束阶段，你可以秘密记录一种基本牌或锦囊牌的名称，并将一张手牌置于武将牌上作为其“伏兵”。你的回合外，当有角色使用该名称的牌，或打出该名称的牌响应【杀】时，你可以移去此“伏兵”，令该牌失效。',
    benyu: '贲育',
    benyu_info:
      '当你受到伤害后，若你的手牌少于伤害来源，你可以将手牌摸至与其相同（至多摸至五张）；若多于伤害来源，你可以弃置多于其手牌数的手牌，对其造成1点伤害。',
  },
}
