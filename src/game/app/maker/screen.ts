/** The screens of the maker. One is shown at a time: the board, or the editor that one of its tiles opens. */
import { Changes } from './changes.ts'

export interface Board {
  home: HTMLDivElement
  show(screen: HTMLDivElement): void
  /** Returns the name of one of the extension's characters, cards or skills, by id. */
  nameOf(id: string): string | undefined
}

/** Creates a large button: one character above a title. */
export const createTile = (mark: string, title: string, press: () => void): HTMLDivElement => {
  const tile = ui.create.div('.menubutton', press)
  ui.create.div('.mark', mark, tile)
  ui.create.div('', title, tile)
  return tile
}

export abstract class Screen {
  readonly node = ui.create.div('.screen')
  readonly tile: HTMLDivElement
  readonly board: Board
  readonly changes: Changes

  constructor(board: Board, mark: string, title: string) {
    this.board = board
    this.tile = createTile(mark, title, () => this.enter())
    this.changes = new Changes(this.tile, this.node)
    const head = ui.create.div('.head', this.node)
    ui.create.div('.back.linked', '返回', head, () => this.leave())
    ui.create.div('.title', title, head)
  }
  /** Clears the screen, or loads an extension. */
  abstract reset(extension?: string): void
  enter(): void {
    this.board.show(this.node)
  }
  leave(): void {
    this.board.show(this.board.home)
  }
}
