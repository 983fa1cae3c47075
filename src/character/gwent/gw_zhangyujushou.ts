export const gw_zhangyujushou: Character = {
  entry: ['male', 'wu', 4, ['gwjushi']],
  skills: {
    gwjushi: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !player.hasSkill('gwjushi2'),
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target) <= 1 && target.countCards('he') > 0,
      content: [
        ({ player, target }) => {
          const card = target.getCards('he').randomGet()
          if (!card) return
          Object.assign(player.storage, { gwjushi3: target, gwjushi4: get.position(card) })
          target.$give(card, player)
          player.stash('gwjushi2', card)
          player.addSkill('gwjushi2')
        },
      ],
      ai: { order: 8, result: { target: -1 } },
    },
    gwjushi2: {
      mark: 'card',
      intro: { nocount: true, content: '受到伤害时，令此牌回归原位；准备阶段，你获得此牌' },
      onremove: ['gwjushi2', 'gwjushi3', 'gwjushi4'],
      trigger: { player: ['phaseBegin', 'damageEnd'] },
      forced: true,
      content: [
        ({ player, trigger }) => {
          const { gwjushi3: victim, gwjushi4: zone } = player.storage
          const [card] = player.unstash('gwjushi2')
          player.removeSkill('gwjushi2')
          if (!card) return
          if (trigger.name !== 'damage') player.gain(card, 'gain2')
          else if (!victim.isIn()) card.discard()
          else if (zone === 'e' && get.type(card) === 'equip') {
            player.$give(card, victim)
            victim.equip(card)
            game.delay()
          } else player.give(card, victim)
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    gw_zhangyujushou: '章鱼巨兽',
    gwjushi: '巨噬',
    gwjushi2: '巨噬',
    gwjushi_info:
      '出牌阶段限一次，你可以将距离1以内的一名其他角色的一张随机牌置于你的武将牌上。当你受到伤害后，此牌回归原位；准备阶段，你获得此牌。',
  },
}
