/** Choosing one of several blocks of text: skills with their rules, or effects. */
import { define } from '../../base/define.ts'

declare global {
  type Block = [heading: string, text: string]
  interface BlockChoice {
    prompt?: string
    /** It may be declined: then `result.bool` is false. */
    optional?: boolean
  }
}

const offer = (player: Player, controls: string[], blocks: Block[], choice: number, { prompt, optional }: BlockChoice): GameEvent => {
  const next = player.chooseControl(optional && controls.length ? [...controls, 'cancel2'] : controls)
  // With nothing to choose from, nobody is asked.
  next.result = { bool: false }
  return next
    .set('blocks', blocks)
    .set('prompt', prompt)
    .set('choice', choice < 0 ? controls.length : choice)
}

const builders = {
  /** `result.index` is the place of the chosen block. The computer takes the one at `choice`; -1 declines an optional question. */
  chooseBlock(this: Player, blocks: Block[], options: BlockChoice & { choice?: number } = {}): GameEvent {
    const controls = blocks.map((_, i) => '选项' + get.cnNumber(i + 1, true))
    return offer(this, controls, blocks, options.choice ?? 0, options)
  },
  /** `result.control` is the id of the chosen skill. The computer takes the first that `ai`, or else its rank, values highest. */
  chooseSkill(this: Player, skills: string[], options: BlockChoice & { ai?(skill: string): number } = {}): GameEvent {
    const values = skills.map((skill) => (options.ai ? options.ai(skill) : get.skillRank(skill)))
    const blocks = skills.map((skill): Block => [get.translation(skill), get.skillInfoTranslation(skill)])
    return offer(this, skills, blocks, values.indexOf(Math.max(...values)), { prompt: '选择获得一项技能', ...options })
  },
}
define(lib.element.player, builders)

declare global {
  interface Player extends Of<typeof builders> {}
}
