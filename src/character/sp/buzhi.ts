export const buzhi: Character = {
  entry: ['male', 'wu', 3, ['hongde', 'dingpan']],
  intro:
    '字子山，临淮淮阴人。避乱江东时种瓜自给，昼耕夜读。后任交州刺史，诱斩吴巨，安定岭南；镇守西陵二十年，邻敌敬其威信，终代陆逊为丞相。',
  skills: {
    hongde: {
      trigger: { player: ['gainEnd', 'loseEnd'] },
      direct: true,
      filter: ({ cards }) => cards.length > 1,
      content: [({ player }) => player.askTarget({ filter: lib.filter.notMe }), ({ target }) => target.draw()],
    },
    dingpan: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countSkill('dingpan') < (get.mode() === 'identity' ? get.population('fan') : 1),
      filterTarget: (_card, _player, target) => target.countCards('e') > 0,
      content: [
        ({ target }) => target.draw(),
        ({ player, target }) => {
          const hasValuableEquipment = target.getCards('e').some((card) => get.equipValue(card) >= 8)
          const acceptsDamage =
            get.damageEffect(target, player, target) >= 0 || (target.hp >= 4 && get.attitude(player, target) < 0 && hasValuableEquipment)
          const options = [`令${get.translation(player)}弃置你装备区里的一张牌`, '获得你装备区内的所有牌并受到一点伤害']
          target.chooseControlList('定叛', options, true).choice = acceptsDamage ? 1 : 0
        },
        ({ player, target, result }) => {
          if (result.index === 0) return player.discardPlayerCard(target, 'e', true)
          target.gain(target.getCards('e'), 'gain2')
          game.delay(0.5)
          target.damage(player)
        },
      ],
      ai: {
        order: 7,
        result: {
          target: (player, target) => {
            if (get.damageEffect(target, player, target) >= 0) return 2
            const attitude = get.attitude(player, target)
            const values = target.getCards('e').map((card) => get.equipValue(card, target))
            if (attitude < 0) return values.some((value) => value >= 7) ? -1 : 0
            if (!attitude || target.countCards('h') > 2 || target.needsToDiscard(1) || values.length === 1) return 0
            return Number(values.some((value) => value <= 4))
          },
        },
      },
    },
  },
  texts: {
    buzhi: '步骘',
    hongde: '弘德',
    hongde_info: '当你一次获得或失去至少两张牌后，你可以令一名其他角色摸一张牌。',
    dingpan: '定叛',
    dingpan_info:
      '出牌阶段限X次（X为存活的反贼数，非身份模式为1），你可以令一名装备区里有牌的角色摸一张牌，然后其选择一项：1.令你弃置其装备区里的一张牌；2.获得其装备区里的所有牌，然后受到你造成的1点伤害。',
  },
}
