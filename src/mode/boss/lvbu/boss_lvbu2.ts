export const boss_lvbu2: Character = {
  entry: ['male', 'shen', 4, ['mashu', 'wushuang', 'xiuluo', 'shenwei', 'shenji'], ['qun', 'hiddenboss', 'bossallowed'], 'qun'],
  skills: {
    xiuluo: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      $isPair: (card: Card, other: Card) => get.suit(card) === get.suit(other) && get.position(card) !== get.position(other),
      filter: (_event, player) => player.getCards('j').some((card) => player.countCards('h', { suit: get.suit(card) })),
      content: [
        ({ player }) =>
          player
            .chooseButton(2, ['是否一张手牌来弃置一张花色相同的判定牌？', '判定区', player.getCards('j'), '手牌', player.getCards('h')])
            .set('complexSelect', true)
            .set('filterButton', ({ link }: Button, player: Player) => {
              const [first] = ui.selected.buttons
              return (first ? [first.link] : player.getCards('hj')).some((other) => lib.skill.xiuluo.$isPair(link, other))
            })
            .set('ai', ({ link }) => {
              if (get.position(link) === 'h') return 11 - get.value(link)
              return { lebu: 5, bingliang: 4, guiyoujie: 3 }[(link.viewAs ?? link.name) as string] ?? 2
            })
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('xiuluo')
          player.discard(result.links)
        },
      ],
    },
    shenwei: {
      unique: true,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void (trigger.num += 3)],
      mod: { maxHandcard: (_player, limit) => limit + 3 },
    },
    shenji: {
      mod: {
        selectTarget: (card, player, range) => {
          if (card.name === 'sha' && range[1] !== -1 && !player.getEquip(1)) range[1] += 2
        },
        cardUsable: (card, player, uses) => (card.name === 'sha' && !player.getEquip(1) ? uses + 1 : undefined),
      },
      ai: { effect: { target: (card) => (get.subtype(card) === 'equip1' ? -1 : undefined) } },
    },
  },
  texts: {
    boss_lvbu2: '暴怒战神',
    xiuluo: '修罗',
    xiuluo_info: '回合开始时，你可以弃置一张手牌和你判定区里一张与之花色相同的牌。',
    shenwei: '神威',
    shenwei_info: '锁定技，摸牌阶段，你额外摸三张牌；你的手牌上限+3。',
    shenji: '神戟',
    shenji_info: '若你没有装备武器，你使用【杀】可以多指定两名目标，且出牌阶段可以多使用一张【杀】。',
  },
}
