export const boss_zhugeliang: Character = {
  entry: ['male', 'shen', Infinity, ['xiangxing', 'yueyin', 'fengqi', 'gaiming'], ['shu', 'boss', 'bossallowed'], 'qun'],
  skills: {
    xiangxing: {
      unique: true,
      mark: true,
      init: ({ storage }) => Object.assign(storage, { xiangxing: 7, xiangxing_count: 0 }),
      intro: { content: (stars = 7) => `当前有${stars}枚星` },
      trigger: { player: ['damageEnd', 'loseHpEnd'] },
      forced: true,
      popup: false,
      content: [
        ({ event, player, trigger }) => {
          const { storage } = player
          storage.xiangxing_count += trigger.num
          const falls = storage.xiangxing_count >= 7
          if (falls) {
            storage.xiangxing_count = 0
            event.$spared = player.hasSkill('yueyin') && lib.skill.yueyin.$conditions[storage.xiangxing](trigger, player)
            storage.xiangxing--
          }
          for (const key of ['xiangxing', 'xiangxing_count']) player.syncStorage(key)
          player.updateMarks()
          if (!falls) return event.finish()
          player.popup('xiangxing')
          game.log(player, '失去了一枚星')
          if (storage.xiangxing) return
          player.awakenSkill('xiangxing')
          player.unmarkSkill('yueyin')
          player.hp = player.maxHp = 3
          player.update()
        },
        ({ event, player }) => {
          if (event.$spared) return
          const others = get.players(player).filter((seat) => seat !== player)
          const bolts = Array.from({ length: 7 }, () => others.randomGet())
          player.line(others, 'thunder')
          for (const seat of others) seat.damage(bolts.filter((hit) => hit === seat).length, 'thunder')
        },
      ],
    },
    yueyin: {
      unique: true,
      mark: true,
      /** Conditions by the number of stars. 禳星 deals no damage if the condition is met. */
      $conditions: {
        7: (_event: GameEvent, player: Player) => !player.countCards('h'),
        6: ({ nature }: GameEvent) => nature === 'fire',
        5: ({ nature }: GameEvent) => nature === 'thunder',
        4: ({ name }: GameEvent) => name === 'loseHp',
        3: (_event: GameEvent, player: Player) => game.hasPlayer((seat) => seat !== player && seat.countCards('e') >= 4),
        2: (_event: GameEvent, player: Player) => player.countCards('j') >= 2,
        1: () => game.players.length === 2,
      },
      intro: {
        content: (_stored: unknown, { storage: { xiangxing = 7, xiangxing_count = 0 } }: Player) =>
          `扣减${7 - xiangxing_count}点体力后失去下一枚星；防上禳星伤害条件：${lib.translate[`xiangxing${xiangxing}_info`]}`,
        markcount: (_stored, { storage }) => Math.max(0, 7 - (storage.xiangxing_count ?? 0)),
      },
    },
    fengqi: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      direct: true,
      content: [
        ({ player }) => {
          const isUsable = (name: string): boolean =>
            name !== 'yuansuhuimie' && !lib.card[name].autoViewAs && lib.filter.cardEnabled({ name }, player)
          player
            .chooseVCardButton(get.inpile('trick', isUsable).sort(), '风起')
            .set('ai', ({ link: [, , name] }) => {
              const { player } = _status.event
              const luck = _status.event.getRand()
              if (player.hp <= 1) return { zhiliaobo: 1, dunpaigedang: 0.8, nanman: 0.5 }[name as string] ?? 0
              if (luck < 1 / 3 && player.countCards('h') <= 1) return { zengbin: 1, wuzhong: 0.8 }[name as string] ?? 0
              const storms = player.hasSkill('qinglonglingzhu') ? ['chiyuxi', 'jingleishan'] : ['wanjian', 'nanman']
              return name === storms[Math.floor(luck * 6) % 2] ? 0.8 : 0
            })
            .orEnd()
        },
        ({ player, result }) => {
          player.logSkill('fengqi')
          player.chooseUseTarget(result.links[0][2])
        },
      ],
      ai: { threaten: 1.5 },
    },
    gaiming: {
      trigger: { player: 'judgeBefore' },
      direct: true,
      priority: 1,
      filter: (event) => !event.decided && !event.finished,
      content: [
        ({ event, player, trigger }) => {
          event.takeTop(7)
          player
            .chooseCardButton(event.cards, true, `改命：选择一张牌作为你的${trigger.judgestr}判定结果`)
            .set('ai', ({ link }) => _status.event.getTrigger().judge(link))
        },
        ({ player, trigger, cards, result }) => {
          const [chosen] = result.links
          player.logSkill('gaiming')
          for (const card of cards) if (card !== chosen) card.discard()
          trigger.decideBy(chosen)
        },
      ],
    },
  },
  texts: {
    boss_zhugeliang: '祭风卧龙',
    xiangxing: '禳星',
    xiangxing_info:
      '锁定技，游戏开始时你有7枚星；每累计扣减7点体力，你失去一枚星，并将7点雷电伤害随机分配给其他角色；失去所有星后，你的体力上限变为3。',
    xiangxing7_info: '你没有手牌',
    xiangxing6_info: '此次受到的是火属性伤害',
    xiangxing5_info: '此次受到的是雷属性伤害',
    xiangxing4_info: '此次为失去体力',
    xiangxing3_info: '一名其他角色有至少4件装备',
    xiangxing2_info: '你的判定区内至少有2张牌',
    xiangxing1_info: '场上只有2名存活角色',
    yueyin: '月隐',
    yueyin_info: '锁定技，你的每枚星对应一个条件；失去一枚星时若满足其条件，则不造成伤害。',
    fengqi: '风起',
    fengqi_info: '回合开始时和结束阶段，你可以视为使用任意一张普通锦囊牌。',
    gaiming: '改命',
    gaiming_info: '锁定技，你判定前，观看牌堆顶的七张牌并选择一张作为判定结果，此结果不可更改。',
  },
}
