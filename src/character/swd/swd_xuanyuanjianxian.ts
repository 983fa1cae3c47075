export const swd_xuanyuanjianxian: Character = {
  entry: ['male', 'qun', 4, ['pozhou', 'huajian', 'xuanyuan']],
  pairs: ['swd_xuanyuanjiantong'],
  intro: '轩辕剑历经千年凝成的剑灵，化作白发仙人守望神州。他能破除诸般邪咒，只肯把剑托付给心怀苍生的人。',
  skills: {
    pozhou: {
      trigger: { player: 'damageEnd' },
      forced: true,
      unique: true,
      group: 'pozhou2',
      intro: { content: 'mark' },
      init: (player) => void (player.storage.pozhou = 0),
      content: [({ player, trigger }) => player.changeMarks('pozhou', trigger.num)],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1.5]
            if (player.hp >= 4) return [1, 1.5]
            if (target.hp === 3) return [1, 1]
            if (target.hp === 2) return [1, 0.5]
          },
        },
      },
    },
    pozhou2: {
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.pozhou > 0,
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('fengyin'),
      selectTarget: () => [1, _status.event.player.storage.pozhou],
      prompt: '出牌阶段，你可以指定任意名其他角色并弃置等量的破咒标记，令目标的非锁定技失效直到其下一回合结束',
      content: [
        ({ player, target }) => {
          player.changeMarks('pozhou', -1)
          target.addTempSkill('fengyin', { player: 'phaseAfter' })
        },
      ],
      ai: {
        order: 11,
        result: {
          target: (_player, target) => {
            if (target.getSkills().every((skill) => get.is.locked(skill))) return 0
            return target.hasSkillTag('maixie') ? -2 : -get.threaten(target)
          },
        },
      },
    },
    huajian: {
      trigger: { player: 'phaseUseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player
            .chooseCardTarget({
              prompt: get.prompt('huajian'),
              position: 'he',
              filterCard: true,
              filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'sha' }, player, target),
              ai1: (card) => get.unuseful(card) + 9,
              ai2: (target) => get.effect(target, { name: 'sha' }, _status.event.player),
            })
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('huajian')
          player.useCard({ name: 'sha' }, result.cards, result.targets, false)
        },
      ],
      ai: { expose: 0.2 },
    },
    xuanyuan: {
      trigger: { player: 'phaseBegin' },
      unique: true,
      forceunique: true,
      global: 'xuanyuan_ai',
      $findSword: (player: Player): Card | undefined =>
        (Array.from(ui.discardPile.children) as unknown as Card[]).findLast(({ name }) => name === 'xuanyuanjian') ??
        game.filterPlayer((seat) => seat !== player).flatMap((seat) => seat.getCards('e', 'xuanyuanjian'))[0],
      filter: (_event, player) => lib.skill.xuanyuan.$findSword(player),
      content: [
        ({ player }) => {
          const sword: Card | undefined = lib.skill.xuanyuan.$findSword(player)
          if (!sword) return
          if (get.position(sword) !== 'e') return player.gain(sword, 'gain2')
          const holder = get.owner(sword)!
          player.line(holder, 'green')
          player.gain(sword, holder, 'give')
        },
      ],
    },
    xuanyuan_ai: {
      ai: {
        effect: {
          player: ({ name }, player) => {
            if (name !== 'xuanyuanjian' || player.hasSkill('xuanyuan')) return
            if (game.hasPlayer((seat) => seat.hasSkill('xuanyuan') && get.attitude(player, seat) <= 0)) return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    swd_xuanyuanjianxian: '轩辕剑仙',
    pozhou: '破咒',
    pozhou_info:
      '每当你受到1点伤害，你获得一枚破咒标记。出牌阶段，你可以指定任意名其他角色并弃置等量的标记，令其非锁定技失效直到其下一回合结束。',
    pozhou_bg: '破',
    pozhou2: '破咒',
    huajian: '化剑',
    huajian_info: '出牌阶段结束时，你可以将一张牌当无距离限制的【杀】使用。',
    xuanyuan: '轩辕',
    xuanyuan_info: '你装备【轩辕剑】不受体力值的限制，也不因其失去体力；准备阶段，若【轩辕剑】在弃牌堆或其他角色的装备区里，你可以获得之。',
  },
}
