import { swd_huyue } from '../../../character/swd/swd_huyue.ts'

export const boss_diaochan: Character = {
  entry: ['female', 'shen', 4, ['fengwu', 'yunshen', 'lianji', 'boss_wange', 'yuehun'], ['qun', 'boss', 'bossallowed'], 'qun'],
  skills: {
    fengwu: {
      unique: true,
      enable: 'phaseUse',
      usable: 1,
      content: [
        ({ player }) =>
          player.oneByOne(
            game.filterPlayer((seat) => seat !== player),
            [
              ({ target }) => {
                target.animate('target')
                target.chooseToUse(
                  '风舞：对距离最近的角色使用一张杀，或失去一点体力',
                  { name: 'sha' },
                  (_card: CardLike, player: Player, target: Player) => {
                    const distance = get.distance(player, target)
                    return (
                      target !== player &&
                      (distance <= 1 || !game.hasPlayer((other) => other !== player && get.distance(player, other) < distance))
                    )
                  },
                )
              },
              ({ target, result }) => {
                if (!result.bool) target.loseHp()
                game.delay(0.5)
              },
            ],
          ),
      ],
      ai: {
        order: 1,
        result: {
          player: (player) =>
            player.countCards('h', 'shan')
              ? 1
              : game.countPlayer((seat) => (seat.canUse('sha', player) && seat.countCards('h') > 1 ? -1 : 1)),
        },
      },
    },
    yunshen: {
      group: 'yunshen2',
      intro: { content: '防御距离+#' },
      trigger: { player: 'respond' },
      frequent: true,
      filter: ({ card }) => card.name === 'shan',
      content: [({ player }) => player.changeMarks('yunshen')],
      mod: { globalTo: (_from, to, distance) => distance + (to.storage.yunshen ?? 0) },
      ai: swd_huyue.skills!.hyunshen.ai,
    },
    yunshen2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.storage.yunshen > 0,
      content: [
        ({ player }) => {
          player.draw(player.storage.yunshen)
          player.clearMarks('yunshen')
        },
      ],
    },
    lianji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      discard: false,
      check: (card) => 6 - get.value(card),
      prepare: (cards, player) => player.$throw(cards),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      selectTarget: 2,
      multitarget: true,
      targetprompt: ['发起拼点', '被拼点'],
      content: [
        ({ event, cards, targets: [first, second] }) => {
          // Discard the card first, so that it stays in the discard pile if nobody wins it.
          cards[0].discard()
          if (first.countCards('h') && second.countCards('h')) first.chooseToCompare(second)
          else event.finish()
        },
        ({ cards, targets: [first, second], result }) => {
          const [winner, loser] = result.bool ? [first, second] : [second, first]
          if (get.position(cards[0]) === 'd') winner.gain(cards, 'gain2')
          loser.damage(winner, 'nocard')
        },
      ],
      ai: { order: 9, threaten: 2, result: { target: -1 } },
    },
    boss_wange: { inherit: 'boss_guiji' },
    yuehun: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      frequent: true,
      content: [
        ({ player }) => {
          player.recover()
          player.draw(2)
        },
      ],
    },
  },
  texts: {
    boss_diaochan: '绝代妖姬',
    fengwu: '风舞',
    fengwu_info: '出牌阶段限一次，你可以令所有其他角色依次对与其距离最近的角色使用一张【杀】，否则失去1点体力。',
    yunshen: '云身',
    yunshen_info: '每当你打出一张【闪】，你可以令你的防御距离+1；回合开始时，你摸等同于此数值的牌，然后将其清零。',
    yunshen2: '云身',
    lianji: '连计',
    lianji_info: '出牌阶段限一次，你可以选择一张手牌并令两名其他角色拼点，赢的角色获得此牌，并对另一名角色造成1点伤害。',
    boss_wange: '笙歌',
    yuehun: '月魂',
    yuehun_info: '结束阶段，你可以回复1点体力并摸两张牌。',
  },
}

export default { boss: { boss_diaochan: { chongzheng: 4 } } }
