const forbidTricks = (card: CardLike): false | void => {
  if (get.type(card, 'trick') === 'trick') return false
}

export const swd_fu: Character = {
  entry: ['male', 'qun', 5, ['yudun']],
  intro: '毛民国的大个子，浑身长毛，憨厚得近乎迟钝。计谋他一概听不懂，好在拳头够硬，心肠也够热。',
  skills: {
    yudun: {
      enable: 'chooseToUse',
      filterCard: (card) => get.type(card, 'trick') === 'trick',
      selectCard: 2,
      viewAs: { name: 'sha' },
      check: () => 1,
      group: 'yudun_count',
      prompt: '将两张锦囊牌当杀使用',
      viewAsFilter: (player) => player.countCards('h', (card) => get.type(card, 'trick') === 'trick') > 1,
      mod: { cardEnabled: forbidTricks, cardRespondable: forbidTricks, cardSavable: forbidTricks },
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          forced: true,
          popup: false,
          filter: ({ skill }, player) => skill === 'yudun' && _status.currentPhase === player,
          content: [({ player }) => player.refundCard('sha')],
        },
      },
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        useful: -1,
        value: -1,
        respondSha: true,
        skillTagFilter: (player, _tag, arg) => arg === 'use' && !!lib.skill.yudun.viewAsFilter!(player),
      },
    },
  },
  texts: {
    swd_fu: '毛民·福',
    yudun: '愚钝',
    yudun_info: '锁定技，你不能使用或打出锦囊牌；你可以将两张锦囊牌当【杀】使用，此【杀】不计入次数限制。',
  },
}
