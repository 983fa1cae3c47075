/** Asks for the target of the thunder damage. */
const askTarget: Steps = [
  ({ player }) =>
    player.askTarget({
      line: 'thunder',
      ai: (target, player) => (target.hasSkill('hongyan') ? 0 : get.damageEffect(target, player, player, 'thunder')),
    }),
]

export const sp_zhangjiao: Character = {
  entry: ['male', 'qun', 3, ['releiji', 'guidao', 'huangtian'], ['zhu']],
  skills: {
    releiji: {
      audio: 2,
      audioname: ['boss_qinglong'],
      trigger: { player: 'respond' },
      direct: true,
      filter: ({ card }) => card.name === 'shan',
      content: [
        ...askTarget,
        ({ target }) => target.judge((card) => ({ spade: -4, club: -2 })[get.suit(card)] ?? 0),
        ({ player, target, result }) => {
          if (result.suit === 'spade') target.damage(2, 'thunder')
          else if (result.suit === 'club') {
            target.damage('thunder')
            player.recover()
          }
        },
      ],
      ai: {
        useShan: true,
        effect: {
          target: (card, _player, target) => {
            if (!get.tag(card, 'respondShan')) return
            const hand = target.countCards('h')
            const black = target.countCards('e', { color: 'black' })
            const rejudges = target.hasSkill('guidao')
            // Without 鬼道, 雷击 fails half of the time. Waiting would only help an enemy who is alone, such as the boss 青龙.
            if (!rejudges && !target.hasFriend()) return
            if (target.countCards('h', 'shan') && (black || hand > 2)) {
              if (!rejudges) return 0
              const hasEnemy = game.hasPlayer((seat) => get.attitude(target, seat) < 0)
              return [0, !hasEnemy ? 0 : black ? target.countCards('he') / 2 : hand / 4]
            }
            if (hand > 3 || (black && hand > 1)) return [0, 0]
            if (!hand) return [1.5, 0]
            if (hand === 1 && !black) return [1.2, 0]
            return [1, rejudges ? Math.min(0.5, (hand + black) / 4) : 0.05]
          },
        },
      },
    },
    leiji: {
      audio: 2,
      trigger: { player: 'respond' },
      direct: true,
      filter: ({ card }) => card.name === 'shan',
      content: [
        ...askTarget,
        ({ target }) => target.judge((card) => (get.suit(card) === 'spade' ? -4 : 0)),
        ({ target, result }) => {
          if (result.bool === false) target.damage(2, 'thunder')
        },
      ],
      ai: {
        useShan: true,
        mingzhi: false,
        effect: {
          target: (card, _player, target) => {
            if (!get.tag(card, 'respondShan')) return
            if (!target.countCards('h', 'shan')) return [1, target.countCards('h') / 4]
            const hasEnemy = game.hasPlayer((seat) => get.attitude(target, seat) < 0)
            return [target.countCards('e', { suit: 'spade' }) ? 0 : 1, hasEnemy ? target.countCards('he') / 2 : 0]
          },
        },
      },
    },
    guidao: {
      audio: 2,
      trigger: { global: 'judge' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { color: 'black' }) > 0,
      content: [({ player }) => player.rejudge('guidao', 'he', { color: 'black' }, true)],
      ai: { tag: { rejudge: 1 } },
    },
    huangtian: { zhuSkill: true, unique: true, global: 'huangtian2' },
    /** Every seat has `huangtian2`, which lets it help a lord who has 黄天. */
    huangtian2: {
      audio: 2,
      forceaudio: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) =>
        player.group === 'qun' &&
        player.countCards('h', { name: ['shan', 'shandian'] }) > 0 &&
        game.hasPlayer((lord) => lord !== player && lord.hasZhuSkill('huangtian', player)),
      prompt: '将一张【闪】或【闪电】交给主公',
      filterCard: { name: ['shan', 'shandian'] },
      filterTarget: (_card, player, target) => target !== player && target.hasZhuSkill('huangtian', player),
      discard: false,
      prepare: 'give',
      content: [({ player, target, cards }) => target.gain(cards, player)],
      ai: { order: 10, expose: 0.3, result: { target: 5 } },
    },
  },
  texts: {
    sp_zhangjiao: '张角',
    releiji: '雷击',
    releiji_info:
      '当你打出【闪】时，你可以令一名角色进行一次判定：若结果为梅花，你对其造成1点雷电伤害，然后你回复1点体力；若结果为黑桃，你对其造成2点雷电伤害。',
    leiji: '雷击',
    leiji_info: '当你打出【闪】时，你可以令一名角色进行一次判定，若结果为黑桃，你对其造成2点雷电伤害。',
    guidao: '鬼道',
    guidao_info: '当一名角色的判定牌亮出后，你可以打出一张黑色牌替换之。',
    huangtian: '黄天',
    huangtian_info: '主公技，其他群势力角色的出牌阶段限一次，其可以交给你一张【闪】或【闪电】。',
    huangtian2: '黄天',
    tiangong: '天公',
    tiangong2: '天公',
    tiangong_info: '锁定技，防止你受到的雷电伤害；当你造成雷电伤害后，你摸一张牌。',
  },
}
