export const chenlin: Character = {
  entry: ['male', 'wei', 3, ['bifa', 'songci']],
  intro: '字孔璋，广陵射阳人，建安七子之一。曾为袁绍作檄文，痛骂曹操及其父祖；袁氏败后，曹操爱其才而不加追究，军国书檄多出其手。',
  skills: {
    bifa: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            discard: false,
            filter: (_card, player, target) => target !== player && !target.storage.bifa,
            ai: (target, player) => -get.attitude(player, target) - (target.hasSkillTag('maixie') ? 2 : 0),
          }),
        ({ player, target, cards }) => {
          player.$give(1, target)
          target.storage.bifa = player
          target.addSkill('bifa2')
          target.stash('bifa2', cards)
        },
      ],
      ai: { threaten: 1.7, expose: 0.3 },
    },
    bifa2: {
      audio: false,
      temp: true,
      mark: true,
      intro: { name: '笔伐', content: '已成为笔伐目标', nocount: true },
      onremove: ['bifa', 'bifa2'],
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ event, player }) => {
          const [card] = player.stashed('bifa2')
          event.$author = player.storage.bifa
          if (!card || !event.$author.isAlive() || !player.countCards('h')) return
          player
            .chooseCard(
              `${get.translation(event.$author)}的笔伐牌为${get.translation(card)}`,
              (held: Card) => get.type(held, 'trick') === _status.event.$type,
            )
            .set('prompt2', '交给其一张类别相同的手牌并获得此牌，否则你失去1点体力')
            .set('$type', get.type(card, 'trick'))
            .set('ai', (held) => (_status.event.player.hp > 1 ? 8 : 10) - get.value(held))
        },
        ({ event, player, result }) => {
          if (result.bool) {
            player.give(result.cards, event.$author, true)
            player.gain(player.unstash('bifa2'), 'draw2')
          } else player.loseHp()
          player.removeSkill('bifa2')
        },
      ],
    },
    songci: {
      audio: 2,
      unique: true,
      enable: 'phaseUse',
      filter: () => game.hasPlayer((seat) => !seat.storage.songci),
      filterTarget: (_card, _player, target) => !target.storage.songci && target.countCards('h') !== target.hp,
      content: [
        ({ target }) => {
          if (target.countCards('h') > target.hp) target.chooseToDiscard(2, 'he', true)
          else target.draw(2)
          target.storage.songci = true
          target.markSkill('songci', true)
        },
      ],
      intro: { content: '已发动' },
      ai: {
        order: 7,
        threaten: 1.5,
        expose: 0.2,
        result: {
          target: (_player, target) => {
            const hand = target.countCards('h')
            if (hand < target.hp) return hand <= 2 ? 1 : 0
            return hand > target.hp && hand <= 3 ? -1 : 0
          },
        },
      },
    },
  },
  texts: {
    chenlin: '陈琳',
    bifa: '笔伐',
    bifa_info:
      '结束阶段，你可以将一张手牌背面朝上置于一名其他角色的武将牌旁。其回合开始时观看此牌并选择一项：交给你一张类别相同的手牌并获得此牌；或将此牌置入弃牌堆并失去1点体力。',
    bifa2: '笔伐',
    songci: '颂词',
    songci_info: '出牌阶段，你可以令一名手牌数小于体力值的角色摸两张牌，或令一名手牌数大于体力值的角色弃置两张牌。对每名角色限一次。',
  },
}
