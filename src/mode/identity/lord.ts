/** A lord against many rebels may be given a skill more. It is lost again when few of them are left. */
const SKILLS: Record<string, string> = {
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
const REBELS = 3

export const strengthenLord = (wanted: unknown): void => {
  const { zhu: lord } = game
  if (!lord || !wanted || _status.mode === 'zhong' || get.population('fan') < REBELS) return
  game.broadcastAll(
    (lord, skill) => {
      lord.addSkill(skill)
      lord.storage.enhance_zhu = skill
    },
    lord,
    SKILLS[lord.name] ?? 'tianming',
  )
}

export const weakenLord = (): void => {
  const { zhu: lord } = game
  if (!lord?.storage.enhance_zhu || get.population('fan') >= REBELS) return
  lord.removeSkill(lord.storage.enhance_zhu)
  delete lord.storage.enhance_zhu
}
