// Custom lint rules. Most of them find errors that would otherwise appear only on other players' pages.
import { dirname, resolve } from 'node:path'
import { SHARED_OBJECTS } from '../build/scripts.mjs'
import { isRemoteFunction } from '../build/remote.mjs'

/** Browser globals that are also likely names of variables. TypeScript reports no error if such a variable is not declared. */
const BROWSER_GLOBALS = new Set(
  'close closed event external find focus blur frames history length name open origin parent print screen scroll self status stop top'.split(
    ' ',
  ),
)

const isUsedAsValue = (reference) => reference.isValueReference !== false

/** Returns an object that `isRemoteFunction` uses to read the source code. */
const createSourceReader = ({ sourceCode }) => ({
  getText: (node) => sourceCode.getText(node),
  findUses(declaration) {
    let [variable] = sourceCode.scopeManager.getDeclaredVariables(declaration)
    // For a parameter with a default value, `getDeclaredVariables` finds nothing. Search the scopes for its name.
    for (let scope = sourceCode.getScope(declaration); scope && !variable; scope = scope.upper)
      variable = scope.set.get(declaration.left?.name)
    return variable?.references.map(({ identifier }) => identifier) ?? []
  },
})

const remoteFunctions = {
  meta: {
    messages: {
      outer:
        "'{{name}}' is not available in this remote function, which can run on another player's page. Pass the value with .set('{{name}}', {{name}}) and read it from _status.event.{{name}}.",
      file: "'{{name}}' is not available in this remote function, which can run on another player's page. Remote functions can only use their parameters, the shared objects (lib, game, ui, get, ai, _status) and browser globals. Use a literal value, or make '{{name}}' a member of a shared object.",
    },
  },
  createOnce(context) {
    const reported = new WeakSet()
    const check = (node) => {
      if (!isRemoteFunction(node, createSourceReader(context))) return
      for (const reference of context.sourceCode.scopeManager.acquire(node).through) {
        const variable = reference.resolved
        const { identifier } = reference
        if (!variable?.defs.length || !isUsedAsValue(reference) || reported.has(identifier)) continue
        reported.add(identifier)
        const messageId = variable.scope.type === 'module' || variable.scope.type === 'global' ? 'file' : 'outer'
        context.report({ node: identifier, messageId, data: { name: identifier.name } })
      }
    }
    return { ArrowFunctionExpression: check, FunctionExpression: check, FunctionDeclaration: check }
  },
}

/** Parameters in types and in callbacks of `game.import()` can have the names of shared objects. */
const isAllowed = ({ type, node }) =>
  type === 'Parameter' &&
  (node.type.startsWith('TS') || (node.parent.type === 'CallExpression' && node.parent.callee.property?.name === 'import'))

const sharedNames = {
  meta: { messages: { taken: "'{{name}}' is a shared object, which is available in every file. Choose another name." } },
  createOnce: (context) => ({
    Program() {
      for (const scope of context.sourceCode.scopeManager.scopes)
        for (const name of SHARED_OBJECTS) {
          // Skip `declare global`, which declares the types of the shared objects.
          if (scope.type === 'tsModule') continue
          const [definition] = scope.set.get(name)?.defs ?? []
          if (definition && !isAllowed(definition)) context.report({ node: definition.name, messageId: 'taken', data: { name } })
        }
    },
  }),
}

const browserGlobals = {
  meta: {
    messages: {
      browser:
        "'{{name}}' is a browser global here. Declare a variable, or destructure it from the parameter of the step. For the browser global, write window.{{name}}.",
    },
  },
  createOnce: (context) => ({
    Program() {
      const { globalScope } = context.sourceCode.scopeManager
      for (const reference of globalScope.through)
        if (BROWSER_GLOBALS.has(reference.identifier.name) && isUsedAsValue(reference))
          context.report({ node: reference.identifier, messageId: 'browser', data: { name: reference.identifier.name } })
    },
  }),
}

/** The layers of src/game. Each can import from itself and from the layers after it. */
const LAYERS = ['online', 'app', 'view', 'engine', 'base']
const findLayer = (path) => LAYERS.indexOf(/src\/game\/(\w+)\//.exec(path.replaceAll('\\', '/'))?.[1])

const importDirection = {
  meta: {
    messages: {
      up: "Imports go in one direction only: {{layers}}. In '{{from}}', use '{{to}}' through the shared objects.",
    },
  },
  createOnce(context) {
    const check = (node) => {
      const { source } = node
      if (!source?.value.startsWith('.')) return
      const [from, to] = [findLayer(context.filename), findLayer(resolve(dirname(context.filename), source.value))]
      if (to >= 0 && to < from)
        context.report({ node: source, messageId: 'up', data: { layers: LAYERS.join(' → '), from: LAYERS[from], to: LAYERS[to] } })
    }
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check }
  },
}

/** Returns whether a function looks like a step of an event: it is in an array and destructures all parameters. */
const isStep = ({ params, parent }) => parent.type === 'ArrayExpression' && params.every(({ type }) => type === 'ObjectPattern')

/** Returns the call if a function body contains nothing else: `{ call() }` or `void call()`. */
const findSingleCall = ({ type, body, operator, argument }) => {
  const call = type === 'BlockStatement' && body.length === 1 ? body[0].expression : operator === 'void' && argument
  return call && /^(Call|Chain)Expression$/.test(call.type) ? call : undefined
}

const shortSteps = {
  meta: {
    fixable: /** @type {const} */ ('code'),
    messages: { long: 'The return value of a step is ignored. Write a single call without braces and void: ({ player }) => player.draw()' },
  },
  createOnce: (context) => ({
    ArrowFunctionExpression(node) {
      const { body } = node
      const call = isStep(node) && findSingleCall(body)
      if (!call || context.sourceCode.getCommentsInside(body).length) return
      context.report({ node: body, messageId: 'long', fix: (fixer) => fixer.replaceText(body, context.sourceCode.getText(call)) })
    },
  }),
}

export default {
  meta: { name: 'velkar' },
  rules: {
    'remote-functions': remoteFunctions,
    'shared-names': sharedNames,
    'browser-globals': browserGlobals,
    'import-direction': importDirection,
    'short-steps': shortSteps,
  },
}
