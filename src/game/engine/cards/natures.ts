/** Card names that stand for a 杀 with a nature, and this nature. */
export const NATURES: Record<string, string> = { huosha: 'fire', leisha: 'thunder' }
