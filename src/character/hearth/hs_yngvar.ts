export const hs_yngvar: Character = {
  entry: ['male', 'qun', 3, ['huanwu']],
  intro: '来自海雾之中的唤雾者。被他的雾气笼罩过的战士，都会比从前更加强壮。',
  skills: {
    huanwu: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, _player, target) => !target.storage.huanwu,
      content: [
        ({ target }) => {
          const mark = { name: '唤雾', content: '已发动' }
          target.gainMaxHp()
          target.recover()
          target.draw(2)
          target.storage.huanwu = true
          target.mark('huanwu', mark)
          game.addVideo('mark', target, { ...mark, id: 'huanwu' })
        },
      ],
      ai: { threaten: 1.2, order: 10, expose: 0.3, result: { target: (_player, target) => 1 / Math.max(1, target.hp) } },
    },
  },
  texts: {
    hs_yngvar: '伊戈瓦尔',
    huanwu: '唤雾',
    huanwu_info: '出牌阶段限一次，你可以令一名角色加1点体力上限、回复1点体力并摸两张牌（每名角色每局限一次）。',
  },
}
