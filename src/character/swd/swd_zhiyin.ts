export const swd_zhiyin: Character = {
  entry: ['female', 'wei', 3, ['xuehuang', 'ningshuang', 'zhuyu']],
  intro: '兰茵的妹妹，性子与姐姐截然相反，泼辣直率。她能驭冰霜与烈火，起初怨恨暮云，后来却渐渐懂得了姐姐的心意。',
  skills: {
    xuehuang: {
      enable: 'phaseUse',
      unique: true,
      limited: true,
      animationColor: 'fire',
      filter: (_event, player) =>
        !player.storage.xuehuang && player.countCards('h', { color: 'red' }) > 0 && !player.countCards('h', { color: 'black' }),
      content: [
        ({ player }) => {
          player.storage.xuehuang = true
          player.awakenSkill('xuehuang')
          player.showHandcards()
        },
        ({ event, player }) => {
          event.num = player.countCards('h')
          player.discard(player.getCards('h'))
        },
        ({ event, player }) => {
          const foes = player.pickEnemies(2, { line: false })
          if (!foes.length || event.num-- <= 0) return
          player.useCard({ name: 'sha', nature: 'fire' }, foes)
          event.redo()
        },
      ],
      ai: {
        order: 9,
        result: {
          player: (player) => {
            const red = player.getCards('h', { color: 'red' })
            return Number(red.length > 1 && red.every((card) => get.value(card) <= 8))
          },
        },
      },
    },
    ningshuang: {
      trigger: { target: 'useCardToBegin' },
      direct: true,
      filter: ({ player: user, card }, player) =>
        user !== player &&
        get.color(card) === 'black' &&
        !(user.isLinked() && user.isTurnedOver()) &&
        player.countCards('he', { color: 'black' }) > 0,
      content: [
        ({ player, trigger: { player: user } }) =>
          player.askDiscard({
            target: user,
            filterCard: { color: 'black' },
            position: 'he',
            worth: get.attitude(player, user) < 0 && !(user.hasSkillTag('noturn') && user.isLinked()) && 9,
            prompt: `凝霜：是否弃置一张黑色牌使${get.translation(user)}横置或翻面？`,
          }),
        ({ player, trigger: { player: user } }) => {
          if (user.isTurnedOver()) user.loseHp()
          if (user.isLinked()) return user.turnOver()
          user.link()
          player.draw()
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (get.color(card) === 'black' && get.attitude(target, player) < 0 && target.countCards('h'))
              return [1, 0.1, 0, -target.countCards('h') / 4]
          },
        },
      },
    },
    zhuyu: {
      trigger: { global: 'damageBegin' },
      direct: true,
      filter: (event, player) => event.player.isLinked() && event.notLink() && player.countCards('he', { color: 'red' }) > 0,
      content: [
        ({ player, trigger: { player: hurt, nature } }) => {
          const gain = game.countPlayer(
            (seat) => seat.isLinked() && Math.sign(get.damageEffect(seat, player, player, 'fire')) * (seat === hurt || nature ? 1 : 2),
          )
          player.askDiscard({
            target: hurt,
            filterCard: { color: 'red' },
            position: 'he',
            worth: gain > 0 && !hurt.hasSkillTag('nofire') && 9,
            prompt: `朱羽：是否弃置一张红色牌使${get.translation(hurt)}受到的伤害+1？`,
            line: 'fire',
          })
        },
        ({ trigger }) => {
          trigger.num++
          trigger.nature = 'fire'
        },
      ],
    },
  },
  texts: {
    swd_zhiyin: '芝茵',
    xuehuang: '血凰',
    xuehuang_info: '限定技，出牌阶段，若你的手牌均为红色，你可以展示并弃置所有手牌；每弃置一张，视为你对随机两名敌方角色使用一张火【杀】。',
    xuehuang_bg: '凰',
    ningshuang: '凝霜',
    ningshuang_info:
      '每当你成为其他角色使用的黑色牌的目标后，你可以弃置一张黑色牌：若其背面朝上，其失去1点体力；然后若其已横置，其翻面，否则其横置且你摸一张牌。',
    zhuyu: '朱羽',
    zhuyu_info: '每当横置的角色即将受到非传导的伤害，你可以弃置一张红色牌，令此伤害+1并变为火焰伤害。',
  },
}
