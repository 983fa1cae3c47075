/** Soldiers who let a seat of their own group draw a card. */
const skill: Record<string, Skill> = {
  weibing: {
    $group: 'wei',
    trigger: { player: ['phaseJudgeBefore', 'phaseEnd'] },
    direct: true,
    filter: (_phase, player, name) => name === 'phaseEnd' || player.countCards('j'),
    content: [
      ({ event, player }) => {
        const { $group: group } = lib.skill[event.name]
        const members = game.filterPlayer((seat) => seat.group === group)
        if (!members.length) return event.finish()
        const prompt = `${get.translation(event.name)}：令一名${get.translation(group)}势力角色摸一张牌`
        player.askTarget({ among: members, prompt, ai: (target, player) => get.attitude(player, target) })
      },
      ({ target }) => target.draw(),
    ],
  },
  shubing: { inherit: 'weibing', $group: 'shu' },
  wubing: { inherit: 'weibing', $group: 'wu' },
  qunbing: { inherit: 'weibing', $group: 'qun' },
}

const createTexts = (id: string, group: string): Record<string, string> => ({
  [id]: group + '兵',
  [id + '_info']: `判定阶段开始前（若你的判定区里有牌）和回合结束时，你可以令一名${group}势力角色摸一张牌。`,
})

export default {
  skill,
  translate: {
    ...createTexts('weibing', '魏'),
    ...createTexts('shubing', '蜀'),
    ...createTexts('wubing', '吴'),
    ...createTexts('qunbing', '群'),
  },
}
