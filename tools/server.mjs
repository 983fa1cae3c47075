// All that friends need to play together: npm run server [-- --port 8000] [--lobby 8080] [--host 127.0.0.1] [--ban KEY] [--proxy]
// With --ban nobody comes in who goes by that key: the relay prints the keys of those who come. With --proxy a reverse proxy on this
// machine says in X-Forwarded-For who comes: whoever reaches the ports without it can say anything, so give --host 127.0.0.1, too.
// One program alone: npm run server -- relay|web|hosts [--port N]. For `hosts` that is the port of the relay which they join.
import './run/cwd.mjs'
import { networkInterfaces } from 'node:os'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium } from 'playwright'
import { createBuild } from './build.mjs'
import { findChromium } from './run/chromium.mjs'
import { exitWithTerminal } from './run/shutdown.mjs'
import { loadServers } from './run/servers.mjs'

const PORTS = { web: 80, relay: 8080 }
const USAGE = 'npm run server -- [relay|web|hosts] [--port 8000] [--lobby 8080] [--host 127.0.0.1] [--ban KEY] [--proxy]'

const giveUp = (message) => {
  console.error(message)
  process.exit(1)
}

const readArguments = () => {
  const text = { type: 'string' }
  const flag = { type: 'boolean' }
  const options = { port: text, lobby: text, host: text, ban: { ...text, multiple: true }, proxy: flag, help: flag }
  try {
    return parseArgs({ allowPositionals: true, options })
  } catch (error) {
    return giveUp(`${error.message.split('. ')[0]}. What can be said: ${USAGE}`)
  }
}

const {
  values: { port, lobby, host, ban, proxy, help },
  positionals: [alone],
} = readArguments()
const root = resolve(process.env.DIST ?? 'dist')
const runs = (program) => !alone || alone === program

/** Starts a program, or says what to do about its port. */
const open = (start, options, flag) =>
  start({ host, proxied: proxy, ...options }).catch((error) => {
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
/** These stand for every address that this machine has. */
const isEverywhere = !host || ['0.0.0.0', '::'].includes(host)
const addressOf = (program, port) => (isEverywhere ? ownAddress() : host) + (port === PORTS[program] ? '' : `:${port}`)

if (help) {
  console.log(USAGE)
  process.exit()
}
if (!['relay', 'web', 'hosts'].some(runs)) giveUp(`There is no program "${alone}": choose relay, web or hosts.`)
for (const text of [port, lobby])
  if (text && !(/^\d+$/.test(text) && text < 65_536)) giveUp(`"${text}" is no port: choose a number up to 65535.`)
exitWithTerminal()
if (alone !== 'relay') {
  console.log('Building the game.')
  const problems = await createBuild({ dist: root })()
  if (problems.length) giveUp(problems.join('\n'))
}

const greet = ({ key, nickname, address }) => console.log(`${nickname} has come from ${address}, with the key ${key}`)

const { startRelay, startWeb, startHosts } = await loadServers()
let relayPort = Number((alone !== 'web' && alone && port) || lobby || PORTS.relay)
if (runs('relay')) {
  relayPort = (await open(startRelay, { port: relayPort, banned: ban, greet }, '--lobby')).port
  console.log(`The lobby is at ${addressOf('relay', relayPort)}`)
}
// A web server alone knows of no rooms, unless it is told.
const led = runs('relay') || lobby ? relayPort : undefined
const web = runs('web') && (await open(startWeb, { port: Number(port ?? PORTS.web), root, lobby: led }, '--port'))
if (runs('hosts')) {
  const executablePath = findChromium()
  const launch = () => chromium.launch({ executablePath, handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false })
  const address = `${isEverywhere ? 'localhost' : host}:${relayPort}`
  const start = () => startHosts({ launch, root, lobby: address }).catch(() => `${executablePath} does not start as a browser`)
  const failure = executablePath ? await start() : 'Found no Chromium'
  if (typeof failure !== 'string') console.log('Three rooms are hosted here.')
  else console.log(`${failure}, so players host their rooms themselves. Install Chromium, or set CHROMIUM to its path.`)
}
if (web) console.log(`Give your friends http://${addressOf('web', web.port)}/${led ? ' : they press 连接, and then a room.' : ''}`)
