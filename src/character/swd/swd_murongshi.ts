export const swd_murongshi: Character = {
  entry: ['female', 'shu', 4, ['duanyi', 'guxing']],
  pairs: ['swd_huanyuanzhi', 'swd_shuijing'],
  intro: '自千年之后而来的白衣女子，清冷寡言，剑出如孤星。她为修正被改动的历史穿行于列国，与车芸、桓远之结伴同行。',
  skills: {
    duanyi: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h', 'sha') > 1,
      filterCard: { name: 'sha' },
      selectCard: 2,
      check: (card) => 10 - get.value(card),
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ target }) => target.damage(),
        ({ target }) => {
          if (!get.is.altered('duanyi') && target.isIn() && target.isDamaged()) target.randomDiscard(target.maxHp - target.hp)
        },
      ],
      ai: {
        order: 5,
        expose: 0.3,
        result: { target: (player, target) => get.damageEffect(target, player) - (target.maxHp - target.hp) / 2 },
      },
    },
    guxing: { group: ['guxing1', 'guxing3'] },
    guxing1: {
      enable: 'phaseUse',
      usable: 1,
      filter: (event, player) => {
        const hand = player.countCards('h')
        return hand > 0 && hand <= Math.max(1, player.maxHp - player.hp) && lib.filter.filterCard({ name: 'sha' }, player, event)
      },
      filterCard: true,
      selectCard: -1,
      lose: false,
      prepare: 'throw',
      prompt: '将所有手牌当杀对至多三名角色使用',
      filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'sha' }, player, target),
      selectTarget: [1, 3],
      multitarget: true,
      multiline: true,
      content: [
        ({ player, cards, targets }) => {
          delete player.storage.guxing
          player.useCard({ name: 'sha' }, cards, targets.sortBySeat(player), 'guxing').animate = false
        },
        ({ player }) => {
          if (player.storage.guxing) player.draw(player.storage.guxing)
          delete player.storage.guxing
        },
      ],
      ai: {
        pretao: true,
        order: () => (_status.event.player.countCards('h') === 1 ? 10 : get.order({ name: 'sha' }) + 0.1),
        result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) },
        threaten: (_player, target) => {
          if (target.maxHp - target.hp >= 2) return 1.5
        },
      },
    },
    guxing3: {
      trigger: { source: 'damageAfter' },
      forced: true,
      popup: false,
      filter: (event) => event.getParent().skill === 'guxing',
      content: [({ player }) => void (player.storage.guxing = (player.storage.guxing ?? 0) + 1)],
    },
  },
  texts: {
    swd_murongshi: '慕容诗',
    duanyi: '断意',
    duanyi_info: '出牌阶段限一次，你可以弃置两张【杀】，对一名其他角色造成1点伤害，然后其随机弃置X张牌（X为其已损失的体力值）。',
    duanyi_info_alter: '出牌阶段限一次，你可以弃置两张【杀】，对一名其他角色造成1点伤害。',
    guxing: '孤星',
    guxing_info:
      '出牌阶段限一次，若你的手牌数不大于X（X为你已损失的体力值且至少为1），你可以将所有手牌当无距离限制的【杀】对至多三名角色使用；此【杀】每造成一次伤害，你于结算后摸一张牌。',
    guxing1: '孤星',
  },
}
