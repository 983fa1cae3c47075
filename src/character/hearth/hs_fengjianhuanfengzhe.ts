export const hs_fengjianhuanfengzhe: Character = {
  entry: ['male', 'wei', 3, ['tuteng', 'huanfeng']],
  skills: {
    huanfeng: {
      unique: true,
      skillAnimation: 'epic',
      animationColor: 'thunder',
      trigger: { player: 'phaseBeginStart' },
      forced: true,
      filter: (_event, player) => lib.skill.tuteng.$basicTotems.every((totem: string) => player.hasSkill(totem)),
      content: [
        ({ player }) => {
          player.removeSkill(lib.skill.tuteng.$basicTotems)
          player.storage.huanfeng_end = player.addSubPlayer({
            name: 'hs_alakir',
            hp: 3,
            maxHp: 3,
            skills: lib.characterPack.hearth.hs_alakir[3].slice(),
            hs: get.cards(4),
          })
          player.callSubPlayer(player.storage.huanfeng_end)
        },
      ],
    },
  },
  texts: {
    hs_fengjianhuanfengzhe: '风剪唤风者',
    huanfeng: '唤风',
    huanfeng_info:
      '锁定技，回合开始时，若你拥有全部四个基础图腾，你失去它们，召唤随从奥拉基尔（体力为3，起始手牌为4）并切换至该随从，直到其死亡。',
  },
}
