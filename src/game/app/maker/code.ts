/** The editor of an extension's code, options and help. */
import { functionText } from '../../base/functions.ts'
import { registeredPacks } from '../extensions/load.ts'
import { CodePopup } from './popup.ts'
import { type MakerBoard, createTile, MakerScreen } from './screen.ts'
import { CODE_TEMPLATES, CODE_TITLES } from './templates.ts'

const CODE_KINDS = ['content', 'precontent', 'config', 'help'] as const
type CodeKind = (typeof CODE_KINDS)[number]

const formatCode = (key: CodeKind, value: unknown): string => {
  // Not `get.stringify()`, which would change the spaces in texts over several lines.
  if (typeof value === 'function') return functionText(value)
  return typeof value === 'object' && value ? `${key}=${get.stringify(value)}` : ''
}

export class CodeEditor extends MakerScreen {
  readonly #popups = new Map(CODE_KINDS.map((key) => [key, new CodePopup(key, () => this.changes.add())]))

  constructor(board: MakerBoard) {
    super(board, '码', '编辑代码')
    const tiles = ui.create.div('.tiles', this.node)
    for (const [key, popup] of this.#popups) tiles.append(createTile(CODE_TITLES[key][0], CODE_TITLES[key], () => void popup.open()))
  }
  get codes(): [key: CodeKind, code: string][] {
    return Array.from(this.#popups, ([key, { code }]): [CodeKind, string] => [key, code]).filter(([, code]) => code)
  }
  reset(extension?: string): void {
    for (const [key, popup] of this.#popups)
      popup.code = extension === undefined ? CODE_TEMPLATES[key] : formatCode(key, registeredPacks[extension].code[key])
  }
}
