export const ns_simazhao: Character = {
  entry: ['male', 'wei', 3, ['nszhaoxin', 'nsxiuxin', 'nsshijun']],
  title: '#r玩家设计·路人皆知',
  skills: {
    nszhaoxin: {
      locked: true,
      mark: true,
      intro: {
        mark: (dialog, _stored, player) => {
          if (player.countCards('h')) dialog.addSmall(player.getCards('h'))
          else dialog.addText('无手牌')
        },
        content: (_stored: unknown, player: Player) => (player.countCards('h') ? get.translation(player.getCards('h')) : '无手牌'),
      },
    },
    nsxiuxin: {
      mod: {
        targetEnabled: (card, _player, target) => {
          const suit = get.suit(card)
          if (suit && !target.countCards('h', { suit })) return false
        },
      },
    },
    nsshijun: {
      trigger: { source: 'damageBegin' },
      forced: true,
      content: [
        ({ trigger }) => {
          trigger.num++
          trigger.$regicide = true
        },
      ],
      group: 'nsshijun_hp',
      subSkill: {
        hp: {
          trigger: { source: 'damageAfter' },
          silent: true,
          filter: ({ $regicide }) => $regicide,
          content: [({ player }) => player.loseHp()],
        },
      },
      ai: {
        effect: {
          player: (card, player, target) => (player.hp <= 1 && target?.hp > 2 && get.tag(card, 'damage') ? 'zeroplayertarget' : undefined),
        },
      },
    },
  },
  texts: {
    ns_simazhao: '司马昭',
    nszhaoxin: '昭心',
    nszhaoxin_info: '锁定技，你的手牌对所有角色可见（点击标记查看）。',
    nsxiuxin: '修穆',
    nsxiuxin_info: '锁定技，若你的手牌中没有某种花色，你不能成为该花色的牌的目标。',
    nsshijun: '弑君',
    nsshijun_info: '锁定技，你造成的伤害+1；伤害结算后，你失去1点体力。',
  },
}
