export const hanba: Character = {
  entry: ['female', 'qun', 4, ['fentian', 'zhiri']],
  pairs: ['swd_muyun'],
  intro:
    '传说中的旱神，本为身着青衣的天女。黄帝战蚩尤时召她下界，止住风伯雨师的大风雨；她神力耗尽，不能重返天上，所居之处赤地千里。《诗经》云：“旱魃为虐，如惔如焚。”',
  skills: {
    fentian: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) =>
        game.filterPlayer((seat) => seat !== player && get.distance(player, seat, 'attack') <= 1 && seat.countCards('he') > 0),
      intro: { content: 'cards' },
      filter: (_event, player) => player.countCards('h') < player.hp,
      content: [
        ({ player }) =>
          player.askTarget({
            forced: true,
            prompt: '焚天：选择一名攻击范围内的角色，将其一张牌置于你的武将牌上',
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.choosePlayerCard(target, 'he', true).orEnd(),
        ({ player, target, result }) => {
          target.$give(result.links, player)
          player.stash('fentian', result.links)
        },
      ],
      mod: { attackFrom: (from, _to, distance) => distance - from.stashed('fentian').length },
    },
    zhiri: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      animationColor: 'fire',
      derivation: 'xintan',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.zhiri && player.stashed('fentian').length >= 3,
      content: [
        ({ player }) => {
          player.loseMaxHp()
          player.addSkill('xintan')
          player.storage.zhiri = true
          player.awakenSkill('zhiri')
        },
      ],
    },
    xintan: {
      audio: 2,
      unique: true,
      enable: 'phaseUse',
      usable: 1,
      prompt: '移去两张“焚”并令一名角色失去一点体力',
      filter: (_event, player) => player.stashed('fentian').length >= 2,
      filterTarget: true,
      content: [
        ({ player, target }) =>
          player.chooseCardButton(`移去两张“焚”并令${get.translation(target)}失去一点体力`, player.stashed('fentian'), 2, true),
        ({ player, target, result }) => {
          player.discardStash('fentian', result.links)
          target.loseHp()
        },
      ],
      ai: { order: 8, result: { target: -1 } },
    },
  },
  texts: {
    hanba: '旱魃',
    fentian: '焚天',
    fentian_info:
      '锁定技，结束阶段，若你的手牌数小于体力值，你将攻击范围内一名其他角色的一张牌置于你的武将牌上，称为“焚”；你的攻击范围+X（X为“焚”的数量）。',
    zhiri: '炙日',
    zhiri_info: '觉醒技，准备阶段，若“焚”不少于三张，你减1点体力上限，然后获得技能【心惔】。',
    xintan: '心惔',
    xintan_info: '出牌阶段限一次，你可以移去两张“焚”，令一名角色失去1点体力。',
  },
}
