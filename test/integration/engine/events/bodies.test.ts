import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

const examples = import.meta.glob<string>('../../../../extension/*/extension.js', { query: '?raw', import: 'default', eager: true })

/** Runs the content of an extension's skill, and returns what it has pushed to `storage.said`. */
const runContent = (text: string, ready = (body: any): any => body): unknown[] => {
  const [seat] = sit(['caocao'], ['guanyu'])
  seat.storage.said = []
  const { body } = new Function(`return { body: ${text} }`)()
  play(() => void (game.createEvent('probe', false).setContent(ready(body)).player = seat))
  return seat.storage.said
}

test.each<[string, body: string, expected: unknown[]]>([
  [
    'can declare variables that are named like its parameters',
    `function () { const cards = [1], say = player.storage.said; let num = 2, target = player; say.push(cards, num, target === player) }`,
    [[1], 2, true],
  ],
  ['can be an arrow function without parameters', `() => player.storage.said.push(event.name)`, ['probe']],
  ['can be an arrow function with one parameter', `event => player.storage.said.push(event.name)`, ['probe']],
  ['can destructure its parameters', `({ event, player }) => { player.storage.said.push(event.name) }`, ['probe']],
  [
    'can use "step 0" as an ordinary string',
    `function () { const say = 'step 0'; player.storage.said.push(say, 'step 1') }`,
    ['step 0', 'step 1'],
  ],
  [
    'can write its step markers in several styles',
    `function () {
    const say = player.storage.said
    /* first */ 'step 0'
    say.push('step 1'); 'step 1'; say.push(step)
    ;("step 2") // last
    if (say.length < 5) { say.push(step); event.redo() }
    'step 4'
    say.push('gap')
  }`,
    ['step 1', 1, 2, 'gap', 2, 'gap', 'gap'],
  ],
])("the content of an extension's skill %s", (_name, body, expected) => expect(runContent(body)).toEqual(expected))

test('content that is already compiled is not compiled again', () => {
  const body = `function () { 'step 0'; player.storage.said.push(0); 'step 1'; player.storage.said.push(1) }`
  expect(runContent(body, lib.init.parse)).toEqual([0, 1])
})

test('the skill and the card of the example extension each draw two cards', () => {
  let pack!: ExtensionPackage
  new Function('game', Object.values(examples)[0])({ import: (_: string, make: () => ExtensionModule) => (pack = make().package!) })
  Object.assign(lib.skill, pack.skill!.skill)
  Object.assign(lib.card, pack.card!.card)
  lib.config.extension_好运_count = '2'
  const [seat] = sit(['caocao'], ['guanyu'])
  seat.addSkill('haoyun')
  stack(['heart', 5, 'tao'], ['club', 5, 'sha'], ['club', 6, 'sha'], ['club', 7, 'sha'], ['club', 8, 'sha'])
  play(() => void (game.createEvent('probe', false).setContent([({ event }) => event.trigger('phaseBegin')]).player = seat))
  expect(seat.countCards('h')).toBe(2)
  play(() => seat.useCard({ name: 'haoyun_fu' }, seat))
  expect(seat.countCards('h')).toBe(4)
})
