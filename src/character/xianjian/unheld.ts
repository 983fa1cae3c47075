/** A skill that no character holds, and names without a skill. */
export default {
  skill: {
    huanlei: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source.hp > player.hp,
      check: ({ source }, player) => get.damageEffect(source, player, player, 'thunder') > 0,
      content: [
        ({ trigger: { source } }) => {
          source.damage('thunder')
          source.draw()
        },
      ],
    },
  },
  translate: {
    xhuanlei: '唤雷',
    xhuanlei_info: '当你受到伤害后，若伤害来源的体力值大于你，你可以对其造成1点雷电伤害，然后其摸一张牌。',
    xyufeng: '御蜂',
    feichen: '飞尘',
    shuiyun2: '水蕴',
    shuiyun3: '水蕴',
    longxi2: '龙息',
    xiaoyao: '逍遥',
  },
} satisfies Partial<CharacterPack>
