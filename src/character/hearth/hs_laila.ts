export const hs_laila: Character = {
  entry: ['male', 'wu', 3, ['lieyang']],
  skills: {
    lieyang: {
      trigger: { player: 'useCard' },
      forced: true,
      usable: 3,
      filter: ({ card }, player) => _status.currentPhase === player && get.type(card, 'trick') === 'trick',
      content: [
        ({ player }) => {
          player.gainNew(get.inpile2('trick').randomGet(), 'draw')
          if (player.storage.counttrigger.lieyang >= 3) player.addTempSkill('lieyang2')
        },
      ],
      ai: { threaten: 1.8 },
    },
    lieyang2: { mod: { cardEnabled: (card) => (get.type(card, 'trick') === 'trick' ? false : undefined) } },
  },
  texts: {
    hs_laila: '莱拉',
    lieyang: '裂阳',
    lieyang_info: '锁定技，当你于回合内使用锦囊牌时，你获得一张随机锦囊牌；一回合内发动三次后，你本回合不能再使用锦囊牌。',
  },
}
