export const yxs_huamulan: Character = {
  entry: ['female', 'shu', 3, ['xiaoji', 'yizhuang']],
  intro:
    '北朝民歌《木兰诗》中的女英雄。可汗点兵，父亲年迈而弟弟尚幼，她便女扮男装，代父从军，转战十二年，屡立战功。凯旋之后辞去官职，回乡换上旧时衣裳，同行多年的伙伴这才知道木兰原是女郎。',
  skills: {
    yizhuang: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            position: 'he',
            among: game.filterPlayer(
              (seat) => seat !== player && seat.sex === 'male' && lib.skill.yizhuang.$listLearnable(seat, player).length > 0,
            ),
            check: (card) => (_status.event.player.storage.yizhuang ? 0 : 7 - get.value(card)),
            ai: (target) => (target.isMin() ? 0 : 6 - target.maxHp),
          }),
        ({ player, target }) => {
          const model = lib.skill.yizhuang.$getVisibleName(target)
          player.addAdditionalSkill('yizhuang', lib.skill.yizhuang.$listLearnable(target, player))
          player.storage.yizhuang = model
          player.markSkillCharacter('yizhuang', model, '易装', get.skillintro(model, true, true))
        },
      ],
      $getVisibleName: (seat: Player) => (seat.name.startsWith('unknown') ? seat.name2 : seat.name),
      $listLearnable: (seat: Player, player: Player) => {
        const model = lib.skill.yizhuang.$getVisibleName(seat)
        if (model === player.storage.yizhuang) return []
        return (lib.character[model]?.[3] ?? []).filter(
          (id) => lib.translate[id + '_info'] && lib.skill[id] && !lib.skill[id].unique && !player.hasSkill(id),
        )
      },
      onremove: true,
      group: 'yizhuang2',
      ai: { threaten: 1.5 },
    },
    yizhuang2: {
      trigger: { player: 'damageAfter' },
      forced: true,
      priority: -15,
      filter: (_event, player) => player.storage.yizhuang,
      content: [
        ({ player }) => {
          player.unmarkSkill('yizhuang')
          player.removeAdditionalSkill('yizhuang')
          delete player.storage.yizhuang
          player.checkMarks()
        },
      ],
    },
  },
  texts: {
    yxs_huamulan: '花木兰',
    yizhuang: '易装',
    yizhuang_info: '准备阶段，你可以弃置一张牌，获得一名其他男性角色的技能（特殊技能除外），直到你受到伤害或再次易装。',
    yizhuang2: '易装',
  },
}
