export const caopi: Character = {
  entry: ['male', 'wei', 3, ['xingshang', 'fangzhu', 'songwei'], ['zhu']],
  intro:
    '字子桓，曹操次子。公元220年受汉献帝禅让，建立曹魏，在位七年，行九品中正制。文采出众，与父曹操、弟曹植并称“三曹”，《燕歌行》是现存最早的完整七言诗，《典论》开文学批评之先。',
  skills: {
    xingshang: {
      audio: 2,
      unique: true,
      gainable: true,
      trigger: { global: 'dieEnd' },
      priority: 5,
      filter: ({ playerCards }) => !!playerCards?.length,
      check: ({ playerCards }) => !playerCards.some((card: Card) => card.name === 'du'),
      content: [
        ({ player, trigger }) => {
          const left = trigger.playerCards!.splice(0)
          trigger.cards.removeArray(left)
          player.gain(left, 'log')
          player.$draw(left)
          game.delay()
        },
      ],
    },
    fangzhu: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (!attitude || target.hasSkillTag('noturn')) return 0
              const hand = target.countCards('h')
              const draws = player.maxHp - player.hp
              if (attitude > 0) return target.isTurnedOver() ? 1000 - hand : draws < 3 ? -1 : 100 - hand
              return target.isTurnedOver() || draws >= 3 ? -1 : 1 + hand
            },
          }),
        ({ player, target }) => {
          target.draw(player.maxHp - player.hp)
          target.turnOver()
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hp <= 1 || !target.hasFriend()) return
            const canHelpFriend = game.hasPlayer((seat) => seat.isTurnedOver() && get.attitude(target, seat) > 0)
            const canHarmEnemy = game.hasPlayer((seat) => !seat.isTurnedOver() && get.attitude(target, seat) < 0)
            if (!canHelpFriend && !canHarmEnemy && get.attitude(player, target) > 0) return
            return canHelpFriend || target.isHealthy() ? [0.5, 1] : [1, 0.5]
          },
        },
      },
    },
    songwei: { audio: 2, zhuSkill: true, unique: true, global: 'songwei2' },
    /** Every seat has `songwei2`, which lets it help a lord who has 颂威. */
    songwei2: {
      trigger: { player: 'judgeEnd' },
      direct: true,
      filter: ({ result }, player) =>
        player.group === 'wei' &&
        result?.color === 'black' &&
        game.hasPlayer((lord) => lord !== player && lord.hasZhuSkill('songwei', player)),
      content: [
        ({ player }) =>
          player.oneByOne(
            game.filterPlayer((lord) => lord !== player && lord.hasZhuSkill('songwei', player)),
            [
              ({ player, target }) => player.chooseBool(get.prompt('songwei', target), get.attitude(player, target) > 0).orEnd(),
              ({ player, target }) => {
                player.logSkill('songwei', target)
                target.draw()
              },
            ],
          ),
      ],
    },
  },
  texts: {
    caopi: '曹丕',
    xingshang: '行殇',
    xingshang_info: '当一名其他角色死亡时，你可以获得其手牌区和装备区里的所有牌。',
    fangzhu: '放逐',
    fangzhu_info: '当你受到伤害后，你可以令一名其他角色摸X张牌（X为你已损失的体力值），然后其翻面。',
    songwei: '颂威',
    songwei_info: '主公技，当其他魏势力角色的判定结果为黑色时，其可以令你摸一张牌。',
    songwei2: '颂威',
  },
}
