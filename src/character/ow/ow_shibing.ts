export const ow_shibing: Character = {
  entry: ['male', 'shu', 4, ['tuji', 'mujing', 'lichang']],
  intro:
    '一名遮住面孔的白发老兵，只以旧日的编号自称。官方记录里他早已死于一场爆炸，他却仍背着步枪独自奔走，追查那场阴谋的真相。老兵不死，也不打算凋零。',
  skills: {
    tuji: { mod: { globalFrom: (from, _to, distance) => (_status.currentPhase === from ? distance - from.countUsed() : distance) } },
    mujing: {
      enable: ['chooseToUse', 'chooseToRespond'],
      group: 'mujing2',
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      prompt: '将一张黑色牌当杀使用或打出',
      check: (card) => 4 - get.value(card),
      ai: { respondSha: true, skillTagFilter: (player) => player.countCards('he', { color: 'black' }) > 0 },
    },
    mujing2: {
      trigger: { player: 'shaMiss' },
      silent: true,
      filter: (event) => !event.getParent().$mujinged,
      content: [
        ({ player, trigger }) => {
          trigger.getParent().$mujinged = true
          player.refundCard('sha')
        },
      ],
    },
    lichang: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { color: 'red' }) > 0,
      content: [
        ({ player }) => player.askDiscard({ filterCard: { color: 'red' }, position: 'he', worth: 6 }),
        ({ player }) => player.addSkill('lichang2'),
      ],
    },
    lichang2: {
      mark: true,
      intro: { content: '下个准备阶段令一名距离1以内的角色回复一点体力或摸两张牌' },
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) => {
          player.removeSkill('lichang2')
          player.askTarget({
            skill: 'lichang',
            among: game.filterPlayer((seat) => get.distance(player, seat) <= 1),
            ai: (target, player) => get.attitude(player, target) * (target.hp === 1 && target.maxHp > 1 ? 2 : 1),
          })
        },
        ({ target }) => target.chooseDrawRecover(2, true),
      ],
    },
  },
  texts: {
    ow_shibing: '士兵76',
    tuji: '突击',
    tuji_info: '锁定技，你的回合内，你每使用一张牌，本回合你计算与其他角色的距离-1。',
    mujing: '目镜',
    mujing_info: '你可以将一张黑色牌当【杀】使用或打出；你被闪避的【杀】不计入使用次数。',
    mujing2: '目镜',
    lichang: '力场',
    lichang_info: '结束阶段，你可以弃置一张红色牌。若如此做，你的下个准备阶段，你可以令距离1以内的一名角色回复1点体力或摸两张牌。',
    lichang2: '力场',
  },
}
