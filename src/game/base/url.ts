/** Returns the URL of a file. Escapes its path, because files of extensions can have any name. */
export const assetUrl = (path: string): string => lib.assetURL + path.split('/').map(encodeURIComponent).join('/')
