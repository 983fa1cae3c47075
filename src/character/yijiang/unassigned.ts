import { useStoredWine } from './chengpu.ts'

/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    ttt: { mod: { targetEnabled: (card) => (card.name === 'tao' ? false : undefined) } },
    mingjian_old: {
      audio: 2,
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            skill: 'mingjian',
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 3 && (player.countCards('h') > player.hp || _status.event.getRand() < 0.5) ? attitude : 0
            },
          }),
        ({ player, trigger, target }) => {
          trigger.cancel()
          target.addSkill('mingjian2_old')
          player.give(player.getCards('h'), target)
        },
      ],
    },
    /** Gives the seat a play phase after the current turn. */
    mingjian2_old: {
      trigger: { global: 'phaseAfter' },
      silent: true,
      content: [
        ({ player }) => {
          game.broadcastAll((seat: Player) => {
            _status.currentPhase?.classList.remove('glow_phase')
            if (lib.config.glow_phase) seat.classList.add('glow_phase')
            _status.currentPhase = seat
          }, player)
          game.addVideo('phaseChange', player)
          player.ai.tempIgnore = []
          player.stat.push({ card: {}, skill: {} })
          player.removeSkill('mingjian2_old')
          player.phaseUse()
        },
      ],
    },
    chunlao2_old: {
      trigger: { global: 'dying' },
      direct: true,
      priority: 6,
      filter: ({ player: dying }, player) => dying.hp <= 0 && player.stashed('chunlao').length > 0,
      content: [
        ({ event, player, trigger: { player: dying } }) => {
          event.$dying = dying
          player
            .chooseCardButton(player.stashed('chunlao'), get.prompt('chunlao', dying))
            .set('$helps', get.attitude(player, dying) > 0)
            .set('ai', () => Number(_status.event.$helps))
            .orEnd()
        },
        ...useStoredWine,
      ],
      ai: { expose: 0.2 },
    },
    jyzongshi_old: {
      audio: 2,
      trigger: { target: 'useCardToBegin' },
      frequent: true,
      filter: ({ player: user, card, targets }, player) => user !== player && targets.length <= 1 && get.type(card) === 'trick',
      content: [({ player }) => player.draw()],
      ai: { effect: (card) => (get.type(card) === 'trick' ? [1, 1] : undefined) },
    },
    shibei_old: {
      audio: 2,
      trigger: { player: 'damageAfter' },
      forced: true,
      content: [
        ({ player }) =>
          player.hasSkill('shibei2')
            ? player.judge((card) => (get.color(card) === 'black' ? -1 : 0))
            : player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ player, result }) => {
          if (result.judge > 0) player.recover()
          else if (result.judge < 0) player.loseHp()
          player.addTempSkill('shibei2')
        },
      ],
    },
    shibei2: {},
    taoluan4: {
      trigger: { player: 'chooseToRespondBegin' },
      filter: (event, player) => !event.responded && !player.storage.taoluan?.includes('shan') && event.accepts({ name: 'shan' }),
      check: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 1 && get.attitude(seat, player) > 0),
      content: [
        ({ player, trigger }) => {
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'shan' }, skill: 'taoluan_backup' }
          ;(player.storage.taoluan ??= []).push('shan')
        },
      ],
    },
    taoluan5: {
      enable: 'chooseToUse',
      filter: ({ type }, player) => type === 'dying' && !player.storage.taoluan?.includes('tao'),
      filterCard: () => false,
      selectCard: -1,
      viewAs: { name: 'tao' },
      onuse: (_result, player) => void (player.storage.taoluan ??= []).push('tao'),
      ai: { save: true, skillTagFilter: (player) => !player.storage.taoluan?.includes('tao'), threaten: 1.5 },
    },
    zhongyong: {
      trigger: { player: 'shaMiss' },
      direct: true,
      filter: (event) => lib.skill.xinzhongyong.$listUnclaimedCards(event)[1].length > 0,
      content: [
        ({ event, player, trigger }) => {
          event.$answer = lib.skill.xinzhongyong.$listUnclaimedCards(trigger)[1]
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== trigger.target),
            prompt: `忠勇：将${get.translation(event.$answer)}交给一名角色`,
            ai: (target, player) =>
              get.attitude(player, target) / (target.countCards('h', 'shan') && target.countCards('h') >= 2 ? 1.5 : 1),
          })
        },
        ({ event, player, target }) => {
          target.gain(event.$answer as Card[], 'gain2')
          if (target === player) event.finish()
        },
        ({ event, player, trigger: { target } }) => {
          // Keeps 酒 from strengthening the second attack. If the player declines to attack, the next step restores the effect.
          event.$drunk = player.hasSkill('jiu')
          if (event.$drunk) game.broadcastAll((seat) => void seat.removeSkill('jiu'), player)
          player
            .chooseToUse(`是否对${get.translation(target)}再使用一张杀？`, { name: 'sha' }, target, -1)
            .set('logSkill', 'qinglong_skill')
        },
        ({ event, player, result }) => {
          if (event.$drunk && !result.bool) game.broadcastAll((seat) => void seat.addSkill('jiu'), player)
        },
      ],
    },
  },
  translate: {
    taoluan4: '滔乱',
    taoluan5: '滔乱',
    zhongyong: '忠勇',
    zhongyong_info:
      '当你使用的【杀】被【闪】抵消后，你可以将此【闪】交给目标以外的一名角色；若该角色不是你，你可以对同一目标再使用一张【杀】。',
  },
} satisfies Partial<CharacterPack>
