/** The older versions of the skills of 桓远之. */
const skill: Record<string, Skill> = {
  tianshu_old: {
    trigger: { player: 'phaseEnd' },
    direct: true,
    unique: true,
    group: 'tianshu2',
    mark: true,
    init: (player) => {
      player.storage.tianshu = []
      player.storage.tianshu2 = {}
    },
    intro: {
      content: (_stored: unknown, { storage: { tianshu } }: Player) =>
        tianshu.length ? '已学习技能：' + tianshu.map((id: string) => get.translation(id)).join('、') : '暂无已学习技能',
    },
    filter: (_event, player) => player.countCards('he') > 0,
    content: [
      ({ player }) =>
        player.askDiscard({
          position: 'he',
          check: (card) => (get.position(card) === 'h' ? 5 - get.useful(card) : 4 - get.value(card)),
          skill: 'tianshu',
        }),
      ({ player }) => {
        const teachers = Object.keys(lib.character).filter((id) => {
          const [, , , skills, tags = []] = lib.character[id]
          if (tags.includes('boss') || tags.includes('hiddenboss') || [player.name, player.name1, player.name2].includes(id)) return false
          return skills.some((skill) => lib.skill[skill] && !lib.skill[skill].unique)
        })
        player.chooseButton(['选择角色', [teachers.randomGets(3), 'character']], true)
      },
      ({ player, result }) => void (player.storage.tianshu_learn = result.links[0]),
    ],
    ai: { threaten: 2 },
  },
  tianshu2: {
    enable: 'phaseUse',
    delay: 0,
    intro: { nocount: true },
    filter: (_event, player) => !player.hasSkill('tianshu3') && Array.isArray(player.storage.tianshu) && player.storage.tianshu.length > 0,
    content: [
      ({ player }) => {
        player.removeAdditionalSkill('tianshu')
        player.chooseSkill(player.storage.tianshu)
      },
      ({ player, result }) => {
        lib.skill.tianshu.$learnSkill(player, result.control, player.storage.tianshu2[result.index], 'tianshu2')
        player.addSkill('tianshu3')
      },
    ],
    ai: { order: 10, result: { player: 1 } },
  },
  tianshu3: {
    trigger: { global: ['useCardAfter', 'useSkillAfter', 'phaseAfter'] },
    silent: true,
    filter: ({ skill }) => skill !== 'tianshu2',
    content: [({ player }) => player.removeSkill('tianshu3')],
  },
  tianshu2_old: {
    trigger: { player: 'phaseBegin' },
    direct: true,
    among: (_event, player) => game.filterPlayer((seat) => lib.skill.tianshu.$listLearnableSkills(player, seat).length),
    priority: -9,
    content: [
      ({ player }) =>
        player.askTarget({
          skill: 'tianshu',
          ai: ({ maxHp }) => (maxHp < 5 ? Math.random() * (5 - maxHp) : -1),
        }),
      ({ player, target }) =>
        player.chooseSkill(lib.skill.tianshu.$listLearnableSkills(player, target), { ai: () => Math.random() }).orEnd(),
      ({ player, target, result }) => {
        lib.skill.tianshu.$learnSkill(player, result.control, target, 'tianshu2_old')
        player.storage.tianshu = target.name
      },
    ],
    ai: { expose: 0.2, threaten: 2 },
  },
  mufeng_old: {
    mark: true,
    group: ['mufeng_old_gain', 'mufeng_old_lose'],
    init: (player) => void (player.storage.mufeng = 0),
    intro: {
      content: (_stored: unknown, { storage: { mufeng } }: Player) => (mufeng ? `防御距离${mufeng > 0 ? '+' : ''}${mufeng}` : '无距离变化'),
    },
    mod: { globalTo: (_from, to, distance) => distance + (to.storage.mufeng ?? 0) },
    subSkill: {
      gain: {
        trigger: { player: 'loseEnd' },
        forced: true,
        filter: (_event, player) => _status.currentPhase !== player,
        content: [
          ({ player }) => {
            if (++player.storage.mufeng > game.players.length / 2) player.storage.mufeng = 0
            player.updateMarks()
          },
        ],
      },
      lose: {
        trigger: { global: 'dieAfter' },
        forced: true,
        filter: (_event, player) => player.storage.mufeng > game.players.length / 2,
        content: [
          ({ player }) => {
            player.storage.mufeng = 0
            player.updateMarks()
          },
        ],
      },
    },
  },
  mufeng_old2: {
    trigger: { global: 'phaseEnd' },
    filter: (event, player) =>
      event.player !== player && !player.hasSkill('mufeng2') && Math.min(5, event.player.countCards('h')) > player.countCards('h'),
    content: [
      ({ player, trigger }) => {
        player.draw(Math.min(5, trigger.player.countCards('h')) - player.countCards('h'))
        player.addTempSkill('mufeng2', { player: 'phaseBegin' })
      },
    ],
  },
  mufeng2: {},
  lanzhi_old: {
    trigger: { source: 'damageBefore' },
    logTarget: 'player',
    check: ({ player: target }, player) => {
      const effect = get.damageEffect(target, player, player)
      return (player.hp === 1 && target.hp > 1) || effect < 0 || (effect === 0 && player.isDamaged())
    },
    content: [
      ({ player, trigger }) => {
        trigger.cancel()
        player.recover()
      },
    ],
  },
  lanzhi2: {},
}

const translate = {
  tianshu_old_info: '结束阶段，你可以弃置一张牌，从随机三名武将中选择一名；出牌阶段，你可以换用一项已学习的技能。',
  tianshu2: '天书',
  mufeng_old_info: '锁定技，每当你于回合外失去牌后，你的防御距离+1；若加成超过存活角色数的一半，则降为0。',
  mufeng_old2_info: '其他角色的结束阶段，你可以将手牌补至与其相同（至多五张），然后直到你的下回合开始不能再发动。',
  lanzhi_old_info: '每当你即将造成伤害，你可以防止此伤害并回复1点体力。',
}

export default { skill, translate }
