/** The nearest event that passes a test, from the running or the given one upwards, at most so many levels. */
export const findAncestor = (test: (event: GameEvent) => boolean, from = _status.event, levels = Infinity): GameEvent | undefined => {
  let event: GameEvent | undefined = from
  for (; event && levels && !test(event); levels--) event = event.parent
  return levels ? event : undefined
}
