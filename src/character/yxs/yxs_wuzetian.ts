export const yxs_wuzetian: Character = {
  entry: ['female', 'wu', 4, ['nvquan', 'qiandu', 'weiyi']],
  intro:
    '名曌，并州文水人。十四岁入宫为唐太宗才人，高宗时立为皇后，与帝并称“二圣”。公元690年改国号为周，定都洛阳，成为中国历史上唯一的女皇帝。她任用酷吏，也广开科举、知人善任，身后只留一座无字碑。',
  skills: {
    nvquan: { locked: true, group: ['nvquan1', 'nvquan2', 'nvquan3'] },
    nvquan1: { inherit: 'wushuang1', audio: false, filter: ({ target }) => target.sex === 'male' },
    nvquan2: {
      inherit: 'wushuang2',
      audio: false,
      filter: ({ turn }, player) => turn !== player && turn!.sex === 'male',
      ai: { effect: { target: (card, _player, target) => (card.name === 'juedou' && target.countCards('h') ? [1, 0, 0, -1] : undefined) } },
    },
    nvquan3: { mod: { targetEnabled: (card, player) => (card.name === 'juedou' && player.sex === 'male' ? false : undefined) } },
    qiandu: {
      changeSeat: true,
      enable: 'phaseUse',
      usable: 1,
      filterCard: { color: 'black' },
      filter: (_event, player) => player.hasCard({ color: 'black' }),
      filterTarget: (_card, player, target) => target !== player && target !== player.next,
      check: (card) => 4 - get.value(card),
      content: [({ player, target }) => game.swapSeat(player, target)],
      ai: {
        order: 5,
        result: {
          player: (player, target) => {
            const [attitude, toNext] = [target, player.next].map((seat) => get.attitude(player, seat))
            if (target === player.previous && attitude > 0) return attitude
            return target === player.next.next && attitude < 0 && toNext < 0 ? -attitude - toNext : 0
          },
        },
      },
    },
    weiyi: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }) => source?.countCards('he') > 0,
      check: ({ source }, player) => get.attitude(player, source) < 0,
      content: [({ trigger }) => trigger.source.chooseToDiscard(2, 'he', true)],
      ai: {
        maixie_defend: true,
        expose: 0.3,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage') || player.countCards('he') <= 1) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -1]
            if (target.hasFriend() && get.attitude(target, player) < 0) return [1, 0, 0, -1.5]
          },
        },
      },
    },
  },
  texts: {
    yxs_wuzetian: '武则天',
    nvquan: '女权',
    nvquan_info: '锁定技，男性角色响应你的【杀】需两张【闪】，与你【决斗】时每次需打出两张【杀】；你不能成为男性角色使用【决斗】的目标。',
    nvquan1: '女权',
    nvquan2: '女权',
    qiandu: '迁都',
    qiandu_info: '出牌阶段限一次，你可以弃置一张黑色手牌，与下家之外的一名其他角色交换座位。',
    weiyi: '威仪',
    weiyi_info: '当你受到伤害后，你可以令伤害来源弃置两张牌。',
  },
}
