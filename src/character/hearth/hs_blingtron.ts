export const hs_blingtron: Character = {
  entry: ['male', 'shu', 3, ['zengli', 'xiubu']],
  intro: '一台金光闪闪的派对机器人，见谁都送礼物。盒子里装的多半是武器，好让派对更热闹些。',
  skills: {
    zengli: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && !target.isMin(),
      content: [
        ({ player, target }) => {
          for (const seat of [player, target]) seat.equipNew(get.inpile('equip1'))
        },
      ],
      ai: { order: 11, result: { player: 1, target: (_player, target) => (target.getEquip(1) ? 0 : 1) } },
    },
    xiubu: {
      trigger: { player: 'equipEnd' },
      frequent: true,
      filter: ({ card }) => lib.inpile.includes(card.name) && get.subtype(card) === 'equip1' && lib.cardType.hslingjian !== undefined,
      content: [
        ({ player, trigger }) => {
          const length = Math.max(1, 1 - (lib.card[trigger.card.name].distance?.attackFrom ?? 0))
          const parts = get.typeCard('hslingjian')
          player.gainNew(Array.from({ length }, () => parts.randomGet()))
        },
      ],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    hs_blingtron: '布林顿',
    zengli: '赠礼',
    zengli_info: '出牌阶段限一次，你可以令你与一名其他角色各装备一把随机的武器。',
    xiubu: '修补',
    xiubu_info: '当你装备一把未经强化的武器后，你可以获得X张随机零件（X为此武器的攻击范围）。',
  },
}
