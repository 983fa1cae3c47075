export const liushan: Character = {
  entry: ['male', 'shu', 3, ['xiangle', 'fangquan', 'ruoyu'], ['zhu']],
  intro:
    '字公嗣，小名阿斗，刘备之子，蜀汉后主。长坂坡为赵云所救，十七岁继位，在位四十一年，前期国事尽付诸葛亮。公元263年邓艾兵临成都，出降，迁居洛阳，留下“此间乐，不思蜀”之语。',
  skills: {
    xiangle: {
      audio: 2,
      trigger: { target: 'useCardToBefore' },
      forced: true,
      filter: ({ card, finished }) => card.name === 'sha' && !finished,
      content: [
        ({ player, trigger: { player: user, card } }) =>
          user
            .chooseToDiscard(`享乐：弃置一张基本牌，否则杀对${get.translation(player)}无效`, { type: 'basic' })
            .set('worthwhile', get.effect(player, card, user, user) > 0)
            .set('ai', (card: Card) => (_status.event.worthwhile ? 10 - get.value(card) : 0)),
        ({ trigger, result }) => {
          if (!result.bool) trigger.cancel()
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (card.name !== 'sha' || _status.event.name === 'xiangle' || get.attitude(player, target) >= 0) return
            const basics = player.getCards('h', { type: 'basic' })
            if (basics.length < 2) return 0
            if (player.hasSkill('jiu') || player.hasSkill('tianxianjiu')) return
            const isScarce = basics.length <= 3 && player.countCards('h', 'sha') <= 1
            if (isScarce && !basics.some((basic) => basic.name !== 'sha' && get.value(basic) < 7)) return 0
            return [1, 0, 1, -0.5]
          },
        },
      },
    },
    fangquan: {
      audio: 2,
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && !player.hasSkill('fangquan3'),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              if (player.hp < 2 || player.countCards('h') > player.hp + 1 || target.hasJudge('lebu')) return -1
              return get.attitude(player, target) - 4
            },
          }),
        ({ player, trigger, target }) => {
          trigger.cancel()
          player.addSkill('fangquan2')
          player.storage.fangquan = target
        },
      ],
    },
    fangquan2: {
      trigger: { player: 'phaseAfter' },
      silent: true,
      priority: -50,
      content: [
        ({ event, player }) => {
          const target: Player = (event.target = player.storage.fangquan)
          player.removeSkill('fangquan2')
          delete player.storage.fangquan
          if (!target.isIn()) return event.finish()
          player.chooseToDiscard(true, `放权：弃置一张手牌，然后${get.translation(target)}进行一个额外的回合`)
        },
        ({ player, target }) => {
          target.markSkillCharacter('fangquan', player, '放权', '进行一个额外回合')
          target.insertPhase()
          target.addSkill('fangquan3')
        },
      ],
    },
    /** Given to the seat that gets the extra turn. Removes the mark after the turn. */
    fangquan3: {
      trigger: { player: ['phaseAfter', 'phaseCancelled'] },
      silent: true,
      content: [
        ({ player }) => {
          player.unmarkSkill('fangquan')
          player.removeSkill('fangquan3')
        },
      ],
    },
    ruoyu: {
      audio: 2,
      unique: true,
      zhuSkill: true,
      keepSkill: true,
      skillAnimation: true,
      derivation: 'jijiang',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.hasZhuSkill('ruoyu') && !player.storage.ruoyu && player.isMinHp(),
      content: [
        ({ event, player }) => {
          player.storage.ruoyu = true
          player.maxHp++
          player.update()
          player.recover()
          if (player.hasSkill('ruoyu')) player.addSkill('jijiang')
          else player.addAdditionalSkill('ruoyu', 'jijiang')
          if (player.isZhu) event.trigger('zhuUpdate')
          else player.storage.zhuSkill_ruoyu = ['jijiang']
          player.awakenSkill('ruoyu')
        },
      ],
    },
  },
  texts: {
    liushan: '刘禅',
    xiangle: '享乐',
    xiangle_info: '锁定技，当你成为【杀】的目标后，使用者须弃置一张基本牌，否则此【杀】对你无效。',
    fangquan: '放权',
    fangquan_info: '你可以跳过出牌阶段，然后此回合结束时，你弃置一张手牌并令一名其他角色进行一个额外的回合。',
    ruoyu: '若愚',
    ruoyu_info: '主公技，觉醒技，准备阶段，若你是体力值最小的角色（或之一），你加1点体力上限并回复1点体力，然后获得技能【激将】。',
  },
}

declare global {
  interface GameEvent {
    /** Tells the AI whether the attack is worth a discarded card. */
    worthwhile?: boolean
  }
}
