export const heqi: Character = {
  entry: ['male', 'wu', 4, ['qizhou', 'shanxi']],
  intro:
    '字公苗，会稽山阴人。屡平山越，为孙氏安定后方，官至后将军。性好奢绮，兵甲器械极为精好，战船雕刻彩绘，望之若山，曹休见而惮之，引军退还。',
  skills: {
    qizhou: {
      trigger: { player: ['phaseBefore', 'equipAfter', 'loseAfter'] },
      forced: true,
      popup: false,
      derivation: ['mashu', 'reyingzi', 'duanbing', 'fenwei'],
      /** Returns the skills that the seat has earned: one for each suit among its equipment. */
      $listEarnedSkills: (player: Player): string[] => {
        const suits = new Set(player.getCards('e').map((card) => get.suit(card)))
        return (lib.skill.qizhou.derivation as string[]).slice(0, suits.size)
      },
      filter: (_event, player) =>
        !player.equiping && lib.skill.qizhou.$listEarnedSkills(player).length !== (player.additionalSkills.qizhou?.length ?? 0),
      content: [({ player }) => player.addAdditionalSkill('qizhou', lib.skill.qizhou.$listEarnedSkills(player))],
      ai: { threaten: 1.2 },
    },
    shanxi: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', { color: 'red', type: 'basic' }) > 0,
      filterCard: { color: 'red', type: 'basic' },
      filterTarget: (_card, player, target) =>
        target !== player && target.countCards('he') > 0 && get.distance(player, target, 'attack') <= 1,
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target }) => player.discardPlayerCard(target, 'he', true).orEnd(),
        ({ player, target, result }) => (result.cards[0].name === 'shan' ? player.viewHandcards(target) : target.viewHandcards(player)),
      ],
      ai: { order: 8, result: { target: -1 } },
    },
  },
  texts: {
    heqi: '贺齐',
    qizhou: '绮胄',
    qizhou_info:
      '锁定技，你根据装备区里牌的花色数拥有以下技能：一种或以上，【马术】；两种或以上，【英姿】；三种或以上，【短兵】；四种，【奋威】。',
    shanxi: '闪袭',
    shanxi_info:
      '出牌阶段限一次，你可以弃置一张红色基本牌，然后弃置攻击范围内一名其他角色的一张牌。若此牌是【闪】，你观看其手牌，否则其观看你的手牌。',
  },
}
