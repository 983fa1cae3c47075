export const ns_zhangbao: Character = {
  entry: ['male', 'qun', 3, ['nsfuhuo', 'nswangfeng']],
  title: '#g玩家设计·地公将军',
  skills: {
    nsfuhuo: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('nsfuhuo2'),
      check: (card) => 6 - get.value(card),
      discard: false,
      prepare: 'throw',
      content: [
        ({ player, target, cards }) => {
          target.$gain2(cards)
          target.stash('nsfuhuo2', cards)
          target.storage.nsfuhuo3 = player
          target.addSkill('nsfuhuo2')
          // Skills of their own, because the owner can lose 符火 before the marks disappear.
          player.addSkill(['nsfuhuo_die', 'nsfuhuo_gain'])
        },
      ],
      $findMarked: (player: Player): Player[] => game.filterPlayer((seat) => seat.storage.nsfuhuo3 === player),
      subSkill: {
        gain: {
          temp: true,
          trigger: { player: 'phaseBegin' },
          silent: true,
          content: [
            ({ player }) => {
              for (const bearer of lib.skill.nsfuhuo.$findMarked(player) as Player[]) {
                const talismans = bearer.unstash('nsfuhuo2')
                bearer.removeSkill('nsfuhuo2')
                if (!talismans.length) continue
                bearer.$give(talismans, player)
                player.gain(talismans)
              }
            },
          ],
        },
        die: {
          temp: true,
          trigger: { player: 'dieBegin' },
          silent: true,
          content: [
            ({ player }) => {
              for (const bearer of lib.skill.nsfuhuo.$findMarked(player)) bearer.removeSkill('nsfuhuo2')
            },
          ],
        },
      },
      ai: { order: 1, expose: 0.1, result: { target: (_player, target) => (target.hasSkillTag('maixie') ? 0 : -1) } },
    },
    nsfuhuo2: {
      trigger: { player: 'respondAfter' },
      forced: true,
      popup: false,
      priority: 10,
      mark: 'card',
      intro: { content: 'cards' },
      onremove: ['nsfuhuo2', 'nsfuhuo3'],
      filter: ({ card }, player) => card?.name === 'shan' && player.storage.nsfuhuo3?.isAlive(),
      content: [
        ({ event, player }) => {
          event.source = player.storage.nsfuhuo3
          event.source.logSkill('nsfuhuo', player)
          player.judge((card) => (get.color(card) === 'red' ? -1 : 0))
        },
        ({ player, source, result: { suit } }) => {
          if (suit === 'heart') player.damage(2, 'fire', source)
          if (suit !== 'diamond') return
          player.damage('fire', source)
          if (player.countCards('h')) player.randomDiscard(1, 'h')
        },
      ],
      // At one hit point, the judgement is less dangerous than the attack.
      ai: { noShan: true, skillTagFilter: (player) => player.hp > 1 },
    },
    nswangfeng: {
      trigger: { global: 'judge' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { color: 'red' }) > 0,
      content: [({ player }) => player.rejudge('nswangfeng', 'he', { color: 'red' }, true)],
      ai: { tag: { rejudge: 1 } },
    },
  },
  texts: {
    ns_zhangbao: '张宝',
    nsfuhuo: '符火',
    nsfuhuo2: '符火',
    nsfuhuo_info:
      '出牌阶段限一次，你可以将一张手牌作为“符”置于一名没有“符”的其他角色的武将牌上。其打出【闪】后进行判定：方片，你对其造成1点火焰伤害，其随机弃置一张手牌；红桃，你对其造成2点火焰伤害。你的准备阶段，你收回所有“符”。',
    nswangfeng: '望风',
    nswangfeng_info: '当一名角色的判定牌亮出后，你可以打出一张红色牌替换之。',
  },
}
