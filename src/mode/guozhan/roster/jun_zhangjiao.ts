import { treasure } from '../treasures.ts'

export const gz_jun_zhangjiao: Character = {
  entry: ['male', 'qun', 4, ['wuxin', 'hongfa', 'wendao', 'huangjintianbingfu']],
  skills: {
    wuxin: {
      trigger: { player: 'phaseDrawBegin' },
      $count: (player: Player): number =>
        get.population('qun') + (player.hasSkill('huangjintianbingfu') ? player.stashed('huangjintianbingfu').length : 0),
      filter: (_event, player) => player.identity === 'unknown' || lib.skill.wuxin.$count(player) > 0,
      content: [
        ({ event, player }) => {
          event.takeTop(lib.skill.wuxin.$count(player))
          const { cards } = event
          if (!cards.length) return event.finish()
          player
            .chooseCardButton(cards, cards.length, true, '按顺将卡牌置于牌堆顶（先选择的在上）')
            .set('inOrder', true)
            .set('ai', (button) => get.value(button.link))
        },
        ({ cards, result }) => game.putOnPile([...new Set([...result.links, ...cards])]),
      ],
    },
    hongfa: {
      unique: true,
      forceunique: true,
      derivation: 'huangjintianbingfu',
      init: (player) => void (player.storage.huangjintianbingfu ??= []),
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.huangjintianbingfu.length && get.population('qun') > 0,
      content: [({ player }) => player.enshrine('huangjintianbingfu', get.topCards(get.population('qun')))],
      /** Returns the soldiers, which are cards on the treasure of the seat's ruler. */
      $listSoldiers: (player: Player): Card[] => get.zhu(player, 'hongfa')?.stashed('huangjintianbingfu') ?? [],
      group: 'hongfa_hp',
      global: ['hongfa_use', 'hongfa_respond'],
      subSkill: {
        hp: {
          trigger: { player: 'loseHpBefore' },
          direct: true,
          filter: (_event, player) => player.storage.huangjintianbingfu.length,
          content: [
            ({ player }) => player.chooseCardButton('是否弃置一张“天兵”，防止失去体力？', player.stashed('huangjintianbingfu')).orEnd(),
            ({ player, trigger, result }) => {
              const soldier = player.release('huangjintianbingfu', result.links[0])
              player.$throw(soldier, 1000)
              soldier.discard()
              trigger.cancel()
              player.logSkill('hongfa')
              game.delay()
            },
          ],
        },
      },
      ai: { threaten: 2 },
    },
    hongfa_use: {
      enable: 'chooseToUse',
      filter: (event, player) => lib.skill.hongfa.$listSoldiers(player).length && event.accepts({ name: 'sha' }),
      chooseButton: {
        dialog: (_event, player) => ['黄巾天兵符', lib.skill.hongfa.$listSoldiers(player)],
        backup: ([soldier]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name: 'sha', suit: soldier.suit, number: soldier.number },
          $soldier: soldier,
          onuse: (result, player) => {
            result.cards = [get.zhu(player, 'hongfa')!.release('huangjintianbingfu', lib.skill[result.skill!].$soldier)]
            player.logSkill('hongfa_use', result.targets)
          },
        }),
        prompt: () => '选择杀的目标',
      },
      ai: {
        respondSha: true,
        skillTagFilter: (player) => lib.skill.hongfa.$listSoldiers(player).length > 0,
        order: () => get.order({ name: 'sha' }) - 0.1,
        result: { player: (player) => (player.countCards('h', 'sha') ? 0 : 1) },
      },
    },
    hongfa_respond: {
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      filter: (event, player) => !event.responded && lib.skill.hongfa.$listSoldiers(player).length && event.accepts({ name: 'sha' }),
      content: [
        ({ player, trigger }) =>
          player
            .chooseButton([`${trigger.dialog}，是否用“天兵”代替？`, lib.skill.hongfa.$listSoldiers(player)])
            .set('ai', () => !_status.event.player.countCards('h', 'sha'))
            .orEnd(),
        ({ player, trigger, result }) => {
          const soldier = get.zhu(player, 'hongfa')!.release('huangjintianbingfu', result.links[0])
          player.logSkill('hongfa_respond')
          trigger.dropReactions()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'sha', suit: soldier.suit, number: soldier.number }, cards: [soldier] }
        },
      ],
    },
    wendao: {
      unique: true,
      forceunique: true,
      enable: 'phaseUse',
      $listBooks: (player: Player): Card[] => [
        ...get.inDiscardPile('taipingyaoshu'),
        ...game.players.flatMap((seat) => (seat === player ? [] : seat.getCards('ej', 'taipingyaoshu'))),
      ],
      // Only the host knows the discard pile, so it tells guests whether there is a book to take.
      onChooseToUse: (event) => {
        if (!game.online && event.type === 'phase') event.set('$bookInSight', lib.skill.wendao.$listBooks(event.player).length > 0)
      },
      filter: ({ $bookInSight }) => $bookInSight,
      position: 'he',
      filterCard: { color: 'red' },
      check: (card) => 6 - get.value(card),
      content: [
        ({ player }) => {
          const book: Card | undefined = lib.skill.wendao.$listBooks(player).randomGet()
          const holder = game.players.find((seat) => seat.getCards('ej').includes(book!))
          if (holder) {
            player.line(holder, 'green')
            player.gain(book!, holder, 'give')
          } else if (book) player.gain(book, 'draw', 'log')
        },
      ],
      ai: { order: 8.5, result: { player: 1 } },
    },
    huangjintianbingfu: {
      ...treasure,
      intro: { mark: (dialog, _cards, player) => get.treasureintro(dialog, 'huangjintianbingfu', player) },
    },
  },
  texts: {
    gz_jun_zhangjiao: '君张角',
    wuxin: '悟心',
    wuxin_info: '摸牌阶段开始时，你可以观看牌堆顶的X张牌（X为群势力角色数与“天兵”数之和），然后将这些牌以任意顺序放回牌堆顶。',
    hongfa: '弘法',
    hongfa_info:
      '君主技，锁定技，你拥有“黄巾天兵符”；准备阶段，若没有“天兵”，你将牌堆顶的X张牌置于“黄巾天兵符”上，称为“天兵”（X为群势力角色数）。',
    hongfa_use: '天兵',
    hongfa_respond: '天兵',
    wendao: '问道',
    wendao_info: '出牌阶段，你可以弃置一张红色牌，获得弃牌堆里或场上的一张【太平要术】。',
    huangjintianbingfu: '黄巾天兵符',
    huangjintianbingfu_info:
      '<ul><li>你计算群势力角色数时，每张“天兵”视为一名群势力角色<li>当你失去体力时，你可以改为将一张“天兵”置入弃牌堆<li>与你势力相同的角色可以将一张“天兵”当【杀】使用或打出</ul>',
    huangjintianbingfu_bg: '符',
    huangjintianbingfu_ab: '兵符',
  },
}
