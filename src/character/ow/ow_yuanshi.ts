export const ow_yuanshi: Character = {
  entry: ['male', 'qun', 3, ['feiren', 'lianpo', 'zhanlong']],
  intro:
    '世家的浪荡幼子，险些死在兄长刀下，靠一副机械身躯才活了下来。他一度憎恶这样的自己，直到在雪山上遇见一位僧人。如今他心如止水，唯有绝境才能唤出刀中的龙。',
  skills: {
    feiren: {
      alter: true,
      mod: {
        targetInRange: (card) => (card.name === 'sha' ? true : undefined),
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha' && range[1] !== -1 && get.suit(card) === 'club') range[1]++
        },
      },
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => !get.is.altered('feiren') && event.card?.name === 'sha' && get.suit(event.card) === 'spade' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      ai: { threaten: 1.4 },
    },
    zhanlong: {
      unique: true,
      limited: true,
      trigger: { player: 'phaseBegin' },
      filter: (_event, player) => !player.storage.zhanlong && player.hp === 1 && player.countCards('he') > 0,
      check: (_event, player) => !player.hasJudge('lebu') && !player.countCards('h', 'du'),
      content: [
        ({ player }) => player.discard(player.getCards('he')),
        ({ player }) => {
          player.addTempSkill('zhanlong2')
          player.awakenSkill('zhanlong')
          player.gainNew(['sha', 'sha', 'sha'])
        },
      ],
      ai: {
        threaten: (_player, target) => (target.hp === 1 ? 3 : 1),
        effect: {
          target: (card, _player, target) => {
            const { currentPhase } = _status
            if (get.tag(card, 'damage') !== 1 || target.hp !== 2 || !currentPhase || currentPhase === target) return
            if (target.hasFriend() && target.countCards('he') && !target.isTurnedOver())
              return get.distance(currentPhase, target, 'absolute') <= 2 ? [0.5, 1] : 0.8
          },
        },
      },
    },
    zhanlong2: { mod: { cardUsable: (card) => (card.name === 'sha' ? Infinity : undefined) } },
  },
  texts: {
    ow_yuanshi: '源氏',
    feiren: '飞刃',
    feiren_info: '锁定技，你的【杀】无距离限制；你的黑桃【杀】伤害+1，梅花【杀】可以额外指定一个目标。',
    feiren_info_alter: '锁定技，你的【杀】无距离限制；你的梅花【杀】可以额外指定一个目标。',
    feiren2: '飞刃',
    zhanlong: '斩龙',
    zhanlong_info: '限定技，准备阶段，若你的体力值为1，你可以弃置所有牌（至少一张），获得三张【杀】，且本回合使用【杀】无次数限制。',
  },
}
