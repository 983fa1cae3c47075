export const swd_qiner: Character = {
  entry: ['female', 'wei', 3, ['huanyin', 'tianhuo', 'xuanzhou']],
  pairs: ['swd_hengai'],
  intro: '铜雀尊者中的黄衣，怀抱琵琶，弦音能乱人心神。她与横艾原是天上的姐妹，下凡之后却站在了敌对的阵营。',
  skills: {
    huanyin: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 5.9,
      filter: (event, player) => event.player !== player && !event.finished,
      content: [
        ({ player, trigger }) =>
          player.judge((card) =>
            get.suit(card) === 'spade' ? -get.effect(player, trigger.card, trigger.player, player) : Number(get.suit(card) === 'heart'),
          ),
        ({ player, trigger, result }) => {
          if (result.suit === 'spade') trigger.cancel()
          else if (result.suit === 'heart') player.draw()
        },
      ],
      ai: { threaten: 0.8, effect: { target: () => 0.7 } },
    },
    tianhuo: {
      enable: 'phaseUse',
      usable: 1,
      line: 'fire',
      filter: () => game.hasPlayer((seat) => seat.countCards('j')),
      filterTarget: (_card, _player, target) => target.countCards('j') > 0,
      selectTarget: -1,
      content: [
        ({ target }) => {
          const tricks = target.getCards('j')
          if (!tricks.length) return
          target.discard(tricks)
          target.damage(tricks.length, 'fire', 'nosource')
        },
      ],
      ai: {
        order: 1,
        result: {
          target: (_player, target) => {
            const effect = get.damageEffect(target, target, target, 'fire')
            if (effect >= 0) return effect + 1
            const tricks = target.countCards('j')
            const hasDisaster = ['shandian', 'huoshan', 'hongshui'].some((name) => target.hasJudge(name))
            return target.hp === 1 || tricks > 1 || hasDisaster ? -tricks : 0
          },
        },
      },
    },
    xuanzhou: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he', { type: 'trick' }) > 0,
      filterCard: { type: 'trick' },
      discard: false,
      prepare: 'throw',
      filterTarget: (_card, player, target) => target !== player,
      $listTricks: (): string[] =>
        Object.keys(lib.card).filter((name) => lib.card[name].type === 'delay' && (lib.card[name].mode?.includes(get.mode()) ?? true)),
      content: [
        ({ event, player, target, cards: [card] }) => {
          const tricks: string[] = lib.skill.xuanzhou.$listTricks()
          event._oncancel = () => card.discard()
          if (tricks.every((name) => target.hasJudge(name))) {
            card.discard()
            return event.finish()
          }
          player
            .chooseButton(['玄咒', [tricks.map((name) => [card.suit, card.number, name]), 'vcard']], true)
            .set('$cursed', target)
            .set('filterButton', ({ link }) => !_status.event.$cursed.hasJudge(link[2]))
            .set('ai', ({ link: [, , name] }) => {
              const { player, $cursed } = _status.event
              if (get.effect($cursed, { name }, player, player) <= 0) return 0
              const worths: Record<string, number> = {
                bingliang: $cursed.countCards('h') > 1 ? 0.7 : 2,
                lebu: 1,
                guiyoujie: 0.5,
                caomu: 0.3,
              }
              return worths[name] ?? 0.2
            })
        },
        ({ event, target, cards, result }) => {
          event._oncancel = undefined
          target.addJudge(result.links[0][2], cards)
        },
      ],
      ai: {
        order: 9.5,
        result: {
          player: (player, target) =>
            Math.max(0, ...lib.skill.xuanzhou.$listTricks().map((name: string) => get.effect(target, { name }, player, player))),
        },
      },
    },
  },
  texts: {
    swd_qiner: '磬儿',
    huanyin: '幻音',
    huanyin_info: '锁定技，每当你成为其他角色使用的牌的目标时，你进行判定：若为黑桃，此牌对你无效；若为红桃，你摸一张牌。',
    tianhuo: '天火',
    tianhuo_info: '出牌阶段限一次，你可以令所有角色弃置判定区里的牌，并各受到等量的无来源火焰伤害。',
    xuanzhou: '玄咒',
    xuanzhou_info: '出牌阶段限一次，你可以将一张普通锦囊牌当任意一种延时锦囊牌置入一名其他角色的判定区。',
  },
}
