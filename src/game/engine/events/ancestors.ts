/** Searches `from` and its ancestors for an event that passes the test. Checks at most `levels` events. */
export const findAncestor = (test: (event: GameEvent) => boolean, from = _status.event, levels = Infinity): GameEvent | undefined => {
  let event: GameEvent | undefined = from
  for (; event && levels && !test(event); levels--) event = event.parent
  return levels ? event : undefined
}
