/** A play pack's page in the menu's help. */
export const helpPage = (lines: string[]): string => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`
