export const pal_sumei: Character = {
  entry: ['female', 'shu', 3, ['sheying', 'dujiang', 'huahu']],
  intro: '蛇妖与狐妖所生的女儿，为报父母之仇潜入人间。机敏狡黠，却被王小虎的赤诚打动，最后耗尽修为救人，化回一只小狐。',
  skills: {
    sheying: {
      trigger: { source: 'damageAfter' },
      usable: 1,
      filter: ({ cards }) => get.itemtype(cards) === 'cards' && get.position(cards[0]) === 'd',
      prompt2: ({ cards }) => `进行一次判定，若结果为黑色，你获得${get.translation(cards)}`,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'black' ? 1 : -1)),
        ({ player, trigger, result }) => {
          if (result.bool)
            player.gain(
              trigger.cards.filter((card) => card.isInPile()),
              'gain2',
            )
        },
      ],
    },
    dujiang: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'black' },
      filter: (_event, player) => player.hasCard({ color: 'black' }, 'he'),
      check: (card) => 6 - get.value(card),
      content: [({ player }) => player.pickEnemies()[0]?.gainNew('du')],
      ai: { order: 1, threaten: 1.5, result: { player: 1 } },
    },
    huahu: {
      unique: true,
      limited: true,
      animationColor: 'metal',
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.huahu,
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: [1, Infinity],
      contentBefore: [
        ({ player }) => {
          player.awakenSkill('huahu')
          player.loseMaxHp(true)
          player.clearSkills()
        },
      ],
      content: [
        ({ target }) => {
          target.recover()
          target.changeHujia()
          target.draw('nodelay')
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (player) => {
            if (player.hasUnknown()) return 0
            const needy = game.filterPlayer((seat) => get.attitude(player, seat) > 2 && get.recoverEffect(seat, player, player) > 0)
            const [atOne, atTwo] = [1, 2].map((hp) => needy.filter((seat) => seat.hp === hp).length)
            return (atOne && player.isDamaged()) || 2 * atOne + atTwo >= 3 ? 1 : 0
          },
        },
      },
    },
  },
  texts: {
    pal_sumei: '苏媚',
    sheying: '蛇影',
    sheying_info: '每回合限一次，当你用牌造成伤害后，你可以进行判定，若结果为黑色，你从弃牌堆获得该牌。',
    dujiang: '毒降',
    dujiang_info: '出牌阶段限一次，你可以弃置一张黑色牌，令一名随机敌方角色获得一张【毒】。',
    huahu: '化狐',
    huahu_info: '限定技，出牌阶段，你可以减1点体力上限并失去所有技能，令任意名其他角色各回复1点体力、获得1点护甲并摸一张牌。',
    huahu_bg: '狐',
  },
}
