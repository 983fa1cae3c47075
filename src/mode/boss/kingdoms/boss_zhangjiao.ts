export const boss_zhangjiao: Character = {
  entry: ['male', 'shen', 8, ['boss_leiji', 'tiandao', 'jidian'], ['qun', 'boss', 'bossallowed'], 'shu'],
  skills: {
    boss_leiji: {
      trigger: { player: 'respond' },
      direct: true,
      filter: ({ card }) => card.name === 'shan',
      content: [
        ({ player }) => player.askTarget({ line: 'thunder', ai: (target, player) => get.damageEffect(target, player, player, 'thunder') }),
        ({ target }) => target.judge((card) => (get.color(card) === 'black' ? -2 : 0)),
        ({ player, target, result }) => {
          if (result.color !== 'black') return
          target.damage('thunder')
          player.draw()
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (!get.tag(card, 'respondShan')) return
            const [black, hand] = [target.countCards('e', { color: 'black' }), target.countCards('h')]
            const guides = target.hasSkill('guidao')
            if (target.countCards('h', 'shan') && (black || hand > 2)) {
              if (!guides || !game.hasPlayer((seat) => get.attitude(seat, target) < 0)) return 0
              return [0, black ? target.countCards('he') / 2 : hand / 4]
            }
            if (hand > 3 || (black && hand >= 2)) return [0, 0]
            if (!hand) return [1.5, 0]
            if (hand === 1 && !black) return [1.2, 0]
            return [1, guides ? Math.min(0.5, (hand + black) / 4) : 0.05]
          },
        },
      },
    },
    tiandao: {
      trigger: { global: 'judge' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [({ player }) => player.rejudge('tiandao', 'he', undefined, true)],
      ai: { threaten: 1.5, tag: { rejudge: 1 } },
    },
    jidian: {
      trigger: { source: 'damageAfter' },
      direct: true,
      among: ({ player: hurt }) => game.filterPlayer((seat) => seat !== hurt && get.distance(hurt, seat) <= 1),
      content: [
        ({ player }) =>
          player.askTarget({
            line: false,
            ai: (target, player) => get.damageEffect(target, player, player, 'thunder') + 0.1,
          }),
        ({ trigger, target }) => {
          trigger.player.line(target, 'thunder')
          target.judge((card) => (get.color(card) === 'black' ? -1 : 0))
        },
        ({ target, result }) => {
          if (result.color === 'black') target.damage('thunder')
        },
      ],
    },
  },
  texts: {
    boss_zhangjiao: '天公将军',
    boss_leiji: '雷击',
    boss_leiji_info: '每当你打出一张【闪】，你可以令一名角色判定，若结果为黑色，你对其造成1点雷电伤害并摸一张牌。',
    tiandao: '天道',
    tiandao_info: '一名角色的判定牌亮出后，你可以打出一张牌替换之。',
    jidian: '亟电',
    jidian_info: '你造成伤害后，可以令受伤角色距离1以内的另一名角色判定，若结果为黑色，你对其造成1点雷电伤害。',
  },
}
