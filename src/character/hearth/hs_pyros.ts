export const hs_pyros: Character = {
  entry: ['female', 'shu', 2, ['pyuhuo']],
  skills: {
    pyuhuo: {
      unique: true,
      skillAnimation: true,
      animationColor: 'fire',
      trigger: { player: 'dying' },
      forced: true,
      priority: 10,
      filter: (_event, player) => player.storage.pyuhuo !== 'over',
      content: [
        ({ player }) => {
          player.discard(player.getCards('hej'))
          player.link(false)
          player.turnOver(false)
        },
        ({ player }) => {
          const isLast = !!player.storage.pyuhuo
          player.storage.pyuhuo = isLast ? 'over' : true
          if (isLast) player.awakenSkill('pyuhuo')
          player.hp = player.maxHp = isLast ? 6 : 4
          player.update()
          player.draw(player.hp)
          player.setAvatar('hs_pyros', isLast ? 'hs_pyros2' : 'hs_pyros1')
        },
      ],
      ai: { threaten: (_player, target) => (target.storage.pyuhuo === 'over' ? 1 : 0.6) },
    },
  },
  texts: {
    hs_pyros: '派洛斯',
    pyuhuo: '浴火',
    pyuhuo_info:
      '锁定技，当你首次进入濒死状态时，你弃置区域里的所有牌并复原武将牌，将体力值和体力上限变为4，摸四张牌；第二次时同样如此，但数值均为6。',
  },
}
