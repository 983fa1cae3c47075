export const wanglang: Character = {
  entry: ['male', 'wei', 3, ['gushe', 'jici']],
  intro:
    '字景兴，东海郯人，博通经籍。曾任会稽太守，为孙策所败，后归曹操，官至司徒。演义中他以七十六岁高龄于两军阵前劝降诸葛亮，反遭痛斥，坠马而死。',
  skills: {
    gushe: {
      enable: 'phaseUse',
      usable: 1,
      init: (player) => void (player.storage.gushe = 0),
      intro: { name: '饶舌', content: 'mark' },
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      selectTarget: [1, 3],
      multitarget: true,
      multiline: true,
      content: [({ player, targets }) => void (player.chooseToCompare(targets).callback = lib.skill.gushe.$afterEach)],
      /** The taunts after a lost comparison, by the number of marks that 王朗 already has. He dies after the last taunt. */
      $taunts: ['粗鄙之语', '天地不容', '谄谀之臣', '皓首匹夫，苍髯老贼', '二臣贼子', '断脊之犬', '我从未见过有如此厚顔无耻之人！'],
      $afterEach: [
        ({ event, player, target }) => {
          if (event.num1 > event.num2)
            return target
              .chooseToDiscard('he', `弃置一张牌，或令${get.translation(player)}摸一张牌`)
              .set('$resists', get.attitude(target, player) < 0)
              .set('ai', (card) => (_status.event.$resists ? 6 - get.value(card) : 0))
          const { $taunts } = lib.skill.gushe
          target.chat($taunts[player.storage.gushe] ?? $taunts.at(-1))
          game.delay()
        },
        ({ event, player, result }) => {
          if (event.num1 > event.num2) return result.bool || player.draw()
          player.changeMarks('gushe')
          if (player.storage.gushe >= lib.skill.gushe.$taunts.length) player.die()
        },
      ] satisfies Steps,
      ai: {
        order: 7,
        result: {
          target: (player) => {
            const foes = game.countPlayer((seat) => seat !== player && seat.countCards('h') > 0 && get.attitude(player, seat) < 0)
            const atWorst = player.storage.gushe + Math.min(3, foes)
            const lowest = atWorst <= 6 ? 6 : Math.min(13, atWorst + 4)
            return player.getCards('h').some((card) => get.value(card) <= 6 && get.number(card) >= lowest) ? -1 : 0
          },
        },
      },
    },
    jici: {
      trigger: { player: 'compare' },
      filter: (event, player) => event.getParent().name === 'gushe' && !event.iwhile && event.num1 <= player.storage.gushe,
      content: [
        ({ player, trigger }) => {
          if (trigger.num1 < player.storage.gushe) trigger.num1 += player.storage.gushe
          else player.refundSkill('gushe')
        },
      ],
    },
  },
  texts: {
    wanglang: '王朗',
    gushe: '鼓舌',
    gushe_bg: '舌',
    gushe_info:
      '出牌阶段限一次，你可以用一张手牌与至多三名角色同时拼点，依次结算：若你赢，对方须弃置一张牌，否则你摸一张牌；若你没赢，你获得一个“饶舌”标记。当你有七个“饶舌”标记时，你死亡。',
    jici: '激词',
    jici_info:
      '当你因【鼓舌】亮出拼点牌后，若其点数小于X，你可以令点数+X；若等于X，你可以令本回合【鼓舌】的发动次数+1（X为“饶舌”标记数）。',
  },
}
