export const ow_banzang: Character = {
  entry: ['male', 'qun', 4, ['bfengshi', 'yinbo']],
  intro:
    '古老家族的长子，弓术冠绝一时。他曾奉长老之命对亲弟弟拔刀，事后弃家出走，从此再不碰剑。多年来他独自漂泊，一面磨炼箭术，一面寻找赎罪的道路。',
  skills: {
    bfengshi: {
      alter: true,
      group: ['bfengshi2', 'bfengshi3'],
      mod: { attackFrom: (from, _to, distance) => distance - from.countUsed() },
      /** Decides randomly whether the skill takes effect. */
      $rollForEffect: (player: Player): boolean => {
        const hits = Math.random() < (get.is.altered('bfengshi') ? 0.15 : 0.2) * player.countUsed()
        if (hits) player.logSkill('bfengshi')
        return hits
      },
      trigger: { player: 'shaBegin' },
      forced: true,
      popup: false,
      filter: (_event, player) => !player.hasSkill('bfengshi4'),
      content: [
        ({ player, trigger }) => {
          if (lib.skill.bfengshi.$rollForEffect(player)) trigger.directHit = true
        },
      ],
    },
    bfengshi2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      popup: false,
      filter: ({ card }, player) => card?.name === 'sha' && !player.hasSkill('bfengshi4'),
      content: [
        ({ player, trigger }) => {
          if (lib.skill.bfengshi.$rollForEffect(player)) trigger.num++
        },
      ],
    },
    bfengshi3: {
      trigger: { player: 'useCardAfter' },
      silent: true,
      filter: ({ card }) => card.name === 'sha',
      content: [({ player }) => player.addTempSkill('bfengshi4')],
    },
    bfengshi4: {},
    yinbo: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'spade' }) > 0,
      position: 'he',
      filterCard: { suit: 'spade' },
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) =>
          player.oneByOne(player.pickEnemies(3, { filter: (seat) => seat.countCards('he') > 0, expose: 0.1 }), (enemy) =>
            enemy.randomDiscard(),
          ),
      ],
      ai: { order: 10, expose: 0.3, result: { player: 1 } },
    },
  },
  texts: {
    ow_banzang: '半藏',
    bfengshi: '风矢',
    bfengshi_info: '锁定技，你每使用一张牌，攻击范围+1，且每回合的首张【杀】不可闪避的机率和伤害+1的机率各增加20%，直到你的下回合开始。',
    bfengshi_info_alter:
      '锁定技，你每使用一张牌，攻击范围+1，且每回合的首张【杀】不可闪避的机率和伤害+1的机率各增加15%，直到你的下回合开始。',
    bfengshi2: '风矢',
    yinbo: '音波',
    yinbo_info: '出牌阶段限一次，你可以弃置一张黑桃牌，令随机至多三名有牌的敌人各随机弃置一张牌。',
  },
}
