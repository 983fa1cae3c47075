export const hs_fandral: Character = {
  entry: ['male', 'shu', 4, ['nuyan', 'chouhuo']],
  intro: '曾经的大德鲁伊。丧子之痛烧尽了他对自然的敬畏，最终他投身烈焰，成了火的仆从。',
  skills: {
    nuyan: {
      enable: 'phaseUse',
      usable: 1,
      init: (player) => void (player.storage.nuyan = []),
      $listDamageCards: () => get.inpile((name) => get.tag({ name }, 'damage')),
      /** Returns the damage cards that the dialog offers. */
      $listChoices: (event: GameEvent, used: string[] = []) =>
        lib.skill.nuyan
          .$listDamageCards()
          .filter((name: string) => !used.includes(name) && event.accepts({ name }))
          .map((name: string) => [get.translation(get.type(name)), '', name]),
      /** Cards with several targets are worth using if they hurt enemies more than friends. */
      $getCardValue: (name: string) => {
        if (!['nanman', 'yuansuhuimie', 'chiyuxi', 'jingleishan'].includes(name)) return 1
        let [lose, recover] = [1, 0]
        for (const seat of game.players) {
          const side = Math.sign(get.attitude(_status.event.player, seat))
          const isLow = seat.isDamaged() && seat.hp < 2
          lose -= side * (isLow ? 2 : 1)
          if (seat.isDamaged()) recover += side * (isLow ? 1.5 : 1)
        }
        return lose > Math.max(recover, 0) ? 2 : 0
      },
      filter: (event, player) =>
        player.countCards('he', { color: 'red' }) > 0 && lib.skill.nuyan.$listChoices(event, player.storage.nuyan).length > 0,
      chooseButton: {
        dialog: (event, player) => ['怒焰', [lib.skill.nuyan.$listChoices(event, player.storage.nuyan), 'vcard']],
        check: ({ link }) => lib.skill.nuyan.$getCardValue(link[2]),
        backup: ([[, , name]]) => ({
          position: 'he',
          filterCard: { color: 'red' },
          viewAs: { name },
          popname: true,
          ai1: (card) => 6 - get.value(card),
          onuse: ({ card }, player) => void player.storage.nuyan.add(card.name),
        }),
        prompt: ([[, , name]]) => `将一张红色牌当作${get.translation(name)}使用`,
      },
      ai: { order: 6, result: { player: 1 } },
    },
    nuyan2: {
      enable: 'phaseUse',
      usable: 3,
      filter: (event) => lib.skill.nuyan.$listChoices(event).length > 0,
      chooseButton: {
        dialog: (event) => ['怒焰', [lib.skill.nuyan.$listChoices(event), 'vcard']],
        check: ({ link }) => lib.skill.nuyan.$getCardValue(link[2]),
        backup: ([[, , name]]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name },
          popname: true,
          onuse: (_result, player) => void player.loseHp(),
        }),
        prompt: ([[, , name]]) => `失去一点体力，视为使用一张${get.translation(name)}`,
      },
      ai: { order: 6, result: { player: (player) => Number(player.hp > 1) } },
    },
    chouhuo: {
      unique: true,
      skillAnimation: true,
      animationColor: 'fire',
      derivation: 'nuyan2',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.storage.nuyan?.length >= Math.max(1, lib.skill.nuyan.$listDamageCards().length),
      content: [
        ({ player }) => {
          player.loseMaxHp()
          player.changeHujia(2)
          player.removeSkill('nuyan')
          player.addSkill('nuyan2')
          player.awakenSkill('chouhuo')
        },
      ],
    },
  },
  texts: {
    hs_fandral: '范达尔',
    nuyan: '怒焰',
    nuyan_info: '出牌阶段限一次，你可以将一张红色牌当任意一张你未以此法使用过的伤害牌使用。',
    nuyan2: '怒焰',
    nuyan2_info: '出牌阶段限三次，你可以失去1点体力，视为使用任意一张伤害牌。',
    nuyan_backup: '怒焰',
    nuyan2_backup: '怒焰',
    chouhuo: '仇火',
    chouhuo_info: '觉醒技，准备阶段，若你已以【怒焰】使用过所有伤害牌，你减1点体力上限，获得2点护甲，并强化【怒焰】。',
  },
}
