import { RuleTester } from 'oxlint/plugins-dev'
import { describe, test } from 'vitest'
import plugin from '../../tools/lint/rules.mjs'

RuleTester.describe = describe
RuleTester.it = test
const tester = new RuleTester({ languageOptions: { parserOptions: { lang: 'ts' } } })

/** Code samples, keyed by the name of their test. */
type Samples = Record<string, string>
const createTests = (samples: Samples) => Object.entries(samples).map(([name, code]) => ({ name, code }))
const createFailingTests = (messageId: string, samples: Samples) =>
  createTests(samples).map((test) => ({ ...test, errors: [{ messageId }] }))

tester.run('remote-functions', plugin.rules['remote-functions'], {
  valid: createTests({
    'a filter that uses its arguments and the shared objects':
      'export const ganglie: Skill = { filter: (event, player) => event.source !== player && get.attitude(player, event.source) < 0 }',
    'a filter that uses a value from `set`':
      "player.chooseTarget((card, player, target) => target !== _status.event.source).set('source', source)",
    'a function that is not sent to other pages': 'const names = ["sha"]; cards.filter((card) => names.includes(card.name))',
    'steps that are not sent to other pages':
      'import { range } from "./range.ts"; const steps: Record<string, Steps> = { draw: [({ num }) => range(num)] }',
    'an array callback that uses a variable of the step around it':
      'const ganglie: Skill = { content: [({ player }) => { const hp = player.hp; game.players.filter((seat) => seat.hp < hp) }] }',
    'a filter that uses a type of the file':
      'const ganglie: Skill = { filter: (event: GameEvent) => (event as Damage).num > 1 }; type Damage = GameEvent',
  }),
  invalid: [
    ...createFailingTests('file', {
      'a filter that uses an import':
        'import { range } from "./range.ts"; export const ganglie: Skill = { filter: (event) => range(event.num) }',
      'a filter that uses a constant of the file':
        'const names = ["sha"]; export default { name: "x", skill: { ganglie: { filter: (event) => names.includes(event.card.name) } } }',
      'a named filter that uses a constant of the file':
        'const names = ["sha"]; const isSha = (card) => names.includes(card.name); player.chooseCard(isSha)',
      'a default filter that uses a constant of the file':
        'const most = 3; const isFew = (card) => card.number < most; const ask = ({ filter = isFew }) => player.chooseCard(filter)',
      'steps of a skill that use a constant of the file':
        'const most = 3; const luck: Steps = [({ player }) => player.draw(most)]; const lucky: Skill = { content: luck }',
      '`...steps` that use a constant of the file':
        'const most = 3; const luck: Steps = [({ player }) => player.draw(most)]; const lucky: Skill = { content: [...luck] }',
      'a step with a filter that uses a constant of the file':
        'const most = 3; const luck: Skill = { content: [({ player }) => { player.chooseCard(() => most) }] }',
    }),
    ...createFailingTests('outer', {
      'a filter that uses an argument of its step':
        'const steps = [({ player, source }) => { player.chooseTarget((card, player, target) => target !== source) }]',
      'an `ai` function that uses an argument of its step':
        "const steps = [({ player, source }) => { player.chooseBool().set('ai', () => source.hp > 1) }]",
      'a broadcast function that uses an argument of its outer function':
        'function show(card) { game.broadcastAll(() => { ui.arena.append(card) }) }',
    }),
  ],
})

tester.run('shared-names', plugin.rules['shared-names'], {
  valid: createTests({
    'the parameters of the function that creates a pack': "game.import('card', (lib, game, ui, get, ai, _status) => ({ name: 'x' }))",
    'members named `get` and `game`': 'const table = { get: (ui2) => ui2, game: 1 }',
    'a parameter named `get` in a type': 'type Query = (get: Get) => void',
    'a global declaration of `lib`': 'declare global { const lib: Lib }',
  }),
  invalid: createFailingTests('taken', {
    'a constant named `get`': 'const get = 1',
    'a parameter named `ui`': 'cards.map((ui) => ui.name)',
    'a destructured variable named `game`': 'const { game } = window',
    'an import named `lib`': 'import { lib } from "./lib.ts"',
    'a function named `ai`': 'function ai() {}',
  }),
})

tester.run('browser-globals', plugin.rules['browser-globals'], {
  valid: createTests({
    'an argument with the name of a global variable': 'const steps = [({ event }) => event.finish()]',
    'a member of `window`': 'window.parent.focus()',
    'object members that are named like global variables': 'const card = { name: 1, status: 2 }',
  }),
  invalid: createFailingTests('browser', {
    'an undeclared variable `event` in a step': 'const steps = [({ player }) => event.finish()]',
    'an undeclared variable `name` in an object': 'const card = { name }',
    'an undeclared variable `status` in a condition': 'if (status) game.over()',
  }),
})

tester.run('short-steps', plugin.rules['short-steps'], {
  valid: createTests({
    'steps that cannot be shorter':
      'const steps = [({ player }) => player.draw(), ({ event }) => { event.num = 1 }, ({ player }) => void (player.hp = 1)]',
    'steps with two statements or a condition':
      'const steps = [({ player }) => { player.draw(); player.recover() }, ({ player, num }) => { if (num) player.draw() }]',
    'a step with a comment': 'const steps = [({ player }) => { /* Of the lord. */ player.draw() }]',
    'functions that are not steps':
      'button.onclick = () => { game.over() }; cards.forEach((card) => { card.fix() }); const tests = [(card) => void card.fix()]',
  }),
  invalid: [
    ['braces around a single call', '({ player }) => { player.draw() }', '({ player }) => player.draw()'],
    ['braces around a single optional call', '() => { ui.dialog?.close(); }', '() => ui.dialog?.close()'],
    ['`void` before a call', '({ event }) => void event.cards.push(1)', '({ event }) => event.cards.push(1)'],
  ].map(([name, code, output]) => ({ name, code: `[${code}]`, output: `[${output}]`, errors: [{ messageId: 'long' }] })),
})

const inFile = (name: string, filename: string, code: string) => ({ name, filename, code })
tester.run('import-direction', plugin.rules['import-direction'], {
  valid: [
    inFile(
      'an import from the same or a lower layer',
      'src/game/view/screen/nodes.ts',
      'import { define } from "../../base/define.ts"; import { seal } from "./seal.ts"',
    ),
    inFile(
      'an import of the view interface into the engine',
      'src/game/engine/seats/marks.ts',
      'import { view } from "view"; import "../../../shell/addresses.ts"',
    ),
  ],
  invalid: [
    inFile('an import of a view file into the engine', 'src/game/engine/seats/marks.ts', 'import "../../view/info/mark.ts"'),
    inFile('a re-export from a higher layer', 'src/game/app/menu/row.ts', 'export * from "../../online/host.ts"'),
    inFile('a type from a higher layer', 'src/game/base/define.ts', 'import type { Skill } from "../engine/content/skill.ts"'),
  ].map((test) => ({ ...test, errors: [{ messageId: 'up' }] })),
})
