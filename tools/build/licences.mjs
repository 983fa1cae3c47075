// Collects the licences of the libraries in the built scripts. Most licences must be distributed with every copy.
import { readFileSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { writeAtomic } from './atomic.mjs'

const SEPARATOR = `\n${'-'.repeat(80)}\n\n`

const findPackageFolder = (input) => /^.*node_modules\/(?:@[^/]+\/)?[^/]+(?=\/)/.exec(input)?.[0]

const readLicence = (folder) => {
  const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  const texts = readdirSync(folder).filter((file) => /^licen[cs]e/i.test(file))
  return [`${name} ${version}: ${license}\n`, ...texts.map((file) => readFileSync(join(folder, file), 'utf8'))].join('\n')
}

export const writeLicences = (dist, built) => {
  const inputs = [...built].flatMap(({ inputs }) => [...inputs])
  const folders = new Set(inputs.map(findPackageFolder).filter(Boolean))
  writeAtomic(join(dist, 'LICENSES.txt'), [...folders].sort().map(readLicence).join(SEPARATOR))
}
