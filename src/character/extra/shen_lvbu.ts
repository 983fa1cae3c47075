/** Damages all other seats, then makes them discard cards. */
const damageAndDiscard: Steps = [
  ({ event, player }) => {
    player.changeMarks('baonu', -6)
    event.targets = game.filterPlayer((seat) => seat !== player).sortBySeat(player)
    player.line(event.targets, 'green')
  },
  ({ targets }) => {
    for (const seat of targets) seat.damage('nocard')
  },
  ({ targets }) => {
    for (const seat of targets) if (seat.countCards('he')) seat.chooseToDiscard(4, 'he', true)
  },
]

export const shen_lvbu: Character = {
  entry: ['male', 'shen', 5, ['baonu', 'wumou', 'ol_wuqian', 'ol_shenfen'], ['qun']],
  skills: {
    baonu: {
      audio: 2,
      trigger: { source: 'damageEnd', player: 'damageEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      init: (player) => {
        player.storage.baonu = 2
        player.markSkill('baonu', true)
      },
      content: [({ player, trigger }) => player.changeMarks('baonu', trigger.num)],
      mark: true,
      marktext: '暴',
      intro: { content: 'mark' },
      ai: { combo: 'shenfen', maixie: true, maixie_hp: true },
    },
    wumou: {
      audio: 2,
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }) => get.type(card) === 'trick',
      content: [
        ({ event, player }) => {
          if (player.storage.baonu > 0)
            player.chooseControlList('无谋', ['移去一枚【暴怒】标记', '失去一点体力'], (_event: GameEvent, player: Player) => {
              const { storage, hp } = player
              return storage.baonu <= 6 && hp + player.countCards('h', 'tao') > 3 ? 1 : 0
            })
          else event._result = { index: 1 } as Result
        },
        ({ player, result }) => {
          if (result.index === 0) player.changeMarks('baonu', -1)
          else player.loseHp()
        },
      ],
      ai: {
        effect: {
          player: (card, player) => {
            if (get.type(card) !== 'trick') return
            if (player.hp <= 1 && !player.storage.baonu) return 'zeroplayertarget'
            if (get.value(card) < 6) return [0, -2]
          },
        },
      },
    },
    ol_wuqian: {
      audio: 2,
      enable: 'phaseUse',
      derivation: 'wushuang',
      filter: (_event, player) => player.storage.baonu >= 2,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target }) => {
          player.changeMarks('baonu', -2)
          player.addTempSkill('wushuang')
          // The mark shows only the last target.
          player.removeSkill('ol_wuqian_target')
          player.storage.ol_wuqian_target = target
          player.addTempSkill('ol_wuqian_target')
          target.addTempSkill('ol_wuqian_targeted')
          for (const seat of game.players) seat.addTempSkill('ol_wuqian_equip')
        },
      ],
      subSkill: {
        target: { mark: 'character', onremove: true, intro: { name: '无前', content: '获得无双且$防具失效直到回合结束' } },
        targeted: {},
        equip: { ai: { unequip: true, skillTagFilter: (_player, _tag, arg) => !!arg?.target?.hasSkill('ol_wuqian_targeted') } },
      },
    },
    ol_shenfen: {
      audio: 2,
      skillAnimation: true,
      animationColor: 'metal',
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.baonu >= 6,
      content: damageAndDiscard,
      /** Returns the number of other seats that the AI wants to damage, minus those that it wants to spare. */
      $getDamageBalance: (player: Player): number =>
        game.players.reduce((sum, seat) => sum + (seat === player ? 0 : get.sgn(get.damageEffect(seat, player, player))), 0),
      ai: { combo: 'baonu', order: 10, result: { player: (player) => lib.skill.ol_shenfen.$getDamageBalance(player) } },
    },
    shenfen: {
      inherit: 'ol_shenfen',
      audio: 2,
      unique: true,
      limited: true,
      content: [({ player }) => player.awakenSkill('shenfen'), ...damageAndDiscard],
      ai: { order: 10, result: { player: (player) => lib.skill.ol_shenfen.$getDamageBalance(player) } },
    },
  },
  texts: {
    shen_lvbu: '神吕布',
    baonu: '狂暴',
    baonu_info: '锁定技，游戏开始时，你获得两枚“暴怒”标记；当你造成或受到1点伤害后，你获得一枚“暴怒”标记。',
    wumou: '无谋',
    wumou_info: '锁定技，当你使用普通锦囊牌时，你移去一枚“暴怒”标记或失去1点体力。',
    ol_wuqian: '无前',
    ol_wuqian_info: '出牌阶段，你可以移去两枚“暴怒”标记并选择一名其他角色，直到回合结束，你拥有技能【无双】，且其防具无效。',
    ol_shenfen: '神愤',
    ol_shenfen_info: '出牌阶段，你可以移去六枚“暴怒”标记，对所有其他角色各造成1点伤害，然后这些角色各弃置四张牌。',
    shenfen: '神愤',
    shenfen_info: '限定技，出牌阶段，你可以移去六枚“暴怒”标记，对所有其他角色各造成1点伤害，然后这些角色各弃置四张牌。',
  },
}
