import { createBasicRows, createTrickRows, type NameRow, TRICK_ROWS } from './declarable.ts'

export const caojie: Character = {
  entry: ['female', 'qun', 3, ['shouxi', 'huimin']],
  skills: {
    shouxi: {
      trigger: { target: 'shaBefore' },
      direct: true,
      $offers: [...createBasicRows('sha', 'shan', 'tao', 'jiu'), ...TRICK_ROWS, ...createTrickRows('lebu', 'bingliang', 'shandian')],
      $listUndeclared: (player: Player) => lib.skill.shouxi.$offers.filter(([, , name]: NameRow) => !player.storage.shouxi?.includes(name)),
      filter: ({ finished }, player) => !finished && lib.skill.shouxi.$listUndeclared(player).length > 0,
      content: [
        ({ player, trigger }) =>
          player
            .chooseButton([get.prompt('shouxi', trigger.player), [lib.skill.shouxi.$listUndeclared(player), 'vcard']])
            .set('ai', () => Math.random())
            .orEnd(),
        ({ player, trigger: { player: user }, result }) => {
          const [type, , name]: NameRow = result.links[0]
          const [owner, declared] = [get.translation(player), get.translation(name)]
          player.logSkill('shouxi', user)
          ;(player.storage.shouxi ??= []).push(name)
          player.showCards(game.createCard(name, type, ''), `${owner}声明了${declared}`)
          user
            .chooseToDiscard({ name }, `守玺：弃置一张${declared}，否则杀对${owner}无效`)
            .set('$insists', get.attitude(user, player) < 0)
            .set('ai', (card) => (_status.event.$insists ? 10 - get.value(card) : 0))
        },
        ({ player, trigger, result }) => {
          const { player: user } = trigger
          if (result.bool && user.isIn()) user.gainPlayerCard(player, 'he', true)
          else trigger.cancel()
        },
      ],
      ai: { effect: { target: (card, player, target) => (card.name === 'sha' && get.attitude(player, target) < 0 ? 0.3 : undefined) } },
    },
    huimin: {
      trigger: { player: 'phaseEnd' },
      $findNeedySeats: () => game.filterPlayer((seat) => seat.countCards('h') < seat.hp),
      filter: () => lib.skill.huimin.$findNeedySeats().length > 0,
      check: (_event, player) =>
        lib.skill.huimin.$findNeedySeats().reduce((sum: number, seat: Player) => sum + Math.sign(get.attitude(player, seat)), 0) >= 0,
      content: [
        ({ event, player }) => {
          event.$needy = lib.skill.huimin.$findNeedySeats().sortBySeat(player)
          player.draw(event.$needy.length as number)
        },
        ({ event, player }) =>
          player.askTarget({
            among: event.$needy,
            forced: true,
            skill: false,
            prompt: '选择一名角色作为分牌起点',
            // The AI prefers a friend whose predecessor is an enemy, because that enemy then chooses last.
            ai: (target, player) => {
              const needy: Player[] = _status.event.$among
              const attitude = get.attitude(player, target)
              return attitude <= 0 || get.attitude(player, needy.at(needy.indexOf(target) - 1)!) < 0 ? attitude : 0
            },
          }),
        ({ event, player, target }) => {
          const needy: Player[] = event.$needy
          needy.push(...needy.splice(0, needy.indexOf(target)))
          player.line(target, 'green')
          player.chooseCard(needy.length, true, '选择要分配的手牌').orEnd()
        },
        ({ event, player, result }) => {
          const left = (event.cards = result.cards.slice())
          player.lose(left, ui.special)
          event.$dialog = game.openCardDialog('惠民', left)
          event._oncancel = () => {
            game.closeCardDialog(event.$dialog)
            for (const card of left) if (get.position(card) === 's') card.discard()
          }
          game.delay()
        },
        ({ event, cards }) => {
          const seat: Player | undefined = event.$needy.shift()
          // The dialog closes if the choosing seat dies.
          if (!seat || !cards.length || !get.idDialog(event.$dialog)) {
            event._oncancel!()
            return event.finish()
          }
          if (!seat.isIn()) return event.redo()
          event.target = seat
          seat
            .chooseButton(true)
            .set('dialog', event.$dialog)
            .set('dialogdisplay', true)
            .set('prompt', '惠民：选择一张牌获得')
            .set('ai', ({ link }) => get.value(link, _status.event.player))
        },
        ({ event, target, cards, result: { links } }) => {
          cards.remove(links[0])
          game.pickFromDialog(event.$dialog, links[0], target)
          event.goto(4)
        },
      ],
    },
  },
  texts: {
    caojie: '曹节',
    shouxi: '守玺',
    shouxi_info:
      '当你成为【杀】的目标后，你可以声明一种未以此法声明过的基本牌或锦囊牌。若使用者弃置一张同名的手牌，其获得你的一张牌；否则此【杀】对你无效。',
    huimin: '惠民',
    huimin_info:
      '结束阶段，你可以摸X张牌（X为手牌数小于体力值的角色数），然后亮出等量的手牌；从你指定的一名角色开始，这些角色依次获得其中一张。',
  },
}
