// Bundles the server programs, because older versions of Node cannot run TypeScript.
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'

/** @returns {Promise<typeof import('../../src/server/relay.ts') & typeof import('../../src/server/web.ts') & typeof import('../../src/server/hosts.ts')>} */
export const loadServers = async () => {
  // Write the bundle into node_modules, so that it can import the installed packages.
  mkdirSync('node_modules/.cache', { recursive: true })
  const folder = mkdtempSync(resolve('node_modules/.cache/server-'))
  const outfile = join(folder, 'programs.mjs')
  const contents = ['relay', 'web', 'hosts'].map((name) => `export * from './${name}.ts'`).join('\n')
  try {
    await build({ stdin: { contents, resolveDir: 'src/server' }, outfile, bundle: true, packages: 'external', format: 'esm' })
    return await import(pathToFileURL(outfile).href)
  } finally {
    rmSync(folder, { recursive: true })
  }
}
