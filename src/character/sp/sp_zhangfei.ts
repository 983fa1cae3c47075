export const sp_zhangfei: Character = {
  entry: ['male', 'shu', 4, ['jie', 'dahe']],
  skills: {
    jie: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.card?.name === 'sha' && get.color(event.card) === 'red' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    dahe: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target).set('preserve', 'win'),
        ({ event, player, target, result }) => {
          if (!result.bool) {
            if (player.countCards('h')) {
              player.showHandcards()
              player.chooseToDiscard(true)
            }
            return event.finish()
          }
          target.addTempSkill('dahe2')
          const card: Card = (event.$prize = result.target)
          if (get.position(card) !== 'd') return event.finish()
          player
            .askTarget({
              among: game.filterPlayer((seat) => seat.hp <= player.hp),
              prompt: `将${get.translation(card)}交给一名角色`,
              skill: false,
              ai: (target, player) => get.attitude(player, target) * (_status.event.$harms ? -1 : 1),
            })
            .set('$harms', card.name === 'du')
        },
        ({ event, player, target }) => {
          player.line(target, 'green')
          target.gain(event.$prize, 'gain2')
        },
      ],
      ai: {
        order: 9,
        result: {
          target: (player, target) => {
            if (!lib.skill.tanhu.$isWillingToCompare(player)) return 0
            return player.canUse('sha', target) && player.countCards('h', 'sha') ? -2 : -0.5
          },
        },
      },
    },
    dahe2: {
      mark: true,
      intro: { content: '非红桃闪无效' },
      mod: { cardRespondable: (card) => (card.name === 'shan' && get.suit(card) !== 'heart' ? false : undefined) },
    },
  },
  texts: {
    sp_zhangfei: 'sp张飞',
    jie: '嫉恶',
    jie_info: '锁定技，你使用红色【杀】造成的伤害+1。',
    dahe: '大喝',
    dahe_info:
      '出牌阶段限一次，你可以与一名其他角色拼点。若你赢，本回合其不能打出非红桃的【闪】，且你可以将其拼点牌交给一名体力值不大于你的角色；若你没赢，你展示手牌并弃置其中一张。',
    dahe2: '大喝',
    dahe2_bg: '喝',
  },
}
