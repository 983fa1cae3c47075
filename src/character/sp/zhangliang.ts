export const zhangliang: Character = {
  entry: ['male', 'qun', 3, ['fulu', 'fuji']],
  pairs: ['zhangjiao'],
  intro: '钜鹿人，张角的幼弟，黄巾起事时自称“人公将军”。张角病死后统领主力据守广宗，兵锋甚锐，终遭皇甫嵩拂晓突袭，兵败战死。',
  skills: {
    fulu: {
      enable: 'chooseToUse',
      filterCard: (card) => card.name === 'sha' && !card.nature,
      viewAs: { name: 'sha', nature: 'thunder' },
      viewAsFilter: (player) => player.hasCard((card) => card.name === 'sha' && !card.nature),
      ai: { order: () => get.order({ name: 'sha' }) + 0.1 },
    },
    fuji: {
      trigger: { global: 'damageBegin' },
      filter: ({ source, nature }) => nature === 'thunder' && source?.isIn(),
      prompt: ({ source, player: hurt }) => `${get.translation(source)}即将对${get.translation(hurt)}造成伤害，${get.prompt('fuji')}`,
      check: ({ source, player: hurt }, player) => get.attitude(player, source) > 0 && get.attitude(player, hurt) < 0,
      logTarget: 'source',
      content: [
        ({ trigger }) => trigger.source.judge(),
        ({ trigger, result }) => {
          if (result.color === 'black') trigger.num++
          else if (result.card && get.position(result.card) === 'd') trigger.source.gain(result.card, 'gain2')
        },
      ],
    },
  },
  texts: {
    zhangliang: '张梁',
    fulu: '符箓',
    fulu_info: '你可以将一张普通【杀】当雷【杀】使用。',
    fuji: '助祭',
    fuji_info: '当一名角色造成雷电伤害时，你可以令其进行判定：若结果为黑色，此伤害+1；否则其获得判定牌。',
  },
}
