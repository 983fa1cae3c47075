/** Reads and writes ZIP archives. */
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate'

export class Archive {
  readonly entries: Record<string, Uint8Array>

  constructor(data?: Uint8Array | ArrayBuffer) {
    this.entries = data ? unzipSync(new Uint8Array(data as ArrayBuffer), { filter: ({ name }) => !name.endsWith('/') }) : {}
  }
  get names(): string[] {
    return Object.keys(this.entries)
  }
  text(name: string): string | undefined {
    const data = this.entries[name]
    return data && strFromU8(data)
  }
  add(name: string, content: string | Uint8Array): void {
    this.entries[name] = typeof content === 'string' ? strToU8(content) : content
  }
  toBytes(): Uint8Array {
    return zipSync(this.entries)
  }
}
