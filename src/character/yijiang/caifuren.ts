export const caifuren: Character = {
  entry: ['female', 'qun', 3, ['qieting', 'xianzhou']],
  pairs: ['liubiao'],
  intro:
    '襄阳大族蔡氏之女，刘表的后妻，蔡瑁之姊。偏爱刘琮，排挤长子刘琦，常躲在屏风后偷听刘表与刘备议事。刘表死后拥立刘琮，随即将荆州献给曹操。',
  skills: {
    qieting: {
      audio: 2,
      trigger: { global: 'phaseEnd' },
      direct: true,
      global: 'qieting2',
      globalSilent: true,
      filter: ({ player: ending }, player) => ending !== player && ending.isAlive() && !ending.hasSkill('qieting3'),
      content: [
        ({ player, trigger: { player: ending } }) => {
          const canMoveEquipment = ending.hasCard((card) => !player.getEquip(card), 'e')
          const wantsToMove = ending.hasSkillTag('noe') === get.attitude(player, ending) > 0
          player
            .chooseControl(canMoveEquipment ? ['移动装备'] : [], 'draw_card', 'cancel2')
            .set('prompt', get.prompt('qieting', ending))
            .set('choice', canMoveEquipment && !wantsToMove ? 1 : 0)
            .orEnd()
        },
        ({ event, player, trigger: { player: ending }, result }) => {
          if (result.control === 'draw_card') {
            player.logSkill('qieting')
            player.draw()
            return event.finish()
          }
          player.logSkill('qieting', ending)
          player
            .choosePlayerCard(ending, 'e', '将一张装备牌移至你的装备区')
            .set('filterButton', ({ link }, player) => !player.getEquip(link))
            .orEnd()
        },
        ({ player, trigger, result }) => {
          game.delay(2)
          trigger.player.$give(result.cards, player)
          player.equip(result.cards[0])
          player.addExpose(0.2)
        },
      ],
    },
    qieting2: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ targets }, player) => _status.currentPhase === player && (targets.length > 1 || targets[0] !== player),
      content: [({ player }) => player.addTempSkill('qieting3')],
    },
    qieting3: {},
    xianzhou: {
      audio: 2,
      unique: true,
      limited: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.xianzhou && player.countCards('e') > 0,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ event, player, target }) => {
          player.awakenSkill('xianzhou')
          event.num = player.countCards('e')
          player.give(player.getCards('e'), target)
        },
        ({ event, player, target, num }) => {
          event._result = { bool: false } as Result
          if (!target.isIn()) return
          const question = `令${get.translation(player)}回复${num}点体力，或对攻击范围内的${num}名角色造成一点伤害`
          target
            .chooseTarget([1, num], question, lib.filter.attackFrom, (seat) => {
              const { player, $heals } = _status.event
              return $heals ? -1 : get.damageEffect(seat, player, player)
            })
            .set('$heals', get.attitude(target, player) > 0 && (player.maxHp - player.hp >= num || player.hp === 1))
        },
        ({ player, target, num, result }) => {
          if (!result.bool) return player.recover(num)
          target.line(result.targets, 'green')
          for (const seat of result.targets) seat.damage(target)
        },
      ],
      ai: {
        order: 1,
        result: {
          target: 1,
          player: (player) => {
            if (!game.hasPlayer((seat) => seat !== player && get.attitude(seat, player) > 2 && get.attitude(player, seat) > 2)) return -10
            if (player.hp === 1) return 1
            return game.phaseNumber >= game.players.length && player.countCards('e') + player.hp <= player.maxHp ? 1 : -10
          },
        },
      },
    },
  },
  texts: {
    caifuren: '蔡夫人',
    qieting: '窃听',
    qieting_info: '其他角色的结束阶段，若其本回合只对自己使用过牌或未使用过牌，你可以将其装备区里的一张牌移入你空着的装备栏，或摸一张牌。',
    xianzhou: '献州',
    xianzhou_info:
      '限定技，出牌阶段，你可以将装备区里的所有牌交给一名其他角色，其选择一项：令你回复X点体力，或对其攻击范围内的至多X名角色各造成1点伤害（X为你给出的牌数）。',
  },
}
