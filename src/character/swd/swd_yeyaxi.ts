export const swd_yeyaxi: Character = {
  entry: ['female', 'shu', 3, ['rexue', 'huopu', 'shenyan']],
  intro: '来自海外夷洲的少女，天真烂漫，汉话说得磕磕绊绊。她被朝云救下后一路相随，娇小的身躯里藏着炽烈的火焰之力。',
  skills: {
    huopu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { suit: 'heart' },
      viewAs: { name: 'liuxinghuoyu' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'heart' }) > 0,
      prompt: '将一张红桃手牌当作流星火羽使用',
      check: (card) => 6 - get.value(card),
      ai: { order: 9, threaten: 1.4 },
    },
    shenyan: {
      trigger: { source: 'damageBegin' },
      limited: true,
      animationColor: 'fire',
      logTarget: 'player',
      $findNear: (hurt: Player, player: Player): Player[] =>
        game.filterPlayer((seat) => seat !== player && seat !== hurt && get.distance(hurt, seat) <= 1).sortBySeat(player),
      filter: ({ nature }, player) => !player.storage.shenyan && nature === 'fire',
      check: ({ player: hurt }, player) => {
        if (get.attitude(player, hurt) >= 0 || player.hasUnknown()) return false
        return (
          lib.skill.shenyan
            .$findNear(hurt, player)
            .reduce((sum: number, seat: Player) => sum + Math.sign(get.damageEffect(seat, player, player, 'fire')), 0) > 0
        )
      },
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.addSkill('shenyan2')
          player.storage.shenyan = true
          player.awakenSkill('shenyan')
          player.storage.shenyan2 = lib.skill.shenyan.$findNear(trigger.player, player)
        },
      ],
    },
    shenyan2: {
      trigger: { global: 'damageAfter' },
      forced: true,
      popup: false,
      onremove: true,
      content: [
        ({ player }) => {
          const seats: Player[] = player.storage.shenyan2
          player.removeSkill('shenyan2')
          player.oneByOne(seats, (seat) => {
            player.line(seat, 'fire')
            seat.damage('fire')
          })
        },
      ],
    },
  },
  texts: {
    swd_yeyaxi: '耶亚希',
    huopu: '火瀑',
    huopu_info: '出牌阶段限一次，你可以将一张红桃牌当【流星火羽】使用。',
    shenyan: '神炎',
    shenyan_info: '限定技，当你即将造成火焰伤害时，你可以令此伤害+1，然后对受伤角色距离1以内的其他角色（你除外）各造成1点火焰伤害。',
    shenyan_bg: '炎',
  },
}
