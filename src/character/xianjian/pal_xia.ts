export const pal_xia: Character = {
  entry: ['female', 'shu', 3, ['zongyu', 'fanling']],
  intro: '独自卖艺为生的姑娘，使一对短剑，爽直要强。幼年死里逃生，落下嗜睡的怪病，因一块玉佩与夏侯瑾轩相识，从此命运相连。',
  skills: {
    zongyu: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { color: 'black' },
      filter: (_event, player) => lib.card.feibiao && player.hasCard({ color: 'black' }),
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) => {
          const enemies = player.pickEnemies(2, { line: false })
          if (enemies.length) player.useCard({ name: 'feibiao' }, enemies)
        },
      ],
      ai: { order: 6, threaten: 1.5, result: { player: 1 } },
    },
    fanling: {
      trigger: { global: 'loseHpAfter' },
      forced: true,
      usable: 1,
      filter: (event, player) => event.player !== player && player.isDamaged(),
      content: [({ player }) => player.recover()],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    pal_xia: '瑕',
    zongyu: '纵雨',
    zongyu_info: '出牌阶段限一次，你可以弃置一张黑色手牌，视为对至多两名随机敌方角色使用一张【飞镖】。',
    fanling: '返灵',
    fanling_info: '锁定技，每回合限一次，当其他角色失去体力后，你回复1点体力。',
  },
}
