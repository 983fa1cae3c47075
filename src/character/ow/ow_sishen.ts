export const ow_sishen: Character = {
  entry: ['male', 'shu', 4, ['xiandan', 'yihun', 'shouge']],
  intro:
    '黑袍白面的雇佣杀手，身体在不断的溃散与再生之间徘徊，能化作一缕黑烟穿过枪林弹雨。他出没于每一处战场，挨个清算昔日的战友，并从倒下的人身上汲取生机。',
  skills: {
    xiandan: {
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player, trigger: { target } }) =>
          player.askDiscard({
            worth: (target.countCards('h', 'shan') > 0 || !!target.getEquip('bagua') || target.countCards('h') > 2) && 7,
          }),
        ({ player, trigger, result }) => {
          if (get.color(result.cards[0]) === 'red') trigger.directHit = true
          else player.addTempSkill('xiandan2', 'shaAfter')
        },
      ],
    },
    xiandan2: {
      trigger: { source: 'damageBegin' },
      silent: true,
      filter: (event) => event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    yihun: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { color: 'black' }) > 0 && !player.hasSkill('yihun2'),
      content: [
        ({ player }) =>
          player.askCardTarget({
            position: 'he',
            filterCard: { color: 'black' },
            filter: lib.filter.notMe,
            // The owner cannot be targeted until the chosen enemy's turn, so the AI prefers an enemy whose turn comes late.
            ai: (target, player) => -get.attitude(player, target) / (target === player.next ? 10 : target === player.next.next ? 2 : 1),
          }),
        ({ player, target }) => {
          player.storage.yihun2 = target
          player.addSkill('yihun2')
          if (get.mode() === 'guozhan' && target.isUnseen()) return
          player.markSkillCharacter('yihun2', target, '移魂', `在${get.translation(target)}的下一准备阶段视为对其使用一张杀`)
        },
      ],
    },
    yihun2: {
      trigger: { global: ['phaseBegin', 'dieAfter'] },
      silent: true,
      onremove: true,
      filter: (event, player) => event.player === player.storage.yihun2,
      content: [
        ({ player, trigger }) => {
          if (trigger.player.isIn()) player.useCard({ name: 'sha' }, trigger.player)
        },
        // Ends the owner's protection after the attack.
        ({ player }) => player.removeSkill('yihun2'),
      ],
      mod: { targetEnabled: () => false, cardEnabled: () => false },
    },
    shouge: {
      trigger: { source: 'dieAfter' },
      frequent: true,
      filter: () => !!lib.card.zhiliaobo,
      content: [({ player }) => player.gainNew('zhiliaobo')],
    },
  },
  texts: {
    ow_sishen: '死神',
    xiandan: '霰弹',
    xiandan_info: '当你使用的【杀】对一名目标结算时，你可以弃置一张手牌：红色，此【杀】不可闪避；否则此【杀】的伤害+1。',
    yihun: '移魂',
    yihun_info:
      '结束阶段，你可以弃置一张黑色牌并选择一名其他角色。该角色的下个准备阶段，你视为对其使用一张【杀】；在此之前，你不能使用牌，也不能成为牌的目标。',
    shouge: '收割',
    shouge_info: '当你杀死一名角色后，你可以获得一张【治疗波】。',
  },
}
