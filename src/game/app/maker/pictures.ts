/** The pictures of an extension's characters or cards, and the form element to choose one. */
import { readBytes } from '../storage/files.ts'
import { readStoredFile } from './stored.ts'

export interface Picture {
  bytes: Uint8Array
  url: string
}

const createPicture = (bytes: Uint8Array): Picture => ({ bytes, url: URL.createObjectURL(new Blob([bytes as BlobPart])) })

/** The pictures of an extension's characters or cards, by file name. */
export class Pictures extends Map<string, Picture> {
  /** Resolves when the pictures of the opened extension have been read. Unreadable pictures are skipped. */
  ready: Promise<unknown> = Promise.resolve()
  readonly #dropped = new Set<string>()

  /** Whether the file is one of these pictures, or a deleted one. */
  owns(file: string): boolean {
    return this.has(file) || this.#dropped.has(file)
  }
  delete(file: string): boolean {
    this.#dropped.add(file)
    return super.delete(file)
  }
  read(extension: string, file: string, onRead: () => void): void {
    this.ready = this.ready
      .then(async () => {
        const bytes = await readStoredFile(extension, file)
        if (!bytes || this.has(file)) return
        this.set(file, createPicture(bytes))
        onRead()
      })
      .catch(console.error)
  }
}

export const showPictureOn = (node: HTMLElement, picture?: Picture): void => {
  node.style.setProperty('--picture', picture ? `url("${picture.url}")` : 'none')
  node.classList.toggle('painted', !!picture)
}

export class PicturePicker {
  readonly node: HTMLDivElement & { inputNode: HTMLInputElement }
  picture?: Picture

  /** Adds a field for choosing a picture. `chosen` is called with the name of the chosen file. */
  constructor(label: string, accept: string, position: Element, chosen: (name: string) => void) {
    this.node = ui.create.filediv('.picturepicker', label, position, 0, async (file: File) => {
      this.show(createPicture(await readBytes(file)))
      chosen(file.name)
    })
    this.node.inputNode.accept = accept
  }
  show(picture?: Picture): void {
    this.picture = picture
    this.node.inputNode.value = ''
    showPictureOn(this.node, picture)
  }
}
