export const pal_xiahoujinxuan: Character = {
  entry: ['male', 'shu', 3, ['xuanmo', 'danqing']],
  intro: '明州夏侯世家的少主，不爱习武，偏好诗书丹青与神怪之说。温文聪敏，为替挚友洗冤、为心上人求医而奔走天下，渐渐担起重任。',
  skills: {
    xuanmo: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: (card) => ['basic', 'equip', 'trick'].includes(get.type(card, 'trick')!),
      discard: false,
      lose: false,
      prepare: 'throw',
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, cards }) => {
          game.log(player, '将', cards, '置于牌堆顶')
          game.putOnPile(cards)
        },
        ({ player, cards }) => player.gainNew(get.inpile(get.type(cards[0], 'trick')!, 'trick').randomGets(2), 'draw'),
      ],
      ai: { order: 5, threaten: 1.5, result: { player: 1 } },
    },
    danqing: {
      alter: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      init: (player) => void (player.storage.danqing = []),
      filter: (_event, player) => player.storage.danqing.length === 4,
      content: [
        ({ player }) => {
          player.storage.danqing = []
          player.markSkill('danqing', true)
          player.askTarget({ count: [1, get.is.altered('danqing') ? 2 : 4] })
        },
        ({ targets }) => {
          for (const target of targets) target.getBuff(false)
        },
        () => game.delay(),
      ],
      group: 'danqing_count',
      subSkill: {
        count: {
          trigger: { player: 'useCard' },
          silent: true,
          content: [({ player, trigger }) => lib.skill.qixia.$storeSuit(player, 'danqing', trigger.card)],
        },
      },
      mark: true,
      intro: { content: (suits: string[]) => lib.skill.qixia.intro!.content(suits) },
      ai: { threaten: 1.2 },
    },
  },
  texts: {
    pal_xiahoujinxuan: '夏侯瑾轩',
    xuanmo: '玄墨',
    xuanmo_info: '出牌阶段限一次，你可以将一张基本、锦囊或装备手牌置于牌堆顶，然后随机获得两张同类别的牌。',
    danqing: '丹青',
    danqing_info: '结束阶段，若你累计使用过四种花色的牌，你清除记录，并可以令至多四名角色各获得一个随机的正面效果。',
    danqing_info_alter: '结束阶段，若你累计使用过四种花色的牌，你清除记录，并可以令至多两名角色各获得一个随机的正面效果。',
  },
}
