// Opens and controls pages that simulate games. The code that runs in the page is test/simulation.ts.
import { existsSync } from 'node:fs'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'

/** Maximum duration of one simulated game. Games are slow on a busy machine. */
const TIMEOUT_MS = 120_000

/** Bundles code whose imports are relative to `test/`. */
export const bundleCode = async (contents, format = 'iife') =>
  (await build({ stdin: { contents, resolveDir: 'test' }, bundle: true, write: false, format })).outputFiles[0].text

/** Returns the simulation plans (test/plan.ts) of these folders, and a script that adds them and the simulation to a page. */
export const readPlans = async (folders) => {
  const planned = folders.filter((folder) => existsSync(`test/integration/${folder}/simulation.ts`))
  const code = `${planned.map((folder, i) => `import plan${i} from './integration/${folder}/simulation.ts'`).join('\n')}
    export const plans = { ${planned.map((folder, i) => `'${folder}': plan${i}`).join()} }`
  const { plans } = await import(`data:text/javascript,${encodeURIComponent(await bundleCode(code, 'esm'))}`)
  return {
    plans,
    script: await bundleCode(
      `${code}\nimport { readLastLogLines, createSimulation } from './simulation.ts'\nwindow.simulation = { plans, createSimulation, readLastLogLines }`,
    ),
  }
}

/** Creates the simulation in the page, and stores it as `window.ready`. */
const prepareSimulation = ({ base, mode, variant, named, setup, order }) => {
  const { plans, createSimulation } = window.simulation
  const modePlan = plans[`mode/${mode}`] ?? {}
  const packFolders = Object.keys(plans).filter((folder) => !folder.startsWith('mode/'))
  window.ready = createSimulation(
    [
      base,
      modePlan,
      modePlan.variants?.[variant] ?? {},
      ...packFolders.filter((pack) => named.includes(pack)).map((pack) => plans[pack]),
      setup,
    ],
    packFolders.flatMap((pack) => plans[pack].allows ?? []),
    order,
  )
}

/** Returns a script that prepares a simulation. Run the script before the page's own scripts. */
export const createSimulationScript = (script, config) => `${script}\n;(${prepareSimulation})(${JSON.stringify(config)})`

export const openSimulationPage = async (browser, dist, script, config) => {
  const page = await browser.newPage()
  const debug = await page.context().newCDPSession(page)
  const scripts = new Map()
  debug.on('Debugger.scriptParsed', ({ scriptId, url }) => scripts.set(scriptId, url))
  await debug.send('Debugger.enable')

  /** Pauses an endless script to get its stack trace. The page cannot be used afterwards. */
  const interruptScript = async () => {
    const paused = new Promise((resolve) => debug.once('Debugger.paused', resolve))
    await debug.send('Debugger.pause')
    void page.evaluate('0').catch(() => {})
    const { callFrames } = await paused
    const { result } = await debug.send('Debugger.evaluateOnCallFrame', {
      callFrameId: callFrames[0].callFrameId,
      expression: 'simulation.readLastLogLines()',
      returnByValue: true,
    })
    const stack = callFrames.map(
      ({ functionName, location: { scriptId, lineNumber, columnNumber } }) =>
        `\n    at ${functionName} (${scripts.get(scriptId)}:${lineNumber + 1}:${columnNumber + 1})`,
    )
    return createFailure(`Timeout after ${TIMEOUT_MS / 1000} s, while running:${stack.join('')}`, result.value)
  }

  const createFailure = (error, log) => ({ faults: [error], broken: true, log })
  let isReady = false
  const loadError = new Promise((resolve) => page.on('pageerror', ({ stack }) => isReady || resolve(createFailure(stack))))
  await page.addInitScript(createSimulationScript(script, config))
  await page.goto(pathToFileURL(`${dist}/index.html`).href)

  const playSeed = async (seed) => {
    await page.evaluate(async () => void (await window.ready))
    isReady = true
    return page.evaluate(async (seed) => (await window.ready)(seed), seed)
  }
  const playWithTimeout = async (seed) => {
    let timer
    const timeout = new Promise((resolve) => {
      timer = setTimeout(async () => resolve(await interruptScript()), TIMEOUT_MS)
    })
    const result = await Promise.race([playSeed(seed).catch(({ message }) => createFailure(message)), loadError, timeout])
    clearTimeout(timer)
    return result
  }
  /** Returns the bytes used by scripts and nodes, after garbage collection. */
  const measureMemory = async () => {
    await debug.send('HeapProfiler.collectGarbage')
    const { usedSize, embedderHeapUsedSize } = await debug.send('Runtime.getHeapUsage')
    return usedSize + embedderHeapUsedSize
  }
  return { debug, play: playWithTimeout, measureMemory, variant: config.variant, close: () => page.close() }
}
