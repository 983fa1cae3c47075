export const yxs_yangyuhuan: Character = {
  entry: ['female', 'wu', 3, ['fengyan', 'nichang']],
  intro:
    '号太真，唐玄宗的贵妃，四大美女之一，有“羞花”之誉。她姿质丰艳，通晓音律，尤其擅长霓裳羽衣舞，一门因她而显贵。安史之乱中随驾西逃，禁军在马嵬驿哗变，她被赐死，白居易为此写下《长恨歌》。',
  skills: {
    fengyan: {
      trigger: { global: 'judgeAfter' },
      frequent: true,
      filter: ({ player: judged, result }, player) =>
        judged !== player &&
        judged.sex === 'male' &&
        result?.card &&
        get.position(result.card as Card) === 'd' &&
        get.color(result.card) === 'red',
      content: [({ player, trigger }) => player.gain(trigger.result!.card, 'gain2')],
    },
    nichang: {
      trigger: { player: 'phaseDrawBefore' },
      check: (_event, player) => player.skipList.includes('phaseUse') || lib.skill.nichang.$countMissingSuits(player) >= 2,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.addSkill('nichang2')
        },
      ],
      $countMissingSuits: (player: Player) => lib.suit.filter((suit) => !player.hasCard({ suit })).length,
    },
    nichang2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [
        ({ player }) => {
          if (player.countCards('h')) player.showHandcards()
          player.removeSkill('nichang2')
        },
        ({ player }) => {
          const missing = lib.skill.nichang.$countMissingSuits(player)
          if (missing) player.draw(missing)
        },
      ],
    },
  },
  texts: {
    yxs_yangyuhuan: '杨玉环',
    fengyan: '丰艳',
    fengyan_info: '当其他男性角色的红色判定牌进入弃牌堆后，你可以获得之。',
    nichang: '霓裳',
    nichang_info: '你可以跳过摸牌阶段，若如此做，结束阶段你展示手牌，其中每缺少一种花色便摸一张牌。',
    nichang2: '霓裳',
  },
}
