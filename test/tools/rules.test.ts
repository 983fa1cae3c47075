import { RuleTester } from 'oxlint/plugins-dev'
import { describe, test } from 'vitest'
import plugin from '../../tools/lint/rules.mjs'

RuleTester.describe = describe
RuleTester.it = test
const tester = new RuleTester({ languageOptions: { parserOptions: { lang: 'ts' } } })
const expectError = (messageId: string, ...codes: string[]) => codes.map((code) => ({ code, errors: [{ messageId }] }))

tester.run('closed-functions', plugin.rules['closed-functions'], {
  valid: [
    'export const ganglie: Skill = { filter: (event, player) => event.source !== player && get.attitude(player, event.source) < 0 }',
    "player.chooseTarget((card, player, target) => target !== _status.event.source).set('source', source)",
    // Functions that are not sent to other pages may use any variable.
    'const names = ["sha"]; cards.filter((card) => names.includes(card.name))',
    'import { range } from "./range.ts"; const steps: Record<string, Steps> = { draw: [({ num }) => range(num)] }',
    'const ganglie: Skill = { content: [({ player }) => { const hp = player.hp; game.players.filter((seat) => seat.hp < hp) }] }',
    'const ganglie: Skill = { filter: (event: GameEvent) => (event as Damage).num > 1 }; type Damage = GameEvent',
  ],
  invalid: [
    ...expectError(
      'file',
      'import { range } from "./range.ts"; export const ganglie: Skill = { filter: (event) => range(event.num) }',
      'const names = ["sha"]; export default { name: "x", skill: { ganglie: { filter: (event) => names.includes(event.card.name) } } }',
      'const names = ["sha"]; const isSha = (card) => names.includes(card.name); player.chooseCard(isSha)',
      'const most = 3; const isFew = (card) => card.number < most; const ask = ({ filter = isFew }) => player.chooseCard(filter)',
      'const most = 3; const luck: Steps = [({ player }) => player.draw(most)]; const lucky: Skill = { content: luck }',
      'const most = 3; const luck: Steps = [({ player }) => player.draw(most)]; const lucky: Skill = { content: [...luck] }',
      'const most = 3; const luck: Skill = { content: [({ player }) => { player.chooseCard(() => most) }] }',
    ),
    ...expectError(
      'outer',
      'const steps = [({ player, source }) => { player.chooseTarget((card, player, target) => target !== source) }]',
      "const steps = [({ player, source }) => { player.chooseBool().set('ai', () => source.hp > 1) }]",
      'function show(card) { game.broadcastAll(() => { ui.arena.append(card) }) }',
    ),
  ],
})

tester.run('shared-names', plugin.rules['shared-names'], {
  valid: [
    "game.import('card', (lib, game, ui, get, ai, _status) => ({ name: 'x' }))",
    'const table = { get: (ui2) => ui2, game: 1 }',
    'type Query = (get: Get) => void',
    'declare global { const lib: Lib }',
  ],
  invalid: expectError(
    'taken',
    'const get = 1',
    'cards.map((ui) => ui.name)',
    'const { game } = window',
    'import { lib } from "./lib.ts"',
    'function ai() {}',
  ),
})

tester.run('browser-globals', plugin.rules['browser-globals'], {
  valid: ['const steps = [({ event }) => event.finish()]', 'window.parent.focus()', 'const card = { name: 1, status: 2 }'],
  invalid: expectError('browser', 'const steps = [({ player }) => event.finish()]', 'const card = { name }', 'if (status) game.over()'),
})

tester.run('short-steps', plugin.rules['short-steps'], {
  valid: [
    'const steps = [({ player }) => player.draw(), ({ event }) => { event.num = 1 }, ({ player }) => void (player.hp = 1)]',
    'const steps = [({ player }) => { player.draw(); player.recover() }, ({ player, num }) => { if (num) player.draw() }]',
    'const steps = [({ player }) => { /* Of the lord. */ player.draw() }]',
    // Only steps are checked: the caller of another function may use its return value.
    'button.onclick = () => { game.over() }; cards.forEach((card) => { card.fix() }); const tests = [(card) => void card.fix()]',
  ],
  invalid: [
    ['({ player }) => { player.draw() }', '({ player }) => player.draw()'],
    ['() => { ui.dialog?.close(); }', '() => ui.dialog?.close()'],
    ['({ event }) => void event.cards.push(1)', '({ event }) => event.cards.push(1)'],
  ].map(([code, output]) => ({ code: `[${code}]`, output: `[${output}]`, errors: [{ messageId: 'long' }] })),
})

const inFile = (filename: string, code: string) => ({ filename, code })
tester.run('one-way', plugin.rules['one-way'], {
  valid: [
    inFile('src/game/view/screen/nodes.ts', 'import { define } from "../../base/define.ts"; import { seal } from "./seal.ts"'),
    inFile('src/game/engine/seats/marks.ts', 'import { view } from "view"; import "../../../shell/addresses.ts"'),
  ],
  invalid: [
    inFile('src/game/engine/seats/marks.ts', 'import "../../view/info/mark.ts"'),
    inFile('src/game/app/menu/row.ts', 'export * from "../../online/host.ts"'),
    inFile('src/game/base/define.ts', 'import type { Skill } from "../engine/content/skill.ts"'),
  ].map((test) => ({ ...test, errors: [{ messageId: 'up' }] })),
})
