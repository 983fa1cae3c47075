declare global {
  interface Status {
    /** Whether the pile has already been shuffled in the fight against Lü Bu. */
    boss_baonuwash?: boolean
  }
}

/** After the first shuffle, the boss changes its form. After the second one, the challengers lose. */
const onShuffle = (): void => {
  const { event } = _status
  if (_status.boss_baonuwash) return void (event.player ?? _status.currentPhase).addSkill('boss_baonuwash')
  _status.boss_baonuwash = true
  // Trigger the skill after the current event, or immediately during `phaseLoop`, which never ends.
  ;(event.name === 'phaseLoop' ? event : event.parent!).trigger('boss_baonuwash')
}

export const boss_lvbu1: Character = {
  entry: ['male', 'shen', 8, ['mashu', 'wushuang', 'boss_baonu'], ['qun', 'boss', 'bossallowed'], 'wei'],
  skills: {
    boss_baonu: {
      mode: ['identity', 'guozhan', 'boss', 'stone'],
      unique: true,
      fixed: true,
      trigger: { player: 'changeHp', global: 'boss_baonuwash' },
      forced: true,
      priority: 100,
      filter: (_event, player) => player.hp <= 4 || _status.boss_baonuwash,
      content: [
        ({ player }) => {
          if (player.hp > 4) game.delay()
        },
        ({ player }) =>
          player
            .chooseControl('暴怒战神', '神鬼无前')
            .set('prompt', '选择一个形态')
            .set('ai', () => (_status.event.getRand() < 0.5 ? '暴怒战神' : '神鬼无前')),
        ({ player, result }) => {
          const hp = Math.max(4, player.hp)
          player.removeSkill('boss_baonu', true)
          player.hujia = 0
          player.reinit(
            player.name2 === 'boss_lvbu1' ? player.name2 : (player.name1 ?? player.name),
            result.control === '暴怒战神' ? 'boss_lvbu2' : 'boss_lvbu3',
            [hp, hp],
          )
          ui.clear()
          player.link(false)
          player.turnOver(false)
          if (player.countCards('ej')) player.discard(player.getCards('ej'))
        },
        ({ player }) => {
          game.restartTurns(player)
          game.resetSkills()
          game.endAlternation?.(player)
        },
      ],
      ai: {
        effect: {
          // While the challengers are weak, their AI avoids the hit that changes the boss's form.
          target: (card, _player, target) => {
            if (target.hp !== 5 || !(get.tag(card, 'damage') || get.tag(card, 'loseHp'))) return
            if (game.players.length < 4) return [0, 5]
            const frailCount = game.countPlayer((seat) => seat !== game.boss && seat.hp === 1)
            if (frailCount > 1) return [0, 2]
            if (frailCount && _status.event.getRand() < 0.7) return [0, 1]
          },
        },
      },
    },
    boss_baonuwash: {
      mode: ['boss'],
      temp: true,
      trigger: { player: 'phaseAfter' },
      silent: true,
      content: [() => game.over(game.me === game.boss)],
    },
  },
  texts: {
    boss_lvbu1: '最强神话',
    boss_baonu: '暴怒',
    boss_baonu_info: '锁定技，当你的体力值降至4或更低时，你变身为暴怒战神或神鬼无前，并立即开始你的回合。',
    boss_baonu_info_boss:
      '锁定技，当你的体力值降至4或更低，或牌堆首次洗牌时，你变身为暴怒战神或神鬼无前，并立即开始你的回合；牌堆再次洗牌后，挑战者失败。',
  },
}

export default {
  boss: {
    boss_lvbu1: {
      loopType: 2,
      gameDraw: (seat: Player) => (seat === game.boss ? 8 : 4),
      init() {
        lib.onwash.push(onShuffle)
        for (const name in lib.card) if (lib.card[name].subtype === 'equip1') lib.card[name].chongzhu = true
      },
    },
  },
}
