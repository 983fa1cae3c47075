export const stone_shuiyuansu: Character = {
  entry: ['male', 'wei', 4, ['mage_bingdong'], ['minskin', 'stone'], [4, 2, 'mage']],
  skills: {
    mage_bingdong: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (event, player) => player.otherMinions().includes(event.player) && !event.player.isTurnedOver(),
      content: [({ trigger }) => trigger.player.turnOver(true)],
    },
  },
  texts: { stone_shuiyuansu: '水元素', mage_bingdong: '冰冻', mage_bingdong_info: '每当你对其他随从造成伤害，令其背面朝上' },
}
