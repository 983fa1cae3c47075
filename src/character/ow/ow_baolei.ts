export const ow_baolei: Character = {
  entry: ['male', 'qun', 4, ['bshaowei', 'zhencha']],
  intro:
    '一台在森林里沉睡多年的战争机器，醒来时肩头已有小鸟筑巢。它从此迷上了花草与溪流，四处漫游；只有遇到威胁，才会就地展开，变回那座令人胆寒的炮台。',
  skills: {
    zhencha: {
      init: (player) => void (player.storage.zhencha = true),
      mark: true,
      intro: { content: (scouting: boolean) => (scouting ? '每当你使用一张杀，你摸一张牌或回复一点体力' : '无额外技能') },
      trigger: { player: 'phaseEnd' },
      group: 'zhencha_sha',
      filter: (_event, player) => !player.hasSkill('zhencha2') && !player.storage.zhencha,
      // The character has two forms. Each is a skill, and the mark of that skill shows the current form.
      content: [
        ({ event: { name }, player }) => {
          const previousForm = name === 'zhencha' ? 'bshaowei' : 'zhencha'
          player.storage[previousForm] = false
          player.storage[name] = true
          player.unmarkSkill(previousForm)
          player.markSkill(name, true)
          player.addTempSkill('zhencha2')
        },
      ],
      subSkill: {
        sha: {
          trigger: { player: 'shaBegin' },
          direct: true,
          filter: (_event, player) => player.storage.zhencha,
          content: [({ player }) => player.chooseDrawRecover(get.prompt('zhencha')).set('logSkill', 'zhencha')],
        },
      },
    },
    zhencha2: {},
    bshaowei: {
      inherit: 'zhencha',
      init: (player) => void (player.storage.bshaowei = false),
      mark: false,
      intro: { content: '你的杀无视距离和防具、无数量限制且不可闪避；你不能闪避杀' },
      group: 'bshaowei_sha',
      filter: (_event, player) => !player.hasSkill('zhencha2') && !player.storage.bshaowei,
      check: (_event, player) => !player.hasShan() || (player.hasSha() && Math.random() < 0.5),
      onremove: (player) => {
        delete player.storage.bshaowei
        if (player.hasSkill('zhencha')) player.markSkill('zhencha')
      },
      subSkill: {
        sha: {
          mod: {
            targetInRange: (card, player) => (card.name === 'sha' && player.storage.bshaowei ? true : undefined),
            cardUsable: (card, player) => (card.name === 'sha' && player.storage.bshaowei ? Infinity : undefined),
          },
          trigger: { player: 'shaBegin', target: 'shaBegin' },
          forced: true,
          filter: (_event, player) => player.storage.bshaowei,
          content: [({ trigger }) => void (trigger.directHit = true)],
          ai: { unequip: true, skillTagFilter: (player, _tag, use) => !!player.storage.bshaowei && use?.name === 'sha' },
        },
      },
      ai: { threaten: (_player, target) => (target.storage.bshaowei ? 1.7 : 1) },
    },
  },
  texts: {
    ow_baolei: '堡垒',
    zhencha: '侦查',
    zhencha_info: '结束阶段，你可以切换至侦查模式（初始模式）：每当你使用的【杀】对一名目标结算时，你可以摸一张牌或回复1点体力。',
    bshaowei: '哨卫',
    bshaowei_info: '结束阶段，你可以切换至哨卫模式：你的【杀】无视距离和防具、无次数限制且不可闪避；你也不能闪避【杀】。',
  },
}
