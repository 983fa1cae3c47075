export const cuiyan: Character = {
  entry: ['male', 'wei', 3, ['yawang', 'xunzhi']],
  pairs: ['caocao'],
  intro:
    '字季珪，清河东武城人，师从郑玄。眉目疏朗，须长四尺，甚有威重。为曹操掌选举十余年，清正敢言；后因一封书信被指怨谤，遭赐死，世人深以为冤。',
  skills: {
    yawang: {
      trigger: { player: 'phaseDrawBefore' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.storage.yawang = game.countPlayer((seat) => seat.hp === player.hp)
          player.draw(player.storage.yawang)
          player.addTempSkill('yawang2')
        },
      ],
    },
    yawang2: {
      mod: {
        cardEnabled: (_card, player) =>
          _status.currentPhase === player && player.countUsed() >= player.storage.yawang ? false : undefined,
      },
    },
    xunzhi: {
      trigger: { player: 'phaseBegin' },
      init: (player) => void (player.storage.xunzhi = 0),
      mark: true,
      intro: { content: '手牌上限+#' },
      filter: (_event, player) => [player.getPrevious(), player.getNext()].every((seat) => seat && seat.hp !== player.hp),
      check: (_event, player) => player.hp >= 3 && player.countCards('h') > player.hp + 1 + player.storage.xunzhi,
      content: [
        ({ player }) => {
          player.loseHp()
          player.changeMarks('xunzhi', 2)
        },
      ],
      mod: { maxHandcard: (player, limit) => limit + (player.storage.xunzhi ?? 0) },
    },
  },
  texts: {
    cuiyan: '崔琰',
    yawang: '雅望',
    yawang_info: '锁定技，摸牌阶段，你改为摸X张牌，且本回合至多使用X张牌（X为体力值与你相同的角色数）。',
    xunzhi: '殉志',
    xunzhi_info: '准备阶段，若你的上家和下家的体力值均与你不同，你可以失去1点体力，令你本局游戏的手牌上限+2。',
  },
}
