// Starts everything that friends need to play together (a web server, the relay and dedicated hosts): npm run server -- --port 8000
//
//   --port 8000       port of the web server (default: 80)
//   --lobby 8080      port of the relay
//   --host 127.0.0.1  accept connections to this address only
//   --ban KEY         ban a player; can be repeated. The relay prints the key of each player who connects
//   --proxy           run behind a reverse proxy on this machine, which forwards all requests to the port of the web server. Players'
//                     addresses are read from X-Forwarded-For. Also set --host 127.0.0.1, or players could connect without the proxy and
//                     fake their address
//
// To start a single program: npm run server -- relay|web|hosts --port 8080. For `hosts`, this is the port of the relay.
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

const exitWithError = (message) => {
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
    return exitWithError(`${error.message.split('. ')[0]}. Usage: ${USAGE}`)
  }
}

const {
  values: { port, lobby, host, ban, proxy, help },
  positionals: [selectedProgram],
} = readArguments()
const root = resolve(process.env.DIST ?? 'dist')
const isSelected = (program) => !selectedProgram || selectedProgram === program

const startOrExit = (start, options, flag) =>
  start({ host, proxied: proxy, ...options }).catch((error) => {
    const hint = `use another port: npm run server -- ${selectedProgram ? selectedProgram + ' --port' : flag} ${flag === '--port' ? 8000 : 8081}`
    if (error.code === 'EADDRINUSE') exitWithError(`Port ${options.port} is in use. Stop the program that uses it, or ${hint}`)
    if (error.code === 'EACCES') exitWithError(`Only administrators can use port ${options.port}. Please ${hint}`)
    exitWithError(error.message)
  })

/** Returns the address of this machine in the local network. */
const findLocalAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost'
const listensOnAll = !host || ['0.0.0.0', '::'].includes(host)
/** The host in URLs, where IPv6 addresses need brackets. */
const urlHost = host?.includes(':') ? `[${host}]` : host
const formatAddress = (program, port) => (listensOnAll ? findLocalAddress() : urlHost) + (port === PORTS[program] ? '' : `:${port}`)

if (help) {
  console.log(USAGE)
  process.exit()
}
if (!['relay', 'web', 'hosts'].some(isSelected)) exitWithError(`Unknown program: ${selectedProgram}. Choose relay, web or hosts.`)
for (const text of [port, lobby])
  if (text && !(/^\d+$/.test(text) && text < 65_536)) exitWithError(`Invalid port: ${text}. Choose a number up to 65535.`)
exitWithTerminal()
if (selectedProgram !== 'relay') {
  console.log('Building the game.')
  const problems = await createBuild({ dist: root })()
  if (problems.length) exitWithError(problems.join('\n'))
}

const logVisitor = ({ key, nickname, address }) => console.log(`${nickname} connected from ${address}, key: ${key}`)

const { startRelay, startWebServer, startHosts } = await loadServers()
let relayPort = Number((selectedProgram !== 'web' && selectedProgram && port) || lobby || PORTS.relay)
let upgrade
if (isSelected('relay')) {
  const relay = await startOrExit(startRelay, { port: relayPort, banned: ban, onVisitor: logVisitor }, '--lobby')
  relayPort = relay.port
  if (proxy) upgrade = relay.upgrade
  console.log(`The relay listens on ${formatAddress('relay', relayPort)}`)
}
// Without a relay, the web server offers rooms only if --lobby is set.
const lobbyPort = isSelected('relay') || lobby ? relayPort : undefined
const webServer =
  isSelected('web') && (await startOrExit(startWebServer, { port: Number(port ?? PORTS.web), root, lobby: lobbyPort, upgrade }, '--port'))
if (isSelected('hosts')) {
  const executablePath = findChromium()
  const launchBrowser = () => chromium.launch({ executablePath, handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false })
  const address = `${listensOnAll ? 'localhost' : urlHost}:${relayPort}`
  const startDedicatedHosts = () =>
    startHosts({ launch: launchBrowser, root, lobby: address }).catch(() => `Cannot start ${executablePath}`)
  const failure = executablePath ? await startDedicatedHosts() : 'Chromium not found'
  if (typeof failure !== 'string') console.log('Started three dedicated hosts.')
  else console.log(`${failure}. Players must host their rooms themselves. To change this, install Chromium or set CHROMIUM to its path.`)
}
if (webServer)
  console.log(`Give your friends http://${formatAddress('web', webServer.port)}/${lobbyPort ? ' : they press 连接, and then a room.' : ''}`)
