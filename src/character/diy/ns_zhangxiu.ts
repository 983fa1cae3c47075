export const ns_zhangxiu: Character = {
  entry: ['male', 'qun', 4, ['nsbaiming', 'nsfuge']],
  title: '#p玩家设计·北地枪王',
  skills: {
    nsbaiming: {
      trigger: { player: 'useCard' },
      direct: true,
      init: (player) => {
        const hasTrigger = (names: unknown[], event: string): boolean =>
          ['Before', 'Begin', 'End', 'After'].some((stage) => names.flat().includes(event + stage))
        const isAttackSkill = (skill: string): boolean => {
          const { player: own, source, global } = lib.skill[skill]?.trigger ?? {}
          return hasTrigger([own, global], 'sha') || hasTrigger([source, global], 'damage')
        }
        player.storage.nsbaiming = get.gainableSkills(({ group = [] }, skill) => [skill, group].flat().some(isAttackSkill), player)
      },
      filter: ({ card, finished }, player) =>
        card.name === 'sha' && !finished && !player.additionalSkills.nsbaiming && player.storage.nsbaiming.length > 0,
      content: [
        ({ player }) => player.chooseSkill(player.storage.nsbaiming, { prompt: get.prompt('nsbaiming'), optional: true }).orEnd(),
        ({ player, trigger, result: { control: skill } }) => {
          player.logSkill('nsbaiming')
          player.addAdditionalSkill('nsbaiming', skill)
          player.announceSkill(skill)
          player.storage.nsbaiming.remove(skill)
          trigger.$baiming = player
          game.delay()
        },
      ],
      group: 'nsbaiming_clear',
      subSkill: {
        clear: {
          // An interrupted use does not trigger `useCardAfter`, so the skill is also removed at the end of the turn.
          trigger: { global: ['useCardAfter', 'phaseAfter'] },
          silent: true,
          filter: ({ name, $baiming }, player) => player.additionalSkills.nsbaiming && (name === 'phase' || $baiming === player),
          content: [({ player }) => player.removeAdditionalSkill('nsbaiming')],
        },
      },
    },
    nsfuge: {
      trigger: { player: 'phaseAfter' },
      skillAnimation: true,
      init: (player) => void lib.onwash.push(() => void delete player.storage.nsfuge),
      filter: (_event, player) => !player.storage.nsfuge,
      check: (_event, player) => player.hp === 1 || player.maxHp - player.hp >= 2,
      content: [
        ({ player }) => {
          player.storage.nsfuge = true
          player.insertPhase()
        },
      ],
      group: 'nsfuge_draw',
      subSkill: {
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          silent: true,
          filter: (event) => event.getParent('phase').skill === 'nsfuge',
          content: [({ player, trigger }) => void (trigger.num += player.maxHp - player.hp)],
        },
      },
    },
  },
  texts: {
    ns_zhangxiu: '张绣',
    nsbaiming: '百鸣',
    nsbaiming_info: '当你使用【杀】时，你可以获得一项与【杀】或造成伤害有关的技能，直到此【杀】结算完毕（每项技能限一次）。',
    nsfuge: '覆戈',
    nsfuge_info:
      '你的回合结束后，你可以进行一个额外的回合，并于其摸牌阶段多摸X张牌（X为你已损失的体力值）；然后此技能失效，直到牌堆下次洗牌。',
  },
}
