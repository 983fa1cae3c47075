export const sunxiu: Character = {
  entry: ['male', 'wu', 3, ['yanzhu', 'xingxue', 'zhaofu'], ['zhu']],
  intro:
    '字子烈，孙权的第六子，即吴景帝。被权臣孙綝迎立，不久便与张布、丁奉定计，在腊日宴会上将其诛杀。在位期间设立学官与五经博士，自己也酷爱典籍。',
  skills: {
    yanzhu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ event, player, target }) => {
          const worn = target.countCards('e')
          if (worn)
            target
              .chooseBool(`是否将装备区内的所有牌交给${get.translation(player)}？`)
              .set('prompt2', '否则你须弃置一张牌')
              .set('choice', worn < 3)
          else event._result = { bool: false } as Result
        },
        ({ player, target, result }) => {
          if (!result.bool) return target.chooseToDiscard('he', true)
          target.give(target.getCards('e'), player)
          player.removeSkill('yanzhu')
        },
      ],
      ai: { order: 6, result: { target: (_player, target) => [-2, 0][target.countCards('e')] ?? -target.countCards('e') } },
    },
    xingxue: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, Math.max(1, player.hasSkill('yanzhu') ? player.hp : player.maxHp)],
            ai: (target, player) => get.attitude(player, target) / (target.countCards('he') ? 1 : 10),
          }),
        ({ player, targets }) =>
          player.oneByOne(targets, [
            ({ target }) => {
              target.draw()
              target.chooseCard('he', true, '选择一张牌置于牌堆顶')
            },
            ({ target, result }) => {
              if (!result.cards?.length) return
              target.$throw(1, 1000)
              game.putOnPile(result.cards)
              if (target === game.me) game.delay(0.5)
            },
          ]),
      ],
    },
    zhaofu: { unique: true, zhuSkill: true, global: 'zhaofu2' },
    zhaofu2: {
      mod: {
        attackTo: (from, to, distance) => {
          if (from.group !== 'wu') return
          const isExposedBy = (lord: Player): boolean =>
            lord !== from && lord !== to && lord.hasZhuSkill('zhaofu', from) && get.distance(lord, to) <= 1
          if (game.hasPlayer(isExposedBy)) return distance - 100
        },
      },
    },
  },
  texts: {
    sunxiu: '孙休',
    yanzhu: '宴诛',
    yanzhu_info: '出牌阶段限一次，你可以令一名有牌的其他角色选择一项：将装备区里的所有牌交给你，然后你失去【宴诛】；或弃置一张牌。',
    xingxue: '兴学',
    xingxue_info: '结束阶段，你可以令至多X名角色依次摸一张牌并将一张牌置于牌堆顶（X为你的体力值；若你没有【宴诛】，则为你的体力上限）。',
    zhaofu: '诏缚',
    zhaofu_info: '主公技，锁定技，你距离为1的角色视为在其他吴势力角色的攻击范围内。',
  },
}
