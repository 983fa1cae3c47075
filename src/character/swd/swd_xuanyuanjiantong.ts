export const swd_xuanyuanjiantong: Character = {
  entry: ['male', 'qun', 3, ['chengjian', 'huanling']],
  intro: '侍奉轩辕剑仙的小童，捧剑立于云端不知多少寒暑。他模样稚气，却能化实为虚，替持剑之人承接剑意。',
  skills: {
    chengjian: {
      trigger: { global: 'damageEnd' },
      logTarget: 'source',
      filter: ({ card, source }, player) => card?.name === 'sha' && source?.isIn() && source !== player,
      check: ({ source }, player) => get.attitude(player, source) > 0,
      content: [({ trigger }) => trigger.source.draw()],
      ai: { expose: 0.1, threaten: 1.2 },
    },
    huanling: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'huanling2',
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              if (target.hasSkillTag('noturn')) return 0
              const attitude = get.attitude(player, target)
              if (target.isTurnedOver()) return attitude > 0 ? attitude + 5 : -1
              if (player.isTurnedOver()) return 5 - attitude
              return attitude <= -3 ? -attitude : 0
            },
          }),
        ({ player, target }) => {
          player.turnOver()
          target.turnOver()
        },
      ],
      ai: {
        expose: 0.2,
        effect: {
          target: (card, _player, target) => {
            if (card.name === 'guiyoujie') return [0, 2]
            if (target.isTurnedOver() && get.tag(card, 'damage')) return 0
          },
        },
      },
    },
    huanling2: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: (_event, player) => player.isTurnedOver(),
      content: [({ trigger }) => trigger.cancel()],
    },
  },
  texts: {
    swd_xuanyuanjiantong: '轩辕剑童',
    chengjian: '承剑',
    chengjian_info: '每当其他角色使用【杀】造成伤害后，你可以令其摸一张牌。',
    huanling: '幻灵',
    huanling_info: '结束阶段，你可以与一名其他角色同时翻面；当你背面朝上时，防止你受到的一切伤害。',
    huanling2: '幻灵',
  },
}
