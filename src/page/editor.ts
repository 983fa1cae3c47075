/** The code editor of the extension maker. */
import { indentWithTab } from '@codemirror/commands'
import { javascript } from '@codemirror/lang-javascript'
import { indentUnit } from '@codemirror/language'
import { EditorState } from '@codemirror/state'
import { keymap } from '@codemirror/view'
import { basicSetup, EditorView } from 'codemirror'
import './parser.ts'

export interface CodeField {
  read(): string
  write(text: string): void
  /** Moves the cursor to a line, counted from 1. */
  focus(line?: number): void
}

const editor = {
  create(parent: HTMLElement, wrapping: boolean): CodeField {
    const extensions = [
      basicSetup,
      javascript(),
      indentUnit.of('    '),
      keymap.of([indentWithTab]),
      wrapping ? EditorView.lineWrapping : [],
    ]
    const view = new EditorView({ parent })
    return {
      read: () => view.state.doc.toString(),
      write: (doc) => view.setState(EditorState.create({ doc, extensions })),
      focus(line) {
        const { doc } = view.state
        if (line) view.dispatch({ selection: { anchor: doc.line(Math.min(line, doc.lines)).to }, scrollIntoView: true })
        view.focus()
      },
    }
  },
}

window.tavrik_editor = editor
declare global {
  interface Window {
    tavrik_editor?: typeof editor
  }
}
