// Measures in which functions a page spends its time: npm run games -- 50 --profile
import { mapStack } from '../build/sourcemap.mjs'

const MAX_FUNCTIONS = 40
const SAMPLING_INTERVAL_US = 200

/** Starts profiling a page. Call the returned function to stop, and to get the CPU time and the slowest functions. */
export const startProfile = async (debug, dist) => {
  // Measure CPU time, which does not depend on other programs.
  await debug.send('Performance.enable', { timeDomain: 'threadTicks' })
  const getCpuTime = async () => (await debug.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value
  await debug.send('Profiler.enable')
  await debug.send('Profiler.setSamplingInterval', { interval: SAMPLING_INTERVAL_US })
  await debug.send('Profiler.start')
  const begin = await getCpuTime()

  return async () => {
    const seconds = (await getCpuTime()) - begin
    const { nodes, samples, timeDeltas } = (await debug.send('Profiler.stop')).profile
    const callers = new Map(nodes.flatMap(({ id, children = [] }) => children.map((child) => [child, id])))
    const places = new Map(
      nodes.map(({ id, callFrame: { functionName, url, lineNumber, columnNumber } }) => [
        id,
        `${functionName || '(anonymous)'} ${url && `${url}:${lineNumber + 1}:${columnNumber + 1}`}`,
      ]),
    )
    const times = new Map()
    const totalTime = timeDeltas.reduce((total, time) => total + time, 0)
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
    const formatPercent = (time) => `${((100 * time) / totalTime).toFixed(1)} %`.padStart(8)
    const listSlowest = (key) => [...times].sort(([, a], [, b]) => b[key] - a[key]).slice(0, MAX_FUNCTIONS)
    const formatTimes = (key) => listSlowest(key).map(([place, time]) => `${formatPercent(time[key])} ${mapStack(place, dist)}`)
    return { seconds, text: ['Self time:', ...formatTimes('own'), '', 'Total time:', ...formatTimes('all')].join('\n') }
  }
}
