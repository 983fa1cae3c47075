import type { Plan } from '../../../plan.ts'

export default { settings: { weather_chance_playpackconfig: '0.5', weather_noqing_playpackconfig: '0.7' } } satisfies Plan
