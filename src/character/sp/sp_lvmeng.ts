export const sp_lvmeng: Character = {
  entry: ['male', 'wu', 3, ['tanhu', 'mouduan']],
  skills: {
    tanhu: {
      enable: 'phaseUse',
      usable: 1,
      group: 'tanhu3',
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [({ player, target }) => player.chooseToCompare(target).orEnd(), ({ target }) => target.addTempSkill('tanhu2')],
      /** Returns whether the AI has enough cards to risk a comparison, and one that can win it. */
      $isWillingToCompare: (player: Player): boolean =>
        player.countCards('h') >= 3 && player.getCards('h').some((card) => get.number(card) >= 9 && get.value(card) < 7),
      ai: { order: 9, result: { target: (player) => (lib.skill.tanhu.$isWillingToCompare(player) ? -1 : 0) } },
    },
    tanhu2: { mark: true, intro: { content: '已成为探虎目标' } },
    tanhu3: {
      mod: {
        globalFrom: (_from, to) => (to.hasSkill('tanhu2') ? -Infinity : undefined),
        wuxieRespondable: (_card, _player, target) => (target?.hasSkill('tanhu2') ? false : undefined),
      },
    },
    mouduan: {
      trigger: { player: 'loseEnd' },
      forced: true,
      group: 'mouduan2',
      derivation: ['jiang', 'qianxun', 'yingzi', 'keji'],
      /** The two states of the owner. Each has its own mark and gives two skills. */
      $states: { wu: ['mouduan_wu', 'jiang', 'qianxun'], wen: ['mouduan_wen', 'yingzi', 'keji'] },
      init2: (player) => void player.addAdditionalSkill('mouduan', lib.skill.mouduan.$states.wu),
      filter: (_event, player) => player.hasSkill('mouduan_wu') && player.countCards('h') <= 2,
      content: [({ player }) => player.addAdditionalSkill('mouduan', lib.skill.mouduan.$states.wen)],
      subSkill: {
        wu: { name: '武', mark: true, intro: { content: '拥有技能【激昂】、【谦逊】' } },
        wen: { name: '文', mark: true, intro: { content: '拥有技能【英姿】、【克己】' } },
      },
    },
    mouduan2: {
      trigger: { global: 'phaseBegin' },
      priority: 5,
      direct: true,
      filter: (_event, player) => player.hasSkill('mouduan_wen') && player.countCards('h') > 2,
      content: [
        ({ player }) =>
          player
            .chooseToDiscard('he', '谋断：是否弃置一张牌将标记变为“武”？')
            .set('ai', () => -1)
            .orEnd(),
        ({ player }) => {
          if (player.countCards('h') > 2) player.addAdditionalSkill('mouduan', lib.skill.mouduan.$states.wu)
        },
      ],
    },
  },
  texts: {
    sp_lvmeng: 'sp吕蒙',
    tanhu: '探虎',
    tanhu_info:
      '出牌阶段限一次，你可以与一名其他角色拼点。若你赢，本回合你与其的距离视为1，且你对其使用的普通锦囊牌不能被【无懈可击】响应。',
    tanhu2: '探虎',
    tanhu3: '探虎',
    mouduan: '谋断',
    mouduan_info:
      '你起初拥有标记“武”（拥有技能【激昂】和【谦逊】）。当你失去牌后，若手牌不多于两张，标记翻为“文”（拥有技能【英姿】和【克己】）。任一角色的回合开始时，你可以弃置一张牌，若手牌仍多于两张，将标记翻回“武”。',
  },
}
