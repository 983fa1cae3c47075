// Our own lint rules: mistakes that only show on another player's page, or in a game that somebody else plays.
import { dirname, resolve } from 'node:path'
import { SHARED } from '../build/scripts.mjs'
import { isRemoteFunction } from '../build/remote.mjs'

/** Browser globals that are words of the game as well. */
const BROWSER = new Set(
  'close closed event external find focus blur frames history length name open origin parent print screen scroll self status stop top'.split(
    ' ',
  ),
)

const isValue = (reference) => reference.isValueReference !== false

/** What a file says of its names, for `functionTravels`. */
const sourceOf = ({ sourceCode }) => ({
  getText: (node) => sourceCode.getText(node),
  usesOf(declaration) {
    let [variable] = sourceCode.scopeManager.getDeclaredVariables(declaration)
    // What a parameter holds where nothing is given stands in no declaration of its own.
    for (let scope = sourceCode.getScope(declaration); scope && !variable; scope = scope.upper)
      variable = scope.set.get(declaration.left?.name)
    return variable?.references.map(({ identifier }) => identifier) ?? []
  },
})

const closedFunctions = {
  meta: {
    messages: {
      outer:
        "'{{name}}' is out of reach here: this function also runs on other players' pages and is shown as text. Put the value on the event with .set('{{name}}', {{name}}) and read it from _status.event.{{name}}.",
      file: "'{{name}}' is out of reach here: this function also runs on other players' pages and is shown as text. It may use its parameters, the shared objects (lib, game, ui, get, ai, _status) and the page's globals: write the value out, or make it a member of a shared object.",
    },
  },
  createOnce(context) {
    const reported = new WeakSet()
    const check = (node) => {
      if (!isRemoteFunction(node, sourceOf(context))) return
      for (const reference of context.sourceCode.scopeManager.acquire(node).through) {
        const variable = reference.resolved
        const { identifier } = reference
        if (!variable?.defs.length || !isValue(reference) || reported.has(identifier)) continue
        reported.add(identifier)
        const messageId = variable.scope.type === 'module' || variable.scope.type === 'global' ? 'file' : 'outer'
        context.report({ node: identifier, messageId, data: { name: identifier.name } })
      }
    }
    return { ArrowFunctionExpression: check, FunctionExpression: check, FunctionDeclaration: check }
  },
}

/** Types name parameters too, and a content module has the shared objects for its own. */
const mayBeNamedSo = ({ type, node }) =>
  type === 'Parameter' &&
  (node.type.startsWith('TS') || (node.parent.type === 'CallExpression' && node.parent.callee.property?.name === 'import'))

const sharedNames = {
  meta: { messages: { taken: "'{{name}}' is one of the shared objects, which every file sees: give this one another name." } },
  createOnce: (context) => ({
    Program() {
      for (const scope of context.sourceCode.scopeManager.scopes)
        for (const name of SHARED) {
          // Where `declare global` tells the types of the shared objects.
          if (scope.type === 'tsModule') continue
          const [definition] = scope.set.get(name)?.defs ?? []
          if (definition && !mayBeNamedSo(definition)) context.report({ node: definition.name, messageId: 'taken', data: { name } })
        }
    },
  }),
}

const browserGlobals = {
  meta: {
    messages: {
      browser:
        "'{{name}}' is the browser's here: take yours out of the step's record or declare it; write window.{{name}} if you mean the browser's.",
    },
  },
  createOnce: (context) => ({
    Program() {
      const { globalScope } = context.sourceCode.scopeManager
      for (const reference of globalScope.through)
        if (BROWSER.has(reference.identifier.name) && isValue(reference))
          context.report({ node: reference.identifier, messageId: 'browser', data: { name: reference.identifier.name } })
    },
  }),
}

/** The layers of src/game: each may import from itself and from those behind it. */
const LAYERS = ['online', 'app', 'view', 'engine', 'base']
const layerOf = (path) => LAYERS.indexOf(/src\/game\/(\w+)\//.exec(path.replaceAll('\\', '/'))?.[1])

const oneWay = {
  meta: {
    messages: { up: "Imports run one way: {{layers}}. '{{from}}' reaches what '{{to}}' offers through the shared objects." },
  },
  createOnce(context) {
    const check = (node) => {
      const { source } = node
      if (!source?.value.startsWith('.')) return
      const [from, to] = [layerOf(context.filename), layerOf(resolve(dirname(context.filename), source.value))]
      if (to >= 0 && to < from)
        context.report({ node: source, messageId: 'up', data: { layers: LAYERS.join(' → '), from: LAYERS[from], to: LAYERS[to] } })
    }
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check }
  },
}

/** A function in a list that takes nothing, or an event apart. */
const isStep = ({ params, parent }) => parent.type === 'ArrayExpression' && params.every(({ type }) => type === 'ObjectPattern')

/** What a body that is longer than its one call says; nothing for any other. */
const loneCall = ({ type, body, operator, argument }) => {
  const call = type === 'BlockStatement' && body.length === 1 ? body[0].expression : operator === 'void' && argument
  return call && /^(Call|Chain)Expression$/.test(call.type) ? call : undefined
}

const shortSteps = {
  meta: {
    fixable: /** @type {const} */ ('code'),
    messages: { long: 'Nobody asks what a step answers: write a single call without brackets or void, ({ player }) => player.draw().' },
  },
  createOnce: (context) => ({
    ArrowFunctionExpression(node) {
      const { body } = node
      const call = isStep(node) && loneCall(body)
      if (!call || context.sourceCode.getCommentsInside(body).length) return
      context.report({ node: body, messageId: 'long', fix: (fixer) => fixer.replaceText(body, context.sourceCode.getText(call)) })
    },
  }),
}

export default {
  meta: { name: 'velkar' },
  rules: {
    'closed-functions': closedFunctions,
    'shared-names': sharedNames,
    'browser-globals': browserGlobals,
    'one-way': oneWay,
    'short-steps': shortSteps,
  },
}
