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

const createBlockChoice = (
  player: Player,
  controls: string[],
  blocks: Block[],
  choice: number,
  { prompt, optional }: BlockChoice,
): GameEvent => {
  const next = player.chooseControl(optional && controls.length ? [...controls, 'cancel2'] : controls)
  // If there is nothing to choose from, nobody is asked and the choice keeps this result.
  next.result = { bool: false }
  return next
    .set('blocks', blocks)
    .set('prompt', prompt)
    .set('choice', choice < 0 ? controls.length : choice)
}

const playerMethods = {
  /** Lets this seat choose a block. `result.index` is its index. The AI chooses the index `choice`, or declines if `choice` is -1. */
  chooseBlock(this: Player, blocks: Block[], options: BlockChoice & { choice?: number } = {}): GameEvent {
    const controls = blocks.map((_, i) => '选项' + get.cnNumber(i + 1, true))
    return createBlockChoice(this, controls, blocks, options.choice ?? 0, options)
  },
  /**
   * Lets this seat choose a skill. `result.control` is its id. The AI chooses the skill for which `ai` returns the highest value. Default:
   * `get.skillRank()`.
   */
  chooseSkill(this: Player, skills: string[], options: BlockChoice & { ai?(skill: string): number } = {}): GameEvent {
    const values = skills.map((skill) => (options.ai ? options.ai(skill) : get.skillRank(skill)))
    const blocks = skills.map((skill): Block => [get.translation(skill), get.skillInfoTranslation(skill)])
    return createBlockChoice(this, skills, blocks, values.indexOf(Math.max(...values)), { prompt: '选择获得一项技能', ...options })
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
