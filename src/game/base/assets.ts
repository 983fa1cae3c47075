/** Which sounds and skins came with the page. To ask for one that is missing costs a request and leaves an error in the browser's log. */
declare global {
  interface Window {
    tavrik_files?: string[]
  }
}

const files = window.tavrik_files && new Set(window.tavrik_files)
delete window.tavrik_files

/** Whether a sound or skin is worth asking for. Players of the apps add their own, and so do extensions. */
export const mayExist = (path: string): boolean => !files || !!window.shell || path.includes('..') || files.has(path)
