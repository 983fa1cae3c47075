export const ns_jinke: Character = {
  entry: ['male', 'qun', 4, ['nspinmin', 'nsshishou']],
  title: '#p玩家设计·易水悲歌',
  skills: {
    nspinmin: {
      trigger: { player: 'dieBefore' },
      forced: true,
      filter: (_event, player) => player.maxHp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.hp = 1
          player.update()
          if (_status.currentPhase !== player) player.loseMaxHp(true)
          else if (player.maxHp < 4 && !player.hasSkill('nspinmin_used')) {
            player.gainMaxHp(true)
            player.addTempSkill('nspinmin_used')
          }
        },
      ],
      subSkill: { used: {} },
    },
    nsshishou: {
      trigger: { player: 'loseEnd' },
      forced: true,
      // Prevents an endless loop if another skill discards each card that 失手 draws.
      filter: (event, player) =>
        _status.currentPhase === player &&
        event.cards.some(({ original }) => original === 'h') &&
        event.getParent('draw').parent?.name !== 'nsshishou',
      content: [({ player }) => player.loseHp(), ({ player }) => player.draw()],
      group: 'nsshishou_use',
      subSkill: {
        use: {
          mod: {
            cardEnabled: (_card, player) => (_status.currentPhase === player && get.cardCount(true, player) >= 4 ? false : undefined),
          },
        },
      },
      ai: {
        effect: {
          target: (card, player, target) => {
            const inUsersTurn = _status.currentPhase === player
            if (get.tag(card, 'save') && (inUsersTurn || (target.maxHp > 1 && player !== target))) return 0
            if (get.tag(card, 'recover') && inUsersTurn) return 0
          },
        },
      },
    },
  },
  texts: {
    ns_jinke: '荆轲',
    nspinmin: '拼命',
    nspinmin_info:
      '锁定技，若你的体力上限大于0，防止你死亡并将体力值改为1。若在你的回合内，你加1点体力上限（每回合限一次，至多加至4）；否则你减1点体力上限。',
    nsshishou: '失手',
    nsshishou_info: '锁定技，当你于回合内失去手牌后，你失去1点体力并摸一张牌；你的回合内，你至多使用四张牌。',
  },
}
