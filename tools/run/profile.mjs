// Where a page spends its time: npm run games -- 50 --profile
import { mapStack } from '../build/sourcemap.mjs'

const SHOWN = 40
/** Microseconds between two looks at what runs. */
const INTERVAL = 200

/** Begins to measure. The function that it answers ends that, and gives the page's own seconds and a list of functions by their time. */
export const startProfile = async (debug, dist) => {
  // Other programs slow a page down, but its own time counts while it runs only.
  await debug.send('Performance.enable', { timeDomain: 'threadTicks' })
  const busy = async () => (await debug.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value
  await debug.send('Profiler.enable')
  await debug.send('Profiler.setSamplingInterval', { interval: INTERVAL })
  await debug.send('Profiler.start')
  const begin = await busy()

  return async () => {
    const seconds = (await busy()) - begin
    const { nodes, samples, timeDeltas } = (await debug.send('Profiler.stop')).profile
    const callers = new Map(nodes.flatMap(({ id, children = [] }) => children.map((child) => [child, id])))
    const places = new Map(
      nodes.map(({ id, callFrame: { functionName, url, lineNumber, columnNumber } }) => [
        id,
        `${functionName || '(anonymous)'} ${url && `${url}:${lineNumber + 1}:${columnNumber + 1}`}`,
      ]),
    )
    const times = new Map()
    const sum = timeDeltas.reduce((total, time) => total + time, 0)
    samples.forEach((sample, i) => {
      const stack = new Set()
      for (let id = sample; id; id = callers.get(id)) stack.add(places.get(id))
      for (const place of stack) {
        const time = times.get(place) ?? { own: 0, all: 0 }
        if (place === places.get(sample)) time.own += timeDeltas[i]
        time.all += timeDeltas[i]
        times.set(place, time)
      }
    })
    const percent = (time) => `${((100 * time) / sum).toFixed(1)} %`.padStart(8)
    const list = (key) => [...times].sort(([, a], [, b]) => b[key] - a[key]).slice(0, SHOWN)
    const lines = (key) => list(key).map(([place, time]) => `${percent(time[key])} ${mapStack(place, dist)}`)
    return { seconds, text: ['By itself:', ...lines('own'), '', 'With all that it calls:', ...lines('all')].join('\n') }
  }
}
