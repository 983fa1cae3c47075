/** Marks the chosen seats, and discards one star for each of them. */
const payWithStars: Steps = [
  ({ event, player, targets }) => {
    for (const seat of targets) seat.addSkill(event.name + '2')
    player.chooseCardButton(`弃置${get.cnNumber(targets.length)}枚星`, true, player.storage.qixing, targets.length)
  },
  ({ player, result }) => player.discardStash('qixing', result.links),
]

export const shen_zhugeliang: Character = {
  entry: ['male', 'shen', 3, ['qixing', 'kuangfeng', 'dawu'], ['shu']],
  intro:
    '民间传说中，诸葛亮能观天象、借东风、布八阵，以草船借得十万枝箭。北伐途中自知命数将尽，于五丈原帐中点七星灯祈禳延寿，不料主灯为魏延撞灭，遂叹“死生有命”，溘然长逝。',
  skills: {
    qixing: {
      audio: 2,
      unique: true,
      trigger: { global: 'gameDrawAfter', player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.qixing,
      content: [
        ({ player }) => player.gain(get.cards(7)).quiet(),
        ({ player }) => {
          if (player === game.me) game.addVideo('delay')
          player.chooseCard('选择七张牌作为星', 7, true).set('ai', (card: Card) => get.value(card))
        },
        ({ player, result: { cards } }) => player.stash('qixing', cards, 'quiet'),
      ],
      group: 'qixing2',
      mark: true,
      marktext: '星',
      intro: {
        mark: (dialog, stars: Card[] = [], player) => {
          if (!player.isUnderControl(true)) return `共有${get.cnNumber(stars.length)}张星`
          dialog.addAuto(stars)
        },
      },
    },
    qixing2: {
      trigger: { player: 'phaseDrawAfter' },
      direct: true,
      filter: (_event, player) => player.storage.qixing?.length > 0,
      content: [
        ({ player }) => {
          const most = Math.min(player.countCards('h'), player.storage.qixing.length)
          player
            .chooseCard('选择任意张手牌与“星”交换', [1, most])
            .set('ai', (card: Card) => {
              const { player } = _status.event
              const value = get.value(card)
              if (value < 0) return 10
              return player.skipList.includes('phaseUse') ? value : -value
            })
            .orEnd()
        },
        ({ player, result: { cards } }) => {
          player.logSkill('qixing')
          player.stash('qixing', cards, 'quiet')
          const choice = player.chooseCardButton(`选择${cards.length}张牌作为手牌`, true, player.storage.qixing, cards.length)
          choice.set('ai', ({ link }: Button) => {
            const { player } = _status.event
            const value = get.value(link)
            if (value < 0) return -10
            return player.skipList.includes('phaseUse') ? -value : value
          })
        },
        ({ event, player, result: { links } }) => {
          player.gain(player.unstash('qixing', links)).quiet()
          // With auto-play, the pause lets the player see the cards change.
          if (player === game.me && !event.isMine()) game.delay(0.5)
        },
        ({ player }) => {
          if (player === game.me && _status.auto) game.delay(0.5)
        },
      ],
    },
    dawu: {
      audio: 2,
      unique: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      priority: 1,
      filter: (_event, player) => player.storage.qixing?.length > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, Math.min(game.players.length, player.storage.qixing.length)],
            prompt: '选择角色获得大雾标记',
            prompt2: lib.translate.dawu_info,
            line: 'thunder',
            ai: (target, player) => {
              if (target.isMin() || target.hasSkill('biantian2')) return 0
              const attitude = get.attitude(player, target)
              if (attitude < 4) return -1
              if (target.hp === 1 && target.maxHp > 2) return attitude
              return target.hp === 2 && target.maxHp > 3 && !target.countCards('he') ? attitude * 0.7 : 0
            },
          }),
        ...payWithStars,
      ],
      group: 'dawu3',
    },
    dawu2: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature !== 'thunder',
      content: [({ trigger }) => trigger.cancel()],
      mark: true,
      marktext: '雾',
      intro: { content: '已获得大雾标记' },
      ai: {
        nofire: true,
        nodamage: true,
        effect: {
          target: (card) => {
            if (get.tag(card, 'damage') && !get.tag(card, 'thunderDamage')) return [0, 0]
          },
        },
      },
    },
    /** Removes the marks of 大雾 and 狂风 at the start of the owner's next turn. */
    dawu3: {
      trigger: { player: ['phaseBegin', 'dieBegin'] },
      silent: true,
      content: [
        () => {
          for (const seat of game.players)
            for (const mark of ['dawu2', 'kuangfeng2']) {
              if (!seat.hasSkill(mark)) continue
              seat.removeSkill(mark)
              seat.popup(mark)
            }
        },
      ],
    },
    kuangfeng: {
      audio: 2,
      unique: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.storage.qixing?.length > 0,
      content: [
        ({ player }) =>
          player.askTarget({ prompt: '选择一名角色获得狂风标记', prompt2: lib.translate.kuangfeng_info, line: 'fire', ai: () => -1 }),
        ...payWithStars,
      ],
    },
    kuangfeng2: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ trigger }) => void trigger.num++],
      mark: true,
      marktext: '风',
      intro: { content: '已获得狂风标记' },
      ai: {
        effect: {
          target: (card) => {
            if (get.tag(card, 'fireDamage')) return 1.5
          },
        },
      },
    },
  },
  texts: {
    shen_zhugeliang: '神诸葛亮',
    qixing: '七星',
    qixing_info:
      '锁定技，游戏开始时，你将牌堆顶的七张牌加入手牌，然后将七张手牌扣置于武将牌上，称为“星”；摸牌阶段结束后，你可以用任意张手牌替换等量的“星”。',
    qixing2: '七星',
    kuangfeng: '狂风',
    kuangfeng_info: '结束阶段，你可以弃置一枚“星”并选择一名角色，直到你的下个回合开始，其受到的火焰伤害+1。',
    kuangfeng2: '狂风',
    dawu: '大雾',
    dawu_info: '结束阶段，你可以弃置任意枚“星”并选择等量的角色，直到你的下个回合开始，防止这些角色受到的非雷电伤害。',
    dawu2: '大雾',
    dawu3: '大雾',
  },
}
