export const swd_muyun: Character = {
  entry: ['male', 'wei', 4, ['zhuhai', 'polang', 'jikong']],
  pairs: ['swd_lanyin', 'swd_zhiyin', 'swd_zhanggao', 'xushu'],
  intro: '徐庶的养子，曹魏铜雀尊者中的白衣，年少而剑气无双。他与朝云本是同一道剑气所分，却在战场上兵刃相向。',
  skills: {
    polang: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, _notrigger }) => !_notrigger.includes(hurt) && hurt.countCards('e') > 0,
      content: [
        ({ player, trigger }) =>
          player.discardPlayerCard(trigger.player, 'e', get.prompt('polang', trigger.player)).set('logSkill', 'polang'),
      ],
      ai: { expose: 0.3 },
    },
    jikong: {
      alter: true,
      trigger: { player: ['phaseBegin', 'loseEnd'] },
      direct: true,
      usable: 1,
      filter: ({ name, cards }, player) =>
        name === 'phase' || (!get.is.altered('jikong') && !player.countCards('h') && cards.some(({ original }) => original === 'h')),
      content: [
        ({ player }) =>
          player
            .chooseTarget(get.prompt('jikong'), (_card, player, target) =>
              lib.filter.targetEnabled({ name: 'sha', nature: 'thunder' }, player, target),
            )
            .set('ai', (target) => get.effect(target, { name: 'sha', nature: 'thunder' }, _status.event.player)),
        ({ player, result }) => {
          if (!result.bool) return player.refundSkill('jikong')
          player.logSkill('jikong')
          player.useCard({ name: 'sha', nature: 'thunder' }, result.targets, false)
        },
      ],
      ai: { threaten: (_player, target) => (target.countCards('h') ? 0.8 : 2) },
    },
  },
  texts: {
    swd_muyun: '徐暮云',
    polang: '破浪',
    polang_info: '每当你造成伤害后，你可以弃置受伤角色装备区里的一张牌。',
    jikong: '亟空',
    jikong_info: '每回合限一次，准备阶段或当你失去最后的手牌后，你可以视为使用一张无距离限制的雷【杀】。',
    jikong_info_alter: '准备阶段，你可以视为使用一张无距离限制的雷【杀】。',
  },
}
