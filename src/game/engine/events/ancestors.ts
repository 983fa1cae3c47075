/** Returns the nearest event that passes the test: `from` or one of its ancestors, up to `levels` events. */
export const findAncestor = (test: (event: GameEvent) => boolean, from = _status.event, levels = Infinity): GameEvent | undefined => {
  let event: GameEvent | undefined = from
  for (; event && levels && !test(event); levels--) event = event.parent
  return levels ? event : undefined
}
