/** An optional extra skill for a lord who faces at least three rebels. The lord loses it when fewer are left. */
import { jg_liubei } from '../../character/jiange/jg_liubei.ts'

const EXTRA_SKILLS: Record<string, string> = {
  liubei: 'jizhen',
  dongzhuo: 'hengzheng',
  sunquan: 'batu',
  sp_zhangjiao: 'tiangong',
  liushan: 'shengxi',
  sunce: 'ciqiu',
  yuanshao: 'geju',
  re_caocao: 'dangping',
  caopi: 'junxing',
  liuxie: 'moukui',
}
const MIN_REBELS = 3

/** `jizhen` belongs to a pack that is not loaded, so this mode includes the skill. */
const { skills, texts } = jg_liubei
export default {
  skill: { jizhen: skills!.jizhen },
  translate: { jizhen: texts.jizhen, jizhen_info: texts.jizhen_info },
} satisfies Partial<ModeModule>

export const strengthenLord = (enabled: unknown): void => {
  const { zhu: lord } = game
  if (!lord || !enabled || _status.mode === 'zhong' || get.population('fan') < MIN_REBELS) return
  game.broadcastAll(
    (lord, skill) => {
      lord.addSkill(skill)
      lord.storage.enhance_zhu = skill
    },
    lord,
    EXTRA_SKILLS[lord.name] ?? 'tianming',
  )
}

export const weakenLord = (): void => {
  const { zhu: lord } = game
  if (!lord?.storage.enhance_zhu || get.population('fan') >= MIN_REBELS) return
  lord.removeSkill(lord.storage.enhance_zhu)
  delete lord.storage.enhance_zhu
}
