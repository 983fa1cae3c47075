export const hs_guldan: Character = {
  entry: ['male', 'wei', 3, ['moxie', 'fuhua', 'hongxi']],
  intro: '第一个术士。为了力量，他骗族人饮下恶魔之血，又背叛了每一个与他立约的主人。',
  skills: {
    moxie: {
      trigger: { player: 'duBegin' },
      forced: true,
      group: 'moxie2',
      content: [({ player }) => player.draw(2)],
      ai: { nodu: true, usedu: true, threaten: 1.2 },
    },
    moxie2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => {
          const card = player.getCards('h', ({ name }) => name !== 'du').randomGet()
          if (!card) return
          player.transformCard(card, 'du')
          game.log(player, '将一张手牌转化为', { name: 'du' })
        },
      ],
    },
    fuhua: {
      enable: 'phaseUse',
      group: 'fuhua3',
      filter: (_event, player) => player.countCards('h', 'du') > 0,
      filterCard: { name: 'du' },
      discard: false,
      lose: false,
      prepare: 'give',
      check: () => 1,
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('moxie') && !target.storage.fuhua_failed,
      content: [
        ({ player, target, cards }) => target.gain(cards, player),
        ({ player, target }) => {
          const name = get.translation(player)
          const submits = get.attitude(target, player) > 0 || (target.hp <= 1 && !target.hasSha())
          target
            .chooseControl()
            .set('prompt', `${name}对你发动了【腐化】，请选择一项`)
            .set('choiceList', [
              `获得技能魔血，每个出牌阶段开始时需交给${name}一张牌`,
              `视为${name}对你使用一张决斗，若你赢，本局不能再成为腐化目标`,
            ])
            .set('choice', submits ? 0 : 1)
        },
        ({ player, target, result }) => {
          if (result.index !== 0) return player.useCard({ name: 'juedou' }, target)
          target.storage.fuhua2 = player
          target.addSkill(['fuhua2', 'moxie'])
        },
      ],
      ai: {
        order: 8,
        threaten: 1.5,
        expose: 0.2,
        result: {
          player: (player, target) => {
            if (player.countCards('h') <= 2) return 0
            if (get.attitude(target, player) > 0) return 1
            return get.effect(target, { name: 'juedou' }, player, player) > 0 ? 1.5 : 0
          },
        },
      },
    },
    fuhua2: {
      mark: 'character',
      intro: { content: '每个出牌阶段开始时需交给$一张牌' },
      onremove: true,
      group: 'fuhua2_remove',
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      filter: (_event, player) => player.storage.fuhua2.isIn() && player.countCards('he') > 0,
      content: [
        ({ player }) => player.chooseCard('he', true, `交给${get.translation(player.storage.fuhua2)}一张牌`),
        ({ player, result }) => {
          player.line(player.storage.fuhua2, 'green')
          player.give(result.cards, player.storage.fuhua2, true)
        },
      ],
      subSkill: {
        remove: {
          trigger: { global: 'dieAfter' },
          forced: true,
          popup: false,
          filter: (event, player) => event.player === player.storage.fuhua2,
          content: [({ player }) => player.removeSkill('fuhua2')],
        },
      },
    },
    fuhua3: {
      trigger: { player: 'damageBefore' },
      forced: true,
      popup: false,
      // Runs before skills that can prevent the damage, because the duel is lost in any case.
      priority: 20,
      filter: (event) => event.getParent(3).name === 'fuhua' && event.getParent(3).target === event.source,
      content: [({ trigger }) => void (trigger.source.storage.fuhua_failed = true)],
    },
    hongxi: {
      trigger: { global: 'dieAfter' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [({ player }) => player.recover(player.maxHp - player.hp)],
      ai: { threaten: 1.2 },
    },
  },
  texts: {
    hs_guldan: '古尔丹',
    moxie: '魔血',
    moxie_info: '锁定技，你失去【毒】时不失去体力；当你使用【毒】时，你摸两张牌；结束阶段，你的一张随机手牌转化为【毒】。',
    moxie2: '魔血',
    fuhua: '腐化',
    fuhua_info:
      '出牌阶段，你可以将一张【毒】交给一名没有【魔血】的角色，其选择一项：获得【魔血】，此后每个出牌阶段开始时交给你一张牌；或视为你对其使用一张【决斗】，若你因此受到伤害，本局不能再对其发动此技能。',
    fuhua2: '腐化',
    hongxi: '虹吸',
    hongxi_info: '锁定技，当一名角色死亡后，你将体力回复至体力上限。',
  },
}
