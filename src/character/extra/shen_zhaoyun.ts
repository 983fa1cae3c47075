export const shen_zhaoyun: Character = {
  entry: ['male', 'shen', 2, ['juejing', 'longhun'], ['shu']],
  skills: {
    juejing: {
      audio: true,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      priority: -5,
      filter: (_event, player) => player.isDamaged(),
      content: [({ player, trigger }) => void (trigger.num = 2 + player.maxHp - player.hp)],
      mod: { maxHandcard: (_player, limit) => limit + 2 },
    },
    longhun: {
      group: ['longhun1', 'longhun2', 'longhun3', 'longhun4'],
      /** The number of cards that 龙魂 uses as one card. */
      $countRequiredCards: (player: Player): number => Math.max(1, player.hp),
      ai: {
        maixie: true,
        save: true,
        respondSha: true,
        respondShan: true,
        skillTagFilter: (player, tag) => {
          const suit = { save: 'heart', respondSha: 'diamond', respondShan: 'club' }[tag]
          return !suit || player.countCards('he', { suit }) >= lib.skill.longhun.$countRequiredCards(player)
        },
        threaten: (_player, target) => (target.hp === 1 ? 2 : 0.5),
        effect: {
          target: (card, _player, target) => {
            if (get.tag(card, 'recover') && target.hp >= 1) return [0, 0]
            if (target.hp > 1 && target.hasFriend() && (get.tag(card, 'damage') === 1 || get.tag(card, 'loseHp'))) return [0, 1]
          },
        },
      },
    },
    longhun1: {
      inherit: 'longhun4',
      audio: true,
      filterCard: { suit: 'heart' },
      viewAs: { name: 'tao' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'heart' }) >= player.hp,
      prompt: (_event, player) => `将${get.cnNumber(lib.skill.longhun.$countRequiredCards(player))}张红桃牌当作桃使用`,
    },
    longhun2: {
      inherit: 'longhun4',
      audio: true,
      filterCard: { suit: 'diamond' },
      viewAs: { name: 'sha', nature: 'fire' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'diamond' }) >= player.hp,
      prompt: (_event, player) => `将${get.cnNumber(lib.skill.longhun.$countRequiredCards(player))}张方片当作火杀使用或打出`,
    },
    longhun3: {
      inherit: 'longhun4',
      audio: true,
      filterCard: { suit: 'spade' },
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'spade' }) >= player.hp,
      prompt: (_event, player) => `将${get.cnNumber(lib.skill.longhun.$countRequiredCards(player))}张黑桃牌当作无懈可击使用`,
      check: (card) => (_status.event.player.hp > 1 ? 0 : 7 - get.value(card)),
    },
    longhun4: {
      audio: true,
      enable: ['chooseToUse', 'chooseToRespond'],
      position: 'he',
      filterCard: { suit: 'club' },
      selectCard: () => lib.skill.longhun.$countRequiredCards(_status.event.player),
      viewAs: { name: 'shan' },
      prompt: (_event, player) => `将${get.cnNumber(lib.skill.longhun.$countRequiredCards(player))}张梅花牌当作闪打出`,
      check: (card) => (_status.event.player.hp > 1 ? 0 : 10 - get.value(card)),
    },
  },
  texts: {
    shen_zhaoyun: '神赵云',
    juejing: '绝境',
    juejing_info: '锁定技，摸牌阶段，若你已受伤，你改为摸X+2张牌（X为你已损失的体力值）；你的手牌上限+2。',
    longhun: '龙魂',
    longhun_info:
      '你可以将X张花色相同的牌按下列规则使用或打出：红桃当【桃】，方片当火【杀】，黑桃当【无懈可击】，梅花当【闪】（X为你的体力值且至少为1）。',
    longhun1: '龙魂♥︎',
    longhun2: '龙魂♦︎',
    longhun3: '龙魂♠︎',
    longhun4: '龙魂♣︎',
  },
}
