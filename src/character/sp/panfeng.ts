export const panfeng: Character = {
  entry: ['male', 'qun', 4, ['kuangfu']],
  intro: '演义中冀州牧韩馥帐下的上将，惯使大斧。十八路诸侯讨董卓时，他受韩馥举荐到汜水关前迎战华雄，去不多时便被斩于马下。',
  skills: {
    kuangfu: {
      audio: 2,
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, card, _notrigger }) => !_notrigger.includes(hurt) && card?.name === 'sha' && hurt.countCards('e') > 0,
      content: [
        ({ player, trigger }) =>
          player
            .choosePlayerCard('e', trigger.player)
            .set('$friend', get.attitude(player, trigger.player) > 0)
            .set('ai', (button) => (_status.event.$friend ? 0 : get.buttonValue(button)))
            .orEnd(),
        ({ player, trigger, result }) => {
          player.logSkill('kuangfu')
          trigger.player.$give(result.cards, player)
          game.delay(2)
          player.equip(result.cards[0])
        },
      ],
    },
  },
  texts: {
    panfeng: '潘凤',
    kuangfu: '狂斧',
    kuangfu_info: '当你使用【杀】对一名角色造成伤害后，你可以将其装备区里的一张牌置入你的装备区。',
  },
}
