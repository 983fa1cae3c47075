export const mifuren: Character = {
  entry: ['female', 'shu', 3, ['guixiu', 'cunsi']],
  intro: '东海朐人，糜竺之妹。刘备在徐州困顿之际，糜竺将她嫁与刘备。演义中她在长坂身负重伤，把阿斗托付给赵云后投井而死，以免拖累二人突围。',
  skills: {
    guixiu: {
      audio: 2,
      trigger: { target: 'shaBegin' },
      frequent: true,
      filter: (_event, player) => player.countCards('h') < player.hp,
      content: [({ player }) => player.draw()],
    },
    cunsi: {
      audio: 2,
      unique: true,
      limited: true,
      derivation: 'yongjue',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.cunsi && player.countCards('h') > 0 && !player.isTurnedOver(),
      filterTarget: (_card, player, target) => target !== player && target.sex === 'male',
      content: [
        ({ player, target }) => {
          player.awakenSkill('cunsi')
          player.give(player.getCards('h'), target)
          target.addSkill('yongjue')
          target.markSkillCharacter(
            'yongjue',
            player,
            '存嗣',
            '【勇决】每当其他角色于回合内使用一张杀，若目标不是你，你可以获得之，每回合限一次',
          )
        },
        ({ player }) => player.turnOver(),
      ],
      ai: {
        order: 4,
        expose: 0.5,
        threaten: 1.5,
        result: {
          target: (player, target) => {
            if (target.isMin() || get.attitude(player, target) < 5) return 0
            const failing = target.hp === 1 && target.maxHp > 2
            if (player.hp > 1 && (failing || game.phaseNumber < game.players.length)) return 0
            return failing ? 0.2 : target === game.me ? 1.2 : 1
          },
        },
      },
    },
    yongjue: {
      audio: 2,
      trigger: { global: 'useCardEnd' },
      frequent: true,
      usable: 1,
      filter: ({ card, cards, targets, player: user }, player) =>
        card.name === 'sha' && user !== player && !targets.includes(player) && get.spent(cards).length > 0,
      content: [({ player, trigger }) => player.gain(get.spent(trigger.cards), 'gain2')],
    },
  },
  texts: {
    mifuren: '糜夫人',
    guixiu: '闺秀',
    guixiu_info: '当你成为【杀】的目标后，若你的手牌数小于体力值，你可以摸一张牌。',
    cunsi: '存嗣',
    cunsi_info: '限定技，出牌阶段，若你的武将牌正面朝上，你可以将所有手牌交给一名其他男性角色，令其获得技能【勇决】，然后你翻面。',
    yongjue: '勇决',
    yongjue_info: '每回合限一次，当其他角色使用的【杀】结算后，若你不是其目标，你可以获得之。',
  },
}
