/** Skills that only characters of other packs hold. */
export default {
  skill: {
    feiying: { mod: { globalTo: (_from, _to, distance) => distance + 1 } },
  },
  translate: {
    feiying: '飞影',
    feiying_info: '锁定技，其他角色计算与你的距离+1。',
  },
} satisfies Partial<CharacterPack>
