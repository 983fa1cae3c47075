export const swd_fengtianling: Character = {
  entry: ['male', 'shu', 4, ['guiyan', 'jiang']],
  pairs: ['swd_huyue', 'swd_jiting'],
  intro: '商朝太师之子，少年意气，敢作敢当。他得了一只能见鬼神的眼睛，在封神之世的乱局里为人间另寻出路。',
  skills: {
    guiyan: {
      enable: 'phaseUse',
      usable: 1,
      unique: true,
      group: 'guiyan2',
      mark: true,
      intro: { content: '濒死时回复一点体力并失去鬼眼' },
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) =>
          player
            .chooseCardButton(target.getCards('h'), '请选择卡牌')
            .set('filterButton', ({ link }) => get.suit(link) === 'club')
            .set('ai', ({ link }) => get.value(link))
            .orEnd(),
        ({ player, target, result }) => player.gain(result.links, target, 'giveAuto'),
      ],
      ai: { order: 11, threaten: 1.3, result: { target: -1, player: 1 } },
    },
    guiyan2: {
      trigger: { player: 'dying' },
      forced: true,
      priority: 6,
      content: [
        ({ player }) => {
          player.recover()
          player.removeSkill(['guiyan', 'guiyan2'])
        },
      ],
    },
  },
  texts: {
    swd_fengtianling: '凤天凌',
    guiyan: '鬼眼',
    guiyan_info: '出牌阶段限一次，你可以观看一名其他角色的手牌并获得其中一张梅花牌；当你进入濒死状态时，你回复1点体力并失去此技能。',
    guiyan2: '鬼眼',
  },
}
