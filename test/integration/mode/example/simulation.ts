import type { Plan } from '../../../plan.ts'

export default { characters: 8, table: false } satisfies Plan
