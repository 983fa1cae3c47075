export const boss_caocao: Character = {
  entry: ['male', 'shen', 12, ['boss_guixin', 'xiongcai'], ['wei', 'boss', 'bossallowed'], 'wei'],
  skills: {
    boss_guixin: {
      trigger: { global: 'drawAfter' },
      forced: true,
      logTarget: 'player',
      filter: ({ player: drawer, result: drawn }, player) =>
        drawer !== player && Array.isArray(drawn) && drawn.length > 1 && drawer.getCards('h').some((card) => drawn.includes(card)),
      content: [
        ({ player, trigger }) =>
          trigger.player
            .chooseCard(true, `归心：交给${get.translation(player)}一张牌`, (card: Card) => _status.event.$drawn.includes(card))
            .set('$drawn', trigger.result)
            .set('ai', (card) => -get.value(card))
            .orEnd(),
        ({ player, trigger, result }) => trigger.player.give(result.cards, player),
      ],
    },
    xiongcai: {
      unique: true,
      intro: { content: 'characters' },
      trigger: { player: 'phaseAfter' },
      direct: true,
      content: [
        ({ event, player }) => {
          const taken: string[] = (player.storage.xiongcai ??= [])
          const charactersInGame = [...game.players, ...game.dead].flatMap(({ name, name1, name2 }) => [name, name1, name2])
          const isAvailable = (id: string): boolean => {
            const [, group, , , tags = []] = lib.character[id]
            return (
              group === 'wei' &&
              !tags.some((tag) => ['boss', 'hiddenboss', 'minskin'].includes(tag)) &&
              !taken.includes(id) &&
              !charactersInGame.includes(id)
            )
          }
          const id = Object.keys(lib.character).filter(isAvailable).randomGet()
          if (!id) return event.finish()
          taken.push(id)
          player.logSkill('xiongcai')
          game.log(player, `获得了${get.translation(id)}的技能`)
          player.markSkill('xiongcai', true)
          player.addSkill(lib.character[id][3])
          event.dialog = ui.create.dialog(`${get.translation(player)}发动了【雄才】`, [[id], 'character'])
          game.delay(2)
        },
        ({ event }) => event.dialog.close(),
      ],
    },
  },
  texts: {
    boss_caocao: '魏武大帝',
    boss_guixin: '归心',
    boss_guixin_info: '锁定技，其他角色一次摸至少两张牌后，须将其中一张交给你。',
    xiongcai: '雄才',
    xiongcai_info: '锁定技，你的回合结束后，随机获得一名未登场的魏势力武将的所有技能。',
  },
}
