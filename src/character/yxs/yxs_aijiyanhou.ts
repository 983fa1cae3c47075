export const yxs_aijiyanhou: Character = {
  entry: ['female', 'qun', 3, ['seyou', 'sheshi']],
  intro:
    '克娄巴特拉七世，埃及托勒密王朝的末代女王。她通晓多种语言，富于才智与魅力，先后与凯撒、安东尼结盟，力图在罗马的阴影下保全王国。亚克兴海战失败后，她不愿被俘示众，相传以毒蛇噬身而死，埃及从此并入罗马。',
  skills: {
    seyou: {
      unique: true,
      limited: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.seyou,
      filterTarget: true,
      content: [
        ({ event, player, target }) => {
          player.awakenSkill('seyou')
          event.$suitors = lib.skill.seyou.$findOtherMen(player, target)
        },
        ({ event, target }) => {
          const suitor: Player | undefined = event.$suitors[0]
          if (!suitor || !target.isAlive()) return event.finish()
          if (suitor.countCards('he'))
            return suitor.chooseToUse(`色诱：对${get.translation(target)}使用一张杀，否则被获得一张牌`, { name: 'sha' }, target, -1)
          event.$suitors.shift()
          event.redo()
        },
        ({ event, player, result }) => {
          const suitor: Player = event.$suitors.shift()
          if (!result.bool) player.gainPlayerCard(suitor, 'he', true)
          event.goto(1)
        },
      ],
      $findOtherMen: (player: Player, target: Player) =>
        game.filterPlayer((seat) => seat.sex === 'male' && seat !== player && seat !== target),
      ai: {
        order: 5,
        result: {
          target: (player, target) => {
            const isEarly =
              game.phaseNumber < game.players.length || game.hasPlayer((seat) => seat.ai.shown === 0 || seat.sex === 'unknown')
            if (player.hp > 1 && isEarly) return 0
            const suitors: Player[] = lib.skill.seyou.$findOtherMen(player, target)
            return suitors.reduce((sum, seat) => sum + (seat.countCards('he') ? get.effect(target, { name: 'sha' }, seat, target) : 0), 0)
          },
        },
      },
    },
    sheshi: {
      trigger: { player: 'damageEnd' },
      direct: true,
      content: [
        ({ player }) => {
          if (ui.cardPile.childElementCount < 4) for (const card of get.topCards(4)) card.discard()
          const twelfths = Math.random() * 12
          const choice = twelfths < 6 ? 'club2' : twelfths < 9 ? 'spade2' : twelfths < 11 ? 'diamond2' : 'heart2'
          player
            .chooseControl('heart2', 'diamond2', 'club2', 'spade2', 'cancel2')
            .set('choice', choice)
            .set('prompt', get.prompt('sheshi'))
            .set('prompt2', lib.translate.sheshi_info)
            .orEnd()
        },
        ({ event, player, result: { control } }) => {
          player.logSkill('sheshi')
          game.log(player, '指定的花色为' + get.translation(control))
          const suit = (event.$suit = control.slice(0, -1))
          const place = Array.from(ui.cardPile.children)
            .slice(0, 4)
            .findIndex((card) => get.suit(card) === suit)
          event.takeTop(place < 0 ? 4 : place + 1)
          player.showCards(event.cards.slice())
        },
        ({ event, player, cards }) => {
          if (cards.length && get.suit(cards.at(-1)) === event.$suit) cards.pop()!.discard()
          player.gain(cards, 'gain2')
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hasFriend() && target.hp >= 2) return [1, target.hp >= 4 ? 2 : target.hp === 3 ? 1.5 : 0.5]
          },
        },
      },
    },
  },
  texts: {
    yxs_aijiyanhou: '埃及艳后',
    seyou: '色诱',
    seyou_info: '限定技，出牌阶段，你可以选择一名角色，令其余有牌的其他男性角色依次选择一项：对其使用一张【杀】，或让你获得自己的一张牌。',
    sheshi: '蛇噬',
    sheshi_info: '当你受到伤害后，你可以指定一种花色，依次亮出牌堆顶的牌，直到出现该花色或亮满四张，然后获得其中其余花色的牌。',
  },
}
