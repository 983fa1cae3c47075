export const yuxi: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip5',
    fullskin: true,
    mode: ['guozhan'],
    skills: ['yuxi_skill'],
    ai: { equipValue: 9 },
  },
  skills: {
    yuxi_skill: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => !player.isUnseen(),
      content: [({ trigger }) => void trigger.num++],
      ai: { threaten: 1.3 },
      group: 'yuxi_skill2',
    },
    yuxi_skill2: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      filter: (_event, player) => !player.isUnseen() && player.hasUseTarget('zhibi'),
      content: [
        ({ player }) =>
          player
            .chooseTarget('玉玺：选择知己知彼的目标', true, (_card: CardLike, player: Player, target: Player) =>
              player.canUse('zhibi', target),
            )
            .set('ai', (target: Player) => get.effect(target, { name: 'zhibi' })),
        ({ player, result }) => player.useCard({ name: 'zhibi' }, result.targets),
      ],
    },
  },
  texts: {
    yuxi: '玉玺',
    yuxi_info:
      '锁定技，若你有明置的武将牌，你的势力视为唯一的大势力；锁定技，摸牌阶段，若你有明置的武将牌，你多摸一张牌；锁定技，出牌阶段开始时，若你有明置的武将牌，你视为使用【知己知彼】',
    yuxi_skill: '玉玺',
    yuxi_skill2: '玉玺',
  },
}
