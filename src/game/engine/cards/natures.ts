/** Rows of a pile can use these names for a 杀 with a nature. */
export const NATURES: Record<string, string> = { huosha: 'fire', leisha: 'thunder' }
