import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _warlock_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('warlock') && !player.hasSkill('stone_lianyu'),
    content: [({ player }) => player.drawDeck(2)],
    ai: { order: 0.5, result: { player: 1 } },
  },
  _warlock_skillx: {
    ...power,
    filter: (_event, player) => player.affordsPower('warlock') && player.hasSkill('stone_lianyu') && player.canAddFellow(),
    content: [
      ({ player }) => player.addFellowAuto('stone_diyuhuox'),
      ({ player, result }) => {
        const bonus = player.storage.stone_lianyu
        const infernal = result as unknown as Player
        if (!bonus || !player.getFellow().includes(infernal)) return
        infernal.grow(bonus)
        infernal.directgain(get.topCards(bonus))
      },
    ],
    ai: { order: 0.5, result: { player: 1 } },
  },
}

export default {
  skill,
  translate: {
    _warlock_skill: '分流',
    _warlock_skill_info: '从牌库中获得两张牌',
    _warlock_skillx: '炼狱',
    _warlock_skillx_info: '召唤一个地狱火',
  },
} satisfies Partial<ModeModule>
