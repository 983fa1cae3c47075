export const shen_zhouyu: Character = {
  entry: ['male', 'shen', 4, ['yeyan', 'qinyin'], ['wu']],
  intro:
    '周瑜精通音律，虽酒过三巡，乐曲有误必能察觉，时人有“曲有误，周郎顾”之谣。赤壁一役借东风火攻，樯橹灰飞烟灭，以少胜多，从此名动天下；年三十六而卒，孙权素服举哀，感动左右。',
  skills: {
    yeyan: {
      audio: 3,
      unique: true,
      limited: true,
      skillAnimation: 'legend',
      animationColor: 'fire',
      enable: 'phaseUse',
      filterCard: (card) => !ui.selected.cards.some((other) => get.suit(other) === get.suit(card)),
      selectCard: [0, 4],
      filterTarget: () => [0, 4].includes(ui.selected.cards.length),
      selectTarget: () => {
        const { length } = ui.selected.cards
        // Selecting a card clears the targets, because fewer are allowed with cards.
        if (length > 0 && length < 4) game.uncheck('target')
        return length ? 1 : [1, 3]
      },
      complexSelect: true,
      complexCard: true,
      line: 'fire',
      check: () => -1,
      content: [
        ({ player, target, cards }) => {
          player.awakenSkill('yeyan')
          if (cards.length) player.loseHp(3)
          target.damage(cards.length ? 3 : 1, 'fire', 'nocard')
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player, target) => {
            if (target.hasSkillTag('nofire')) return 0
            if (get.mode() === 'versus') return -1
            return player.hasUnknown() ? 0 : get.damageEffect(target, player)
          },
        },
      },
    },
    qinyin: {
      audio: 2,
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      filter: ({ cards }) => cards?.length > 1,
      content: [
        ({ player }) =>
          player
            .chooseControl('失去体力', '回复体力', 'cancel2', (_event: GameEvent, player: Player) => {
              const [harm, help] = lib.skill.qinyin.$evaluateOutcomes(player)
              if (harm > help && harm > 0) return '失去体力'
              return help > harm && help > 0 ? '回复体力' : 'cancel2'
            })
            .set('prompt', get.prompt('qinyin')),
        ({ event, player, result }) => {
          if (result.control === 'cancel2') return event.finish()
          player.logSkill('qinyin')
          for (const seat of game.players) {
            if (result.control === '回复体力') seat.recover()
            else seat.loseHp()
          }
        },
      ],
      /** Returns the AI's values of the two options: every seat loses a hit point, or every seat recovers one. */
      $evaluateOutcomes: (player: Player): [harm: number, help: number] => {
        let harm = 0
        let help = 0
        for (const seat of game.players) {
          const side = get.sgnAttitude(player, seat)
          const weak = seat.hp < 2
          harm -= side * (seat.isDamaged() && weak ? 2 : 1)
          if (seat.isDamaged()) help += side * (weak ? 1.5 : 1)
        }
        return [harm, help]
      },
      ai: { expose: 0.1, threaten: 2 },
    },
  },
  texts: {
    shen_zhouyu: '神周瑜',
    yeyan: '业炎',
    yeyan_info:
      '限定技，出牌阶段，你可以对至多三名角色各造成1点火焰伤害；或者弃置四张花色各不相同的手牌并失去3点体力，对一名角色造成3点火焰伤害。',
    qinyin: '琴音',
    qinyin_info: '弃牌阶段结束时，若你于此阶段弃置了至少两张牌，你可以令所有角色各失去1点体力或各回复1点体力。',
  },
}
