export const pal_zixuan: Character = {
  entry: ['female', 'wei', 3, ['shuiyun', 'wangyou', 'changnian']],
  intro: '女娲的后裔，为追随所爱之人而驻颜不老，苦守三世情缘。外柔内刚，行事果决，最终放下私情，以自身灵力修复锁妖塔。',
  skills: {
    shuiyun: {
      alter: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      init: (player) => {
        player.storage.shuiyun = []
        player.storage.shuiyun_count ??= 0
      },
      filter: (_event, player) =>
        player.stashed('shuiyun').length < (get.is.altered('shuiyun') ? 2 : 3) &&
        player.hasCard((card) => lib.skill.shuiyun.$isNewType(card, player)),
      content: [
        ({ player }) =>
          player
            .chooseCard(get.prompt2('shuiyun'), (card, player) => lib.skill.shuiyun.$isNewType(card, player))
            .set('ai', (card) => 11 - get.value(card))
            .orEnd(),
        ({ event, player, result }) => {
          event.cards = result.cards
          player.logSkill('shuiyun')
          player.$throw(result.cards)
          game.delay()
        },
        ({ player, cards }) => {
          player.$gain2(cards)
          player.stash('shuiyun', cards)
        },
      ],
      $isNewType: (card: CardLike, player: Player) =>
        player.stashed('shuiyun').every((kept) => get.type(kept, 'trick') !== get.type(card, 'trick')),
      group: 'shuiyun5',
      intro: { content: 'cards' },
      ai: {
        threaten: 2.2,
        effect: {
          player: (card, player) => {
            if (_status.currentPhase !== player || get.is.altered('shuiyun') || player.needsToDiscard() || get.itemtype(card) !== 'card')
              return
            if (!['wuzhong', 'yiyi', 'yuanjiao', 'shunshou'].includes(card.name) && lib.skill.shuiyun.$isNewType(card, player))
              return [0, 0, 0, 0]
          },
        },
      },
    },
    shuiyun5: {
      enable: 'chooseToUse',
      prompt: '移去一张“蕴”，令濒死的角色回复1点体力',
      filter: ({ type, dying }, player) => type === 'dying' && dying.hp <= 0 && player.stashed('shuiyun').length > 0,
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      selectTarget: -1,
      delay: 0,
      content: [
        ({ player }) => player.chooseCardButton('水蕴', player.stashed('shuiyun'), true).orEnd(),
        ({ player, target, result }) => {
          player.discardStash('shuiyun', result.links)
          player.storage.shuiyun_count++
          target.recover()
        },
      ],
      ai: { order: 6, threaten: 1.6, save: true, skillTagFilter: (player) => player.stashed('shuiyun').length > 0, result: { target: 3 } },
    },
    wangyou: {
      unique: true,
      gainable: true,
      trigger: { global: 'phaseEnd' },
      direct: true,
      filter: (event, player) =>
        event.player !== player && player.countCards('he') > 0 && game.hasPlayer((seat) => seat.hasSkill('wangyou3')),
      content: [
        ({ event, player }) => {
          const markedSeats = (event.targets = game.filterPlayer((seat) => seat.hasSkill('wangyou3')).sortBySeat(player))
          const friendLead = markedSeats.reduce((sum, seat) => sum + Math.sign(get.attitude(player, seat)), 0)
          player.askDiscard({ target: markedSeats, position: 'he', worth: friendLead > 0 && [5, 7, 8][Math.min(friendLead, 3) - 1] })
        },
        ({ targets }) => game.asyncDraw(targets),
      ],
      group: 'wangyou2',
      ai: { expose: 0.1, threaten: 1.2 },
    },
    wangyou2: {
      trigger: { global: 'damageEnd' },
      silent: true,
      filter: (event) => event.player.isAlive(),
      content: [({ trigger }) => trigger.player.addTempSkill('wangyou3')],
    },
    wangyou3: {},
    changnian: {
      unique: true,
      forbid: ['boss'],
      derivation: 'changnian2',
      trigger: { player: 'dieBegin' },
      direct: true,
      content: [
        ({ player }) => player.askTarget({ filter: lib.filter.notMe }),
        ({ player, target }) => {
          target.gain(player.getCards('hej'), player, 'give')
          target.addSkill('changnian2')
          target.markSkillCharacter('changnian', player, '长念', '<div class="skill">【追思】</div><div>锁定技，结束阶段，你摸一张牌</div>')
        },
      ],
      ai: { threaten: 0.8 },
    },
    changnian2: { trigger: { player: 'phaseEnd' }, forced: true, nopop: true, content: [({ player }) => player.draw()] },
  },
  texts: {
    pal_zixuan: '紫萱',
    shuiyun: '水蕴',
    shuiyun_info:
      '结束阶段，你可以将一张与已有的“蕴”类别均不同的手牌置于武将牌上，称为“蕴”（至多三张）；当一名角色处于濒死状态时，你可以移去一张“蕴”，令其回复1点体力。',
    shuiyun_info_alter:
      '结束阶段，你可以将一张与已有的“蕴”类别均不同的手牌置于武将牌上，称为“蕴”（至多两张）；当一名角色处于濒死状态时，你可以移去一张“蕴”，令其回复1点体力。',
    shuiyun_bg: '蕴',
    shuiyun5: '水蕴',
    wangyou: '忘忧',
    wangyou_info: '其他角色的结束阶段，你可以弃置一张牌，令本回合受到过伤害的角色各摸一张牌。',
    changnian: '长念',
    changnian_info: '当你死亡时，你可以将区域里的所有牌交给一名其他角色，并令其获得技能【追思】。',
    changnian2: '追思',
    changnian2_info: '锁定技，结束阶段，你摸一张牌。',
  },
}
