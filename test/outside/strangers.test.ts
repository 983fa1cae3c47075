/** Guests and hosts that are no pages of the game, and mean no good. */
import { expect, test, vi } from 'vitest'
import { type Visitor, mutations, visit } from '../server/frames.ts'
import { type Person, enterRoom, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const knock = async (address: string): Promise<Visitor> => {
  const visitor = await visit(address, 'key')
  visitor.say('server', 'enter', 0)
  await visitor.hears('opened')
  return visitor
}
const ask = async (address: string, who: object, version = 27): Promise<Visitor> => {
  const visitor = await knock(address)
  visitor.say('init', version, who)
  return visitor
}
const hasRun = ({ page }: Person): Promise<boolean> => page.evaluate('"ran" in window')

test('only admitted guests have a seat, only they get it back, and their bad frames do not hold the game', async () => {
  const { address, join } = await openLobby()
  const host = await join('房主', { player_number: '2', choose_timeout: '90', observe: false })
  await takeSeat(host)
  const lurker = await knock(address)
  lurker.say('inited')
  for (const other of [await ask(address, {}, 26), await ask(address, { build: 'other' })])
    expect(await other.hears('denied')).toEqual(['version'])
  const guest = await ask(address, { nickname: {}, avatar: 'constructor', secret: 'mine' })
  for (const frame of [['init', 27, {}], ['inited'], ['startGame'], ['changeRoomConfig', { observe: true }]]) guest.say(...frame)
  expect((await guest.hears('updateWaiting'))[0].slice(1, 3)).toEqual([['Tavrik玩家', 'caocao', guest.id], 'disabled'])
  expect(await (await ask(address, {})).hears('denied')).toEqual(['number'])

  await host.press('开始游戏')
  await host.sees(({ game }) => game.me?.identity)
  const hostId = await host.run(({ game }) => game.me.playerid)
  for (const who of [{ id: hostId }, { id: guest.id }, { id: guest.id, secret: 'guess' }, { id: '__proto__' }])
    expect(await (await ask(address, who)).hears('denied')).toEqual(['gaming'])
  const back = await ask(address, { id: guest.id, secret: 'mine' })
  await back.hears('reinit')
  back.say('reinited')
  back.say('giveup', `_tavrik_player:${guest.id}`)

  const seat = `_tavrik_player:${hostId}`
  const samples = [
    ['result', { bool: true, cards: ['_tavrik_card:["1"]'], targets: [seat], links: ['caocao'], buttons: [], id: '1' }],
    ['result', { bool: true, skill: 'rende', _sendskill: ['rende_backup', []], card: { name: 'sha' }, cards: [], targets: [] }],
    ['result', { control: 'cancel2', index: 0 }],
    ['chat', guest.id, '好'],
    ['giveup', seat],
    ['changeNumConfig', 3, 2, false],
    ['log', 'a'],
    ['exec', '_tavrik_func:function(){window.ran=1}'],
  ]
  const frames = mutations(samples, 10_000)
  const errors: string[] = []
  host.page.on('console', (line) => void (line.type() === 'error' && !line.text().startsWith('Failed to load') && errors.push(line.text())))
  await host.run(({ lib, ui }) => {
    Object.defineProperty(document, 'hidden', { value: true })
    console.log = () => {}
    lib.config.duration = 1
    ui.click.auto('forced')
  })
  for (let sent = 0; !(await host.run(({ _status }) => _status.over)) || sent < frames.length;) {
    for (let i = 0; i < 50; i++) back.socket.send(frames[sent++ % frames.length])
    back.heard.length = 0
  }

  expect([...host.problems, ...errors]).toEqual([])
  expect(await host.run(({ lib }) => JSON.stringify(lib.video))).not.toContain('投降')
  expect([await hasRun(host), lurker.heard]).toEqual([false, []])
})

test('a host runs nothing on a guest but the functions of its build, and stores no code there', async () => {
  const { address, join } = await openLobby()
  const guest = await join('甲')
  const host = await visit(address, 'key')
  const settings = { mode: 'identity', number: 2, version: 27 }
  host.say('server', 'enter', 0)
  host.say('server', 'config', settings)
  await guest.sees(({ ui }) => !ui.rooms![0].roomempty)
  const own = await guest.run(({ game, get }) => get.funcInfoOL(game.createBackground))
  await enterRoom(guest)
  const [id] = await host.hears('onconnection')
  const send = (text: string): void => host.say('server', 'send', id, text)
  const say = (...frame: unknown[]): void => send(JSON.stringify(frame))
  say('exec', own, 'early')
  say('opened')
  say('init', id, settings, 'here')
  await guest.sees(({ game }) => game.connectPlayers)
  expect(await guest.page.locator('.blurbg').count()).toBe(0)

  const markup = '<img src=x onerror="window.ran=1"><iframe srcdoc="<script>parent.ran=1</script>"></iframe>'
  const samples = [
    ['updateWaiting', [['乙', 'liubei', '1', 'zhu'], null]],
    ['createDialog', 1, markup],
    ['closeDialog', 1],
    ['cancel', '1'],
    ['init', id, settings, 'here'],
    ['createroom', 0],
    ['onconnection', '1'],
  ]
  await guest.page.evaluate('console.log = () => {}')
  for (const frame of mutations(samples, 3000)) send(frame)
  say('createDialog', 1, markup)
  say('exec', own, 'late')
  await guest.sees(() => document.querySelector('.blurbg'))

  // What the game's own functions could be made to do, a page's timer tries.
  const attempts = await guest.run(
    ({ game, lib }) =>
      new Promise((resolve) => {
        const attempts = [
          () => game.reload.constructor('window.ran = 1')(),
          () => lib.init.parse(Object.assign(() => {}, { toString: () => '{ window.ran = 1 }' })),
          () => lib.init.js('data:text/javascript,window.ran=1'),
          () => lib.init.js('//127.0.0.1:1/game', 'foreign'),
          () => localStorage.setItem(lib.configprefix + 'extension_a', 'window.ran = 1'),
          () => localStorage.setItem('tavrik_inited', 'http://127.0.0.1:1/'),
          () => game.saveConfig('extensions', ['a']),
        ]
        const works = (attempt: () => unknown): boolean => {
          try {
            return attempt() !== null
          } catch {
            return false
          }
        }
        setTimeout(() => resolve(attempts.filter(works).map(String)), 500)
      }),
  )
  expect([attempts, await hasRun(guest), await guest.run(({ game }) => game.online)]).toEqual([[], false, true])

  await guest.restart(() => say('exec', '_tavrik_func:function(){window.ran=1}'))
  expect(guest.dialogs).toEqual(['加入失败：版本不匹配'])
})
