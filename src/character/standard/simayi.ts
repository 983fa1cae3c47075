export const simayi: Character = {
  entry: ['male', 'wei', 3, ['fankui', 'guicai']],
  intro:
    '字仲达，河内温县人，辅佐曹魏四代的重臣。多谋善忍，曾坚守不战，耗退诸葛亮的北伐，又远征平定辽东。公元249年发动高平陵之变，从此独掌魏国大权，为西晋奠定根基。',
  skills: {
    fankui: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: ({ source }, player) => source && source !== player && source.countGainableCards(player, 'he') > 0,
      content: [
        ({ player, trigger: { source } }) =>
          player.gainPlayerCard(get.prompt('fankui', source), source, get.buttonValue).set('logSkill', ['fankui', source]),
      ],
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (player.countCards('he') < 2 || !get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1.5]
            if (get.attitude(target, player) < 0) return [1, 1]
          },
        },
      },
    },
    guicai: {
      audio: 2,
      trigger: { global: 'judge' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [({ player }) => player.rejudge('guicai')],
      ai: { tag: { rejudge: 1 } },
    },
  },
  texts: {
    simayi: '司马懿',
    fankui: '反馈',
    fankui_info: '当你受到其他角色造成的伤害后，你可以获得其一张牌。',
    guicai: '鬼才',
    guicai_info: '当一名角色的判定牌亮出后，你可以打出一张手牌代替之。',
  },
}
