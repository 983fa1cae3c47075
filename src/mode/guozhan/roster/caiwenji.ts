export const gz_caiwenji: Character = {
  entry: ['female', 'qun', 3, ['beige', 'gzduanchang']],
  skills: {
    gzduanchang: {
      trigger: { player: 'dieBegin' },
      // A skill that is not silent would reveal the dying owner, who would get a reward.
      silent: true,
      popup: '断肠',
      filter: ({ source }, player) => source?.isIn() && source !== player && (source.hasMainCharacter!() || source.hasViceCharacter!()),
      video: ({ node }, place: number) => node[place ? 'avatar2' : 'avatar'].classList.add('disabled'),
      content: [
        ({ event, player, trigger: { source } }) => {
          if (!source.hasViceCharacter!()) event.$place = 0
          else if (!source.hasMainCharacter!()) event.$place = 1
          else
            player.chooseControl('主将', '副将', [0, 1].randomGet()).set('prompt', `令${get.translation(source)}失去一张武将牌的所有技能`)
        },
        ({ event, player, trigger: { source }, result }) => {
          const place: number = event.$place ?? result.index
          source.showCharacter!(place)
          game.broadcastAll((seat: Player, place: number) => lib.skill.gzduanchang.video!(seat, place), source, place)
          game.addVideo('skill', source, ['gzduanchang', place])
          game.log(source, place ? '失去了副将技能' : '失去了主将技能')
          source.disableSkill(
            'gzduanchang_disable',
            source.skillsAt(place).flatMap((skill) => [skill, lib.skill[skill].derivation ?? []].flat()),
          )
          source.syncSkills()
          player.line(source, 'green')
        },
      ],
      ai: {
        threaten: (_player, target) => (target.hp === 1 ? 0.2 : 1.5),
        effect: {
          target: (card, _player, target) => {
            if (target.hp <= 1 && get.tag(card, 'damage') && target.hasFriend()) return [1, 0, 0, -2]
          },
        },
      },
    },
  },
  texts: {
    gz_caiwenji: '蔡文姬',
    gzduanchang: '断肠',
    gzduanchang_info: '锁定技，当你死亡时，你令杀死你的角色失去一张武将牌的所有技能。',
  },
}
