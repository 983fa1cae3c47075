export const yxs_bole: Character = {
  entry: ['male', 'wu', 3, ['bolehuiyan', 'xiangma']],
  intro:
    '本名孙阳，春秋时人，为秦穆公相马，世人以天上掌马的星宿之名称他为伯乐。相传他见一匹骏马拉着盐车困在坡上，便下车抚之而泣；年老时又举荐九方皋接替自己。后世遂把善于发现人才的人叫作伯乐。',
  skills: {
    bolehuiyan: {
      trigger: { global: 'shaBegin' },
      direct: true,
      priority: 11,
      filter: ({ player: user, target }, player) =>
        !player.hasSkill('bolehuiyan4') && user !== player && target !== player && target.countCards('h') > 0 && !target.isUnderControl(),
      content: [
        ({ player, trigger: { player: user, target } }) =>
          player
            .chooseControl('能命中', '不能命中', 'cancel2', lib.skill.bolehuiyan.$expectsHit(user, target) ? 0 : 1)
            .set('prompt', `慧眼：预言${get.translation(user)}对${get.translation(target)}的杀能否命中`)
            .orEnd(),
        ({ player, trigger, result: { control } }) => {
          player.addTempSkill('bolehuiyan4')
          player.logSkill(['bolehuiyan', control], trigger.target)
          game.log(player, '预言' + control)
          player.storage.bolehuiyan = control
          game.delay()
        },
      ],
      $expectsHit: (user: Player, target: Player) => {
        const sure = [
          'wushuang',
          'liegong',
          'tieji',
          'juji',
          'retieji',
          ...(target.sex === 'female' ? ['roulin'] : target.sex === 'male' ? ['nvquan'] : []),
        ]
        if (sure.some((skill) => user.hasSkill(skill)) || ['yijue2', 'shejie2', 'shanguang2'].some((skill) => target.hasSkill(skill)))
          return true
        return !target.getEquip('bagua') && target.countCards('h') < 2
      },
      group: ['bolehuiyan2', 'bolehuiyan3'],
      ai: { threaten: 1.3 },
    },
    /** Handles missed attacks. After a hit, `bolehuiyan3` has already deleted the prediction. */
    bolehuiyan2: {
      trigger: { global: 'shaEnd' },
      silent: true,
      filter: (_event, player) => player.storage.bolehuiyan,
      content: [
        ({ event, player }) => {
          const isRight = player.storage.bolehuiyan === lib.skill[event.name].$outcome
          delete player.storage.bolehuiyan
          player.popup(isRight ? '预言成功' : '预言失败')
          if (isRight) player.draw()
          else player.chooseToDiscard('预言失败，请弃置一张牌', 'he', true)
        },
      ],
      $outcome: '不能命中',
    },
    bolehuiyan3: { inherit: 'bolehuiyan2', trigger: { global: 'shaDamage' }, $outcome: '能命中' },
    bolehuiyan4: {},
    xiangma: { inherit: 'yicong' },
  },
  texts: {
    yxs_bole: '伯乐',
    bolehuiyan: '慧眼',
    bolehuiyan_info:
      '每回合限一次，当其他角色对另一名有手牌的其他角色使用【杀】时，你可以预言此【杀】能否命中：猜对则摸一张牌，猜错则弃置一张牌。',
    xiangma: '相马',
    xiangma_info: '锁定技，若你的体力值大于2，你计算与其他角色的距离-1；否则其他角色计算与你的距离+1。',
  },
}
