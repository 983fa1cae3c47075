export const fuhuanghou: Character = {
  entry: ['female', 'qun', 3, ['zhuikong', 'qiuyuan']],
  pairs: ['liuxie'],
  intro:
    '名寿，琅邪东武人，汉献帝的皇后，伏完之女。见董贵人被曹操所杀，心怀恐惧，写信请父亲密图曹操。多年后事情泄露，她被从夹壁中拖出，幽禁而死。',
  skills: {
    zhuikong: {
      audio: 2,
      trigger: { global: 'phaseBegin' },
      logTarget: 'player',
      filter: ({ player: acting }, player) =>
        player.isDamaged() && acting !== player && acting.countCards('h') > 0 && player.countCards('h') > 0,
      check: ({ player: acting }, player) => {
        const isSpare = (card: Card): boolean => get.useful(card) < (get.number(card) > 9 ? 7 : 5)
        return get.attitude(player, acting) < -2 && (player.countCards('h') > player.hp || player.hasCard(isSpare))
      },
      content: [
        ({ player, trigger }) => player.chooseToCompare(trigger.player),
        ({ trigger, result }) => {
          if (result.bool) trigger.player.addTempSkill('zishou2')
        },
      ],
    },
    qiuyuan: {
      audio: 2,
      trigger: { target: 'shaBefore' },
      direct: true,
      // Excluding existing targets prevents two owners of this skill from asking each other forever.
      among: (event, player) =>
        game.filterPlayer((seat) => seat !== player && !event.targets.includes(seat) && event.player.canUse('sha', seat, false)),
      priority: 11,
      filter: ({ finished }) => !finished,
      content: [
        ({ player, trigger }) =>
          player
            .askTarget({
              ai: (target, player) => get.effect(target, _status.event.$card, _status.event.source, player) + 0.1,
            })
            .set('$card', trigger.card)
            .set('source', trigger.player),
        ({ player, target }) => {
          target
            .chooseCard({ name: 'shan' }, `交给${get.translation(player)}一张闪，或成为此杀的额外目标`)
            .set('$helps', get.attitude(target, player) >= 0)
            .set('ai', () => (_status.event.$helps ? 1 : -1))
          game.delay()
        },
        ({ player, trigger, target, result }) => {
          if (result.bool) return target.give(result.cards, player, true)
          trigger.addTargets(target)
          game.log(target, '成为了额外目标')
        },
      ],
      ai: {
        expose: 0.2,
        effect: {
          target: (card, player, target) => {
            if (card.name !== 'sha') return
            const copy = { name: 'shacopy', nature: card.nature, suit: card.suit }
            const wouldSuffer = (seat: Player): boolean =>
              seat !== player && seat !== target && player.canUse(card, seat, false) && get.effect(seat, copy, player, target) < 0
            if (game.hasPlayer(wouldSuffer)) return [0, target.isHealthy() ? 1 : 0]
          },
        },
      },
    },
  },
  texts: {
    fuhuanghou: '伏皇后',
    zhuikong: '惴恐',
    zhuikong_info: '其他角色的准备阶段，若你已受伤，你可以与其拼点；若你赢，其本回合不能对除其自己以外的角色使用牌。',
    qiuyuan: '求援',
    qiuyuan_info: '当你成为【杀】的目标时，你可以令另一名其他角色（使用者除外）选择一项：交给你一张【闪】，或成为此【杀】的额外目标。',
  },
}
