import { readFileSync } from 'node:fs'

/** Returns the glyphs that a font file contains. */
export function readGlyphs(file) {
  const font = readFileSync(file)
  const view = new DataView(font.buffer, font.byteOffset, font.length)
  // The `cmap` table of a font maps characters to glyphs.
  const tableOffsets = Array.from({ length: view.getUint16(4) }, (_, i) => 12 + i * 16)
  const cmap = view.getUint32(tableOffsets.find((at) => font.toString('latin1', at, at + 4) === 'cmap') + 8)
  const found = new Set()
  for (let i = 0; i < view.getUint16(cmap + 2); i++) {
    const at = cmap + view.getUint32(cmap + 8 + i * 8)
    if (view.getUint16(at) === 12)
      for (let group = 0; group < view.getUint32(at + 12); group++)
        for (let code = view.getUint32(at + 16 + group * 12); code <= view.getUint32(at + 20 + group * 12); code++)
          found.add(String.fromCodePoint(code))
    if (view.getUint16(at) !== 4) continue
    const segments = view.getUint16(at + 6) / 2
    for (let s = 0; s < segments; s++)
      for (let code = view.getUint16(at + 16 + (segments + s) * 2); code <= view.getUint16(at + 14 + s * 2) && code < 0xffff; code++)
        found.add(String.fromCharCode(code))
  }
  return found
}
