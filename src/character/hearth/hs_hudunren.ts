export const hs_hudunren: Character = {
  entry: ['male', 'shu', 2, ['hhudun']],
  skills: {
    hhudun: {
      trigger: { global: 'phaseBegin' },
      forced: true,
      group: 'hhudun_hujia',
      filter: (_event, player) => !player.hujia,
      content: [({ player }) => player.changeHujia()],
      subSkill: {
        hujia: { trigger: { player: 'damageZero' }, forced: true, filter: ({ hujia }) => hujia, content: [({ player }) => player.draw()] },
      },
      ai: { threaten: (_player, target) => (target.hujia ? 0.5 : 2) },
    },
  },
  texts: {
    hs_hudunren: '护盾机甲',
    hhudun: '护盾',
    hhudun_info: '锁定技，每名角色的准备阶段，若你没有护甲，你获得1点护甲；当护甲为你抵挡了一次伤害的全部点数后，你摸一张牌。',
  },
}
