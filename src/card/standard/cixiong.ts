const info = '当你使用【杀】指定一名异性角色为目标后，你可以令其选择一项：弃置一张手牌，或令你摸一张牌。'

export const cixiong: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -1 },
    skills: ['cixiong_skill'],
    ai: { basic: { equipValue: 2 } },
  },
  skills: {
    cixiong_skill: {
      audio: true,
      trigger: { player: 'shaBegin' },
      priority: 5,
      filter: ({ target }, player) => ['male', 'female'].every((sex) => sex === player.sex || sex === target.sex),
      logTarget: 'target',
      content: [
        ({ player, trigger }) =>
          trigger.target.chooseToDiscard(`弃置一张手牌，或令${get.translation(player)}摸一张牌`).set('ai', (card) => {
            const { event } = _status
            return -get.attitude(event.player, event.getParent().player) - get.value(card)
          }),
        ({ player, result }) => {
          if (!result.bool) player.draw()
        },
      ],
    },
  },
  texts: {
    cixiong: '雌雄双股剑',
    cixiong_bg: '双',
    cixiong_info: info,
    cixiong_skill: '雌雄双股剑',
    cixiong_skill_info: info,
  },
}
