export const swd_zhaoyun: Character = {
  entry: ['male', 'shu', 4, ['longdan', 'pozhen', 'tanlin']],
  pairs: ['swd_hengai', 'swd_yeyaxi', 'zhaoyun'],
  intro: '蜀汉秘密部队飞羽的第一人，代号焉逢，一杆方天画戟所向披靡。他是轩辕剑的剑气所化，与失散的弟弟各事其主。',
  skills: {
    pozhen: {
      alter: true,
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: ({ source }, player) => {
        if (!source) return false
        const lead = player.countCards('h') - source.countCards('h')
        return lead < 0 || (lead > 0 && !get.is.altered('pozhen') && source.isIn())
      },
      content: [
        ({ event, player, trigger: { source } }) => {
          const lead = (event.num = player.countCards('h') - source.countCards('h'))
          const [question, name] = [get.prompt('pozhen', source), get.translation(source)]
          if (lead < 0)
            return player
              .chooseBool(question)
              .set('prompt2', `弃置${name}${-lead}张手牌`)
              .set('ai', () => get.attitude(_status.event.player, _status.event.getTrigger().source) < 0)
              .orEnd()
          player
            .chooseToDiscard(lead, question)
            .set('prompt2', `弃置${lead}张手牌，并对${name}造成一点伤害`)
            .set('logSkill', ['pozhen', source])
            .set('$pays', lead <= 2 && get.damageEffect(source, player, player) > 0)
            .set('ai', (card) => (_status.event.$pays ? 6 - get.value(card) : -1))
            .orEnd()
        },
        ({ player, trigger: { source }, num }) => {
          if (num > 0) return source.damage()
          player.logSkill('pozhen', source)
          source.randomDiscard(-num, 'h')
        },
      ],
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1]
            const lead = player.countCards('h') - target.countCards('h')
            if (lead > 0) return [1, 0, 0, -lead / 2]
            if (lead < 0 && !get.is.altered('pozhen')) return [1, 0, 0, -0.5]
          },
        },
      },
    },
    tanlin: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      group: 'tanlin4',
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target).set('preserve', 'win'),
        ({ player, target, result }) => {
          if (result.cancelled) return
          if (!result.bool) return player.damage(target)
          if (target.hasSkill('tanlin2')) return
          target.addSkill('tanlin2')
          player.addSkill('tanlin3')
          player.gain(get.is.altered('tanlin') ? [result.target] : [result.player, result.target], 'gain2')
        },
      ],
      ai: {
        order: 9,
        result: {
          target: (player, target) => {
            const theirs = target.countCards('h')
            const lead = theirs - player.countCards('h')
            // Even a lost comparison is worth it, because the damage triggers 破阵 against the target.
            if (player.hp > 1 && lead > 3) return -2
            if (player.hp > 1 && (lead > 1 || (lead === -1 && !get.is.altered('pozhen')))) return -1
            if (!player.hasCard((card) => get.number(card) > 9)) return 0
            return theirs === 1 ? -1 : -0.5
          },
        },
      },
    },
    tanlin2: { trigger: { global: 'phaseAfter' }, forced: true, content: [({ player }) => player.removeSkill('tanlin2')] },
    tanlin3: {
      trigger: { global: 'phaseAfter' },
      forced: true,
      popup: false,
      content: [({ player }) => player.removeSkill('tanlin3')],
      mod: {
        cardUsable: ({ name }, _player, uses) => {
          if (name === 'sha') return uses + 1
        },
      },
    },
    tanlin4: {
      mod: {
        targetInRange: (_card, _player, target) => {
          if (target.hasSkill('tanlin2')) return true
        },
      },
    },
  },
  texts: {
    swd_zhaoyun: '皇甫朝云',
    pozhen: '破阵',
    pozhen_info:
      '每当你受到伤害后，若来源的手牌比你多，你可以随机弃置其X张手牌；若比你少，你可以弃置X张手牌并对其造成1点伤害（X为手牌数之差）。',
    pozhen_info_alter: '每当你受到伤害后，若来源的手牌比你多，你可以随机弃置其X张手牌（X为手牌数之差）。',
    tanlin: '探麟',
    tanlin_info:
      '出牌阶段限一次，你可以与一名其他角色拼点：若你赢，你获得双方的拼点牌，本回合对其使用牌无距离限制且可以多使用一张【杀】；若你没赢，其对你造成1点伤害。',
    tanlin_info_alter:
      '出牌阶段限一次，你可以与一名其他角色拼点：若你赢，你获得其拼点牌，本回合对其使用牌无距离限制且可以多使用一张【杀】；若你没赢，其对你造成1点伤害。',
    tanlin2: '探麟',
  },
}
