import { createDerivedKind } from './derived.ts'

export const hs_yelise: Character = {
  entry: ['female', 'wei', 3, ['xunbao', 'zhuizong']],
  intro: '探险者协会的制图师。她相信每一张残破的地图背后，都有一只黄金猿猴在等着她。',
  skills: {
    xunbao: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      priority: 1,
      derivation: ['hsbaowu_cangbaotu', 'hsbaowu_huangjinyuanhou'],
      filter: (_event, player) => !player.hasSkill('xunbao2'),
      content: [
        ({ event, player }) => {
          const map = game.createCard('hsbaowu_cangbaotu')
          Object.assign(player.storage, { xunbao2: map, xunbao2_markcount: map.number })
          player.syncStorage('xunbao2')
          player.syncStorage('xunbao2_markcount')
          player.addSkill('xunbao2')
          game.highlightTable(true)
          game.addVideo('centernode', null, get.cardInfo(map))
          event.node = map.copy('thrown', 'center', 'thrownhighlight', ui.arena).animate('start')
          game.delay(2)
        },
        ({ event, player }) => {
          game.addVideo('deletenode', player, get.cardsInfo([player.storage.xunbao2]))
          event.node.style.transform = 'scale(0)'
          event.node.delete()
          game.highlightTable(false)
        },
      ],
    },
    xunbao2: {
      mark: true,
      marktext: '宝',
      intro: { content: 'card' },
      onremove: ['xunbao2', 'xunbao2_markcount'],
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he', ({ number }) => number === player.storage.xunbao2.number) > 0,
      content: [
        ({ player }) =>
          player
            .chooseToDiscard(
              'he',
              `是否弃置一张点数为${player.storage.xunbao2.number}的牌获得藏宝图？`,
              (card, player) => card.number === player.storage.xunbao2.number,
            )
            .set('ai', (card) => 7 - get.value(card))
            .orEnd(),
        ({ player }) => {
          player.gain(player.storage.xunbao2, 'gain2', 'log')
          player.removeSkill('xunbao2')
        },
      ],
    },
    hsbaowu_cangbaotu: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          player.gainNew('hsbaowu_huangjinyuanhou')
          player.removeSkill('hsbaowu_cangbaotu')
        },
      ],
    },
    zhuizong: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: true,
      selectCard: [1, Infinity],
      check: (card) => (ui.selected.cards.length ? 0 : 6 - get.value(card)),
      content: [
        ({ event, player, cards }) => {
          event.takeTop(4 * cards.length)
          player.chooseCardButton(event.cards, true, '获得其中的一张牌').orEnd()
        },
        ({ player, cards, result }) => {
          player.gain(result.links, 'draw')
          for (const card of cards) if (!result.links.includes(card)) card.discard()
        },
      ],
      ai: { order: 8, result: { player: 1 } },
    },
    hsbaowu_huangjinyuanhou: {
      mark: 'card',
      intro: { content: '锁定技，你不能成为其他角色的卡牌的目标' },
      onremove: true,
      group: 'hsbaowu_huangjinyuanhou2',
      mod: { targetEnabled: (_card, player, target) => (player === target ? undefined : false) },
    },
    hsbaowu_huangjinyuanhou2: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [({ player }) => player.removeSkill('hsbaowu_huangjinyuanhou')],
    },
  },
  cards: {
    hsbaowu_cangbaotu: {
      ...createDerivedKind('hs_yelise', 'hsbaowu'),
      gainnable: false,
      selectTarget: -1,
      filterTarget: (_card, player, target) => target === player,
      content: [
        ({ target }) => {
          target.addSkill('hsbaowu_cangbaotu')
          target.draw()
        },
      ],
      ai: { order: 10, value: 10, useful: 10, result: { player: 10 } },
    },
    hsbaowu_huangjinyuanhou: {
      ...createDerivedKind('hs_yelise', 'hsbaowu'),
      gainnable: false,
      selectTarget: -1,
      filterTarget: (_card, player, target) => target === player,
      content: [
        ({ event, target }) => {
          event.$count = target.countCards('h') + 1
          target.lose(target.getCards('h')).quiet()
        },
        ({ event, target }) => {
          const finds: string[] = lib.skill.tansuo.$listFindableCards()
          const names = finds.length ? finds : lib.inpile
          if (names.length) target.directgain(Array.from({ length: event.$count }, () => game.createCard(names.randomGet())))
          target.addTempSkill('qianxing', { player: 'phaseBegin' })
        },
      ],
      ai: { order: 10, value: 10, useful: 10, result: { player: (player) => Number(player.countCards('h') > 1 || player.hp === 1) } },
    },
  },
  texts: {
    hs_yelise: '伊莉斯',
    xunbao: '寻宝',
    xunbao_info:
      '准备阶段，若你的武将牌上没有【藏宝图】，你可以将一张【藏宝图】置于武将牌上；若已有，你可以弃置一张与其点数相同的牌，获得之。',
    xunbao2: '寻宝',
    zhuizong: '追踪',
    zhuizong_info: '出牌阶段限一次，你可以弃置任意张牌，观看牌堆顶四倍数量的牌，获得其中的一张，将其余的置入弃牌堆。',
    hsbaowu_cangbaotu: '藏宝图',
    hsbaowu_cangbaotu_info: '出牌阶段，对自己使用，摸一张牌；结束阶段，你获得一张【黄金猿猴】。',
    hsbaowu_huangjinyuanhou: '黄金猿猴',
    hsbaowu_huangjinyuanhou_info: '出牌阶段，对自己使用，将你的手牌（含此牌）替换为随机衍生牌，并获得潜行，直到你的下个回合开始。',
  },
}
