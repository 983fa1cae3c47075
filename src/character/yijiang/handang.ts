export const handang: Character = {
  entry: ['male', 'wu', 4, ['gongji', 'jiefan']],
  intro:
    '字义公，辽西令支人，善骑射，有膂力，历事孙坚、孙策、孙权三代。赤壁之战中救起落水的黄盖，又参与袭取南郡与夷陵之战，晚年统领敢死、解烦两军。',
  skills: {
    gongji: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      check: (card) => {
        if (get.type(card) !== 'equip') return 0
        const isSpare = _status.event.player.countCards('he', { subtype: get.subtype(card)! }) > 1
        return (isSpare ? 11 : 6) - get.equipValue(card)
      },
      content: [
        ({ event, player, cards }) => {
          player.addTempSkill('gongji2')
          if (get.type(cards[0]) !== 'equip') return event.finish()
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
            skill: false,
            prompt: '是否弃置一名角色的一张牌？',
            ai: (target, player) =>
              get.attitude(player, target) < 0 ? Math.max(0.5, get.effect(target, { name: 'sha' }, player, player)) : 0,
          })
        },
        ({ player, target }) => {
          player.line(target, 'green')
          player.discardPlayerCard(target, 'he', true).set('ai', (button) => get.buttonValue(button))
        },
      ],
      ai: { order: 9, result: { player: 1 } },
    },
    gongji2: { mod: { attackFrom: () => -Infinity } },
    jiefan: {
      audio: 2,
      unique: true,
      limited: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.jiefan,
      filterTarget: true,
      $findThreats: (target: Player) => game.filterPlayer((seat) => seat !== target && get.distance(seat, target, 'attack') <= 1),
      content: [
        ({ event, player, target }) => {
          player.awakenSkill('jiefan')
          event.$left = lib.skill.jiefan.$findThreats(target).sortBySeat(target)
        },
        ({ event, player, target }) => {
          const seat: Player | undefined = event.$left.shift()
          if (!seat || !target.isIn()) return event.finish()
          seat.animate('target')
          player.line(seat, 'green')
          event._result = { bool: false } as Result
          if (!seat.isIn() || !seat.countCards('he')) return
          seat
            .chooseToDiscard('he', { subtype: 'equip1' }, `弃置一张武器牌或让${get.translation(target)}摸一张牌`)
            .set('$grudges', get.attitude(seat, target) < 0)
            .set('ai', (card) => (_status.event.$grudges ? 7 - get.value(card) : -1))
        },
        ({ event, target, result }) => {
          if (!result.bool) target.draw()
          event.goto(1)
        },
      ],
      ai: {
        order: 5,
        result: {
          target: (player, target) =>
            player.hp > 2 && game.phaseNumber < game.players.length * 2 ? 0 : lib.skill.jiefan.$findThreats(target).length,
        },
      },
    },
  },
  texts: {
    handang: '韩当',
    gongji: '弓骑',
    gongji_info: '出牌阶段限一次，你可以弃置一张牌，令你本回合的攻击范围无限；若弃置的是装备牌，你可以弃置一名其他角色的一张牌。',
    jiefan: '解烦',
    jiefan_info: '限定技，出牌阶段，你可以选择一名角色，令攻击范围内含有该角色的角色依次选择一项：弃置一张武器牌，或令该角色摸一张牌。',
  },
}
