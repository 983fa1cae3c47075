// All that friends need to play together: npm run server [-- --port 8000] [--lobby 8080] [--host 127.0.0.1] [--ban KEY]
// One program alone: npm run server -- relay|web|hosts [--port N]. For `hosts` that is the port of the relay which they join.
import { networkInterfaces } from 'node:os'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium } from 'playwright'
import { createBuild } from './build.mjs'
import { findChromium } from './chromium.mjs'
import { loadPrograms } from './serverside.mjs'

const PORTS = { web: 80, relay: 8080 }

const {
  values: { port, lobby, host, ban },
  positionals: [alone],
} = parseArgs({
  allowPositionals: true,
  options: { port: { type: 'string' }, lobby: { type: 'string' }, host: { type: 'string' }, ban: { type: 'string', multiple: true } },
})
const root = resolve(process.env.DIST ?? 'dist')
const runs = (program) => !alone || alone === program

const giveUp = (message) => {
  console.error(message)
  process.exit(1)
}

/** Starts a program, or says what to do about its port. */
const open = (start, options, flag) =>
  start({ host, ...options }).catch((error) => {
    const other = `choose another one: npm run server -- ${alone ? alone + ' --port' : flag} ${flag === '--port' ? 8000 : 8081}`
    if (error.code === 'EADDRINUSE') giveUp(`Port ${options.port} is taken. End the program that has it, or ${other}`)
    if (error.code === 'EACCES') giveUp(`Only an administrator may use port ${options.port}. Please ${other}`)
    giveUp(error.message)
  })

/** How others in the network reach this machine. */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost'
const addressOf = (program, port) => (host ?? ownAddress()) + (port === PORTS[program] ? '' : `:${port}`)

if (!['relay', 'web', 'hosts'].some(runs)) giveUp(`There is no program "${alone}": choose relay, web or hosts.`)
if (alone !== 'relay') {
  console.log('Building the game.')
  const problems = await createBuild({ dist: root })()
  if (problems.length) giveUp(problems.join('\n'))
}

const { startRelay, startWeb, startHosts } = await loadPrograms()
let relayPort = Number((alone && port) ?? lobby ?? PORTS.relay)
if (runs('relay')) {
  relayPort = (await open(startRelay, { port: relayPort, banned: ban }, '--lobby')).port
  console.log(`The lobby is at ${addressOf('relay', relayPort)}`)
}
const web = runs('web') && (await open(startWeb, { port: Number(port ?? PORTS.web), root }, '--port'))
if (runs('hosts')) {
  const executablePath = findChromium()
  if (executablePath) {
    const browser = await chromium.launch({ executablePath, handleSIGTERM: false })
    process.on('SIGTERM', () => process.exit())
    await startHosts({ browser, root, lobby: `${host ?? 'localhost'}:${relayPort}` })
    console.log('Three rooms are hosted here.')
  } else console.log('Found no Chromium, so players host their rooms themselves. Install it, or set CHROMIUM to its path.')
}
if (web) {
  const typed = relayPort === PORTS.relay ? '' : `, enter ${addressOf('relay', relayPort)}`
  console.log(`Give your friends http://${addressOf('web', web.port)}/ : they choose 联机${typed} and press 连接.`)
}
