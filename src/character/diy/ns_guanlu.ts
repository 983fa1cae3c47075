export const ns_guanlu: Character = {
  entry: ['male', 'wei', 3, ['nsbugua', 'nstuiyan', 'nstianji']],
  title: '#r玩家设计·卜筮知机',
  skills: {
    nsbugua: {
      group: 'nsbugua_use',
      subSkill: {
        use: {
          enable: 'phaseUse',
          usable: 1,
          position: 'he',
          filter: (_event, player) => player.countCards('he') > 0,
          filterCard: true,
          check: (card) => 9 - get.value(card),
          content: [
            ({ player }) => player.throwDice(),
            ({ event, player, num }) => {
              event.takeTop(6)
              const six = event.cards
              if (!six.length) return event.finish()
              event.card = six[num - 1]
              event.cards = six.filter((card) => card !== event.card)
              player.showCards(six, `${get.translation(player)}亮出了${get.translation(event.card)}`).hiddencards = event.cards
            },
            ({ player, card }) => {
              const omens: Record<string, [even: string, odd: string]> = {
                club: ['guohe', 'jiedao'],
                spade: ['nanman', 'juedou'],
                diamond: ['shunshou', 'huogong'],
                heart: ['wuzhong', 'wanjian'],
              }
              const name = omens[get.suit(card)!]?.[card.number! % 2]
              const trick = name && get.cardPile2(name)
              ;(card as Card).discard()
              if (trick) player.gain(trick, 'gain2')
              else player.draw()
            },
            ({ player, cards }) =>
              player.chooseCardButton('按顺序将牌置于牌堆顶（先选择的在上）', cards, cards.length, true).set('inOrder', true),
            ({ result }) => game.putOnPile(result.links),
          ],
          ai: { order: 9.5, result: { player: 1 } },
        },
      },
      ai: { threaten: 1.4 },
    },
    nstuiyan: {
      trigger: { player: 'useCard' },
      frequent: true,
      $isOwnPlayPhase: (use: GameEvent, player: Player): boolean =>
        _status.currentPhase === player && use.getParent('phaseUse').name === 'phaseUse',
      filter: (event, player) =>
        lib.skill.nstuiyan.$isOwnPlayPhase(event, player) &&
        !player.hasSkill('nstuiyan_fail') &&
        event.card.number! > player.storage.nstuiyan,
      content: [({ player }) => player.draw()],
      onremove: ({ storage }) => {
        for (const key of ['nstuiyan', 'nstuiyan2', 'nstuiyan_done', 'nstuiyan2_done']) delete storage[key]
      },
      intro: {
        markcount: (last, { storage }) => (!storage.nstuiyan2_done ? storage.nstuiyan2 : storage.nstuiyan_done ? 0 : last),
        mark: (dialog, last, { storage }) => {
          dialog.addText(storage.nstuiyan_done ? '推演摸牌已结束' : `上一张点数：${last}`)
          dialog.addText(storage.nstuiyan2_done ? '总点数8的倍数已达成' : `总点数：${storage.nstuiyan2}`)
        },
        content: (last: number, { storage }: Player) =>
          (storage.nstuiyan_done ? '推演摸牌已结束；' : `上一张牌点数：${last}；`) +
          (storage.nstuiyan2_done ? '总点数8的倍数已达成' : `总点数：${storage.nstuiyan2}`),
      },
      group: ['nstuiyan_use', 'nstuiyan_clear', 'nstuiyan_disable'],
      subSkill: {
        disable: {
          trigger: { player: 'useCard' },
          silent: true,
          filter: (event, player) => {
            const { number } = event.card
            if (!lib.skill.nstuiyan.$isOwnPlayPhase(event, player) || player.hasSkill('nstuiyan_fail')) return false
            return !number || number <= player.storage.nstuiyan
          },
          content: [
            ({ player }) => {
              player.storage.nstuiyan_done = true
              player.syncStorage('nstuiyan_done')
              player.updateMarks('nstuiyan_done')
              player.addTempSkill('nstuiyan_fail')
            },
          ],
        },
        use: {
          trigger: { player: 'useCard' },
          silent: true,
          priority: -1,
          filter: (event, player) => lib.skill.nstuiyan.$isOwnPlayPhase(event, player) && event.card.number,
          content: [
            ({ player, trigger }) => {
              const { storage } = player
              storage.nstuiyan = Number(trigger.card.number)
              storage.nstuiyan2 = (storage.nstuiyan2 ?? 0) + storage.nstuiyan
              if (storage.nstuiyan2 % 8 === 0 && !storage.nstuiyan2_done) {
                storage.nstuiyan2_done = true
                player.addTempSkill('nstuiyan_bugua')
              }
              for (const key of ['nstuiyan2', 'nstuiyan_done', 'nstuiyan2_done']) {
                // An undefined value is not recorded, so a replay would keep the old one.
                storage[key] ??= false
                player.syncStorage(key)
                player.updateMarks(key)
              }
              player.markSkill('nstuiyan', true)
            },
          ],
        },
        clear: {
          trigger: { player: ['phaseUseAfter', 'phaseAfter'] },
          silent: true,
          content: [
            ({ player }) => {
              ;(lib.skill.nstuiyan.onremove as (player: Player) => void)(player)
              player.unmarkSkill('nstuiyan')
            },
          ],
        },
        bugua: {
          trigger: { player: 'useCardAfter' },
          direct: true,
          filter: (_event, player) => player.countCards('h') > 0,
          content: [
            ({ player }) => {
              player.removeSkill('nstuiyan_bugua')
              player.askDiscard({ position: 'he', worth: 8, prompt: '推演：是否发动一次【卜卦】？', skill: 'nstuiyan' })
            },
            ({ event, player }) => event.insert(lib.skill.nsbugua_use.content!, { player }),
          ],
        },
        fail: {},
      },
      ai: { threaten: 1.4 },
    },
    nstianji: {
      unique: true,
      limited: true,
      animationColor: 'water',
      trigger: { global: 'dying' },
      priority: 6,
      logTarget: 'player',
      filter: (event, player) => !player.storage.nstianji && event.player !== player && event.player.hp <= 0,
      check: (event, player) => player.maxHp > 1 && get.attitude(player, event.player) > 1,
      content: [
        ({ player }) => {
          player.awakenSkill('nstianji')
          player.loseMaxHp()
        },
        ({ trigger: { player: dying } }) => {
          dying.recover(1 - dying.hp)
          dying.gainMaxHp()
        },
      ],
    },
  },
  texts: {
    ns_guanlu: '管辂',
    nsbugua: '卜卦',
    nsbugua_info:
      '出牌阶段限一次，你可以弃置一张牌并掷骰子，亮出牌堆顶六张牌中与点数对应的一张，按其花色与奇偶从牌堆获得一张锦囊牌（没有则摸一张牌），然后将其余五张以任意顺序放回牌堆顶。',
    nsbugua_use_info:
      '弃置一张牌并掷骰子，按亮出的牌获得锦囊（偶数／奇数）：梅花，过河拆桥／借刀杀人；黑桃，南蛮入侵／决斗；方片，顺手牵羊／火攻；红桃，无中生有／万箭齐发。没有则摸一张牌。',
    nstuiyan: '推演',
    nstuiyan_info:
      '出牌阶段，当你使用的牌点数比上一张大时，你可以摸一张牌，否则本回合不能再以此法摸牌；当你本阶段使用的牌点数之和首次为8的倍数时，你可以在结算后弃置一张牌，发动一次【卜卦】。',
    nstianji: '天机',
    nstianji_info: '限定技，当其他角色进入濒死状态时，你可以减1点体力上限，令其将体力回复至1点并加1点体力上限。',
  },
}
