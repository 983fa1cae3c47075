/** Prevents requests for sounds and skins that do not exist. */

declare global {
  interface Window {
    tavrik_files?: string[]
  }
}

const listedFiles = window.tavrik_files && new Set(window.tavrik_files)
delete window.tavrik_files

/** Returns false if a sound or skin cannot exist. Apps and extensions may have files that are not listed. */
export const mayExist = (path: string): boolean => !listedFiles || !!window.shell || path.includes('..') || listedFiles.has(path)
