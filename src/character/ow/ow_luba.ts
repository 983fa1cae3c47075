export const ow_luba: Character = {
  entry: ['male', 'shu', 4, ['liangou', 'xiyang']],
  intro:
    '荒原废土上的巨汉，终日戴着防毒面具，几乎从不开口。家园毁于战火之后，他骑着破旧的摩托四处游荡，一条铁链钩从不落空，被拖到他面前的人很少能再走开。',
  skills: {
    liangou: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => 5 - get.value(card),
      content: [
        ({ player }) => player.judge((card) => (get.suit(card) === 'heart' ? -1 : 1)),
        ({ player, target, result }) => {
          if (!result.bool) return
          target.storage.liangou2 = player
          target.addTempSkill('liangou2')
        },
      ],
      ai: {
        order: 10,
        expose: 0.2,
        result: {
          target: (player, target) =>
            get.damageEffect(target, player, target) < 0 && player.hasCard((card) => !!get.tag(card, 'damage')) ? -1 : 0,
        },
      },
    },
    liangou2: {
      mod: { globalTo: (from, to) => (from === to.storage.liangou2 ? -Infinity : undefined) },
      onremove: true,
      trigger: { player: 'damageBegin' },
      forced: true,
      popup: false,
      usable: 1,
      content: [({ trigger }) => void trigger.num++],
    },
    xiyang: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => !player.isTurnedOver() && player.isDamaged(),
      check: (_event, player) => player.hp <= 1,
      content: [
        ({ player }) => {
          player.turnOver()
          player.recover(2)
        },
      ],
    },
  },
  texts: {
    ow_luba: '路霸',
    liangou: '链钩',
    liangou_info:
      '出牌阶段限一次，你可以弃置一张牌，选择一名其他角色并进行判定。若结果不为红桃，本回合你与其的距离视为1，且其首次受到的伤害+1。',
    xiyang: '吸氧',
    xiyang_info: '结束阶段，若你已受伤且武将牌正面朝上，你可以翻面并回复2点体力。',
  },
}
