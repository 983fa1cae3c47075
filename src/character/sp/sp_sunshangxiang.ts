export const sp_sunshangxiang: Character = {
  entry: ['female', 'shu', 3, ['liangzhu', 'fanxiang']],
  skills: {
    liangzhu: {
      audio: 2,
      trigger: { global: 'recoverAfter' },
      direct: true,
      filter: (event) => event.player === _status.currentPhase,
      content: [
        ({ player, trigger }) => {
          if (trigger.player === player)
            player.chooseControl('摸一张', '摸两张', 'cancel2', 1).set('prompt', get.prompt('liangzhu')).orEnd()
          else
            player.askTarget({
              among: [player, trigger.player],
              ai: (target, player) => (target === player ? 1 : get.attitude(player, target) - 1.5),
            })
        },
        ({ player, target, trigger: { player: healed }, result }) => {
          if (healed === player) player.logSkill('liangzhu', player)
          if (target === player || result.control === '摸一张') return player.draw()
          healed.draw(2)
          ;(healed.storage.liangzhu ??= []).add(player)
        },
      ],
      ai: { expose: 0.1 },
    },
    fanxiang: {
      audio: 2,
      unique: true,
      forceunique: true,
      skillAnimation: true,
      animationColor: 'fire',
      derivation: 'xiaoji',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isDamaged() && seat.storage.liangzhu?.includes(player)),
      content: [
        ({ player }) => {
          player.awakenSkill('fanxiang')
          player.gainMaxHp()
          player.recover()
          player.removeSkill('liangzhu')
          player.addSkill('xiaoji')
        },
      ],
    },
  },
  texts: {
    sp_sunshangxiang: '孙尚香',
    liangzhu: '良助',
    liangzhu_info: '当一名角色于其回合内回复体力后，你可以选择一项：摸一张牌；或令其摸两张牌。',
    fanxiang: '返乡',
    fanxiang_info:
      '觉醒技，准备阶段，若有因你的“良助”摸过两张牌的角色已受伤，你加1点体力上限并回复1点体力，失去技能【良助】，获得技能【枭姬】。',
  },
}
