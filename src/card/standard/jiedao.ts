export const jiedao: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    selectTarget: 2,
    singleCard: true,
    multitarget: true,
    complexTarget: true,
    targetprompt: ['被借刀', '出杀目标'],
    multicheck: (_card, player) => game.hasPlayer((seat) => seat !== player && !!seat.getEquip(1) && seat.hasUseTarget('sha')),
    filterTarget: (_card, player, target) => {
      const [armed] = ui.selected.targets
      return armed ? armed.canUse('sha', target) : target !== player && !!target.getEquip(1)
    },
    content: [
      ({ event, player, target }) => {
        if (!target.hasSha()) {
          event._result = { bool: false } as Result
          return
        }
        const { addedTarget } = event
        const question = `对${get.translation(addedTarget)}使用一张杀，或令${get.translation(player)}获得你的武器牌`
        target.chooseToUse(question, { name: 'sha' }, addedTarget, -1)
      },
      ({ player, target, result }) => {
        const weapon = target.getEquip(1)
        if (!result.bool && weapon) player.gain(weapon, target, 'give')
      },
    ],
    ai: {
      basic: { order: 8, useful: 1, value: 2 },
      result: {
        target: -1.5,
        player: (player) => (player.countCards('he', { subtype: 'equip1' }) ? 0 : 1.5),
      },
      tag: { gain: 1, use: 1, useSha: 1, loseCard: 1 },
    },
  },
  texts: {
    jiedao: '借刀杀人',
    jiedao_info:
      '出牌阶段，对装备区里有武器牌的一名其他角色使用，并指定其攻击范围内的另一名角色。除非其对后者使用一张【杀】，否则你获得其武器牌。',
  },
}
