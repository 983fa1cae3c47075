// A page that plays whole games (test/simulation.ts), seen from outside.
import { existsSync } from 'node:fs'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'

/** Milliseconds for a game on a busy machine: what takes longer never ends. */
const TIMEOUT = 120_000

/** A script that runs before the page's own ones. Its imports are those of a file in `test/`. */
export const bundle = async (contents, format = 'iife') =>
  (await build({ stdin: { contents, resolveDir: 'test' }, bundle: true, write: false, format })).outputFiles[0].text

/** The plans (test/plan.ts) of those folders that have one, and the script that brings them and the bench into a page. */
export const readPlans = async (folders) => {
  const planned = folders.filter((folder) => existsSync(`test/integration/${folder}/simulation.ts`))
  const code = `${planned.map((folder, i) => `import plan${i} from './integration/${folder}/simulation.ts'`).join('\n')}
    export const plans = { ${planned.map((folder, i) => `'${folder}': plan${i}`).join()} }`
  const { plans } = await import(`data:text/javascript,${encodeURIComponent(await bundle(code, 'esm'))}`)
  return {
    plans,
    script: await bundle(
      `${code}\nimport { lastLines, createSimulation } from './simulation.ts'\nwindow.bench = { plans, createSimulation, lastLines }`,
    ),
  }
}

/** Runs in the page. */
const prepare = ({ base, mode, variant, named, setup, order }) => {
  const { plans, createSimulation } = window.bench
  const own = plans[`mode/${mode}`] ?? {}
  const packs = Object.keys(plans).filter((folder) => !folder.startsWith('mode/'))
  window.ready = createSimulation(
    [base, own, own.variants?.[variant] ?? {}, ...packs.filter((pack) => named.includes(pack)).map((pack) => plans[pack]), setup],
    packs.flatMap((pack) => plans[pack].allows ?? []),
    order,
  )
}

/** What a page runs before its own scripts, so that `window.ready` becomes the function that plays a seed. */
export const simulationScript = (script, wishes) => `${script}\n;(${prepare})(${JSON.stringify(wishes)})`

export const openPage = async (browser, dist, script, wishes) => {
  const page = await browser.newPage()
  const debug = await page.context().newCDPSession(page)
  const scripts = new Map()
  debug.on('Debugger.scriptParsed', ({ scriptId, url }) => scripts.set(scriptId, url))
  await debug.send('Debugger.enable')

  /** Where the page is busy. It stands still afterwards. */
  const interrupt = async () => {
    const paused = new Promise((resolve) => debug.once('Debugger.paused', resolve))
    await debug.send('Debugger.pause')
    void page.evaluate('0').catch(() => {})
    const { callFrames } = await paused
    const { result } = await debug.send('Debugger.evaluateOnCallFrame', {
      callFrameId: callFrames[0].callFrameId,
      expression: 'bench.lastLines()',
      returnByValue: true,
    })
    const stack = callFrames.map(
      ({ functionName, location: { scriptId, lineNumber, columnNumber } }) =>
        `\n    at ${functionName} (${scripts.get(scriptId)}:${lineNumber + 1}:${columnNumber + 1})`,
    )
    return failure(`No end after ${TIMEOUT / 1000} s, busy here:${stack.join('')}`, result.value)
  }

  const failure = (fault, log) => ({ faults: [fault], broken: true, log })
  let stands = false
  const stillborn = new Promise((resolve) => page.on('pageerror', ({ stack }) => stands || resolve(failure(stack))))
  await page.addInitScript(simulationScript(script, wishes))
  await page.goto(pathToFileURL(`${dist}/index.html`).href)

  const playSeed = async (seed) => {
    await page.evaluate(async () => void (await window.ready))
    stands = true
    return page.evaluate(async (seed) => (await window.ready)(seed), seed)
  }
  const play = async (seed) => {
    let alarm
    const endless = new Promise((resolve) => {
      alarm = setTimeout(async () => resolve(await interrupt()), TIMEOUT)
    })
    const result = await Promise.race([playSeed(seed).catch(({ message }) => failure(message)), stillborn, endless])
    clearTimeout(alarm)
    return result
  }
  /** Bytes that its scripts and nodes still need. */
  const weigh = async () => {
    await debug.send('HeapProfiler.collectGarbage')
    const { usedSize, embedderHeapUsedSize } = await debug.send('Runtime.getHeapUsage')
    return usedSize + embedderHeapUsedSize
  }
  return { debug, play, weigh, variant: wishes.variant, close: () => page.close() }
}
