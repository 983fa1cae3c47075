export const wuxian: Character = {
  entry: ['female', 'shu', 3, ['fumian', 'daiyan']],
  skills: {
    fumian: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) => {
          const last = player.storage.fumian_choice
          const options = [
            last === 'red' ? '摸牌阶段多摸两张牌' : '摸牌阶段多摸一张牌',
            last === 'draw' ? '使用红色牌可以多选择两个目标（限一次）' : '使用红色牌可以多选择一个目标（限一次）',
          ]
          const draws = last === 'red' || player.hp === 1 || player.countCards('h') < (last ? 2 : player.hp)
          player
            .chooseControlList(get.prompt('fumian'), options)
            .set('choice', draws ? 0 : 1)
            .orEnd()
        },
        ({ player, result }) => {
          const { storage } = player
          const choice = result.index === 0 ? 'draw' : 'red'
          const isRaised = storage.fumian_choice && storage.fumian_choice !== choice
          if (isRaised) delete storage.fumian_choice
          else storage.fumian_choice = choice
          const skill = 'fumian_' + choice
          storage[skill] = isRaised ? 2 : 1
          player.syncStorage(skill)
          player.logSkill('fumian')
          player.addTempSkill(skill)
        },
      ],
      subSkill: {
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          silent: true,
          onremove: true,
          content: [({ player, trigger }) => void (trigger.num += player.storage.fumian_draw)],
        },
        red: {
          trigger: { player: 'useCard' },
          direct: true,
          onremove: true,
          mark: true,
          intro: { content: '你使用红色牌可以多选择#个目标（限一次）' },
          filter: (event, player) => {
            const { allowMultiple, multitarget } = lib.card[event.card.name]
            if (get.color(event.card) !== 'red' || player.hasSkill('fumian_red2') || allowMultiple === false || multitarget) return false
            return !event.finished && event.targets.length > 0 && event.otherTargets('inRange').length > 0
          },
          content: [
            ({ player, trigger }) => {
              const most: number = player.storage.fumian_red
              player
                .askTarget({
                  among: trigger.otherTargets('inRange'),
                  count: [1, most],
                  skill: 'fumian',
                  prompt2: `额外指定${most === 2 ? '至多两' : '一'}名${get.translation(trigger.card)}的目标`,
                  ai: (target, player) => get.effect(target, _status.event.$card, player, player),
                })
                .set('$card', trigger.card)
                .set('autodelay', true)
            },
            ({ player, trigger, targets }) => {
              trigger.addTargets(targets)
              player.addTempSkill('fumian_red2')
            },
          ],
        },
        red2: {},
      },
      ai: { threaten: 1.3 },
    },
    daiyan: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ event, player }) => {
          event.$last = player.storage.daiyan
          delete player.storage.daiyan
          player
            .askTarget({
              filter: lib.filter.notMe,
              ai: (target, player) => {
                const { $last, $exhausted } = _status.event
                const attitude = get.attitude(player, target)
                if (attitude > 0) return $exhausted || target === $last ? 0 : (2 * attitude) / Math.sqrt(1 + target.hp)
                return $exhausted ? -attitude * (target === $last ? 3 : 1) : 0
              },
            })
            .set('$last', event.$last)
            .set('$exhausted', _status.daiyan_notao === game.shuffleNumber)
        },
        ({ event, player, target }) => {
          const card = get.cardPile2((each) => get.suit(each) === 'heart' && get.type(each) === 'basic')
          if (card) target.gain(card, 'gain2')
          else _status.daiyan_notao = game.shuffleNumber
          if (target === event.$last) target.loseHp()
          player.storage.daiyan = target
        },
      ],
      ai: { threaten: 1.5, expose: 0.2 },
    },
  },
  texts: {
    wuxian: '吴苋',
    fumian: '福绵',
    fumian_info:
      '准备阶段，你可以选择一项：1.摸牌阶段多摸一张牌；2.本回合限一次，使用红色牌可以多选择一个目标。若你与上一次选择的不同，该项的数值+1，然后此技能复原。',
    daiyan: '怠宴',
    daiyan_info: '结束阶段，你可以令一名其他角色从牌堆中获得一张红桃基本牌；若你上回合也选择了该角色，其失去1点体力。',
  },
}

declare global {
  interface Status {
    /** The `game.shuffleNumber` at which the pile had no basic heart card left. Until the next shuffle, the AI expects none. */
    daiyan_notao?: number
  }
}
