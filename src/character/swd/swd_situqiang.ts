export const swd_situqiang: Character = {
  entry: ['female', 'shu', 3, ['fengze', 'lingyue', 'jinlin']],
  intro: '出身世家的少女，知书达理，又习得一身护人的法术。她与尚章两情相悦，在乱世里始终守着一份温柔。',
  skills: {
    fengze: {
      audio: true,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'taoyuan' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      prompt: '将一张黑色牌当作桃园结义使用',
      check: (card) => 7 - get.useful(card),
      ai: { threaten: 1.5 },
    },
    lingyue: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: ({ target }) => target.countCards('he') > 0,
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [({ trigger }) => trigger.target.chooseToDiscard('he', true)],
    },
    jinlin: {
      enable: 'phaseUse',
      unique: true,
      limited: true,
      animationColor: 'metal',
      filter: (_event, player) => !player.storage.jinlin,
      filterTarget: true,
      selectTarget: [1, Infinity],
      contentBefore: [
        ({ player }) => {
          player.awakenSkill('jinlin')
          player.storage.jinlin = true
        },
      ],
      content: [
        ({ target }) => {
          target.changeHujia(3)
          target.addSkill('jinlin2')
          target.storage.jinlin2 = 3
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player) => {
            const countFriendsAt = (hp: number): number => game.countPlayer((seat) => seat.hp === hp && get.attitude(player, seat) > 2)
            return Number(player.hp === 1 || countFriendsAt(1) > 0 || (!player.hasUnknown() && countFriendsAt(2) > 1))
          },
        },
      },
    },
    jinlin2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      popup: false,
      onremove: true,
      content: [
        ({ player }) => {
          if (player.hujia) player.changeHujia(-1)
          if (!--player.storage.jinlin2 || !player.hujia) player.removeSkill('jinlin2')
        },
      ],
    },
  },
  texts: {
    swd_situqiang: '司徒蔷',
    fengze: '风泽',
    fengze_info: '出牌阶段限一次，你可以将一张黑色牌当【桃园结义】使用。',
    lingyue: '凌月',
    lingyue_info: '每当你使用【杀】指定目标后，你可以令其弃置一张牌。',
    jinlin: '金鳞',
    jinlin_info: '限定技，出牌阶段，你可以令任意名角色各获得3点护甲；这些角色在其后的三个准备阶段各失去1点护甲。',
  },
}
