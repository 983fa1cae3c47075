/** Choices between blocks of text, such as skills with their rules. */
import { define } from '../../base/define.ts'

declare global {
  type Block = [heading: string, text: string]
  interface BlockChoice {
    prompt?: string
    /** The player can decline; `result.bool` is false then. */
    optional?: boolean
  }
}

const offer = (player: Player, controls: string[], blocks: Block[], choice: number, { prompt, optional }: BlockChoice): GameEvent => {
  const next = player.chooseControl(optional && controls.length ? [...controls, 'cancel2'] : controls)
  // The result if there are no options: nobody is asked then.
  next.result = { bool: false }
  return next
    .set('blocks', blocks)
    .set('prompt', prompt)
    .set('choice', choice < 0 ? controls.length : choice)
}

const builders = {
  /** `result.index` is the index of the chosen block. The AI chooses the index `choice`, or declines if it is -1. */
  chooseBlock(this: Player, blocks: Block[], options: BlockChoice & { choice?: number } = {}): GameEvent {
    const controls = blocks.map((_, i) => '选项' + get.cnNumber(i + 1, true))
    return offer(this, controls, blocks, options.choice ?? 0, options)
  },
  /** `result.control` is the id of the chosen skill. The AI chooses the one with the highest `ai` value. Default: the rank of the skill. */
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
