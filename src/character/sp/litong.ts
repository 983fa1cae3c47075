export const litong: Character = {
  entry: ['male', 'wei', 4, ['tuifeng']],
  intro:
    '字文达，江夏平春人，以侠义闻名于江汝之间。归曹操后镇守汝南，官渡之战时斩袁绍来使以明心志。后救曹仁于江陵，下马拔鹿角突入重围，勇冠诸将。',
  skills: {
    tuifeng: {
      notemp: true,
      trigger: { player: 'damageEnd' },
      direct: true,
      group: 'tuifeng2',
      marktext: '锋',
      intro: { content: 'cards' },
      filter: ({ num }, player) => num > 0 && player.countCards('h') > 0,
      content: [
        ({ player, trigger }) =>
          player
            .chooseCard('he', [1, trigger.num], get.prompt('tuifeng'))
            .set('ai', (card) => (card.name === 'du' ? 20 : 7 - get.useful(card)))
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('tuifeng')
          player.$give(result.cards, player, false)
          player.stash('tuifeng', result.cards)
        },
      ],
      ai: { threaten: 0.8, maixie: true, maixie_hp: true },
    },
    tuifeng2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.stashed('tuifeng').length > 0,
      content: [
        ({ player }) => {
          const count = player.discardStash('tuifeng').length
          player.draw(2 * count)
          player.storage.tuifeng3 = count
          player.addTempSkill('tuifeng3')
        },
      ],
    },
    tuifeng3: {
      onremove: true,
      mod: { cardUsable: (card, player, uses) => (card.name === 'sha' ? uses + (player.storage.tuifeng3 ?? 0) : undefined) },
    },
  },
  texts: {
    litong: '李通',
    tuifeng: '推锋',
    tuifeng_info:
      '当你受到伤害后，若你有手牌，你可以将至多等同于伤害值的牌置于武将牌上，称为“锋”。准备阶段，你移去所有“锋”，摸2X张牌，且本回合可以多使用X张【杀】（X为移去的“锋”数）。',
    tuifeng2: '推锋',
  },
}
