export const diaochan: Character = {
  entry: ['female', 'qun', 3, ['lijian', 'xinbiyue']],
  intro:
    '民间传说中的美人，司徒王允的义女。为除董卓，她周旋于董卓与吕布之间，以连环计使父子反目，吕布终于刺杀董卓。传说她拜月时明月自愧不如，躲入云中，故称“闭月”。',
  skills: {
    lijian: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => game.countPlayer((seat) => seat !== player && seat.sex === 'male') > 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => {
        if (target === player || target.sex !== 'male') return false
        const [first] = ui.selected.targets
        return !first || target.canUse('juedou', first)
      },
      selectTarget: 2,
      multitarget: true,
      targetprompt: ['先出杀', '后出杀'],
      check: (card) => 10 - get.value(card),
      content: [
        ({ targets: [first, second] }) => {
          second.useCard({ name: 'juedou' }, first, 'noai').animate = false
          game.delay(0.5)
        },
      ],
      ai: {
        order: 8,
        expose: 0.4,
        threaten: 3,
        result: {
          target: (_player, target) => {
            const [first] = ui.selected.targets
            return first ? get.effect(target, { name: 'juedou' }, first, target) : -3
          },
        },
      },
    },
    biyue: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      frequent: true,
      content: [({ player }) => player.draw()],
    },
    xinbiyue: {
      inherit: 'biyue',
      alter: true,
      content: [({ player }) => player.draw(get.is.altered('xinbiyue') && !player.countCards('h') ? 2 : 1)],
    },
  },
  texts: {
    diaochan: '貂蝉',
    lijian: '离间',
    lijian_info: '出牌阶段限一次，你可以弃置一张牌并选择两名其他男性角色，视为后一名角色对前一名角色使用一张【决斗】。',
    biyue: '闭月',
    biyue_info: '结束阶段，你可以摸一张牌。',
    xinbiyue: '闭月',
    xinbiyue_info: '结束阶段，你可以摸一张牌。',
    xinbiyue_info_alter: '结束阶段，你可以摸一张牌，若你没有手牌，改为摸两张牌。',
  },
}
