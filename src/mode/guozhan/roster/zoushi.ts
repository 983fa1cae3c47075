export const gz_zoushi: Character = {
  entry: ['female', 'qun', 3, ['huoshui', 'qingcheng']],
  skills: {
    huoshui: {
      unique: true,
      forceunique: true,
      enable: 'phaseUse',
      filter: (_event, player) => player.isUnseen(player.name1 === 'gz_zoushi' ? 0 : 1),
      content: [({ player }) => player.showCharacter!(player.name1 === 'gz_zoushi' ? 0 : 1)],
      global: 'huoshui_mingzhi',
    },
    huoshui_mingzhi: {
      ai: { nomingzhi: true, skillTagFilter: (player) => _status.currentPhase !== player && !!_status.currentPhase?.hasSkill('huoshui') },
    },
    qingcheng: {
      enable: 'phaseUse',
      filter: (_event, player) =>
        player.countCards('he', { type: 'equip' }) > 0 && game.hasPlayer((seat) => seat !== player && !seat.isUnseen(2)),
      position: 'he',
      filterCard: { type: 'equip' },
      filterTarget: (_card, player, target) => target !== player && !target.isUnseen(2),
      check: (card) => 6 - get.value(card),
      content: [
        ({ event, player, target }) => {
          if (get.is.jun(target)) return void (event.$place = 1)
          const zhoutaiPlace = [target.name1, target.name2].indexOf('gz_zhoutai')
          const likesDamage = target.skillsAt(1).some((skill) => lib.skill[skill].ai?.maixie)
          player
            .chooseControl('主将', '副将', zhoutaiPlace < 0 ? Number(likesDamage) : zhoutaiPlace)
            .set('prompt', `暗置${get.translation(target)}的一张武将牌`)
        },
        ({ event, target, result }) => {
          target.hideCharacter(event.$place ?? result.index)
          target.addTempSkill('qingcheng_ai')
        },
      ],
      ai: {
        order: 8,
        result: {
          target: (player, target) => {
            if (target.hp <= 0) return -5
            if (player.countSkill('qingcheng') || !target.hasSkillTag('maixie') || get.attitude(player, target) >= 0) return 0
            if (!player.hasCard((card) => get.tag(card, 'damage') && player.canUse(card, target, true, true), 'h')) return 0
            return target.maxHp > 3 ? -0.5 : -1
          },
        },
      },
    },
    qingcheng_ai: { ai: { effect: { target: (card) => (get.tag(card, 'damage') ? 2 : undefined) } } },
  },
  texts: {
    gz_zoushi: '邹氏',
    huoshui: '祸水',
    huoshui_info: '出牌阶段，你可以明置此武将牌；你的回合内，其他角色不能通过发动技能来明置武将牌。',
    qingcheng: '倾城',
    qingcheng_info: '出牌阶段，你可以弃置一张装备牌并选择一名两张武将牌均明置的其他角色，暗置其一张武将牌。',
  },
}
