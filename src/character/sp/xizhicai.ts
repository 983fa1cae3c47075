export const xizhicai: Character = {
  entry: ['male', 'wei', 3, ['tiandu', 'xianfu', 'chouce']],
  skills: {
    xianfu: {
      trigger: { global: 'gameStart', player: 'enterGame' },
      forced: true,
      filter: () => game.players.length > 1,
      content: [
        ({ player }) =>
          player.askTarget({
            forced: true,
            skill: false,
            prompt: '选择【先辅】的目标',
            prompt2: lib.translate.xianfu_info,
            among: game.filterPlayer((seat) => seat !== player && !seat.hasSkill('xianfu2')),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? attitude + 1 : attitude || _status.event.getRand()
            },
          }),
        ({ player, target }) => {
          player.line(target, 'green')
          game.log(target, '成为了', '【先辅】', '的目标')
          target.storage.xianfu2 = player
          target.addSkill('xianfu2')
        },
      ],
    },
    xianfu2: {
      nopop: true,
      mark: 'character',
      intro: { content: '当你受到伤害后，$受到等量的伤害，当你回复体力后，$回复等量的体力' },
      onremove: true,
      group: 'xianfu3',
      trigger: { player: ['damageAfter', 'recoverAfter'] },
      forced: true,
      popup: false,
      autodelay: true,
      filter: ({ num }, player) => num > 0 && player.storage.xianfu2?.isIn(),
      content: [
        ({ player, trigger: { name, num, source = 'nosource' as const } }) => {
          const aide: Player = player.storage.xianfu2
          player.line(aide, 'green')
          aide.logSkill('xianfu')
          if (name === 'damage') aide.damage(num, source)
          else aide.recover(num, source)
        },
        () => game.delay(),
      ],
    },
    xianfu3: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: (event, player) => event.player === player.storage.xianfu2,
      content: [({ player }) => player.removeSkill('xianfu2')],
    },
    chouce: {
      trigger: { player: 'damageEnd' },
      content: [
        ({ event, player, trigger }) => {
          event.num ??= trigger.num
          player.judge()
        },
        ({ event, player, result }) => {
          event.$black = result.color === 'black'
          if (event.$black)
            return player.chooseTarget(
              true,
              '弃置一名角色区域内的一张牌',
              (_card, _player, target) => target.countCards('hej') > 0,
              (target) => {
                const { player } = _status.event
                const attitude = get.attitude(player, target)
                const { target: worth } = get.result({ name: 'guohe' })
                return (
                  Math.sign(attitude) *
                  Math.sqrt(Math.abs(attitude)) *
                  (Number(typeof worth === 'function' ? worth(player, target, { name: 'guohe' }) : worth) || 0)
                )
              },
            )
          const assistedSeat = game.players.find((seat) => seat.storage.xianfu2 === player)
          player
            .chooseTarget(true, '令一名角色摸一张牌')
            .set('prompt2', assistedSeat && `（若目标为${get.translation(assistedSeat)}则改为摸两张牌）`)
            .set('ai', (target) => {
              const { player } = _status.event
              return (get.attitude(player, target) / Math.sqrt(1 + target.countCards('h'))) * (target.storage.xianfu2 === player ? 2 : 1)
            })
        },
        ({ event, player, result }) => {
          const [target] = result.targets ?? []
          if (!target) return
          player.line(target, 'green')
          if (event.$black) player.discardPlayerCard(target, 'hej', true)
          else target.draw(target.storage.xianfu2 === player ? 2 : 1)
        },
        ({ event, player }) => (--event.num > 0 ? player.chooseBool('是否再次发动【筹策】？').orEnd() : event.finish()),
        ({ event }) => event.goto(0),
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            const damage = get.tag(card, 'damage')
            if (!damage) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hp > 1 && target.hasFriend()) return [1, (damage * Math.min(3, target.hp - 1)) / 2]
          },
        },
      },
    },
  },
  texts: {
    xizhicai: '戏志才',
    xianfu: '先辅',
    xianfu_info: '锁定技，游戏开始时，你选择一名其他角色：当其受到伤害后，你受到等量的伤害；当其回复体力后，你回复等量的体力。',
    xianfu2: '先辅',
    xianfu2_bg: '辅',
    chouce: '筹策',
    chouce_info:
      '当你受到1点伤害后，你可以进行判定：若结果为黑色，你弃置一名角色区域里的一张牌；否则你令一名角色摸一张牌（“先辅”的角色改为摸两张）。',
  },
}
