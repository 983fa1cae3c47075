import { ATTACK_ROWS, createBasicRows, TRICK_ROWS } from './declarable.ts'

export const guohuanghou: Character = {
  entry: ['female', 'wei', 3, ['jiaozhao', 'danxin']],
  intro:
    '西平人，魏明帝曹叡的皇后，明帝死后被尊为太后。其后三位皇帝年幼，司马氏废立、毌丘俭与钟会起兵，都假借她的诏令。她周旋其间，勉力维持魏室二十余年。',
  skills: {
    jiaozhao: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      lose: false,
      check: (card) => 8 - get.value(card),
      $basics: [...ATTACK_ROWS, ...createBasicRows('shan', 'tao', 'jiu')],
      $tricks: TRICK_ROWS,
      /** Returns the card that the AI declares. For an enemy it chooses one that cannot be used. */
      $chooseCardName: (declarer: Player, player: Player) => {
        if (get.attitude(declarer, player) <= 0) return 'shan'
        const hand = player.countCards('h')
        if (!player.storage.jiaozhao1) return hand >= 5 ? 'jiu' : hand <= 2 ? 'sha' : ['sha', 'jiu'].randomGet()
        const wish = lib.skill.qice.$choosePreferredEffect(
          player,
          game.filterPlayer((seat) => seat !== player),
        )
        if (wish === 'nanman') return Math.random() < 0.7 ? wish : 'wanjian'
        return wish === 'taoyuan' ? wish : ['wuzhong', 'shunshou'].randomGet()
      },
      content: [
        ({ player, cards }) => player.showCards(cards),
        ({ event, player }) => {
          if (player.storage.jiaozhao2) return void (event.target = player)
          const others = game.filterPlayer((seat) => seat !== player)
          const getDistanceTo = (seat: Player): number => Math.max(1, get.distance(player, seat))
          const least = Math.min(...others.map(getDistanceTo))
          player.askTarget({
            among: others.filter((seat) => getDistanceTo(seat) === least),
            forced: true,
            skill: false,
            prompt: '矫诏：选择声明牌名的角色',
          })
        },
        ({ player, target }) => {
          const { $basics, $tricks, $chooseCardName } = lib.skill.jiaozhao
          if (target !== player) player.line(target, 'green')
          target
            .chooseButton(true, ['矫诏', [player.storage.jiaozhao1 ? [...$basics, ...$tricks] : $basics, 'vcard']])
            .set('$plan', $chooseCardName(target, player))
            .set('ai', ({ link }) => Number(link[2] === _status.event.$plan))
        },
        ({ player, target, cards: [card], result }) => {
          const [, , name, nature] = result.links[0]
          const declared = { name, nature, suit: get.suit(card), number: get.number(card) }
          target.showCards(game.createCard(declared), `${get.translation(target)}声明了${get.translation({ name, nature })}`)
          player.storage.jiaozhao = card
          player.storage.jiaozhao_card = declared
        },
      ],
      changedInfo: ({ storage }) => {
        const declarer = storage.jiaozhao2 ? '你' : '选择距离最近的一名其他角色，该角色'
        const kinds = storage.jiaozhao1 ? '基本牌或普通锦囊牌' : '基本牌'
        return `出牌阶段限一次，你可以展示一张手牌，然后${declarer}声明一张${kinds}的牌名。在此出牌阶段内，你可以将此手牌当声明的牌使用且你不能被选择为目标。`
      },
      intro: { content: (_card: Card, player: Player) => get.skillInfoTranslation('jiaozhao', player) },
      group: ['jiaozhao2', 'jiaozhao3'],
      ai: { order: 9, result: { player: 1 } },
    },
    jiaozhao2: {
      audio: 'jiaozhao',
      enable: 'phaseUse',
      popname: true,
      // Set before every choice, because each seat has its own declared card and the skill object is shared.
      onChooseToUse: ({ player: { storage } }) => void (lib.skill.jiaozhao2.viewAs = storage.jiaozhao_card && { ...storage.jiaozhao_card }),
      filter: (_event, player) => {
        const { jiaozhao: card, jiaozhao_card: declared } = player.storage
        return declared && !['tao', 'shan', 'wuzhong', 'jiu'].includes(declared.name) && player.getCards('h').includes(card)
      },
      filterCard: (card, player) => card === player.storage.jiaozhao,
      selectCard: -1,
      filterTarget: (_card, player, target) => target !== player && lib.filter.filterTarget(player.storage.jiaozhao_card, player, target),
      prompt: (_event, { storage: { jiaozhao: card, jiaozhao_card: declared } }) =>
        `将${get.translation(card)}当${get.translation({ name: declared.name, nature: declared.nature })}使用`,
      check: (card) => 8 - get.value(card),
      ai2: (target) => get.effect(target, _status.event.player.storage.jiaozhao_card, _status.event.player, _status.event.player),
      ai: { order: 6 },
    },
    jiaozhao3: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      content: [
        ({ player }) => {
          delete player.storage.jiaozhao
          delete player.storage.jiaozhao_card
        },
      ],
    },
    danxin: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      frequent: true,
      content: [
        ({ event, player }) => {
          const { jiaozhao1, jiaozhao2 } = player.storage
          if (jiaozhao2) return void (event._result = { control: 'draw_card' } as Result)
          player
            .chooseControl('draw_card', '更改描述')
            .set('prompt', '摸一张牌或更改矫诏的描述')
            .set(
              'prompt2',
              jiaozhao1 ? '更改描述：将“选择距离最近的一名其他角色，该角色”改为“你”' : '更改描述：将“基本牌”改为“基本牌或普通锦囊牌”',
            )
            .set('choice', player.hasSkill('jiaozhao') ? 1 : 0)
        },
        ({ player, result }) => {
          if (result.control === 'draw_card') return player.draw()
          game.log(player, '更改了', '【矫诏】', '的描述')
          player.popup('更改描述')
          const change = player.storage.jiaozhao1 ? 'jiaozhao2' : 'jiaozhao1'
          game.broadcastAll((seat: Player, change: string) => void (seat.storage[change] = true), player, change)
          player.syncStorage(change)
          player.updateMarks(change)
          player.markSkill('jiaozhao')
        },
      ],
    },
  },
  texts: {
    guohuanghou: '郭皇后',
    jiaozhao: '矫诏',
    jiaozhao_info:
      '出牌阶段限一次，你可以展示一张手牌，然后选择距离最近的一名其他角色，该角色声明一张基本牌的牌名。在此出牌阶段内，你可以将此手牌当声明的牌使用且你不能被选择为目标。',
    jiaozhao2: '矫诏',
    danxin: '殚心',
    danxin_info: '当你受到伤害后，你可以摸一张牌，或更改【矫诏】的描述：第一次将“基本牌”改为“基本牌或普通锦囊牌”，第二次改为由你自己声明。',
  },
}
