/** Returns whether this page hosts an online game, and must send its changes to the guests. */
export const isHosting = (): boolean => !!_status.connectMode && !game.online
