export const mateng: Character = {
  entry: ['male', 'qun', 4, ['xiongyi', 'mashu']],
  pairs: ['machao', 'madai', 'mayunlu'],
  intro: '字寿成，扶风茂陵人，伏波将军马援之后，马超之父。身长八尺，为人贤厚，与韩遂并雄于西凉。后入朝任卫尉，因马超起兵而被曹操诛杀。',
  skills: {
    xiongyi: {
      audio: 2,
      unique: true,
      limited: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.xiongyi,
      filterTarget: (_card, player, target) => {
        if (get.mode() !== 'guozhan' || target === player) return true
        if (player.identity !== 'unknown') return player.identity !== 'ye' && target.identity === player.identity
        // Using the skill reveals the owner. An owner who becomes a careerist (野心家) has no allies.
        const kingdom = player._group!
        if (target.identity !== kingdom || _status.yeidentity?.includes(kingdom)) return false
        return (
          get.zhu(player, undefined, true) ||
          game.countPlayer((seat) => seat.identity === kingdom) + 1 <= (game.players.length + game.dead.length) / 2
        )
      },
      selectTarget: () => (get.mode() === 'guozhan' ? -1 : [1, 3]),
      multitarget: true,
      multiline: true,
      content: [
        ({ player, targets }) => {
          player.awakenSkill('xiongyi')
          game.asyncDraw(targets, 3)
        },
        ({ player, targets }) => {
          if (player.isDamaged() && (get.mode() === 'guozhan' ? player.isMinor!() : targets.length <= 2)) player.recover()
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player) => {
            if (player.hp === 1 || (player.hp <= 3 && player.hp + player.countCards('h') <= 4)) return 1
            return game.phaseNumber < 2 * game.players.length || player.hasUnknown() ? 0 : 1
          },
        },
      },
    },
  },
  texts: {
    mateng: '马腾',
    xiongyi: '雄异',
    xiongyi_info: '限定技，出牌阶段，你可以令至多三名角色各摸三张牌；若你选择的角色不超过两名，你回复1点体力。',
    xiongyi_info_guozhan:
      '限定技，出牌阶段，你可以令与你势力相同的所有角色各摸三张牌；若场上有大势力，而你的势力不是大势力且角色最少（或之一），你回复1点体力。',
  },
}
