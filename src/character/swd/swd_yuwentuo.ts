export const swd_yuwentuo: Character = {
  entry: ['male', 'shu', 4, ['wushuang', 'xielei', 'kunlunjing']],
  intro: '大隋太师，双瞳异色，手持轩辕剑而天下无敌，乃昆仑镜转世。为阻止魔界降临，他不惜背负万世骂名。',
  skills: {
    xielei: {
      trigger: { player: ['useCard', 'respondAfter'] },
      direct: true,
      filter: ({ card }) => game.players.length > 2 && card?.name === 'sha',
      content: [
        ({ player, trigger }) => {
          const spared = [player, ...(trigger.name === 'useCard' ? trigger.targets : [trigger.source])]
          player.askCardTarget({
            position: 'he',
            line: 'thunder',
            among: player.countCards('he') ? game.filterPlayer((seat) => !spared.includes(seat)) : [],
            check: (card) => 8 - get.value(card),
            ai: (target, player) => get.damageEffect(target, player, player, 'thunder'),
          })
        },
        ({ target }) => target.damage('thunder', 'nocard'),
      ],
      ai: { expose: 0.3, threaten: 1.6 },
    },
    kunlunjing: { alter: true, unique: true, group: ['kunlunjing1', 'kunlunjing2'] },
    kunlunjing1: {
      trigger: { player: 'phaseBegin' },
      priority: 10,
      onremove: ['kunlunjing', 'kunlunjing2'],
      prompt2: () => get.skillInfoTranslation('kunlunjing'),
      filter: (_event, player) => player.storage.kunlunjing && player.hp < player.storage.kunlunjing2,
      check: (_event, player) => {
        if (get.is.altered('kunlunjing')) return false
        let gain = 0
        for (const { player: seat, h, e, j } of player.storage.kunlunjing as Holdings[]) {
          const lost = h.length + e.length - j.length - seat.countCards('he') + seat.countCards('j')
          if (seat.isAlive()) gain += Math.sign(get.attitude(player, seat)) * lost
        }
        return gain > Math.min(2, game.players.length / 2)
      },
      content: [
        () => game.delay(0.5),
        () => game.animate.window(1),
        ({ player }) => {
          game.restoreCards(player.storage.kunlunjing)
          game.animate.window(2)
        },
        ({ player }) => {
          if (get.is.altered('kunlunjing')) player.loseHp()
        },
      ],
    },
    kunlunjing2: {
      trigger: { player: 'phaseAfter' },
      silent: true,
      content: [
        ({ player }) => {
          player.storage.kunlunjing = game.snapshotCards()
          player.storage.kunlunjing2 = player.hp
        },
      ],
    },
  },
  texts: {
    swd_yuwentuo: '宇文拓',
    xielei: '挟雷',
    xielei_info:
      '每当你使用或打出【杀】时，你可以弃置一张牌，对此【杀】的目标（或令你打出此【杀】的角色）以外的一名其他角色造成1点雷电伤害。',
    kunlunjing: '幻镜',
    kunlunjing_info: '准备阶段，若你的体力值小于你上回合结束时的体力值，你可以将所有角色区域里的牌还原到你上回合结束时。',
    kunlunjing_info_alter:
      '准备阶段，若你的体力值小于你上回合结束时的体力值，你可以将所有角色区域里的牌还原到你上回合结束时，然后你失去1点体力。',
    kunlunjing1: '幻镜',
    kunlunjing2: '幻镜',
  },
}
