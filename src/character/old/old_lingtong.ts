export const old_lingtong: Character = {
  entry: ['male', 'wu', 4, ['oldxuanfeng']],
  skills: {
    oldxuanfeng: {
      audio: 'xuanfeng',
      trigger: { player: 'loseEnd' },
      direct: true,
      filter: ({ cards }) => cards.some((card) => card.original === 'e'),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) =>
              target !== player && (get.distance(player, target) <= 1 || player.canUse('sha', target, false)),
            ai: (target, player) => {
              if (get.distance(player, target) <= 1) return get.damageEffect(target, player, player) * 2
              return get.effect(target, { name: 'sha' }, player, player)
            },
          }),
        ({ event, player, target }) => {
          if (get.distance(player, target) > 1) event._result = { control: '出杀' } as Result
          else if (player.canUse('sha', target, false)) player.chooseControl('出杀', '造成伤害', 1)
          else event._result = { control: '造成伤害' } as Result
        },
        ({ player, target, result: { control } }) => {
          if (control === '造成伤害') return void target.damage(player)
          player.useCard({ name: 'sha' }, target, false).animate = false
          game.delay()
        },
      ],
      ai: {
        noe: true,
        reverseEquip: true,
        effect: {
          target: (card) => {
            if (get.type(card) === 'equip') return [1, 3]
          },
        },
      },
    },
  },
  texts: {
    old_lingtong: '旧凌统',
    oldxuanfeng: '旋风',
    oldxuanfeng_info:
      '当你失去装备区里的牌后，你可以选择一项：视为对一名其他角色使用一张【杀】（无距离限制，不计入次数限制）；或对距离1以内的一名其他角色造成1点伤害。',
  },
}
