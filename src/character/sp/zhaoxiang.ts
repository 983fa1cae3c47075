export const zhaoxiang: Character = {
  entry: ['female', 'shu', 4, ['fanghun', 'fuhan']],
  intro: '民间故事中赵云与马云騄之女，关平之妻。自幼随父习枪，爱梅花的孤傲。蜀汉将亡之际，她承父辈遗志，提枪上阵，欲扶汉室于既倒。',
  skills: {
    fanghun: {
      trigger: { source: 'damageAfter' },
      forced: true,
      group: ['fanghun_sha', 'fanghun_shan', 'fanghun_draw'],
      // `fanghun2` counts all marks that the seat has ever received.
      init: ({ storage }) => void (storage.fanghun = storage.fanghun2 = 0),
      intro: { content: 'mark' },
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ player }) => {
          player.changeMarks('fanghun')
          player.storage.fanghun2++
        },
      ],
      $hasMarkAnd: (player: Player, name: string): boolean => player.storage.fanghun > 0 && player.countCards('h', name) > 0,
      subSkill: {
        sha: {
          enable: ['chooseToUse', 'chooseToRespond'],
          filterCard: { name: 'shan' },
          viewAs: { name: 'sha' },
          viewAsFilter: (player) => lib.skill.fanghun.$hasMarkAnd(player, 'shan'),
          prompt: '将一张闪当杀使用或打出',
          check: () => 1,
          ai: {
            respondSha: true,
            skillTagFilter: (player) => lib.skill.fanghun.$hasMarkAnd(player, 'shan'),
            effect: {
              target: (card, _player, target, current) =>
                current < 0 && target.storage.fanghun && get.tag(card, 'respondSha') ? 0.6 : undefined,
            },
            order: () => get.order({ name: 'sha' }) + 0.1,
            useful: -1,
            value: -1,
          },
        },
        shan: {
          enable: 'chooseToRespond',
          filterCard: { name: 'sha' },
          viewAs: { name: 'shan' },
          viewAsFilter: (player) => lib.skill.fanghun.$hasMarkAnd(player, 'sha'),
          prompt: '将一张杀当闪打出',
          check: () => 1,
          ai: {
            respondShan: true,
            skillTagFilter: (player) => lib.skill.fanghun.$hasMarkAnd(player, 'sha'),
            effect: {
              target: (card, _player, target, current) =>
                current < 0 && target.storage.fanghun && get.tag(card, 'respondShan') ? 0.6 : undefined,
            },
            order: 4,
            useful: -1,
            value: -1,
          },
        },
        draw: {
          trigger: { player: ['useCard', 'respond'] },
          forced: true,
          popup: false,
          filter: ({ skill }) => skill === 'fanghun_sha' || skill === 'fanghun_shan',
          content: [
            ({ player }) => {
              if (player.storage.fanghun) player.changeMarks('fanghun', -1)
              player.draw()
            },
          ],
        },
      },
    },
    fuhan: {
      unique: true,
      forceunique: true,
      skillAnimation: true,
      trigger: { player: 'phaseBefore' },
      $getMaximum: ({ storage }: Player): number =>
        ['chess', 'tafang', 'stone'].includes(get.mode())
          ? storage.fanghun2
          : Math.min(storage.fanghun2, game.players.length + game.dead.length),
      $listCandidates: (): string[] => {
        const seated = [...game.players, ...game.dead].flatMap(({ name, name1, name2 }) => [name, name1, name2])
        const all = _status.connectMode ? get.charactersOL() : get.gainableCharacters()
        return all.filter((id) => lib.character[id][1] === 'shu' && !seated.includes(id))
      },
      filter: (_event, player) => player.storage.fanghun > 0 && lib.skill.fuhan.$listCandidates().length > 0,
      prompt: (_event, player) => `${get.prompt('fuhan')}（体力上限：${lib.skill.fuhan.$getMaximum(player)}）`,
      check: (_event, player) => {
        const gained = player.storage.fanghun2
        if (gained === 1) return false
        return player.hp <= 1 || gained > 3 || (gained === 3 && player.hp < 3 && player.isMinHp())
      },
      content: [
        ({ player }) => {
          player.awakenSkill('fuhan')
          player
            .chooseButton(['将武将牌替换为一名角色', [lib.skill.fuhan.$listCandidates().randomGets(5), 'character']], true)
            .set('ai', ({ link }) => get.rank(link, true) - lib.character[link][2])
        },
        ({ player, result }) => player.reinit('zhaoxiang', result.links[0], lib.skill.fuhan.$getMaximum(player)),
      ],
    },
  },
  texts: {
    zhaoxiang: '赵襄',
    fanghun: '芳魂',
    fanghun_info:
      '当你使用【杀】造成伤害后，你获得一个“芳魂”标记。你可以移去一个标记，将一张【闪】当【杀】使用或打出，或将一张【杀】当【闪】打出，然后摸一张牌。',
    fuhan: '扶汉',
    fuhan_info:
      '限定技，回合开始前，若你有“芳魂”标记，你可以从随机五名未登场的蜀势力武将中选择一名替换赵襄，其体力上限视为你本局获得过的标记数（至多为游戏人数）。',
  },
}
