export const sp_ganning: Character = {
  entry: ['male', 'wu', 4, ['yinling', 'junwei']],
  skills: {
    yinling: {
      enable: 'phaseUse',
      intro: { content: 'cards' },
      filter: (_event, player) => player.countCards('he', { color: 'black' }) > 0 && player.stashed('yinling').length < 4,
      position: 'he',
      filterCard: { color: 'black' },
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target }) => player.choosePlayerCard(target, 'hej', true).orEnd(),
        ({ player, target, result }) => {
          target.$give(result.links, player)
          player.stash('yinling', result.links)
        },
      ],
      ai: {
        order: 10.1,
        result: {
          target: (player, target) => {
            const worn = target.getCards('e')
            const noHand = !target.countCards('h') || target.hasSkillTag('noh')
            if (target.hasSkill('tuntian') || (noHand && (!worn.length || target.hasSkillTag('noe')))) return 0
            if (noHand && worn.length === 1 && worn[0].name === 'baiyin' && target.isDamaged()) return 0.01
            if (get.attitude(player, target) <= 0) return target.countCards('he') ? -1.5 : 1.5
            const [first, second] = target.getCards('j')
            if (!first) return -1.5
            const trick = { name: first.viewAs ?? first.name }
            if (trick.name === 'guohe') return 3
            return !second && get.effect(target, trick, target, player) >= 0 ? -1.5 : 2
          },
        },
      },
    },
    junwei: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.stashed('yinling').length >= 3,
      content: [
        ({ player }) => {
          const brocade = player.stashed('yinling')
          if (brocade.length > 3)
            player
              .chooseCardButton(get.prompt('junwei'), brocade, 3)
              .set('ai', () => 1)
              .orEnd()
          else
            player
              .chooseBool()
              .set('createDialog', [get.prompt('junwei'), brocade])
              .set('choice', true)
              .orEnd()
        },
        ({ player, result }) => {
          player.discardStash('yinling', result.links?.length ? result.links : undefined)
          game.delay()
        },
        ({ player }) =>
          player.askTarget({
            forced: true,
            prompt: '军威：令一名其他角色交出一张闪，或流失一点体力',
            filter: lib.filter.notMe,
            ai: (target, player) => -get.attitude(player, target) / Math.sqrt(1 + target.hp),
          }),
        ({ event, player, target }) => {
          if (!target.countCards('h', 'shan')) return event.goto(6)
          target
            .chooseCard(`交给${get.translation(player)}一张闪，或流失一点体力`, { name: 'shan' })
            .set('$gives', target.countCards('h', 'shan') > 1 || target.hp < 3)
            .set('ai', () => Number(_status.event.$gives))
        },
        ({ event, player, target, result }) => {
          ui.clear()
          if (!result.bool) return event.goto(6)
          event.cards = result.cards
          target.$throw(result.cards)
          game.delay()
          player
            .chooseTarget('将闪交给一名角色', true, (_card, _player, seat) => seat !== _status.event.source)
            .set('source', target)
            .set('ai', (seat) => get.attitude(_status.event.player, seat) / (seat.countCards('h', 'shan') + 1))
        },
        ({ event, player, target, cards, result }) => {
          const [receiver] = result.targets
          player.line(receiver, 'green')
          receiver.gain(cards, target, 'gain2').log = false
          game.log(player, '将', cards, '交给', receiver)
          event.finish()
        },
        ({ target }) => target.loseHp(),
        ({ player, target }) => player.choosePlayerCard(target, 'e', `将${get.translation(target)}的一张装备牌移出游戏`, true).orEnd(),
        ({ target, result }) => {
          target.addSkill('junwei2')
          target.stash('junwei2', result.links)
        },
      ],
    },
    junwei2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      intro: { content: 'cards' },
      content: [
        ({ event, player }) => {
          const [card] = player.stashed('junwei2')
          if (!card) return player.removeSkill('junwei2')
          player.unstash('junwei2', card)
          player.equip(card)
          event.redo()
        },
      ],
    },
  },
  texts: {
    sp_ganning: 'sp甘宁',
    yinling: '银铃',
    yinling_bg: '锦',
    yinling_info: '出牌阶段，若“锦”少于四张，你可以弃置一张黑色牌，将一名有牌的其他角色区域里的一张牌置于你的武将牌上，称为“锦”。',
    junwei: '军威',
    junwei_info:
      '结束阶段，你可以移去三张“锦”，令一名其他角色选择一项：1.交出一张【闪】，由你交给除其以外的一名角色；2.失去1点体力，然后你将其装备区里的一张牌移出游戏，该牌于其下个结束阶段回到其装备区。',
    junwei2: '军威',
  },
}
