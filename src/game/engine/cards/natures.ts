/** The names by which rows of a pile, and orders, tell the kinds of 杀 apart. */
export const NATURES: Record<string, string> = { huosha: 'fire', leisha: 'thunder' }
