/** Creates the character entry for one of the four forms of the beast. */
export const createBeastForm = (skills: string[]): CharacterEntry => [
  'male',
  'shen',
  12,
  ['boss_nianrui', 'boss_mengtai', ...skills, 'boss_nbianshen'],
  ['shu', 'hiddenboss', 'bossallowed'],
  'shu',
]

export const boss_nianshou_heti: Character = {
  entry: ['male', 'shen', 12, ['boss_nianrui', 'boss_mengtai', 'boss_nbianshen', 'boss_nbianshenx'], ['shu', 'boss', 'bossallowed'], 'shu'],
  skills: {
    boss_nianrui: { inherit: 'boss_taiping', ai: { threaten: 1.6 } },
    boss_mengtai: {
      locked: true,
      group: ['boss_mengtai_note', 'boss_mengtai_discard', 'boss_mengtai_end'],
      subSkill: {
        /** Tracks whether the draw phase and the play phase have begun in this turn. */
        note: {
          trigger: { player: ['phaseBegin', 'phaseDrawBegin', 'phaseUseBegin'] },
          silent: true,
          content: [
            ({ event: { triggername }, player: { storage } }) => {
              if (triggername === 'phaseBegin') storage.boss_mengtai_draw = storage.boss_mengtai_use = true
              else storage[triggername === 'phaseDrawBegin' ? 'boss_mengtai_draw' : 'boss_mengtai_use'] = false
            },
          ],
        },
        discard: {
          trigger: { player: 'phaseDiscardBefore' },
          forced: true,
          filter: (_event, player) => player.storage.boss_mengtai_use,
          content: [({ trigger }) => trigger.cancel()],
        },
        end: {
          trigger: { player: 'phaseEnd' },
          forced: true,
          filter: (_event, player) => player.storage.boss_mengtai_draw,
          content: [({ player }) => player.draw(3)],
        },
      },
    },
    boss_nbianshen: {
      fixed: true,
      trigger: { player: 'phaseBefore' },
      silent: true,
      priority: 25,
      $forms: { jingjue: '警觉', renxing: '任性', ruizhi: '睿智', baonu: '暴怒' },
      intro: {
        nocount: true,
        content: (_left: string[], { storage }: Player) => '下一个状态：' + lib.skill.boss_nbianshen.$forms[storage.boss_nbianshen_next],
      },
      filter: (_event, player) => player.name === 'boss_nianshou_heti' || player.storage.boss_nbianshen,
      content: [
        ({ player }) => {
          const { storage } = player
          const taken = storage.boss_nbianshen_next
          if (taken) {
            player.reinit(player.name, 'boss_nianshou_' + taken, false)
            storage.boss_nbianshen.remove(taken)
          }
          if (!storage.boss_nbianshen?.length) storage.boss_nbianshen = Object.keys(lib.skill.boss_nbianshen.$forms)
          storage.boss_nbianshen_next = storage.boss_nbianshen.filter((form: string) => form !== taken).randomGet()
          player.syncStorage('boss_nbianshen_next')
          player.markSkill('boss_nbianshen')
        },
      ],
    },
    boss_nbianshenx: {},
  },
  texts: {
    boss_nianshou_heti: '年兽',
    boss_nianrui: '年瑞',
    boss_nianrui_info: '锁定技，摸牌阶段，你额外摸两张牌。',
    boss_mengtai: '萌态',
    boss_mengtai_info: '锁定技，若你的出牌阶段被跳过，你跳过本回合的弃牌阶段；若你的摸牌阶段被跳过，结束阶段你摸三张牌。',
    boss_nbianshen: '变形',
    boss_nbianshenx: '变形',
    boss_nbianshenx_info: '从第二个回合起，每个回合开始前，你随机变为警觉、任性、睿智、暴怒四种状态之一。',
  },
}

export default { boss: { boss_nianshou_heti: { chongzheng: 0 } } }
