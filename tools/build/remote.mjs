// Decides which functions are remote functions: those that can run on another player's page. Lint rules check which variables they use. The
// build lists their hashes, because guests run no other functions.

/** Methods that send their function arguments to other pages. */
const SENDER = /^((choose|ask|call)[A-Z]\w*|(discard|gain)PlayerCard|set|broadcast|broadcastAll|\$?send)$/
/** Types of definitions. Players copy and change the functions in definitions as text, so these must be independent, too. */
const DEFINITION = /\b(Skill|CardKind|Character|CardFile|CharacterPack|CardPack)\b/
/** Usual names of variables that contain an event. The functions in its fields are sent to players who must choose something in it. */
const EVENT = /^(next|event)$/
/** The function that rates a judged card is sent to players who can replace the card. */
const JUDGEMENT = 'judge'
/** Objects whose members are often passed to choices. */
const QUERIES = /^(get|lib\.filter)$/

const isSender = (method, { loose }) => SENDER.test(method) || (!!loose && method === JUDGEMENT)

/**
 * Returns whether a value is used in a choice, a message or a definition. `source` gives access to the file: `getText(node)` and
 * `usesOf(declaration)`, which returns the identifiers that refer to a declaration. `loose` includes values that are only sometimes sent:
 * judgements, fields of events, and members of `get` and `lib.filter`. The build lists these too, but the lint rules do not check them.
 */
export const isRemote = (node, source, asked = new Set()) => {
  let depth = 0
  for (let child = node, { parent } = node; parent; child = parent, { parent } = parent) {
    switch (parent.type) {
      case 'Property':
        if (parent.value !== child) return false
        if (++depth > 2 && /^(skill|card)$/.test(parent.key.name)) return true
        break
      case 'CallExpression':
        if (parent.callee.name === 'define') return !!source.loose && QUERIES.test(source.getText(parent.arguments[0]))
        return parent.callee !== child && isSender(parent.callee.property?.name, source)
      case 'VariableDeclarator':
        if (parent.id.typeAnnotation && DEFINITION.test(source.getText(parent.id.typeAnnotation))) return true
        return parent.init === child && isDeclarationRemote(parent, source, asked)
      // The value is the default of a parameter or variable.
      case 'AssignmentPattern':
        return parent.right === child && isDeclarationRemote(parent, source, asked)
      case 'TSAsExpression':
      case 'TSSatisfiesExpression':
        if (DEFINITION.test(source.getText(parent.typeAnnotation))) return true
        break
      case 'AssignmentExpression':
        return !!source.loose && EVENT.test(parent.left.object?.name)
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

/** Returns whether a declared function or array of steps is used where remote functions are expected. */
const isDeclarationRemote = (declaration, source, asked = new Set()) => {
  if (asked.has(declaration)) return false
  asked.add(declaration)
  return source.usesOf(declaration).some((identifier) => isRemote(identifier, source, asked))
}

export const isRemoteFunction = (node, source) => (node.type === 'FunctionDeclaration' ? isDeclarationRemote : isRemote)(node, source)
