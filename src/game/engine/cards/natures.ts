/** Card names that mean a 杀 with a nature: each name with its nature. */
export const NATURES: Record<string, string> = { huosha: 'fire', leisha: 'thunder' }
