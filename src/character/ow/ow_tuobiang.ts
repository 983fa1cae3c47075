export const ow_tuobiang: Character = {
  entry: ['male', 'shu', 3, ['paotai', 'maoding']],
  intro:
    '矮小而暴躁的武器工程师，留着一把编成辫子的大胡子。他信不过会自己思考的机器，只信得过亲手敲出来的炮台；战场上的废铁到了他手里，转眼就成了同伴的护甲。',
  skills: {
    paotai: {
      enable: 'phaseUse',
      group: ['paotai2', 'paotai3'],
      init: (player) => void (player.storage.paotai = 0),
      /** The chance of dealing damage, in percent, by level. */
      $chances: [0, 30, 60, 100],
      intro: { content: (level: number) => `结束阶段，有${lib.skill.paotai.$chances[level]}%机率对一名随机敌人造成一点火焰伤害` },
      filter: (_event, player) => player.storage.paotai < 3 && player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      content: [({ player }) => player.changeMarks('paotai')],
      ai: { order: 5, threaten: 1.5, result: { player: 1 } },
    },
    paotai2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      popup: false,
      filter: (_event, player) => player.storage.paotai > 0,
      content: [
        ({ player }) => {
          if (Math.random() * 100 >= lib.skill.paotai.$chances[player.storage.paotai]) return
          player.logSkill('paotai2')
          const [enemy] = player.pickEnemies(1, { line: 'fire', expose: 0.3 })
          if (!enemy) return
          player.addExpose(0.3)
          enemy.damage('fire', player)
        },
      ],
    },
    paotai3: {
      trigger: { player: 'damageEnd' },
      silent: true,
      filter: ({ num }, player) => num > 0 && player.storage.paotai > 0,
      content: [
        ({ player, trigger }) => {
          player.storage.paotai = Math.max(0, player.storage.paotai - trigger.num)
          if (player.storage.paotai) player.markSkill('paotai', true)
          else player.unmarkSkill('paotai')
        },
      ],
    },
    maoding: {
      alter: true,
      trigger: { player: 'damageEnd', source: 'damageEnd' },
      frequent: true,
      group: 'maoding2',
      filter: ({ source }, player) => (source === player || !get.is.altered('maoding')) && get.typeCard('hslingjian').length > 0,
      content: [({ player }) => player.gainNew(get.typeCard('hslingjian').randomGet())],
      ai: { threaten: 1.5, maixie_defend: true },
    },
    maoding2: {
      enable: 'phaseUse',
      prompt: '弃置两张零件牌，令一名没有护甲的角色获得1点护甲',
      filter: (_event, player) => player.countCards('h', { type: 'hslingjian' }) >= 2,
      filterCard: { type: 'hslingjian' },
      selectCard: 2,
      filterTarget: (_card, _player, target) => !target.hujia,
      content: [({ target }) => target.changeHujia()],
      ai: { order: 9, result: { target: (_player, target) => 2 / Math.sqrt(Math.max(1, target.hp)) } },
    },
  },
  texts: {
    ow_tuobiang: '托比昂',
    paotai: '炮台',
    paotai_info:
      '出牌阶段，你可以弃置一张【杀】令炮台升一级（至多3级）。结束阶段，炮台按等级有30%、60%或100%的机率对一名随机敌人造成1点火焰伤害。你每受到1点伤害，炮台降一级。',
    paotai2: '炮台',
    maoding: '铆钉',
    maoding_info: '当你造成或受到伤害后，你可以获得一张随机零件牌。出牌阶段，你可以弃置两张零件牌，令一名没有护甲的角色获得1点护甲。',
    maoding_info_alter: '当你造成伤害后，你可以获得一张随机零件牌。出牌阶段，你可以弃置两张零件牌，令一名没有护甲的角色获得1点护甲。',
    maoding2: '铆钉',
  },
}
