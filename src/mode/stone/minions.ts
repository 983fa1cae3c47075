/** Rules for all minions: how they attack, dodge and draw cards, and what taunt does. */
const skill: Record<string, Skill> = {
  stonesha: {
    enable: ['chooseToUse', 'chooseToRespond'],
    unique: true,
    filterCard: { type: 'equip' },
    viewAs: { name: 'sha' },
    viewAsFilter: (player) => player.countCards('h', { type: 'equip' }) > 0,
    prompt: '将一张装备牌当杀使用或打出',
    check: () => 1,
    ai: { respondSha: true, skillTagFilter: (player) => player.countCards('h', { type: 'equip' }) > 0, order: 4, useful: -1, value: -1 },
  },
  stoneshan: {
    enable: 'chooseToRespond',
    unique: true,
    filterCard: { type: ['stonecard', 'stonecharacter'] },
    viewAs: { name: 'shan' },
    viewAsFilter: (player) => player.countCards('h', { type: ['stonecard', 'stonecharacter'] }) > 0,
    prompt: '将一张法术牌或随从牌当闪打出',
    check: () => 1,
    mod: {
      cardEnabled: (card) => (get.type(card) === 'stonecard' ? false : undefined),
      cardSavable: (card) => (get.type(card) === 'stonecard' ? false : undefined),
    },
    ai: {
      respondShan: true,
      skillTagFilter: (player) => player.countCards('h', { type: ['stonecard', 'stonecharacter'] }) > 0,
      order: 4,
      useful: -1,
      value: -1,
    },
  },
  stonedraw: {
    trigger: { player: 'phaseDrawBegin' },
    silent: true,
    unique: true,
    fixed: true,
    content: [({ trigger }) => trigger.num--],
    ai: {
      effect: {
        target: (card) => (card.name === 'bingliang' ? 0.6 : undefined),
        /** Minions do not kill their leader with 南蛮入侵 or 万箭齐发. 月火 increases the damage. */
        player: (card, player, target) => {
          if (target !== player.getLeader() || !get.tag(card, 'multineg')) return
          return [1, 0, 1, get.deathToll(player, target, 1 + game.countPlayer((seat) => seat.hasSkill('druid_yuehuo')))]
        },
      },
    },
  },
  chaofeng: { mark: true, intro: { content: '已获得嘲讽' } },
  _chaofeng: {
    mod: {
      targetEnabled: (card, _player, target) => {
        if (card.name === 'sha' && !target.hasSkill('chaofeng') && target.hasFellowSkill('chaofeng')) return false
      },
    },
  },
}

export default {
  skill,
  translate: {
    stonesha: '进攻',
    stonesha_info: '你可以将装备牌当作杀使用或打出',
    stoneshan: '格挡',
    stoneshan_info: '你可以将法术牌和随从牌当作闪打出',
    chaofeng: '嘲讽',
    chaofeng_info: '同阵营没有嘲讽的角色不能成为杀的目标',
  },
} satisfies Partial<ModeModule>
