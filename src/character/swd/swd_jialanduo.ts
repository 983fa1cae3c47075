/** Adds `$change` to the damage of one event, then removes the skill. */
const changeDamageOnce: Skill = {
  forced: true,
  content: [
    ({ event, player, trigger }) => {
      trigger.num += lib.skill[event.name].$change
      player.removeSkill(event.name)
    },
  ],
}
const atDrawPhase: Skill = { trigger: { player: 'phaseDrawBegin' }, forced: true, popup: false }

export const swd_jialanduo: Character = {
  entry: ['male', 'qun', 4, ['xianyin', 'mailun']],
  pairs: ['swd_zhuoshanzhu'],
  intro: '自天竺云游而来的修行者，深谙脉轮之术。他言语平和，善解人心中的郁结，是同伴们可以倚靠的长者。',
  skills: {
    xianyin: {
      enable: 'phaseUse',
      $findJudged: (player: Player): Player[] => game.filterPlayer((seat) => seat !== player && seat.countCards('j')).sortBySeat(player),
      filter: (_event, player) => lib.skill.xianyin.$findJudged(player).length > 0,
      content: [
        ({ player }) =>
          player.oneByOne(lib.skill.xianyin.$findJudged(player), [
            ({ player, target }) => {
              target.discard(target.getCards('j'))
              player.line(target, 'green')
            },
            ({ event, player, target }) =>
              target.countCards('h')
                ? target.chooseCard(true, `选择一张手牌交给${get.translation(player)}`).set('ai', (card) => -get.value(card))
                : event.finish(),
            ({ player, target, result }) => {
              if (result.cards?.length) target.give(result.cards, player)
            },
          ]),
      ],
      ai: {
        order: 9,
        result: {
          player: (player) =>
            lib.skill.xianyin
              .$findJudged(player)
              .reduce(
                (sum: number, seat: Player) => sum + (get.attitude(player, seat) >= 0 && get.attitude(seat, player) >= 0 ? 1 : -1),
                0,
              ),
        },
      },
    },
    mailun: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      unique: true,
      $effects: [
        '减少一点体力并增加一点体力上限',
        '增加一点体力并减少一点体力上限',
        '令你即将造成和即将受到的首次伤害-1',
        '令你即将造成和即将受到的首次伤害+1',
        '少摸一张牌并令手牌上限+1',
        '多摸一张牌并令手牌上限-1',
        '进攻距离+1，防御距离-1',
        '进攻距离-1，防御距离+1',
      ],
      /** The skills for the effects 3 to 8. Each id contains the number of its effect. */
      $effectSkills: ['mailun31', 'mailun32', 'mailun41', 'mailun42', 'mailun5', 'mailun6', 'mailun7', 'mailun8'],
      /** Returns the number of the effect that the AI chooses, or 0 for none. */
      $chooseEffect: (player: Player): number => {
        const { hp, maxHp } = player
        const hand = player.countCards('h')
        if (hp <= 1) return maxHp > 3 ? 2 : 3
        if (hp === 2) return maxHp > 4 ? 2 : hand ? 3 : 6
        return hand < hp ? 6 : hand > hp + 1 ? 5 : 0
      },
      intro: { nocount: true, content: (effect: number) => lib.skill.mailun.$effects[effect - 1] ?? '无' },
      content: [
        ({ event, player }) => {
          const { $effects, $effectSkills, $chooseEffect } = lib.skill.mailun
          player.removeSkill($effectSkills.filter((id: string) => player.hasSkill(id)))
          const offered = (event.$offered = [1, 2, 3, 4, 5, 6, 7, 8].slice(player.maxHp === 6 ? 1 : 0))
          player.chooseBlock(
            offered.map((effect) => [get.cnNumber(effect, true), $effects[effect - 1]]),
            { prompt: '脉轮：选择一个效果', optional: true, choice: offered.indexOf($chooseEffect(player)) },
          )
        },
        ({ event, player, result }) => {
          const effect: number = (player.storage.mailun = event.$offered[result.index] ?? 0)
          player.syncStorage('mailun')
          if (!effect) return player.unmarkSkill('mailun')
          player.logSkill('mailun')
          player.markSkill('mailun')
          if (effect === 1) {
            player.loseHp()
            player.gainMaxHp()
          } else if (effect === 2) {
            player.recover()
            player.loseMaxHp()
          } else player.addSkill(lib.skill.mailun.$effectSkills.filter((id: string) => id.startsWith('mailun' + effect)))
        },
      ],
    },
    mailun31: { ...changeDamageOnce, trigger: { source: 'damageBegin' }, $change: -1 },
    mailun32: { ...changeDamageOnce, trigger: { player: 'damageBegin' }, $change: -1 },
    mailun41: { ...changeDamageOnce, trigger: { source: 'damageBegin' }, $change: 1 },
    mailun42: { ...changeDamageOnce, trigger: { player: 'damageBegin' }, $change: 1 },
    mailun5: { ...atDrawPhase, content: [({ trigger }) => void trigger.num--], mod: { maxHandcard: (_player, limit) => limit + 1 } },
    mailun6: { ...atDrawPhase, content: [({ trigger }) => void trigger.num++], mod: { maxHandcard: (_player, limit) => limit - 1 } },
    mailun7: { mod: { globalFrom: (_from, _to, distance) => distance - 1, globalTo: (_from, _to, distance) => distance - 1 } },
    mailun8: { mod: { globalFrom: (_from, _to, distance) => distance + 1, globalTo: (_from, _to, distance) => distance + 1 } },
  },
  texts: {
    swd_jialanduo: '迦兰多',
    xianyin: '散结',
    xianyin_info: '出牌阶段，你可以令所有判定区里有牌的其他角色弃置判定区里的牌，然后各交给你一张手牌。',
    mailun: '脉轮',
    mailun_info: '准备阶段，你可以从八种有得有失的脉轮效果中选择一种，持续到你的下回合开始。',
    mailun31: '脉轮',
    mailun32: '脉轮',
    mailun41: '脉轮',
    mailun42: '脉轮',
  },
}
