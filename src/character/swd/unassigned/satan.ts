/** A dying seat turns into 撒旦 and becomes the lord. All other seats become rebels. */
const skill: Record<string, Skill> = {
  mohua: {
    trigger: { player: 'dying' },
    forced: true,
    priority: 10,
    mode: ['identity'],
    /** Turns the seat into 撒旦. Also runs in replays. */
    video: (player, skills) => {
      lib.character.swd_satan = ['', 'qun', 6, skills as string[], ['temp']]
      player.uninit().init('swd_satan')
      game.zhu = player
      for (const seat of [...game.filterPlayer(), ...game.dead]) {
        const isLord = seat === player
        Object.assign(seat, { identity: isLord ? 'zhu' : 'fan', isZhu: isLord, identityShown: true })
        seat.setIdentity()
        seat.node.identity.classList.remove('guessing')
        seat.node.identity.firstChild!.textContent = isLord ? '魔' : '人'
      }
    },
    content: [
      ({ player }) => {
        const skills = ['wuying', 'xiehun', 'jumo', ...(get.config('double_character') ? ['swd_xiuluo'] : [])]
        _status.ai.customAttitude ??= []
        _status.ai.customAttitude.push((from, to) => {
          if (from.storage.xiehun) return to === game.zhu ? 10 : -10
          if (to.storage.xiehun) return 0
        })
        game.addVideo('skill', player, ['mohua', skills])
        lib.skill.mohua.video!(player, skills)
        player.hp = game.players.length
        player.update()
        player.draw(2)
      },
      ({ player }) => {
        game.restartTurns(player)
        ui.clear()
      },
    ],
  },
  wuying: {
    mod: {
      selectTarget: (card, _player, range) => {
        if (card.name === 'sha' || (get.type(card) === 'trick' && range[0] === 1 && range[1] === 1)) range.fill(-1)
      },
    },
  },
  xiehun: { group: ['xiehun1', 'xiehun2'], intro: { content: '已陷入混乱状态' } },
  xiehun1: {
    trigger: { player: 'phaseBegin' },
    forced: true,
    popup: false,
    content: [
      () => {
        const { storage } = game.me
        if (storage.xiehun) {
          ui.auto.show()
          _status.auto = storage.xiehun_hosted
          ui.control.show()
        }
        for (const seat of [...game.players, game.me]) delete seat.storage.xiehun
      },
    ],
  },
  xiehun2: {
    trigger: { source: 'damageBegin' },
    forced: true,
    filter: (event, player) => event.player !== player,
    content: [
      ({ trigger: { player: hurt } }) => {
        if (hurt === game.me && !hurt.storage.xiehun) {
          hurt.storage.xiehun_hosted = _status.auto
          _status.auto = true
          ui.auto.hide()
        }
        hurt.storage.xiehun = true
      },
    ],
  },
  jumo: {
    trigger: { player: 'phaseEnd' },
    forced: true,
    content: [
      ({ player }) => {
        const saneCount = game.countPlayer((seat) => seat !== player && !seat.storage.xiehun)
        const count = 2 * saneCount - game.players.length + (get.config('double_character') ? 1 : 0)
        if (count > 0) player.draw(count)
      },
    ],
  },
  jumo2: {
    trigger: { player: 'phaseDrawBegin' },
    forced: true,
    priority: -10,
    content: [
      ({ trigger }) => void (trigger.num = Math.min(4, Math.max(2, game.players.length - 1) + (get.config('double_character') ? 1 : 0))),
    ],
  },
}

const translate = {
  swd_satan: '撒旦',
  mohua: '魔化',
  mohua_info:
    '锁定技，当你进入濒死状态时，你化身为撒旦并成为主公，其他角色均成为反贼；你将体力值变为存活角色数（至多为6），摸两张牌，然后终止一切结算，立即开始你的回合。',
  wuying: '无影',
  wuying_info: '锁定技，你的【杀】和单目标的普通锦囊牌改为指定所有合法的目标。',
  xiehun: '邪魂',
  xiehun_info: '锁定技，受到你伤害的其他角色陷入混乱，为你而战，直到你的下回合开始。',
  xiehun1: '邪魂',
  xiehun2: '邪魂',
  jumo: '聚魔',
  jumo_info: '锁定技，结束阶段，你摸X张牌（X为未混乱的其他角色数的两倍减去存活角色数，双将时再加一）。',
  swd_xiuluo: '修罗',
  swd_xiuluo_info: '魔王之身的印记，本身没有效果。',
}

export default { skill, translate }
