export const hs_magni: Character = {
  entry: ['male', 'shu', 4, ['zhongjia', 'dunji']],
  intro: '群山之下的矮人国王，最出色的铁匠。为了倾听大地的声音，他把自己化成了钻石。',
  skills: {
    zhongjia: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [({ player }) => player.changeHujia()],
      ai: {
        nohujia: true,
        maixie: true,
        maixie_hp: true,
        skillTagFilter: (player) => player.hp > Math.max(1, player.countCards('h')),
        threaten: (_player, target) => (target.hujia ? 1 : 0.8),
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage')) return player.hasSkillTag('jueqing', false, target) ? [1, -1] : 0.8
          },
        },
      },
    },
    dunji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hujia > 0,
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
      selectTarget: () => [1, _status.event.player.hujia],
      contentBefore: [({ player, targets }) => player.changeHujia(-targets.length)],
      content: [({ target }) => target.damage()],
      ai: {
        order: 9,
        result: {
          target: (player, target) => {
            const effect = get.damageEffect(target, player, target) + 0.5
            return effect > 0 && effect <= 0.5 ? 0 : effect
          },
        },
      },
    },
  },
  texts: {
    hs_magni: '麦格尼',
    zhongjia: '战甲',
    zhongjia_info: '锁定技，当你受到伤害后，你获得1点护甲；当你的体力值大于1且大于手牌数时，你的护甲不抵挡伤害。',
    dunji: '盾击',
    dunji_info: '出牌阶段限一次，你可以失去任意点护甲，对攻击范围内等量的其他角色各造成1点伤害。',
  },
}
