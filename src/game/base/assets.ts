/** Prevents requests for sounds and skins that do not exist. */

declare global {
  interface Window {
    tavrik_files?: string[]
  }
}

const listedFiles = window.tavrik_files && new Set(window.tavrik_files)
delete window.tavrik_files

/** Returns false if a sound or skin is not in the list of files. Always returns true for apps and extensions, which have other files. */
export const mayExist = (path: string): boolean => !listedFiles || !!window.shell || path.includes('..') || listedFiles.has(path)
