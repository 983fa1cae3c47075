export const swd_sikongyu: Character = {
  entry: ['male', 'wu', 4, ['sliufeng', 'linyun', 'hutian']],
  pairs: ['swd_muyue'],
  intro: '有巢氏部族的青年猎手，擅使机关，身手如风。他为族人寻找新的家园而走出山谷，立誓要护住头顶这一片天。',
  skills: {
    sliufeng: {
      mod: {
        targetInRange: ({ name }, player, target) => {
          if (name === 'sha' && player.hp >= target.hp) return true
        },
      },
    },
    linyun: {
      enable: 'chooseToUse',
      position: 'he',
      filterCard: true,
      selectCard: 2,
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('he') > 1,
      prompt: '将两张牌当杀使用',
      group: 'linyun2',
      check: (card) => (_status.event.player.countCards('h') < 4 ? 6 : 7) - get.useful(card),
      ai: { order: () => get.order({ name: 'sha' }) + 0.1 },
    },
    linyun2: {
      trigger: { player: 'shaBegin' },
      forced: true,
      popup: false,
      filter: ({ skill }) => skill === 'linyun',
      content: [
        ({ trigger }) =>
          trigger.target
            .chooseToRespond({ name: 'shan' })
            .set('prompt2', '凌云：需额外打出一张闪')
            .set('autochoose', lib.filter.autoRespondShan)
            .set('ai', (card) => (_status.event.player.countCards('h', 'shan') > 1 ? get.unuseful2(card) : -1)),
        ({ trigger, result }) => {
          if (result.bool) return
          trigger.dropReactions()
          trigger.directHit = true
        },
      ],
      ai: { threaten: 1.3 },
    },
    hutian: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && !player.storage.hutian,
      content: [
        ({ player }) =>
          player
            .chooseCardTarget({
              prompt: get.prompt('hutian'),
              position: 'he',
              filterCard: true,
              selectCard: [1, player.countCards('he')],
              complexSelect: true,
              filterTarget: (_card, _player, target) => target.maxHp >= ui.selected.cards.length,
              selectTarget: () => {
                if (ui.selected.targets.some(({ maxHp }) => maxHp < ui.selected.cards.length)) game.uncheck('target')
                return 1
              },
              ai1: (card) => {
                const chosen = ui.selected.cards.length
                const useful = card.name === 'du' ? -5 : get.useful(card)
                if (!chosen && _status.event.player.hp === 1) return 11 - useful
                return chosen > 1 ? 0 : 7 - useful
              },
              ai2: (target) => (target.hp > ui.selected.cards.length ? 0 : get.attitude(_status.event.player, target)),
            })
            .orEnd(),
        ({
          event,
          player,
          result: {
            cards,
            targets: [ward],
          },
        }) => {
          event.target = player.storage.hutian = ward
          player.$give(cards, ward)
          ward.stash('hutian2', cards)
          player.logSkill('hutian', ward)
          player.addSkill('hutian3')
          player.addTempSkill('hutian4')
          ward.addSkill('hutian2')
        },
        ({ target }) => {
          const missing = target.stashed('hutian2').length - target.hp
          if (missing > 0) target.recover(missing)
        },
      ],
      ai: { expose: 0.2, threaten: 1.5 },
    },
    hutian2: {
      trigger: { player: ['damageBegin', 'loseHpBegin'] },
      forced: true,
      priority: -55,
      mark: true,
      intro: { content: 'cards' },
      filter: ({ num }, player) => player.hp - num < player.stashed('hutian2').length,
      content: [({ player, trigger }) => void (trigger.num = player.hp - player.stashed('hutian2').length)],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if ((get.tag(card, 'damage') || get.tag(card, 'loseHp')) && target.hp <= target.stashed('hutian2').length) return 0
          },
        },
      },
    },
    /** Ends the protection. A separate skill, because the protection must also end if the owner loses 护天. */
    hutian3: {
      temp: true,
      trigger: { player: ['phaseEnd', 'dieBegin'] },
      forced: true,
      priority: -1,
      filter: ({ name }, player) => name === 'die' || !player.hasSkill('hutian4'),
      content: [
        ({ player }) => {
          const ward: Player = player.storage.hutian
          delete player.storage.hutian
          ward.gain(ward.unstash('hutian2'), 'gain2')
          ward.removeSkill('hutian2')
          player.removeSkill('hutian3')
        },
      ],
    },
    hutian4: {},
  },
  texts: {
    swd_sikongyu: '司空宇',
    sliufeng: '流风',
    sliufeng_info: '锁定技，你对体力值不大于你的角色使用【杀】无距离限制。',
    linyun: '凌云',
    linyun_info: '你可以将两张牌当【杀】使用，此【杀】需要额外一张【闪】才能抵消。',
    hutian: '护天',
    hutian_info:
      '结束阶段，你可以将X张牌置于一名体力上限不小于X的角色的武将牌上：其将体力回复至X，且体力值不会因伤害或失去体力而低于X。你的下个结束阶段（此时不能再发动）或你死亡时，其获得这些牌。',
    hutian2: '护天',
    hutian3: '护天',
  },
}
