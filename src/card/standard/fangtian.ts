const info = '当你使用的【杀】是你最后的手牌时，此【杀】可以额外指定至多两名角色为目标。'

export const fangtian: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -3 },
    skills: ['fangtian_skill', 'fangtian_guozhan'],
    ai: { basic: { equipValue: 2.5 } },
  },
  skills: {
    fangtian_skill: {
      mod: {
        selectTarget: (card: CardLike, player: Player, range: [number, number]) => {
          if (card.name !== 'sha' || range[1] === -1 || get.mode() === 'guozhan') return
          if (player.getCards('h').every((held) => ui.selected.cards.includes(held))) range[1] += 2
        },
      },
    },
    /** In kingdom war, an attack can target one seat of each kingdom. If a target dodges, the remaining targets are not affected. */
    fangtian_guozhan: {
      mod: {
        selectTarget: (card: CardLike, _player: Player, range: [number, number]) => {
          if (card.name === 'sha' && range[1] !== -1 && get.mode() === 'guozhan') range[1] = Infinity
        },
        playerEnabled: (card: CardLike, _player: Player, target: Player) => {
          if (card.name !== 'sha' || get.mode() !== 'guozhan' || ['unknown', 'ye'].includes(target.identity)) return
          if (ui.selected.targets.some((seat) => seat !== target && seat.identity === target.identity)) return false
        },
      },
      trigger: { player: 'useCard' },
      silent: true,
      filter: (event) => get.mode() === 'guozhan' && event.card.name === 'sha' && event.targets.length > 1,
      content: [({ player }) => player.addTempSkill('fangtian_guozhan_trigger')],
    },
    fangtian_guozhan_trigger: {
      trigger: { player: 'shaMiss' },
      silent: true,
      onremove: true,
      content: [({ trigger }) => trigger.getParent().excluded!.addArray(trigger.targets)],
    },
  },
  texts: {
    fangtian: '方天画戟',
    fangtian_info: info,
    fangtian_info_guozhan:
      '你使用【杀】可以指定任意名势力各不相同的角色为目标（未确定势力的角色和野心家不受此限制）；当此【杀】被【闪】抵消后，此【杀】对其余目标无效。',
    fangtian_skill: '方天画戟',
    fangtian_skill_info: info,
  },
}
