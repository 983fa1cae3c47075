export const huatuo: Character = {
  entry: ['male', 'qun', 3, ['qingnang', 'jijiu']],
  intro:
    '字元化，沛国谯县人，东汉末年名医。精于方药、针灸与手术，创制麻沸散，又编五禽戏教人强身。因不愿专为曹操治头风，被下狱处死，临终付之一炬的医书从此失传。',
  skills: {
    qingnang: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, _player, target) => target.isDamaged(),
      check: (card) => 9 - get.value(card),
      content: [({ target }) => target.recover()],
      ai: {
        order: 9,
        threaten: 2,
        result: {
          target: (player, target) => (target.hp === 1 || (target === player && player.countCards('h') > player.hp) ? 5 : 2),
        },
      },
    },
    jijiu: {
      audio: 2,
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { color: 'red' },
      viewAs: { name: 'tao' },
      viewAsFilter: (player) => _status.currentPhase !== player && player.countCards('he', { color: 'red' }) > 0,
      prompt: '将一张红色牌当桃使用',
      check: (card) => 15 - get.value(card),
      ai: {
        save: true,
        respondTao: true,
        skillTagFilter: (player) => _status.currentPhase !== player && player.countCards('he', { color: 'red' }) > 0,
        threaten: 1.5,
      },
    },
  },
  texts: {
    huatuo: '华佗',
    qingnang: '青囊',
    qingnang_info: '出牌阶段限一次，你可以弃置一张手牌，令一名角色回复1点体力。',
    jijiu: '急救',
    jijiu_info: '你的回合外，你可以将一张红色牌当【桃】使用。',
  },
}
