export const swd_yuchiyanhong: Character = {
  entry: ['female', 'shu', 3, ['huanxing', 'meihuo']],
  intro: '独孤宁珂的另一名侍女，妩媚多姿，善于变化形貌。她奉命混迹于人间，不知有多少男子着了她的道。',
  skills: {
    huanxing: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      group: 'huanxing2',
      filter: (_event, player) => player.countCards('he') > 0,
      intro: { nocount: true },
      $getVisibleName: ({ name, name2 }: Player): string | undefined => (name.startsWith('unknown') ? name2 : name),
      content: [
        ({ player }) => {
          const { $getVisibleName } = lib.skill.huanxing
          const canBeCopied = (seat: Player): boolean =>
            seat !== player &&
            seat.sex === 'male' &&
            $getVisibleName(seat) !== player.storage.huanxing &&
            lib.skill.tianshu.$listNewSkills([$getVisibleName(seat)], player).length > 0
          player.askCardTarget({
            position: 'he',
            among: game.filterPlayer(canBeCopied),
            check: (card) => (_status.event.player.storage.huanxing ? 0 : 7 - get.value(card)),
            ai: (target) => (target.isMin() ? 0 : 6 - target.maxHp),
          })
        },
        ({ player, target }) => {
          const face = (player.storage.huanxing = lib.skill.huanxing.$getVisibleName(target))
          player.removeAdditionalSkill('huanxing')
          player.addAdditionalSkill('huanxing', lib.skill.tianshu.$listNewSkills([face], player))
          player.markSkillCharacter('huanxing', face, '幻形', get.skillintro(face, true, true))
        },
      ],
      ai: { threaten: 1.5 },
    },
    huanxing2: {
      trigger: { player: 'damageAfter' },
      forced: true,
      priority: -15,
      filter: (_event, player) => player.storage.huanxing,
      content: [
        ({ player }) => {
          player.unmarkSkill('huanxing')
          player.removeAdditionalSkill('huanxing')
          delete player.storage.huanxing
          player.checkMarks()
        },
      ],
    },
    meihuo: {
      trigger: { player: 'loseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he')),
      filter: ({ cards }, player) => !player.equiping && !player.countCards('e') && cards.some(({ original }) => original === 'e'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? 0 : 1 - attitude + (target.countCards('e') ? 2 : 0)
            },
          }),
        ({ player, target }) =>
          player
            .choosePlayerCard(target, 'he', true)
            .set('ai', ({ link }) => (get.position(link) === 'e' ? get.equipValue(link) : 5))
            .orEnd(),
        ({
          player,
          target,
          result: {
            links: [card],
          },
        }) => {
          if (get.position(card) === 'e') player.equip(card)
          else player.gain(card, target)
          target.$giveAuto(card, player)
        },
      ],
    },
  },
  texts: {
    swd_yuchiyanhong: '尉迟嫣红',
    huanxing: '幻形',
    huanxing_info: '准备阶段，你可以弃置一张牌并选择一名其他男性角色，获得其武将的技能，直到你受到伤害或再次发动此技能。',
    huanxing2: '幻形',
    meihuo: '魅惑',
    meihuo_info: '每当你失去装备区里最后的牌后，你可以获得一名其他角色的一张牌；若此牌来自装备区，你装备之。',
  },
}
