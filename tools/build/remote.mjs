// Which functions travel: those that run on another player's page. The lint rules look after them, and the build lists them, for a
// guest runs no others.

/** Builders of choices: the functions they are given also judge on the page of whoever chooses. */
const CHOICE = /^((choose|ask|call)[A-Z]\w*|(discard|gain)PlayerCard|set|broadcast|broadcastAll|\$?send)$/
/** Records whose functions players read, copy and extend as text. */
const DEFINITION = /\b(Skill|CardKind|Character|CardFile|CharacterPack|CardPack)\b/
/** A question goes to a guest with the event around it, and what was put on that. */
const EVENT = /^(next|event)$/
/** What says whether a card is good for the judged: a seat that may exchange it could ask. */
const JUDGEMENT = 'judge'
/** Choices are given members of these as they are. */
const QUERIES = /^(get|lib\.filter)$/

const isHandedOn = (verb, { loose }) => CHOICE.test(verb) || (!!loose && verb === JUDGEMENT)

/**
 * Whether a value written here ends up in a choice, a message or a definition. `source` knows the file: `getText(node)` and
 * `usesOf(declaration)`, the identifiers that name what is declared there. With `loose` also what only may: judgements,
 * members of events and queries. These need not be closed, for hardly any is used there, or the page has it itself.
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
        return parent.callee !== child && isHandedOn(parent.callee.property?.name, source)
      case 'VariableDeclarator':
        if (parent.id.typeAnnotation && DEFINITION.test(source.getText(parent.id.typeAnnotation))) return true
        return parent.init === child && nameTravels(parent, source, asked)
      // What stands where nothing is given.
      case 'AssignmentPattern':
        return parent.right === child && nameTravels(parent, source, asked)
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

/** Whether what is declared here travels under its name: a function, or a list of steps. */
const nameTravels = (declaration, source, asked = new Set()) => {
  if (asked.has(declaration)) return false
  asked.add(declaration)
  return source.usesOf(declaration).some((identifier) => isRemote(identifier, source, asked))
}

export const isRemoteFunction = (node, source) => (node.type === 'FunctionDeclaration' ? nameTravels : isRemote)(node, source)
