/** Skills that represent a state. A seat is sealed, hidden, immune or confused as long as it has the skill. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  storage: {},
  /** This seat does not count when distances are measured. */
  undist: {},
  others: {},
  zhu: {},
  zhuSkill: {},
  /** This seat's cards ignore armour. */
  unequip: { ai: { unequip: true } },

  /** Disables all skills that are not locked. */
  fengyin: {
    locked: true,
    mark: true,
    init: (player, skill) => {
      player.disableSkill(
        skill,
        player.getSkills(true, false).filter((id) => !get.is.locked(id)),
      )
    },
    onremove: (player, skill) => player.enableSkill(skill),
    intro: {
      content: (_storage: unknown, player: Player, skill: string) => {
        const disabledSkills = Object.keys(player.disabledSkills).filter((id) => player.disabledSkills[id].includes(skill))
        if (!disabledSkills.length) return undefined
        const disabledSkillsWithRules = disabledSkills.filter((id) => lib.translate[id + '_info'])
        return ('失效技能：' + disabledSkillsWithRules.map((id) => get.translation(id) + '、').join('')).slice(0, -1)
      },
    },
  },
  /** This seat cannot use or play cards. Other skills inherit from this skill. */
  nocards: {
    mark: true,
    intro: { content: '不能使用或打出卡牌' },
    mod: { cardEnabled: () => false, cardUsable: () => false, cardRespondable: () => false, cardSavable: () => false },
  },
  qianxing: {
    mark: true,
    nopop: true,
    init: (player) => game.log(player, '获得了', '【潜行】'),
    intro: { content: '锁定技，你不能成为其他角色的卡牌的目标' },
    mod: {
      targetEnabled: (_card: CardLike, player: Player, target: Player) => {
        if (player !== target) return false
      },
    },
  },
  mianyi: {
    trigger: { player: 'damageBefore' },
    forced: true,
    mark: true,
    init: (player) => game.log(player, '获得了', '【免疫】'),
    intro: { content: '防止一切伤害' },
    content: [({ trigger }) => trigger.cancel()],
    ai: {
      nofire: true,
      nothunder: true,
      nodamage: true,
      effect: {
        target: (card) => {
          if (get.tag(card, 'damage')) return [0, 0]
        },
      },
    },
  },
  /** The AI plays this seat, even if it belongs to the local player. */
  mad: {
    locked: true,
    mark: true,
    intro: {
      name: '混乱',
      content: '已进入混乱状态',
      onunmark: (_storage: unknown, player: Player) => game.log(player, '解除混乱状态'),
    },
  },
  ghujia: {
    intro: { content: (_storage: unknown, player: Player) => `已有${get.cnNumber(player.hujia)}点护甲值` },
  },
  /** Resets the use counts of triggered skills after each turn. */
  counttrigger: {
    trigger: { global: 'phaseAfter' },
    silent: true,
    priority: -100,
    // Also reset the counts if a skill ends the turn early.
    vanish: true,
    onremove: true,
    content: [({ player }) => player.removeSkill('counttrigger')],
  },
  /** For modes in which a player controls several seats. When a seat must choose, the player takes control of it. */
  autoswap: {
    trigger: {
      player: [
        'playercontrol',
        'chooseToUseBegin',
        'chooseToRespondBegin',
        'chooseToDiscardBegin',
        'chooseToCompareBegin',
        'chooseButtonBegin',
        'chooseCardBegin',
        'chooseTargetBegin',
        'chooseCardTargetBegin',
        'chooseControlBegin',
        'chooseBoolBegin',
        'choosePlayerCardBegin',
        'discardPlayerCardBegin',
        'gainPlayerCardBegin',
      ],
    },
    priority: 100,
    forced: true,
    popup: false,
    filter: (event, player) => !event.autochoose?.() && !lib.filter.wuxieSwap(event) && !_status.auto && player.isUnderControl(),
    content: [({ player }) => game.modeSwapPlayer!(player)],
  },
}
define(lib.skill, skills)
