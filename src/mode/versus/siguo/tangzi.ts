export const tangzi: Character = {
  // When the mode is loaded, the kingdom is randomly set to `wei` or `wu`.
  entry: ['male', 'wei', 4, ['xingzhao'], []],
  intro:
    '魏国利城人。黄初年间被叛军推为首领，兵败后渡海投吴，官至前将军。后随军援救寿春的诸葛诞，城破被俘，又做了魏国的安远将军，奉命督造海船。',
  skills: {
    xingzhao: {
      inherit: 'xunxun',
      audio: 2,
      filter: (_event, { side }) => get.treasures(side) > 0,
      // The skill's own description only names `xunxun`, so show the description of that skill.
      prompt2: () => lib.translate.xunxun_info,
      mark: true,
      marktext: '棹',
      intro: {
        content: (_stored: unknown, { side }: Player) =>
          ['具有技能“恂恂”', '当你或队友使用装备牌时，其摸一张牌', '你和队友跳过判定阶段'].slice(0, get.treasures(side)).join('；') ||
          '无技能',
      },
      global: ['xingzhao2', 'xingzhao3'],
      $helps: ({ side }: Player, treasures: number) =>
        get.treasures(side) >= treasures && game.hasPlayer((seat) => seat.side === side && seat.hasSkill('xingzhao')),
    },
    xingzhao2: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }, player) => get.type(card) === 'equip' && lib.skill.xingzhao.$helps(player, 2),
      content: [({ player }) => player.draw()],
    },
    xingzhao3: {
      trigger: { player: 'phaseJudgeBefore' },
      forced: true,
      filter: (_event, player) => lib.skill.xingzhao.$helps(player, 3),
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          game.log(player, '跳过了判定阶段')
        },
      ],
    },
  },
  texts: {
    tangzi: '唐咨',
    xingzhao: '兴棹',
    xingzhao_info:
      '锁定技，若你和队友持有的龙船至宝数合计为：1个以上，你具有技能“恂恂”；2个以上，当你或队友使用装备牌时，其摸一张牌；3个以上，你和队友跳过判定阶段',
    xingzhao2: '兴棹',
    xingzhao3: '兴棹',
  },
}
