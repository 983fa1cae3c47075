/** The address of a file of the game, by its path. Players name extensions and what lies in them as they like. */
export const assetUrl = (path: string): string => lib.assetURL + path.split('/').map(encodeURIComponent).join('/')
