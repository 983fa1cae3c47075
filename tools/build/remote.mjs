// Finds remote functions: functions that can run on another player's page.
// Lint rules check the variables in remote functions. The build lists their hashes, because guests run only listed functions.

/** Methods that can send functions to other pages. */
const SENDING_METHODS = /^((choose|ask|call)[A-Z]\w*|(discard|gain)PlayerCard|set|broadcast|broadcastAll|\$?send)$/
/** Types of skill, card and character definitions. Players can copy definitions into extensions, so their functions count as remote. */
const DEFINITION_TYPES = /\b(Skill|CardKind|Character|CardFile|CharacterPack|CardPack)\b/
/** Usual names of variables that contain an event. The functions assigned to their fields can be sent to other players. */
const EVENT_VARIABLES = /^(next|event)$/
/** The method for judgements. Its callback is sent to players who can replace the judged card. */
const JUDGE_METHOD = 'judge'
/** Objects with functions that are often passed to choices, such as `lib.filter.notMe`. */
const QUERY_OBJECTS = /^(get|lib\.filter)$/

const isSender = (method, { loose }) => SENDING_METHODS.test(method) || (!!loose && method === JUDGE_METHOD)

/**
 * Returns whether a value is remote, which means that it is used in a choice, a message or a definition.
 * - `source.getText(node)` returns the code of a node.
 * - `source.findUses(declaration)` returns the identifiers that refer to a declaration.
 * - `source.loose` includes values that are sent only sometimes, such as fields of events. The build sets it, the lint rules do not.
 */
export const isRemote = (node, source, visited = new Set()) => {
  let depth = 0
  for (let child = node, { parent } = node; parent; child = parent, { parent } = parent) {
    switch (parent.type) {
      case 'Property':
        if (parent.value !== child) return false
        if (++depth > 2 && /^(skill|card)$/.test(parent.key.name)) return true
        break
      case 'CallExpression':
        if (parent.callee.name === 'define') return !!source.loose && QUERY_OBJECTS.test(source.getText(parent.arguments[0]))
        return parent.callee !== child && isSender(parent.callee.property?.name, source)
      case 'VariableDeclarator':
        if (parent.id.typeAnnotation && DEFINITION_TYPES.test(source.getText(parent.id.typeAnnotation))) return true
        return parent.init === child && isDeclarationRemote(parent, source, visited)
      // The function is the default value of a parameter or variable.
      case 'AssignmentPattern':
        return parent.right === child && isDeclarationRemote(parent, source, visited)
      case 'TSAsExpression':
      case 'TSSatisfiesExpression':
        if (DEFINITION_TYPES.test(source.getText(parent.typeAnnotation))) return true
        break
      case 'AssignmentExpression':
        return !!source.loose && EVENT_VARIABLES.test(parent.left.object?.name)
      case 'ObjectExpression':
      case 'ArrayExpression':
      case 'SpreadElement':
      case 'ConditionalExpression':
      case 'LogicalExpression':
        break
      default:
        return false
    }
  }
  return false
}

/** Returns whether any use of a declared variable or function is remote. */
const isDeclarationRemote = (declaration, source, visited = new Set()) => {
  if (visited.has(declaration)) return false
  visited.add(declaration)
  return source.findUses(declaration).some((identifier) => isRemote(identifier, source, visited))
}

export const isRemoteFunction = (node, source) => (node.type === 'FunctionDeclaration' ? isDeclarationRemote : isRemote)(node, source)
