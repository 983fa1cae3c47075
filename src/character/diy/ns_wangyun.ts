export const ns_wangyun: Character = {
  entry: ['male', 'qun', 4, ['liangji', 'jugong', 'chengmou']],
  title: '#r玩家设计·连环定计',
  skills: {
    liangji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player,
      derivation: ['wushuang', 'lijian'],
      content: [
        ({ player, target }) =>
          player
            .chooseCard(true, `连计：将1张牌置于${get.translation(target)}的武将牌上`)
            .set('ai', (card) => -get.value(card))
            .orEnd(),
        ({ player, target, result }) => {
          player.$give(result.cards, target)
          target.stash('liangji_1', result.cards)
          target.addSkill('liangji_1')
        },
      ],
      subSkill: {
        1: {
          trigger: { player: 'phaseDrawBegin' },
          forced: true,
          intro: { content: 'cards' },
          content: [
            ({ player }) => {
              player.gain(player.unstash('liangji_1'), 'gain2')
              player.removeSkill('liangji_1')
              if (player.sex === 'male') player.addTempSkill('wushuang')
              if (player.sex === 'female') player.addTempSkill('lijian')
            },
          ],
        },
      },
      ai: { order: 1, result: { target: (_player, target) => (target.sex === 'female' ? 1.5 : 1) } },
    },
    jugong: {
      trigger: { global: 'damageEnd' },
      frequent: true,
      usable: 1,
      notemp: true,
      locked: false,
      marktext: '功',
      intro: { content: 'cards' },
      filter: (event, player) => ['sha', 'juedou'].includes(event.card?.name) && event.notLink() && _status.currentPhase !== player,
      content: [
        ({ player }) => player.draw(),
        ({ event, player }) => {
          if (player.countCards('h')) player.chooseCard(true, '将一张手牌置于武将牌上作为“功”').orEnd()
          else event.finish()
        },
        ({ player, result }) => {
          player.stash('jugong', result.cards)
          game.log(player, '将', result.cards, '置于武将牌上作为“功”')
        },
      ],
      group: 'jugong_1',
      subSkill: {
        1: {
          trigger: { player: 'damageBegin' },
          prompt2: '移去两张“功”，防止此伤害',
          popup: false,
          filter: ({ finished }, player) => !finished && player.stashed('jugong').length >= 2,
          content: [
            ({ player }) => player.chooseCardButton('移去两张“功”', player.stashed('jugong'), 2, true),
            ({ player, trigger, result }) => {
              const merits = player.unstash('jugong', result.links)
              player.logSkill('jugong')
              player.$throw(merits)
              game.log(player, '被移去了', merits)
              for (const card of merits) card.discard()
              trigger.dropReactions()
              trigger.cancel()
            },
          ],
        },
      },
      ai: {
        maixie: true,
        maixie_hp: true,
        threaten: 0.8,
        effect: {
          target: (card, player, target) =>
            get.tag(card, 'damage') && !player.hasSkillTag('jueqing', false, target) && target.hasFriend() ? 0.8 : undefined,
        },
      },
    },
    chengmou: {
      trigger: { player: 'phaseDrawBegin' },
      frequent: 'check',
      filter: (_event, player) => player.stashed('jugong').length > 0,
      check: (_event, player) => player.hp > 1 || player.stashed('jugong').length <= 2,
      content: [
        ({ player }) => {
          if (player.stashed('jugong').length > 2) player.loseHp()
        },
        ({ player }) => player.gain(player.unstash('jugong'), 'gain2'),
      ],
    },
  },
  texts: {
    ns_wangyun: '王允',
    liangji: '环计',
    liangji_info:
      '出牌阶段限一次，你可以将一张手牌置于一名其他角色的武将牌上。其下个摸牌阶段开始时获得此牌，且本回合内男性获得【无双】，女性获得【离间】。',
    jugong: '居功',
    jugong_info:
      '每回合限一次，当一名角色于你的回合外受到【杀】或【决斗】的伤害后，你可以摸一张牌，然后将一张手牌置于武将牌上，称为“功”；当你受到伤害时，你可以移去两张“功”，防止此伤害。',
    chengmou: '逞谋',
    chengmou_info: '摸牌阶段开始时，你可以获得所有“功”；若多于两张，你先失去1点体力。',
  },
}
