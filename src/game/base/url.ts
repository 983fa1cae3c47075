/** Returns the URL of a file by its path. Names in extensions may contain any character. */
export const assetUrl = (path: string): string => lib.assetURL + path.split('/').map(encodeURIComponent).join('/')
