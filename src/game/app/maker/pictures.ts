/** The pictures of an extension's characters or cards, and the place in a form where one is chosen. */
import { bytesOf } from '../storage/files.ts'
import { readStored } from './stored.ts'

export interface Picture {
  bytes: Uint8Array
  /** Where the page can show it from. */
  address: string
}

const pictureOf = (bytes: Uint8Array): Picture => ({ bytes, address: URL.createObjectURL(new Blob([bytes as BlobPart])) })

/** By file name. */
export class Pictures extends Map<string, Picture> {
  /** Settles when all that an opened extension brings have been read. One that cannot be read is missing. */
  ready: Promise<unknown> = Promise.resolve()
  readonly #dropped = new Set<string>()

  /** Whether a stored file is one of these, or was. */
  owns(file: string): boolean {
    return this.has(file) || this.#dropped.has(file)
  }
  delete(file: string): boolean {
    this.#dropped.add(file)
    return super.delete(file)
  }
  read(extension: string, file: string, arrived: () => void): void {
    this.ready = this.ready
      .then(async () => {
        const bytes = await readStored(extension, file)
        if (!bytes || this.has(file)) return
        this.set(file, pictureOf(bytes))
        arrived()
      })
      .catch(console.error)
  }
}

export const paint = (node: HTMLElement, picture?: Picture): void => {
  node.style.setProperty('--picture', picture ? `url("${picture.address}")` : 'none')
  node.classList.toggle('painted', !!picture)
}

export class PicturePicker {
  readonly node: HTMLDivElement & { inputNode: HTMLInputElement }
  picture?: Picture

  /** `chosen` hears the name of the picked file. */
  constructor(label: string, accept: string, position: Element, chosen: (name: string) => void) {
    this.node = ui.create.filediv('.picturepicker', label, position, 0, async (file: File) => {
      this.show(pictureOf(await bytesOf(file)))
      chosen(file.name)
    })
    this.node.inputNode.accept = accept
  }
  show(picture?: Picture): void {
    this.picture = picture
    this.node.inputNode.value = ''
    paint(this.node, picture)
  }
}
