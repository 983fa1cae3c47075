import type { Plan } from '../../../plan.ts'

export default { settings: { character_num_playpackconfig: '0.1' } } satisfies Plan
