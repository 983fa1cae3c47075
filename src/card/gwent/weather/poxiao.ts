import { bronzeSpell } from '../tiers.ts'

export const gw_poxiao: CardFile = {
  kind: {
    ...bronzeSpell,
    notarget: true,
    content: [
      ({ event, player }) => {
        const affected = (event.$affected = game.filterPlayer((seat) => seat.countCards('j') || seat.hasSkillTag('weather')))
        event._result = { index: 1 } as Result
        if (!affected.length) return
        player
          .chooseControl(affected.some((seat) => get.attitude(player, seat) > 0) ? 0 : 1)
          .set('choiceList', ['解除任意名角色的天气效果并移除其判定区内的牌', '随机获得一张铜卡法术（破晓除外）并展示之'])
          .set('prompt', '破晓')
      },
      ({ event, player, result }) => {
        if (result.index === 0) {
          const prompt = '解除任意名角色的天气效果并移除其判定区内的牌'
          return player.askTarget({ among: event.$affected, count: [1, Infinity], forced: true, skill: false, prompt })
        }
        event.finish()
        const spells = get.typeCard('spell_bronze', (name) => name !== 'gw_poxiao')
        if (spells.length) player.gainNew(spells.randomGet())
        else player.draw()
      },
      ({ player, targets }) => {
        player.line(targets, 'green')
        for (const seat of targets.sortBySeat(player)) {
          if (seat.countCards('j')) seat.discard(seat.getCards('j'))
          for (const skill of seat.getSkills().filter((skill) => lib.skill[skill]?.ai?.weather)) {
            seat.removeSkill(skill)
            game.log(seat, '解除了', `【${get.translation(skill)}】`, '的效果')
          }
        }
      },
    ],
    ai: { order: 4, value: [5, 1], useful: [4, 1], result: { player: 1 } },
  },
  texts: {
    gw_poxiao: '破晓',
    gw_poxiao_info: '选择一项：解除任意名角色的天气效果并移除其判定区内的牌；或随机获得一张铜卡法术（破晓除外）并展示之。',
  },
}
