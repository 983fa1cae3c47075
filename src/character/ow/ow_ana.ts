export const ow_ana: Character = {
  entry: ['female', 'wei', 3, ['zhiyuan', 'mianzhen', 'aqianghua']],
  intro:
    '曾经最出色的狙击手，因一瞬间的犹豫失去了右眼，世人都以为她已经阵亡。重返战场时，她的枪里装的不再是子弹，而是药剂：比起取人性命，她更想把孩子们平安带回家。',
  skills: {
    zhiyuan: {
      trigger: { source: 'damageBefore' },
      logTarget: 'player',
      filter: ({ num }) => num > 0,
      check: ({ player: victim, nature }, player) => {
        _status.zhiyuan_temp = true
        const effect = get.damageEffect(victim, player, player, nature)
        delete _status.zhiyuan_temp
        return get.attitude(player, victim) > 0 ? effect <= 0 || victim.isDamaged() : effect < 0 && !victim.isDamaged()
      },
      content: [
        ({ trigger }) => {
          trigger.cancel()
          trigger.player.recover(trigger.num)
        },
      ],
      ai: {
        effect: {
          player: (card, player, target) => {
            if (_status.zhiyuan_temp || !target || !get.tag(card, 'damage') || get.attitude(player, target) <= 0) return
            return target.isDamaged() && get.recoverEffect(target, player, player) > 0 ? [0, 0, 0, 1] : 'zeroplayertarget'
          },
        },
      },
    },
    mianzhen: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('mianzhen2'),
      check: (card) => 8 - get.value(card),
      content: [
        ({ target }) => target.chooseToRespond('眠针：打出一张闪，否则不能使用或打出牌，直到受到伤害或下一回合结束', { name: 'shan' }),
        ({ target, result }) => {
          if (!result.bool) target.addSkill('mianzhen2')
        },
      ],
      ai: { order: 2.2, result: { target: (_player, target) => Math.min(-0.1, -1 - target.countCards('h') + Math.sqrt(target.hp) / 2) } },
    },
    mianzhen2: {
      inherit: 'nocards',
      intro: { content: '不能使用或打出手牌直到受到伤害或下一回合结束' },
      trigger: { player: ['damageEnd', 'phaseEnd'] },
      silent: true,
      content: [({ player }) => player.removeSkill('mianzhen2')],
      ai: { threaten: 0.6 },
    },
    aqianghua: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      selectCard: -1,
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          if (!get.is.altered('aqianghua')) target.changeHujia()
          target.addSkill('aqianghua2')
        },
      ],
      ai: {
        threaten: 1.5,
        order: 2.1,
        result: {
          target: (player, target) => {
            if (target.hasSkillTag('nogain') || get.attitude(player, target) < 3 || target.hasJudge('lebu')) return 0
            return target.hasSkill('aqianghua2') ? 0.1 : 1
          },
        },
      },
    },
    aqianghua2: {
      mark: true,
      intro: { content: '下一次造成的伤害+1' },
      trigger: { source: 'damageBegin' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.removeSkill('aqianghua2')
        },
      ],
    },
  },
  texts: {
    ow_ana: '安娜',
    zhiyuan: '支援',
    zhiyuan_info: '当你即将造成伤害时，你可以防止此伤害，改为令对方回复等量的体力。',
    mianzhen: '眠针',
    mianzhen_info: '出牌阶段限一次，你可以弃置一张牌，令一名其他角色打出一张【闪】，否则其不能使用或打出牌，直到其受到伤害或其下回合结束。',
    mianzhen2: '眠针',
    aqianghua: '强化',
    aqianghua_info: '出牌阶段限一次，你可以将所有手牌交给一名其他角色，令其获得1点护甲，且其下一次造成的伤害+1。',
    aqianghua_info_alter: '出牌阶段限一次，你可以将所有手牌交给一名其他角色，令其下一次造成的伤害+1。',
    aqianghua2: '强化',
  },
}

declare global {
  interface Status {
    /** Set while the AI evaluates damage without the healing of 支援. */
    zhiyuan_temp?: boolean
  }
}
