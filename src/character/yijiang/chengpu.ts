/** Discards a stored attack, and the dying seat uses 酒. */
export const useStoredWine: Steps = [
  ({ event, player, result }) => {
    const dying: Player = event.$dying
    player.logSkill('chunlao', dying)
    player.discardStash('chunlao', result.links)
    dying.useCard({ name: 'jiu' }, dying)
  },
]

export const chengpu: Character = {
  entry: ['male', 'wu', 4, ['lihuo', 'chunlao']],
  intro:
    '字德谋，右北平土垠人，历事孙氏三代，在诸将中年纪最长，人称“程公”。起初轻慢周瑜，后来心悦诚服，说“与周公瑾交，若饮醇醪”。赤壁之战与周瑜同为都督。',
  skills: {
    lihuo: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: ({ name, nature }) => name === 'sha' && !nature,
      viewAs: { name: 'sha', nature: 'fire' },
      viewAsFilter: (player) => player.countCards('h', 'sha') > 0,
      locked: false,
      mod: {
        selectTarget: (card, _player, range) => {
          if (card.name === 'sha' && card.nature === 'fire' && range[1] !== -1) range[1]++
        },
      },
      group: 'lihuo2',
    },
    lihuo2: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: (event) => event.getParent().skill === 'lihuo',
      content: [({ player }) => player.addSkill('lihuo3')],
    },
    lihuo3: {
      audio: false,
      trigger: { player: 'useCardAfter' },
      forced: true,
      vanish: true,
      filter: ({ card }) => card.name === 'sha',
      content: [
        ({ player }) => {
          player.loseHp()
          player.removeSkill('lihuo3')
        },
      ],
    },
    chunlao: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h', 'sha') > 0 && !player.stashed('chunlao').length,
      intro: { content: 'cards' },
      content: [
        ({ player }) =>
          player
            .chooseCard([1, player.countCards('h', 'sha')], { name: 'sha' }, get.prompt('chunlao'))
            .set('ai', () => 1)
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('chunlao')
          player.$give(result.cards, player)
          player.stash('chunlao', result.cards)
        },
      ],
      group: 'chunlao2',
      ai: {
        threaten: 1.4,
        effect: {
          player: (card, player, target) => {
            if (_status.currentPhase !== player || card.name !== 'sha' || !(target?.hp > 1)) return
            if (!player.needsToDiscard() && !player.stashed('chunlao').length) return 'zeroplayertarget'
          },
        },
      },
    },
    chunlao2: {
      enable: 'chooseToUse',
      direct: true,
      delay: 0,
      filter: ({ type, dying }, player) => type === 'dying' && dying.hp <= 0 && player.stashed('chunlao').length > 0,
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      selectTarget: -1,
      content: [
        ({ event, player, target }) => {
          event.$dying = target
          player.chooseCardButton(player.stashed('chunlao'), true, '醇醪')
        },
        ...useStoredWine,
      ],
      ai: { order: 6, save: true, skillTagFilter: (player) => player.stashed('chunlao').length > 0, result: { target: 3 }, threaten: 1.6 },
    },
  },
  texts: {
    chengpu: '程普',
    lihuo: '疠火',
    lihuo_info:
      '出牌阶段限一次，你可以将一张普通【杀】当火【杀】使用，若此【杀】造成了伤害，结算后你失去1点体力；你使用火【杀】可以多指定一个目标。',
    chunlao: '醇醪',
    chunlao_info:
      '结束阶段，若你没有“醇”，你可以将任意张【杀】置于武将牌上，称为“醇”。当一名角色处于濒死状态时，你可以移去一张“醇”，视为其使用一张【酒】。',
    chunlao2: '醇醪',
  },
}
