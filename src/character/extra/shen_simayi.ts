export const shen_simayi: Character = {
  entry: ['male', 'shen', 4, ['renjie', 'sbaiyin', 'lianpo'], ['wei']],
  skills: {
    renjie: {
      audio: true,
      unique: true,
      notemp: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      init: (player) => {
        player.storage.renjie = 0
        player.syncStorage('renjie')
      },
      content: [({ player, trigger }) => player.changeMarks('renjie', trigger.num)],
      group: 'renjie2',
      mark: true,
      intro: { content: 'mark' },
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (!get.tag(card, 'damage')) return
            if (!target.isHealthy()) return 0.7
            return [target.hasSkill('jilue') ? 0.7 : 0, 1]
          },
          // The AI does not use cards of low value, because discarding them gives marks.
          player: (card, player) => {
            if (_status.currentPhase !== player || _status.event.name !== 'chooseToUse') return
            if (player.hp <= 2 || (player.hasSkill('jilue') && player.storage.renjie > 0)) return
            if (get.type(card) !== 'basic' && !get.tag(card, 'gain') && get.value(card, player, 'raw') < 7) return 'zeroplayertarget'
          },
        },
      },
    },
    renjie2: {
      audio: true,
      trigger: { player: 'phaseDiscardEnd' },
      forced: true,
      filter: ({ cards }) => cards?.length > 0,
      content: [({ player, trigger }) => player.changeMarks('renjie', trigger.cards.length)],
    },
    sbaiyin: {
      audio: true,
      unique: true,
      skillAnimation: 'epic',
      derivation: 'jilue',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.sbaiyin && player.storage.renjie >= 4,
      content: [
        ({ player }) => {
          player.loseMaxHp()
          player.addSkill('jilue')
          player.storage.sbaiyin = true
          player.awakenSkill('sbaiyin')
        },
      ],
    },
    jilue: {
      unique: true,
      group: ['jilue_guicai', 'jilue_fangzhu', 'jilue_wansha', 'jilue_zhiheng', 'jilue_jizhi'],
      subSkill: {
        guicai: {
          name: '鬼才',
          audio: true,
          trigger: { global: 'judge' },
          direct: true,
          filter: (_event, player) => player.countCards('h') > 0 && player.storage.renjie > 0,
          content: [
            ({ player }) => {
              player.rejudge('jilue_guicai').prompt = '是否弃置一枚“忍”，并发动【鬼才】？'
            },
            ({ player, result }) => {
              if (result.bool) player.changeMarks('renjie', -1)
            },
          ],
          ai: { tag: { rejudge: 1 } },
        },
        fangzhu: {
          name: '放逐',
          audio: true,
          trigger: { player: 'damageEnd' },
          direct: true,
          priority: -1,
          filter: (_event, player) => player.storage.renjie > 0,
          content: [
            ({ player }) =>
              player.askTarget({
                prompt: '是否弃置一枚“忍”，并发动【放逐】？',
                filter: lib.filter.notMe,
                ai: (target, player) => {
                  const attitude = get.attitude(player, target)
                  if (target.hasSkillTag('noturn')) return 0
                  if (target.isTurnedOver()) return attitude - 1
                  return player.maxHp - player.hp === 1 ? -attitude - 1 : 0
                },
              }),
            ({ player, target }) => {
              player.changeMarks('renjie', -1)
              target.draw(player.maxHp - player.hp)
              target.turnOver()
            },
          ],
        },
        wansha: {
          name: '完杀',
          audio: true,
          enable: 'phaseUse',
          usable: 1,
          filter: (_event, player) => player.storage.renjie > 0,
          content: [
            ({ player }) => {
              player.changeMarks('renjie', -1)
              player.addTempSkill('wansha')
            },
          ],
        },
        zhiheng: {
          inherit: 'zhiheng',
          name: '制衡',
          audio: true,
          filter: (_event, player) => player.storage.renjie > 0,
          prompt: '弃置一枚“忍”，然后弃置任意张牌并摸等量的牌',
          content: [
            ({ player, cards }) => {
              player.changeMarks('renjie', -1)
              player.draw(cards.length)
            },
          ],
          ai: { order: 1, threaten: 1.5, result: { player: (player) => (player.countCards('he') > 2 ? 1 : 0) } },
        },
        jizhi: {
          name: '集智',
          audio: true,
          trigger: { player: 'useCard' },
          filter: ({ card, cards }, player) => get.type(card) === 'trick' && cards[0] === card && player.storage.renjie > 0,
          content: [
            ({ player }) => {
              player.changeMarks('renjie', -1)
              player.draw()
            },
          ],
          ai: { threaten: 1.4 },
        },
      },
    },
    lianpo: {
      audio: true,
      trigger: { source: 'dieAfter' },
      forced: true,
      filter: (_event, player) => !player.hasSkill('lianpo2'),
      content: [
        ({ player }) => {
          player.insertPhase()
          player.addTempSkill('lianpo2')
        },
      ],
    },
    /** Marks that a kill in this turn has already given the owner an extra turn. */
    lianpo2: {},
  },
  texts: {
    shen_simayi: '神司马懿',
    renjie: '忍戒',
    renjie_info: '锁定技，当你受到1点伤害后，或于弃牌阶段弃置一张牌后，你获得一枚“忍”标记。',
    renjie2: '忍戒',
    sbaiyin: '拜印',
    sbaiyin_info: '觉醒技，准备阶段，若你拥有至少四枚“忍”标记，你减1点体力上限，然后获得技能【极略】。',
    jilue: '极略',
    jilue_info: '你可以弃置一枚“忍”标记，发动下列一项技能：【鬼才】、【放逐】、【集智】、【制衡】或【完杀】。',
    lianpo: '连破',
    lianpo_info: '锁定技，若你于一个回合内杀死了至少一名角色，此回合结束后，你进行一个额外的回合。',
  },
}
