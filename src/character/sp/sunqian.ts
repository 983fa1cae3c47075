export const sunqian: Character = {
  entry: ['male', 'shu', 3, ['qianya', 'shuimeng']],
  skills: {
    qianya: {
      trigger: { target: 'useCardToBegin' },
      direct: true,
      filter: ({ card }, player) => get.type(card, 'trick') === 'trick' && player.countCards('h') > 0,
      content: [
        ({ player, trigger }) => {
          const { name } = trigger.card
          player
            .chooseCardTarget({
              prompt: get.prompt('qianya'),
              selectCard: [1, Infinity],
              filterTarget: lib.filter.notMe,
              $name: name,
              // Equipment can have a negative value, too: if the seat wears something better.
              $poisoned: player.hasCard((card) => get.type(card) !== 'equip' && get.value(card) < 0),
              $own: trigger.getParent(2).name === 'shuimeng',
              $atRisk: (name === 'shunshou' && player.countCards('h') <= 2) || (name === 'huogong' && player.hp === 1),
              ai1: (card) => {
                const { player, $name, $poisoned, $own, $atRisk } = _status.event
                const [value, given] = [get.value(card), ui.selected.cards.length]
                if ($poisoned) return get.type(card) === 'equip' ? 0 : -value
                if ($own) return player.needsToDiscard(($name === 'wuzhong' ? 2 : -1) - given) ? 10 - value : 0
                if ($name === 'lebu' && player.needsToDiscard(1 - given)) return 8 - value
                if ($atRisk) return value
                return given ? 0 : ($name === 'lebu' ? 6 : 7) - value
              },
              ai2: (target) => {
                const { player, $name, $poisoned, $own, $atRisk } = _status.event
                const [attitude, hand] = [get.attitude(player, target), target.countCards('h')]
                if ($poisoned) return 0.5 - attitude
                return $own || $atRisk || $name === 'lebu' || player.countCards('h') > hand + 1 ? attitude / Math.sqrt(1 + hand) : 0
              },
            })
            .orEnd()
        },
        ({ player, result }) => {
          player.logSkill('qianya', result.targets)
          player.give(result.cards, result.targets[0])
        },
      ],
    },
    shuimeng: {
      trigger: { player: 'phaseUseAfter' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => {
          const isSpare = (card: Card): boolean =>
            get.value(card) < 0 || (get.number(card) >= 11 && get.value(card) <= (get.number(card) >= 12 ? 6 : 5))
          player
            .askTarget({
              ai: (target, player) => (_status.event.$dares ? -get.attitude(player, target) : 0),
            })
            .set('$dares', player.needsToDiscard() > 0 || player.hasCard(isSpare))
        },
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, target, result }) =>
          result.bool ? player.useCard({ name: 'wuzhong' }, player) : target.useCard({ name: 'guohe' }, player),
      ],
    },
  },
  texts: {
    sunqian: '孙乾',
    qianya: '谦雅',
    qianya_info: '当你成为锦囊牌的目标后，你可以将任意张手牌交给一名其他角色。',
    shuimeng: '说盟',
    shuimeng_info: '出牌阶段结束后，你可以与一名角色拼点：若你赢，你视为使用一张【无中生有】；若你没赢，其视为对你使用一张【过河拆桥】。',
  },
}
