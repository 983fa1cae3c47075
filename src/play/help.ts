/** Returns the HTML of a play pack's help page. */
export const createHelpPage = (lines: string[]): string => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`
