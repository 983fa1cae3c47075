/** Checks the list of installed sounds and skins, because requesting a missing file costs time and logs an error. */

declare global {
  interface Window {
    tavrik_files?: string[]
  }
}

const listedFiles = window.tavrik_files && new Set(window.tavrik_files)
delete window.tavrik_files

/** Returns false if a sound or skin cannot exist. Apps and extensions may have files that are not listed. */
export const mayExist = (path: string): boolean => !listedFiles || !!window.shell || path.includes('..') || listedFiles.has(path)
