export const sp_jiaxu: Character = {
  entry: ['male', 'wei', 3, ['zhenlue', 'jianshu', 'yongdi']],
  skills: {
    zhenlue: {
      mod: {
        targetEnabled: (card, player, target) => (player !== target && get.type(card) === 'delay' ? false : undefined),
        wuxieRespondable: () => false,
      },
    },
    jianshu: {
      unique: true,
      limited: true,
      skillAnimation: 'epic',
      animationColor: 'thunder',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.jianshu && player.countCards('h', { color: 'black' }) > 0,
      filterCard: { color: 'black' },
      discard: false,
      lose: false,
      prepare: 'give',
      delay: false,
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      targetprompt: ['得到牌', '拼点'],
      filterTarget: (_card, _player, target) => {
        const [first] = ui.selected.targets
        return !first || (target.countCards('h') > 0 && get.distance(target, first) <= 1)
      },
      check: (card) => (_status.event.player.hp === 1 ? 8 : 6) - get.value(card),
      content: [
        ({ player, targets, cards }) => {
          player.awakenSkill('jianshu')
          targets[0].gain(cards, player)
        },
        ({ targets }) => targets[0].chooseToCompare(targets[1]),
        ({ targets, result }) => {
          if (result.cancelled) return
          const [winner, loser] = result.bool ? targets : targets.toReversed()
          winner.chooseToDiscard('he', 2, true)
          loser.loseHp()
        },
      ],
      ai: { order: 4, expose: 0.4, result: { target: (player) => (player.hasUnknown() ? 0 : ui.selected.targets.length ? -1 : -0.5) } },
    },
    yongdi: {
      unique: true,
      limited: true,
      skillAnimation: 'legend',
      animationColor: 'fire',
      trigger: { player: 'damageEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.sex === 'male'),
      filter: (_event, player) => !player.storage.yongdi,
      /** Returns the lord skills of a seat's character, in modes that have lords. */
      $listLordSkills: ({ name }: Player): string[] => {
        const hasLords = get.mode() === 'identity' || (get.mode() === 'versus' && _status.mode === 'four')
        return hasLords ? (lib.character[name]?.[3].filter((skill) => lib.skill[skill]?.zhuSkill) ?? []) : []
      },
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (player.hasUnknown() || attitude <= 1) return 0
              return lib.skill.yongdi.$listLordSkills(target).length ? 2 * attitude : attitude
            },
          }),
        ({ player, target }) => {
          player.awakenSkill('yongdi')
          target.gainMaxHp(true)
          target.storage.zhuSkill_yongdi = lib.skill.yongdi.$listLordSkills(target)
          for (const skill of target.storage.zhuSkill_yongdi) {
            if (target.awakenedSkills.includes(skill)) continue
            lib.skill[skill].init?.(target, skill)
            lib.skill[skill].init2?.(target, skill)
          }
        },
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    sp_jiaxu: 'sp贾诩',
    zhenlue: '缜略',
    zhenlue_info: '锁定技，你使用的普通锦囊牌不能被【无懈可击】响应；你不能成为其他角色的延时锦囊牌的目标。',
    jianshu: '间书',
    jianshu_info:
      '限定技，出牌阶段，你可以将一张黑色手牌交给一名角色，令其与另一名到其距离为1的角色拼点：其赢则弃置两张牌，对方失去1点体力；否则对方弃置两张牌，其失去1点体力。',
    yongdi: '拥嫡',
    yongdi_info: '限定技，当你受到伤害后，你可以令一名其他男性角色加1点体力上限；若其武将牌上有主公技，其可以发动这些主公技。',
  },
}
