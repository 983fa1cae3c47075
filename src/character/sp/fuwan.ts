export const fuwan: Character = {
  entry: ['male', 'qun', 4, ['moukui']],
  pairs: ['fuhuanghou'],
  intro:
    '琅邪东武人，汉献帝伏皇后之父，娶桓帝之女阳安公主，官至辅国将军。伏皇后曾写密信请他图谋曹操，他始终未敢发动；死后事泄，伏氏一族被诛。',
  skills: {
    moukui: {
      audio: 2,
      trigger: { player: 'shaBegin' },
      direct: true,
      content: [
        ({ player, trigger: { target } }) => {
          const hasCards = target.countCards('he') > 0
          const controls = hasCards ? ['draw_card', 'discard_card', 'cancel2'] : ['draw_card', 'cancel2']
          player.chooseControl(controls, Number(hasCards && get.attitude(player, target) < 0)).set('prompt', get.prompt('moukui'))
        },
        ({ player, trigger, result: { control } }) => {
          if (control === 'cancel2') return
          player.logSkill('moukui', control === 'discard_card' ? trigger.target : undefined)
          if (control === 'draw_card') player.draw()
          else player.discardPlayerCard(trigger.target, 'he', true)
          trigger.$moukui = true
          player.addTempSkill('moukui2')
        },
      ],
      ai: { expose: 0.1 },
    },
    moukui2: {
      audio: false,
      trigger: { player: 'shaMiss' },
      forced: true,
      filter: (event, player) => event.$moukui && player.countCards('he') > 0,
      content: [({ player, trigger }) => trigger.target.discardPlayerCard(player, 'he', true)],
    },
  },
  texts: {
    fuwan: '伏完',
    moukui: '谋溃',
    moukui_info: '当你使用【杀】指定一名角色为目标后，你可以摸一张牌或弃置其一张牌；若如此做，此【杀】被【闪】抵消时，其弃置你的一张牌。',
    moukui2: '谋溃',
  },
}
