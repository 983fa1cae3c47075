export const gongsunyuan: Character = {
  entry: ['male', 'qun', 4, ['huaiyi']],
  intro:
    '辽东太守公孙康之子，夺叔父之位割据辽东。在魏、吴之间反复无常，曾斩吴国使者向魏邀功，后又自立为燕王。司马懿率军远征，攻破襄平，将其父子斩杀。',
  skills: {
    huaiyi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      delay: 0,
      $countColours: (player: Player) => ['red', 'black'].map((color) => player.countCards('h', { color })),
      filter: (_event, player) => !lib.skill.huaiyi.$countColours(player).includes(0),
      content: [
        ({ player }) => {
          const [red, black] = lib.skill.huaiyi.$countColours(player)
          player.chooseControl('红色', '黑色').set('choice', red === 1 && black > 1 ? 0 : 1)
        },
        ({ event, player, result }) => {
          event.$color = result.index ? 'black' : 'red'
          player.showHandcards()
        },
        ({ event, player }) => {
          const cards = player.getCards('h', { color: event.$color })
          event.num = cards.length
          player.discard(cards)
        },
        ({ player, num }) =>
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
            count: [1, num],
            skill: false,
            prompt: `怀异：获得至多${get.cnNumber(num)}名角色的各一张牌`,
            // Taking a second card costs a hit point.
            ai: (target, player) => (ui.selected.targets.length && player.hp <= 1 ? 0 : 0.5 - get.attitude(player, target)),
          }),
        ({ player, targets }) => {
          player.line(targets, 'green')
          for (const target of targets.sortBySeat(player)) player.gainPlayerCard(target, 'he', true)
          if (targets.length >= 2) player.loseHp()
        },
      ],
      ai: {
        order: (_skill, player) => (lib.skill.huaiyi.$countColours(player).includes(1) ? 10 : 1),
        result: { player: (player) => Number(player.hp > 1 || !player.countCards('h', 'du')) },
      },
    },
  },
  texts: {
    gongsunyuan: '公孙渊',
    huaiyi: '怀异',
    huaiyi_info:
      '出牌阶段限一次，若你的手牌有两种颜色，你可以展示所有手牌并弃置其中一种颜色的牌，然后获得至多X名其他角色的各一张牌（X为你弃置的牌数）；若你选择了至少两名角色，你失去1点体力。',
  },
}
