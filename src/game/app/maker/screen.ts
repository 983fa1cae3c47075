/** The base of the maker's screens. Each screen has its own tile on the board. */
import { UnsavedChanges } from './changes.ts'

export interface MakerBoard {
  home: HTMLDivElement
  show(screen: HTMLDivElement): void
  /** Returns the name of one of the extension's characters, cards or skills, by id. */
  getName(id: string): string | undefined
}

/** Creates a large button: a Chinese character above a title. */
export const createTile = (mark: string, title: string, press: () => void): HTMLDivElement => {
  const tile = ui.create.div('.menubutton', press)
  ui.create.div('.mark', mark, tile)
  ui.create.div('', title, tile)
  return tile
}

export abstract class MakerScreen {
  readonly node = ui.create.div('.screen')
  readonly tile: HTMLDivElement
  readonly board: MakerBoard
  readonly changes: UnsavedChanges

  constructor(board: MakerBoard, mark: string, title: string) {
    this.board = board
    this.tile = createTile(mark, title, () => this.enter())
    this.changes = new UnsavedChanges(this.tile, this.node)
    const head = ui.create.div('.head', this.node)
    ui.create.div('.back.linked', '返回', head, () => this.leave())
    ui.create.div('.title', title, head)
  }
  /** Clears a screen of the extension maker, or fills it with an existing extension. */
  abstract reset(extension?: string): void
  enter(): void {
    this.board.show(this.node)
  }
  leave(): void {
    this.board.show(this.board.home)
  }
}
