export const swd_quxian: Character = {
  entry: ['female', 'qun', 3, ['mojian', 'huanxia']],
  intro: '楚地出身的墨家女弟子，外柔内刚，剑光如霞。她与水镜情同姐妹，在师门危难之际始终不离不弃。',
  skills: {
    huanxia: {
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { color: 'red' },
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('he', { color: 'red' }) > 0,
      prompt: '将一张红色牌当杀使用',
      check: (card) => 5 - get.value(card),
      group: ['huanxia_expire', 'huanxia_draw', 'huanxia_gain'],
      onremove: (player) => void player.discardStash('huanxia_draw'),
      subSkill: {
        expire: {
          trigger: { source: 'damageAfter' },
          forced: true,
          popup: false,
          filter: (event) => event.getParent().skill === 'huanxia',
          content: [({ player }) => void (player.storage.huanxia = true)],
        },
        draw: {
          trigger: { player: 'shaAfter' },
          forced: true,
          popup: false,
          intro: { content: 'cards' },
          filter: ({ skill }) => skill === 'huanxia',
          content: [
            ({
              player,
              trigger: {
                cards: [card],
              },
            }) => {
              if (!player.storage.huanxia && card && get.position(card) === 'd') player.stash('huanxia_draw', card)
              delete player.storage.huanxia
            },
          ],
        },
        gain: {
          trigger: { player: 'phaseEnd' },
          forced: true,
          filter: (_event, player) => player.stashed('huanxia_draw').length > 0,
          // Skips cards that a target of the attack has gained.
          content: [
            ({ player }) =>
              player.gain(
                player.unstash('huanxia_draw').filter((card) => get.position(card) === 's'),
                'gain2',
              ),
          ],
        },
      },
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        respondSha: true,
        skillTagFilter: (player, _tag, arg) => arg === 'use' && player.countCards('he', { color: 'red' }) > 0,
      },
    },
  },
  texts: {
    swd_quxian: '屈娴',
    huanxia: '幻霞',
    huanxia_info: '你可以将一张红色牌当【杀】使用；若此【杀】未造成伤害，你于你的结束阶段收回此牌。',
  },
}
