export const hetaihou: Character = {
  entry: ['female', 'qun', 3, ['zhendu', 'qiluan']],
  intro:
    '南阳宛人，屠户之女，汉灵帝皇后，少帝刘辩之母。性情强忌，曾鸩杀王美人。灵帝死后临朝听政，其兄何进谋诛宦官不成，董卓入京废帝，她随即被毒杀。',
  skills: {
    zhendu: {
      audio: 2,
      trigger: { global: 'phaseUseBegin' },
      direct: true,
      filter: (event, player) => event.player !== player && player.countCards('h') > 0,
      $isWorthDiscarding: (player: Player, victim: Player): boolean => {
        if (Math.abs(get.attitude(player, victim)) < 3 || get.damageEffect(victim, player, player) <= 0) return false
        if (victim.hp > (player.countCards('h') < 3 ? 1 : 2)) return false
        return !victim.canUse('sha', player) || player.countCards('h', 'shan') > 0 || victim.countCards('h') < 3
      },
      content: [
        ({ player, trigger: { player: victim } }) =>
          player
            .askDiscard({ target: victim, check: (card) => (_status.event.$pays ? 7 - get.useful(card) : -1) })
            .set('$pays', lib.skill.zhendu.$isWorthDiscarding(player, victim)),
        ({ trigger }) => trigger.player.damage('nocard'),
        ({ trigger: { player: victim } }) => {
          if (victim.isIn()) victim.useCard({ name: 'jiu' }, victim)
        },
      ],
      ai: { threaten: 2, expose: 0.3 },
    },
    qiluan: {
      trigger: { source: 'dieAfter' },
      silent: true,
      locked: false,
      priority: -10,
      filter: (event) => event.player !== _status.currentPhase,
      content: [({ player }) => void (player.storage.qiluan = (player.storage.qiluan ?? 0) + 1)],
      /** Draws three cards per kill, or three in total in kingdom war. */
      $drawForKills: (player: Player, kills: number): void => {
        player.draw(get.mode() === 'guozhan' ? 3 : 3 * kills)
        player.storage.qiluan = 0
      },
      group: ['qiluan2', 'qiluan3', 'qiluan4'],
      onremove: true,
    },
    qiluan2: {
      audio: 2,
      trigger: { global: 'phaseAfter' },
      frequent: true,
      filter: (_event, player) => player.storage.qiluan > 0,
      content: [({ player }) => lib.skill.qiluan.$drawForKills(player, player.storage.qiluan)],
    },
    // Draws at once for a kill in the victim's own turn, because the end of that turn is not triggered.
    qiluan3: {
      trigger: { source: 'dieAfter' },
      frequent: true,
      priority: -10,
      filter: (event) => event.player === _status.currentPhase,
      content: [({ player }) => lib.skill.qiluan.$drawForKills(player, (player.storage.qiluan ?? 0) + 1)],
    },
    qiluan4: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      filter: (_event, player) => player.storage.qiluan > 0,
      content: [({ player }) => void (player.storage.qiluan = 0)],
    },
  },
  texts: {
    hetaihou: '何太后',
    zhendu: '鸩毒',
    zhendu_info: '其他角色的出牌阶段开始时，你可以弃置一张手牌，对其造成1点伤害，然后其视为使用一张【酒】。',
    qiluan: '戚乱',
    qiluan_info: '每当你杀死一名角色，你可以于此回合结束时摸三张牌。',
    qiluan_info_guozhan: '一名角色的回合结束时，若你于此回合内杀死过角色，你可以摸三张牌。',
    qiluan2: '戚乱',
    qiluan3: '戚乱',
  },
}
