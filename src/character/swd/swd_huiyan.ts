export const swd_huiyan: Character = {
  entry: ['male', 'qun', 4, ['hwendao', 'lingfeng', 'hxunzhi']],
  intro: '大唐的武僧，西行求法途中与赛特相识。他棍法刚猛而心怀慈悲，为了心中的道，不惜舍去性命。',
  skills: {
    hwendao: {
      trigger: { player: ['useCardAfter', 'respondAfter'] },
      logTarget: () => _status.currentPhase,
      filter: ({ cards }, player) => cards?.length === 1 && _status.currentPhase !== player && _status.currentPhase?.countCards('he'),
      check: (_event, player) => get.attitude(player, _status.currentPhase!) <= 0,
      content: [
        ({ player, trigger }) => {
          const asked = _status.currentPhase!
          const suit = get.suit(trigger.cards[0])
          asked
            .chooseToDiscard({ suit }, `弃置一张${get.translation(suit + '2')}牌，或令${get.translation(player)}获得你的一张牌`)
            .set('$yields', get.attitude(asked, player) > 0)
            .set('ai', (card) => (_status.event.$yields ? 0 : 8 - get.value(card)))
        },
        ({ player, result }) => {
          if (!result.bool) player.gainPlayerCard(_status.currentPhase!, 'he', true)
        },
      ],
      ai: { threaten: 0.7 },
    },
    lingfeng: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      filter: (_event, player) => player.countUsed() >= Math.min(3, player.hp),
      content: [
        ({ player }) =>
          player
            .chooseTarget(
              '凌锋：造成一点伤害，或取消并获得一点护甲',
              (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
            )
            .set('ai', (target) => {
              const { player } = _status.event
              return player.hp === 1 || (player.hp === 2 && target.hp >= 3) ? 0 : get.damageEffect(target, player, player)
            }),
        ({ player, result }) => {
          if (!result.bool) return player.changeHujia()
          player.line(result.targets)
          result.targets[0].damage()
        },
      ],
      ai: { order: -10, result: { target: 2 }, threaten: 1.5 },
    },
    hxunzhi: {
      alter: true,
      enable: 'phaseUse',
      unique: true,
      limited: true,
      animationColor: 'fire',
      derivation: ['wusheng', 'paoxiao'],
      filter: (_event, player) => !player.storage.hxunzhi,
      content: [
        ({ player }) => {
          player.awakenSkill('hxunzhi')
          player.storage.hxunzhi = true
          if (!get.is.altered('hxunzhi'))
            player.useCard({ name: 'wanjian' }, game.filterPlayer((seat) => player.canUse('wanjian', seat)).sortBySeat(player))
        },
        ({ player }) => player.addSkill(['wusheng', 'paoxiao', 'hxunzhi2']),
      ],
      ai: {
        order: 1,
        result: {
          player: (player) => {
            const mode = get.mode()
            if (mode === 'identity' && ['zhu', 'nei'].includes(player.identity)) return 0
            if (mode === 'guozhan' && (player.identity === 'ye' || player.isUnseen())) return 0
            if (player.hp === 1) return 1
            const foes = player.getEnemies()
            if (player.hasUnknown() || !player.hasFriend() || foes.length + 1 === game.players.length) return 0
            const attacks = player.countCards('h', (card) => card.name === 'sha' || get.color(card) === 'red')
            const isEasyVictim = (foe: Player): boolean =>
              player.canUse('sha', foe) &&
              get.effect(foe, { name: 'sha' }, player, player) > 0 &&
              !foe.getEquip(2) &&
              foe.hp <= 2 &&
              foe.hp < attacks
            return Number(attacks > 1 && foes.some(isEasyVictim))
          },
        },
      },
    },
    hxunzhi2: {
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          player.removeSkill('hxunzhi2')
          player.die()
        },
      ],
    },
  },
  texts: {
    swd_huiyan: '慧彦',
    hwendao: '问道',
    hwendao_info: '每当你于回合外使用或打出一张牌后，你可以令当前回合角色弃置一张同花色的手牌，否则你获得其一张牌。',
    lingfeng: '凌锋',
    lingfeng_info:
      '结束阶段，若你本回合使用的牌数不少于X（X为你的体力值且至多为3），你可以对攻击范围内的一名其他角色造成1点伤害，或获得1点护甲。',
    hxunzhi: '殉志',
    hxunzhi_info: '限定技，出牌阶段，你可以视为使用一张【万箭齐发】，并获得技能武圣和咆哮；若如此做，此阶段结束时你死亡。',
    hxunzhi_info_alter: '限定技，出牌阶段，你可以获得技能武圣和咆哮；若如此做，此阶段结束时你死亡。',
  },
}
