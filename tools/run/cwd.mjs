// Import this first to run a program in the project folder, wherever it was started.
import { join, resolve } from 'node:path'

if (process.env.DIST) process.env.DIST = resolve(process.env.DIST)
process.chdir(join(import.meta.dirname, '../..'))
