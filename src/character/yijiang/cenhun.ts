export const cenhun: Character = {
  entry: ['male', 'wu', 3, ['jishe', 'lianhuo']],
  intro:
    '吴末帝孙皓的宠臣，官至卫尉，善于逢迎，好兴工役，百姓深受其苦。演义中他献计以铁索横江阻挡晋军，终被火炬烧断。吴亡前夕，被群臣请命诛杀。',
  skills: {
    jishe: {
      enable: 'phaseUse',
      usable: 20,
      locked: false,
      init: (player) => void (player.storage.jishe = 0),
      filter: (_event, player) => player.getHandcardLimit() > 0,
      content: [
        ({ player }) => {
          player.draw()
          player.storage.jishe++
        },
      ],
      mod: { maxHandcard: (player, limit) => limit - (player.storage.jishe ?? 0) },
      group: ['jishe2', 'jishe3'],
      ai: { order: 10, result: { player: (player) => (player.needsToDiscard(1) ? 0 : 1) } },
    },
    jishe2: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void (player.storage.jishe = 0)] },
    jishe3: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => !player.countCards('h') && player.hp > 0 && game.hasPlayer((seat) => !seat.isLinked()),
      content: [
        ({ player }) => {
          const among = game.filterPlayer((seat) => !seat.isLinked())
          player.askTarget({
            among,
            count: [1, Math.min(among.length, player.hp)],
            skill: 'jishe',
            ai: (target, player) => -get.attitude(player, target),
          })
        },
        ({ targets }) => {
          for (const target of targets) target.link()
        },
      ],
      ai: { expose: 0.3 },
    },
    lianhuo: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: (event, player) => player.isLinked() && event.nature === 'fire' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    cenhun: '岑昏',
    jishe: '极奢',
    jishe_info:
      '出牌阶段，若你的手牌上限大于0，你可以摸一张牌，然后本回合手牌上限-1（每回合限二十次）。结束阶段，若你没有手牌，你可以横置至多X名角色（X为你的体力值）。',
    lianhuo: '链祸',
    lianhuo_info: '锁定技，当你于横置时受到火焰伤害，若此伤害不是传导而来的，此伤害+1。',
  },
}
