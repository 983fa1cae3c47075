/** This page runs an online game: what its guests cannot follow by themselves must be told to them. */
export const isHosting = (): boolean => !!_status.connectMode && !game.online
