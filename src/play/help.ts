/** Returns the HTML of a play pack's help page. */
export const helpPage = (lines: string[]): string => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`
