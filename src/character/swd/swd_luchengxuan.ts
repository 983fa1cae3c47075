export const swd_luchengxuan: Character = {
  entry: ['male', 'wu', 4, ['ljifeng', 'lxianglong']],
  pairs: ['swd_xiarou'],
  intro: '大唐的青年侠士，性情磊落，剑势快如疾风。他无意间唤醒了沉睡的夏柔，从此踏上追索上古秘密的旅程。',
  skills: {
    ljifeng: {
      mod: {
        selectTarget: ({ name }, player, range) => {
          if (name === 'sha' && range[1] !== -1) range[1] += player.maxHp - player.hp
        },
        attackFrom: (from, _to, distance) => distance - (from.maxHp - from.hp),
      },
    },
    lxianglong: {
      trigger: { target: 'shaMiss' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => player.canUse('sha', seat)),
      priority: 5,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ player, trigger, target }) => {
          player.useCard({ name: 'sha' }, get.spent(trigger.cards), target).animate = false
          game.delay()
        },
      ],
      ai: {
        effect: {
          target: ({ name }, _player, target) => {
            if (name === 'sha' && target.countCards('h')) return 0.7
          },
        },
      },
    },
  },
  texts: {
    swd_luchengxuan: '陆承轩',
    ljifeng: '疾风',
    ljifeng_info: '锁定技，你的攻击范围+X，你的【杀】可以额外指定X个目标（X为你已损失的体力值）。',
    lxianglong: '翔龙',
    lxianglong_info: '每当你闪避一张【杀】后，你可以将此【杀】对攻击范围内的一名角色使用。',
  },
}
