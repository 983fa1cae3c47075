/** The pictures of an extension's characters or cards, and the place in a form where one is chosen. */
import { bytesOf } from '../storage/files.ts'

export interface Picture {
  bytes: Uint8Array
  /** Where the page can show it from. */
  address: string
}

const pictureOf = (bytes: Uint8Array): Picture => ({ bytes, address: URL.createObjectURL(new Blob([bytes as BlobPart])) })

const readStored = async (extension: string, file: string): Promise<Uint8Array | undefined> => {
  const installed = await window.shell?.files.read(`extension/${extension}/${file}`).catch(() => undefined)
  if (installed || !lib.db) return installed
  const address = await new Promise<string | undefined>((resolve) => game.getDB('image', `extension-${extension}:${file}`, resolve))
  return address ? bytesOf(await (await fetch(address)).blob()) : undefined
}

/** By file name. */
export class Pictures extends Map<string, Picture> {
  /** Settles when all that an opened extension brings have been read. One that cannot be read is missing. */
  ready: Promise<unknown> = Promise.resolve()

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
