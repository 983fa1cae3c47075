export const sp_caoren: Character = {
  entry: ['male', 'wei', 4, ['weikui', 'lizhan']],
  skills: {
    weikui: {
      audio: 'kuiwei',
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player }) => player.loseHp(),
        ({ player, target }) => {
          if (!target.countCards('h', 'shan')) return player.discardPlayerCard(target, 'he', true, 'visible')
          player.viewHandcards(target)
          player.useCard({ name: 'sha' }, target, false)
          player.storage.weikui2 = target
          player.addTempSkill('weikui2')
        },
      ],
      ai: { order: 8, result: { target: (player, target) => (player.hp > 3 || (player.hp === 3 && target.hp <= 2) ? -1 : 0) } },
    },
    weikui2: {
      mark: 'character',
      intro: { content: '与$的距离视为1直到回合结束' },
      onremove: true,
      mod: { globalFrom: (from, to) => (to === from.storage.weikui2 ? -Infinity : undefined) },
    },
    lizhan: {
      audio: 'yanzheng',
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: () => game.filterPlayer((seat) => seat.isDamaged()),
      content: [({ player }) => player.askTarget({ count: [1, Infinity] }), ({ targets }) => game.asyncDraw(targets)],
      ai: { expose: 0.3, threaten: 1.3 },
    },
  },
  texts: {
    sp_caoren: 'sp曹仁',
    weikui: '伪溃',
    weikui_info:
      '出牌阶段限一次，你可以失去1点体力，观看一名其他角色的手牌：若其中有【闪】，你视为对其使用一张不计入次数的【杀】，且本回合你与其的距离视为1；否则你弃置其一张牌。',
    weikui2: '伪溃',
    lizhan: '励战',
    lizhan_info: '结束阶段，你可以令任意名已受伤的角色各摸一张牌。',
  },
}
