import { ATTACK_ROWS, createBasicRows, type NameRow } from './declarable.ts'

export const zhongyao: Character = {
  entry: ['male', 'wei', 3, ['huomo', 'zuoding']],
  intro:
    '字元常，颍川长社人，钟会之父。曾助献帝东归，又镇抚关中，使曹操没有西顾之忧，入魏官至太傅。书法冠绝一时，被尊为楷书之祖，与王羲之并称“钟王”。',
  skills: {
    huomo: {
      audio: 2,
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      $isInk: (card: CardLike) => get.color(card) === 'black' && get.type(card) !== 'basic',
      $hasInk: (player: Player) => player.hasCard(lib.skill.huomo.$isInk, 'he'),
      $putOnPile: (player: Player, cards: Card[]) => {
        player.$throw(cards, 1000)
        game.log(player, '将', cards, '置于牌堆顶')
        game.putOnPile(cards)
        game.delay()
      },
      filter: (event, player) => {
        if (event.responded || player.hasSkill('huomo2') || event.getParent().name !== 'sha') return false
        return event.accepts({ name: 'shan' }) && lib.skill.huomo.$hasInk(player)
      },
      content: [
        ({ player }) =>
          player
            .chooseCard('he', get.prompt('huomo'), (card) => lib.skill.huomo.$isInk(card))
            .set('ai', (card) => (_status.event.player.countCards('h', 'shan') ? 6 : 8) - get.value(card))
            .orEnd(),
        ({ player, trigger, result }) => {
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card: { name: 'shan' } }
          player.logSkill('huomo')
          player.addTempSkill('huomo2')
          lib.skill.huomo.$putOnPile(player, result.cards)
        },
      ],
      group: ['huomo_count', 'huomo_count2', 'huomo_use'],
    },
    huomo2: {},
    huomo_count: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      init: (player) => void (player.storage.huomo = {}),
      content: [({ player }) => void (player.storage.huomo = {})],
    },
    huomo_count2: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ card }) => ['sha', 'tao', 'jiu'].includes(card.name),
      content: [({ player, trigger }) => void ((player.storage.huomo ??= {})[trigger.card.name] = true)],
    },
    huomo_use: {
      enable: 'chooseToUse',
      $offers: [...ATTACK_ROWS, ...createBasicRows('tao', 'jiu')],
      $listAvailableCards: (event: GameEvent, player: Player) =>
        lib.skill.huomo_use.$offers.filter(([, , name]: NameRow) => !player.storage.huomo?.[name] && event.accepts({ name })),
      filter: (event, player) => lib.skill.huomo.$hasInk(player) && lib.skill.huomo_use.$listAvailableCards(event, player).length > 0,
      chooseButton: {
        dialog: (event, player) => ['活墨', [lib.skill.huomo_use.$listAvailableCards(event, player), 'vcard']],
        check: ({ link: [, , name, nature] }) => {
          const { player } = _status.event
          const { dying } = _status.event.getParent()
          const card = { name, nature }
          const isGoodTarget = (seat: Player): boolean =>
            (dying ? seat === dying : player.canUse(card, seat)) && get.effect(seat, card, player, player) > 0
          const worths: Record<string, number> = { tao: 5, jiu: 3.01, fire: 2.95, thunder: 2.92, sha: 2.9 }
          return game.hasPlayer(isGoodTarget) ? worths[nature ?? name] : 0
        },
        backup: ([[, , name, nature]]) => ({
          position: 'he',
          filterCard: (card) => lib.skill.huomo.$isInk(card),
          viewAs: { name, nature },
          popname: true,
          precontent: [
            ({ event, player }) => {
              const result = event.result!
              lib.skill.huomo.$putOnPile(player, result.cards)
              result.card = { name: result.card.name, nature: result.card.nature }
              result.cards = []
            },
          ],
        }),
        prompt: ([[, , name, nature]]) =>
          `将一张黑色非基本牌置于牌堆顶并视为使用一张${nature ? get.translation(nature) : ''}${get.translation(name)}`,
      },
      ai: {
        order: (_skill, player) => {
          const { event } = _status
          const wine = { name: 'jiu' }
          return !player.storage.huomo?.jiu && event.accepts(wine) && get.effect(player, wine) > 0 ? 3.1 : 2.9
        },
        save: true,
        respondSha: true,
        skillTagFilter: (player, tag, arg) => {
          const { sha, tao, jiu } = player.storage.huomo ?? {}
          return lib.skill.huomo.$hasInk(player) && (tag === 'respondSha' ? arg === 'use' && !sha : !(tao && jiu))
        },
        result: { player: 1 },
      },
    },
    zuoding: {
      trigger: { global: 'useCard' },
      direct: true,
      among: (event) => event.targets.slice(),
      filter: ({ player: user, card, targets }, player) =>
        user !== player &&
        user === _status.currentPhase &&
        get.suit(card) === 'spade' &&
        targets.length > 0 &&
        !player.hasSkill('zuoding2'),
      content: [({ player }) => player.askTarget(), ({ target }) => target.draw()],
      group: 'zuoding3',
      ai: { expose: 0.2 },
    },
    zuoding2: {},
    zuoding3: { trigger: { global: 'damageEnd' }, silent: true, content: [({ player }) => player.addTempSkill('zuoding2')] },
  },
  texts: {
    zhongyao: '钟繇',
    huomo: '活墨',
    huomo_info:
      '当你需要使用一张本回合未使用过的基本牌，或以【闪】响应【杀】（每回合限一次）时，你可以将一张黑色非基本牌置于牌堆顶，视为使用或打出此基本牌。',
    huomo_use: '活墨',
    huomo_use_info: '将一张黑色非基本牌置于牌堆顶，视为使用一张你本回合未使用过的基本牌。',
    huomo_use_backup: '活墨',
    zuoding: '佐定',
    zuoding_info: '当其他角色于其回合内使用黑桃牌指定目标时，若本回合没有角色受到过伤害，你可以令其中一名目标摸一张牌。',
  },
}
