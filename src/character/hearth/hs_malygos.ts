export const hs_malygos: Character = {
  entry: ['male', 'wei', 4, ['malymowang']],
  intro: '蓝龙之王，魔法的守护者。在他看来，世间每一道法术都是从他的魔网上借走的。',
  skills: {
    malymowang: {
      alter: true,
      group: 'malymowang2',
      trigger: { source: 'damageBegin' },
      forced: true,
      usable: 1,
      filter: (event) => event.card && get.type(event.card) === 'trick' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      ai: { threaten: 1.8 },
    },
    malymowang2: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const tricks = get.inpile('trick')
          if (get.is.altered('malymowang')) player.gainNew(tricks.randomGet(), 'draw')
          else
            player.chooseNewCard(tricks.randomGets(3), {
              forced: true,
              prompt: '选择一张锦囊牌加入你的手牌',
              ai: (name) => get.value({ name }, _status.event.player) + (get.tag({ name }, 'damage') ? 1 : 0),
            })
        },
      ],
    },
  },
  texts: {
    hs_malygos: '玛里苟斯',
    malymowang: '魔网',
    malymowang_info: '锁定技，你的普通锦囊牌每回合首次造成的伤害+1；出牌阶段开始时，你从三张随机的普通锦囊牌中选择一张获得。',
    malymowang_info_alter: '锁定技，你的普通锦囊牌每回合首次造成的伤害+1；出牌阶段开始时，你获得一张随机的普通锦囊牌。',
    malymowang2: '魔网',
  },
}
