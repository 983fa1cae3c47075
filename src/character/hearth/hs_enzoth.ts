export const hs_enzoth: Character = {
  entry: ['male', 'qun', 4, ['mengye']],
  skills: {
    mengye: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, _player, target) => target.countCards('h') > 0,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (target.hasSkillTag('nodu')) return 1.5 * attitude
              return target.hasCard(({ name }) => name !== 'du') ? -attitude : -attitude / 5
            },
          }),
        ({ target }) => {
          const card = target.getCards('h', ({ name }) => name !== 'du').randomGet()
          if (card) target.transformCard(card, 'du')
          target.changeHujia()
          game.log(target, '将一张手牌转化为', { name: 'du' })
        },
      ],
      ai: { threaten: 1.5 },
    },
    mengye_old: {
      trigger: { player: 'phaseAfter' },
      priority: -50,
      direct: true,
      /** The loyalist who stands in for a lord that is still hidden. */
      $regent: () => get.mode() === 'identity' && _status.mode === 'zhong' && (game as Game & { zhong?: Player }).zhong,
      filter: (_event, player) => !player.isTurnedOver() && !_status.noswap && player !== lib.skill.mengye_old.$regent(),
      content: [
        ({ player }) => {
          const regent = lib.skill.mengye_old.$regent()
          player.askTarget({
            skill: 'mengye',
            among: regent ? [regent] : game.filterPlayer((seat) => seat !== player && seat.identity !== 'zhu' && !get.is.jun(seat)),
            ai: (target, player) => {
              const enmity = -get.attitude(player, target)
              const surplus = target.needsToDiscard() ? 3 : target.needsToDiscard(1) ? 1 : 0
              if (enmity <= 0 || (!surplus && target.countCards('h') <= 3)) return 0
              return enmity + surplus + target.countCards('h') + get.threaten(target)
            },
          })
        },
        ({ player, target }) => {
          Object.assign(target.storage, { mengye2: player, mengye4: target.ai.shown })
          target.addSkill('mengye2')
          player.turnOver()
          game.delay()
        },
        ({ player, target }) => {
          target.storage.mengye3 = player === game.me
          if (player === game.me) game.swapPlayerAuto(target)
          else {
            target.addSkill('mad')
            target.unmarkSkill('mad')
          }
          player.out('mengye')
          target.insertPhase()
        },
      ],
      ai: { threaten: 2 },
    },
    mengye2: {
      temp: true,
      vanish: true,
      mark: 'character',
      intro: { content: '由$控制本回合行动' },
      init: (player) => {
        player.ai.modAttitudeFrom = (from, to) => (to === from ? 0 : get.attitude(from.storage.mengye2, to))
        player.ai.modAttitudeTo = (from, to, attitude) => (from === to ? attitude : 0)
      },
      onremove: (player) => {
        delete player.ai.modAttitudeFrom
        delete player.ai.modAttitudeTo
        for (const key of ['mengye2', 'mengye3', 'mengye4']) delete player.storage[key]
      },
      trigger: { player: ['phaseAfter', 'dieBegin'] },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          const { mengye2: controller, mengye3: wasPerson, mengye4: shown } = player.storage
          controller.in('mengye')
          if (player === game.me && wasPerson) game.swapPlayerAuto(controller)
          if (typeof player.ai.shown === 'number') player.ai.shown = shown
          player.removeSkill(['mad', 'mengye2'])
        },
      ],
    },
    mengye3: {},
  },
  texts: {
    hs_enzoth: '恩佐斯',
    mengye: '梦魇',
    mengye_info: '结束阶段，你可以令一名有手牌的角色将一张随机手牌转化为【毒】，然后其获得1点护甲。',
    mengye_old: '梦魇',
    mengye_old_info: '回合结束后，你可以翻面并选择一名其他非主公角色，其进行一个由你控制的额外回合；在此期间你被移出游戏。',
    mengye2: '梦魇',
  },
}
