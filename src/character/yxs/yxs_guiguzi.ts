export const yxs_guiguzi: Character = {
  entry: ['male', 'qun', 3, ['baihe', 'yinyang', 'xiushen']],
  intro:
    '相传姓王名诩，战国时的隐士，因居于鬼谷而得名，被尊为纵横家的始祖。他精研捭阖揣摩之术，兼通兵法与阴阳，传说苏秦、张仪、孙膑、庞涓都出自他的门下。人虽不出深山，弟子却左右了天下的大势。',
  skills: {
    baihe: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      position: 'he',
      filterTarget: true,
      check: (card) => 8 - get.value(card),
      content: [
        ({ target }) => target.link(),
        ({ target }) => {
          if (target.isLinked()) target.draw()
          else if (target.countCards('h')) target.chooseToDiscard('h', true)
        },
      ],
      /** Returns whether chaining a seat will let the owner draw cards. */
      $willDrawByChaining: (player: Player): boolean => player.hasSkill('xiushen') && !game.hasPlayer((seat) => seat.isLinked()),
      ai: {
        order: 1,
        result: {
          player: (player) => (lib.skill.baihe.$willDrawByChaining(player) ? 1 : 0),
          target: (player) => (lib.skill.baihe.$willDrawByChaining(player) ? 0.5 : 0),
        },
      },
    },
    yinyang: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      selectCard: 2,
      filterTarget: true,
      selectTarget: 3,
      check: (card) => 6 - get.value(card),
      content: [({ target }) => target.link()],
      ai: { order: 2, result: { target: (_player, target) => (target.isLinked() ? 1 : -1) } },
    },
    xiushen: {
      alter: true,
      trigger: { player: ['phaseEnd', 'phaseUseEnd'] },
      forced: true,
      filter: (_event, _player, name) =>
        name === (get.is.altered('xiushen') ? 'phaseUseEnd' : 'phaseEnd') && game.hasPlayer((seat) => seat.isLinked()),
      content: [({ player }) => player.draw(2)],
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    yxs_guiguzi: '鬼谷子',
    baihe: '捭阖',
    baihe_info: '出牌阶段限一次，你可以弃置一张牌并选择一名角色：若其未横置，其横置并摸一张牌；否则其重置并弃置一张手牌。',
    yinyang: '阴阳',
    yinyang_info: '出牌阶段限一次，你可以弃置两张手牌，令三名角色分别横置或重置。',
    xiushen: '修身',
    xiushen_info: '锁定技，结束阶段，若有角色处于横置状态，你摸两张牌。',
    xiushen_info_alter: '锁定技，出牌阶段结束时，若有角色处于横置状态，你摸两张牌。',
  },
}
