export const lifeng: Character = {
  entry: ['male', 'shu', 3, ['tunchu', 'shuliang']],
  intro: '南阳人，李严之子。曾任江州都督，在父亲因督粮不继被废后，仍受诸葛亮勉励留用，参与军粮调度，后官至朱提太守。',
  skills: {
    tunchu: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      filter: ({ finished }, player) => !finished && !player.stashed('tunchu').length,
      check: (_event, player) => player.countCards('h') - player.countCards('h', { type: 'equip' }) <= player.hp,
      content: [
        ({ player, trigger }) => {
          trigger.num += 2
          player.addTempSkill('tunchu_choose', ['phaseDrawAfter', 'phaseDrawCancelled'])
        },
      ],
      intro: { content: 'cards' },
      group: 'tunchu_disable',
      subSkill: {
        choose: {
          trigger: { player: 'phaseDrawEnd' },
          forced: true,
          popup: false,
          filter: (_event, player) => player.countCards('h') > 0,
          content: [
            ({ player }) =>
              player
                .chooseCard([1, player.countCards('h')], true, '将任意张手牌置于你的武将牌上')
                .set('ai', (card) => (ui.selected.cards.length < 3 ? 6 : 0) - get.value(card)),
            ({ player, result }) => player.stash('tunchu', result.cards),
          ],
        },
        disable: { mod: { cardEnabled: (card, player) => (card.name === 'sha' && player.stashed('tunchu').length ? false : undefined) } },
      },
    },
    shuliang: {
      audio: 2,
      trigger: { global: 'phaseEnd' },
      direct: true,
      filter: ({ player: seat }, player) => player.stashed('tunchu').length > 0 && seat.isAlive() && seat.countCards('h') < seat.hp,
      content: [
        ({ player, trigger }) =>
          player
            .chooseButton([
              get.prompt('shuliang', trigger.player),
              '<div class="text center">移去一张“粮”，令其摸两张牌</div>',
              player.stashed('tunchu'),
            ])
            .set('$gives', get.attitude(player, trigger.player) > 0)
            .set('ai', () => Number(_status.event.$gives))
            .orEnd(),
        ({ player, trigger, result }) => {
          player.logSkill('shuliang', trigger.player)
          player.discardStash('tunchu', result.links)
          trigger.player.draw(2)
        },
      ],
    },
  },
  texts: {
    lifeng: '李丰',
    tunchu: '屯储',
    tunchu_info: '摸牌阶段，若你没有“粮”，你可以多摸两张牌，然后将至少一张手牌置于你的武将牌上，称为“粮”；若你有“粮”，你不能使用【杀】。',
    shuliang: '输粮',
    shuliang_info: '一名角色的结束阶段，若其手牌数小于体力值，你可以移去一张“粮”，令其摸两张牌。',
  },
}
