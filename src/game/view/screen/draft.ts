/** The draft board: a grid of four rows over the whole window, and portraits that move between its cells. CSS computes the positions. */
import { define } from '../../base/define.ts'

const ROW_COUNT = 4

const placeInCell = (node: ElementCSSInlineStyle, column: number, row: number): void => {
  node.style.setProperty('--column', String(column))
  node.style.setProperty('--row', String(row))
}

const createMethods = {
  /** `width` is the number of columns, `ratio` a cell's height divided by its width. Cells are numbered row by row from the top left. */
  draftBoard(width: number, ratio: number) {
    const node = ui.create.div('.draft', ui.window)
    for (const [name, value] of Object.entries({ width, ratio })) node.style.setProperty('--' + name, String(value))
    const prompt = ui.create.div('.draftprompt', node)
    const moveToCell = (item: ElementCSSInlineStyle, cell: number): void => placeInCell(item, cell % width, Math.floor(cell / width))
    for (let cell = 0; cell < width * ROW_COUNT; cell++) moveToCell(ui.create.div('.cell', node), cell)
    return {
      node,
      moveToCell,
      say(text = ''): void {
        prompt.innerHTML = text
      },
      addPortrait(character: string, press: (portrait: Button) => void): Button {
        const portrait = ui.create.button(character, 'character', node, true)
        portrait.classList.remove('noclick')
        lib.setIntro(portrait)
        portrait.listen(() => {
          if (_status.dragged) return
          _status.clicked = true
          press(portrait)
        })
        return portrait
      },
      /** Redraws a portrait, optionally as another character. The `link` stays the same. */
      redraw(portrait: Button, character: string = portrait.link): void {
        portrait.replaceChildren()
        ui.create.button(character, 'character', undefined, true, portrait as unknown as HTMLDivElement).classList.remove('noclick')
      },
      /** Moves portraits side by side to the centre of the draft board. */
      present(portraits: Button[]): void {
        portraits.forEach((portrait, i) =>
          placeInCell(portrait, (width - 1) / 2 + (i - (portraits.length - 1) / 2) * 1.25, (ROW_COUNT - 1) / 2),
        )
      },
      /** Shows a picker over the draft board until the player presses outside it. Returns a function that closes the picker. */
      cover(picker: Dialog, onclose: () => void): () => void {
        const layer = ui.create.div('.draftcover', ui.window)
        const closePicker = (): void => {
          layer.remove()
          onclose()
        }
        layer.append(picker)
        layer.listen(({ target }: Event) => target === layer && closePicker())
        return closePicker
      },
    }
  },
}
define(ui.create, createMethods)

type Creators = typeof createMethods
declare global {
  interface Create extends Creators {}
  type DraftBoard = ReturnType<Creators['draftBoard']>
}
