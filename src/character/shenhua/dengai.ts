export const dengai: Character = {
  entry: ['male', 'wei', 4, ['tuntian', 'zaoxian']],
  intro:
    '字士载，义阳棘阳人，口吃而有奇志，为司马懿所拔擢，于两淮屯田积粮。公元263年与姜维相持，自阴平行无人之地七百里，凿山开路，裹毡滚下，奇袭成都灭蜀。后遭钟会诬告谋反，父子遇害。',
  skills: {
    tuntian: {
      audio: 2,
      trigger: { player: 'loseEnd' },
      frequent: true,
      filter: ({ cards }, player) => _status.currentPhase !== player && cards.some(({ original }) => original && original !== 'j'),
      init: (player) => void (player.storage.tuntian = []),
      content: [
        ({ player }) => {
          // Keeps the card on the table until its destination is known.
          const judgement = player.judge((card) => (get.suit(card) === 'heart' ? -1 : 1), ui.special, false)
          judgement.nogain = (card) => get.suit(card) !== 'heart'
        },
        ({ player, result }) => {
          const card = result.card as Card
          if (get.position(card) === 's') {
            if (result.bool) {
              player.$gain2(card)
              player.stash('tuntian', card)
              game.log(player, '将', card, '置于武将牌上')
            } else card.setAside()
          }
          game.broadcastAll(() => ui.clear())
        },
      ],
      group: 'tuntian_dist',
      subSkill: { dist: { mod: { globalFrom: (from, _to, distance) => distance - (from.storage.tuntian?.length ?? 0) } } },
      locked: false,
      marktext: '田',
      intro: { content: 'cards' },
      ai: {
        nodiscard: true,
        nolose: true,
        threaten: (_player, target) => (target.countCards('h') ? 0.5 : 2),
        effect: {
          target: (card, player, target) => {
            if (_status.currentPhase === target || (!target.hasFriend() && !player.hasUnknown())) return
            const less = target.hasSkill('ziliang') ? 0.7 : undefined
            const hand = target.countCards('h')
            const [asksSha, asksShan] = [get.tag(card, 'respondSha'), get.tag(card, 'respondShan')]
            if (get.tag(card, 'loseCard') && target.countCards('he')) return less ?? [0.5, Math.max(2, hand)]
            const responseCount = target.countCards('h', (held) => (asksSha && held.name === 'sha') || (asksShan && held.name === 'shan'))
            if (target.isUnderControl(true, player) && responseCount) return less ?? [0.5, 1]
            if (!asksSha && !asksShan) return
            if (card.name === 'juedou' && get.attitude(player, target) > 0) return
            if (get.tag(card, 'damage') && target.hasSkillTag('maixie')) return
            if (!hand) return 2
            if (less) return less
            if (get.mode() === 'guozhan') return 0.5
            return [0.5, Math.max(hand / 4, target.countCards('h', { name: ['sha', 'shan'] }))]
          },
        },
      },
    },
    zaoxian: {
      audio: 2,
      unique: true,
      skillAnimation: true,
      derivation: 'jixi',
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.storage.zaoxian && player.storage.tuntian?.length >= 3,
      content: [
        ({ player }) => {
          player.loseMaxHp()
          player.addSkill('jixi')
          player.storage.zaoxian = true
          player.awakenSkill('zaoxian')
        },
      ],
    },
    jixi: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.tuntian?.length > 0,
      chooseButton: {
        dialog: (_event, player) => ['急袭', player.storage.tuntian],
        backup: ([field]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name: 'shunshou', suit: field.suit, number: field.number },
          $field: field,
          onuse: (result, player) => {
            result.cards = player.unstash('tuntian', lib.skill[result.skill!].$field)
            player.logSkill('jixi', result.targets)
          },
        }),
        prompt: () => '选择急袭的目标',
      },
      ai: { order: 10, result: { player: (player) => player.storage.tuntian.length - 1 } },
    },
  },
  texts: {
    dengai: '邓艾',
    tuntian: '屯田',
    tuntian_info:
      '当你于回合外失去牌后，你可以进行判定，若结果不为红桃，将此判定牌置于你的武将牌上，称为“田”；你计算与其他角色的距离-X（X为“田”的数量）。',
    zaoxian: '凿险',
    zaoxian_info: '觉醒技，准备阶段，若“田”的数量不少于三，你减1点体力上限，然后获得技能【急袭】。',
    jixi: '急袭',
    jixi_info: '出牌阶段，你可以将一张“田”当【顺手牵羊】使用。',
  },
}
