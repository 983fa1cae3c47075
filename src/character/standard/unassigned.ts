/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    feiying: { mod: { globalTo: (_from, _to, distance) => distance + 1 } },
    jiuyuan: {
      audio: 2,
      zhuSkill: true,
      unique: true,
      trigger: { target: 'taoBegin' },
      forced: true,
      filter: (event, player) => event.player !== player && event.player.group === 'wu' && player.hp <= 0 && player.hasZhuSkill('jiuyuan'),
      content: [({ player }) => player.recover()],
    },
    guanxing_old: {
      audio: 2,
      audioname: ['jiangwei'],
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [
        ({ player }) => {
          const seesAll = player.hasSkill('yizhi') && player.hasSkill('guanxing')
          player.orderPile(seesAll ? 5 : Math.min(5, game.players.length))
        },
      ],
      ai: { threaten: 1.2 },
    },
  },
  translate: {
    feiying: '飞影',
    feiying_info: '锁定技，其他角色计算与你的距离+1。',
    jiuyuan: '救援',
    jiuyuan_info: '主公技，锁定技，当其他吴势力角色对处于濒死状态的你使用【桃】时，你额外回复1点体力。',
  },
} satisfies Partial<CharacterPack>
