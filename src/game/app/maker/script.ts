/** Creates the files of an extension: the main script and the pictures. */
import { functionText } from '../../base/functions.ts'
import { MAIN_SCRIPT } from '../extensions/pending.ts'
import type { CardEditor } from './cards.ts'
import type { CharacterEditor } from './characters.ts'
import type { CodeEditor } from './code.ts'
import { tryCode } from './run.ts'
import type { SkillEditor } from './skills.ts'

export interface MakerEditors {
  character: CharacterEditor
  card: CardEditor
  skill: SkillEditor
  code: CodeEditor
}
export type ExtensionDetails = Record<'intro' | 'author' | 'diskURL' | 'forumURL' | 'version', string>

/** The beginning of all scripts from the maker. A script without it was written by hand. */
const SCRIPT_OPENING = 'game.import("extension",function(lib,game,ui,get,ai,_status){return {'
export const isMakerScript = (script?: string): boolean => !!script?.startsWith(SCRIPT_OPENING)

/** Returns the functions and objects from the code editor as members of the script. Code with errors is left out. */
const listCodeMembers = ({ codes }: CodeEditor): string[] =>
  codes.flatMap(([key, code]) => {
    const value = tryCode(key, code)
    return value ? `${key}:${typeof value === 'function' ? functionText(value) : get.stringify(value)}` : []
  })

export const writeExtension = async (
  name: string,
  info: ExtensionDetails,
  editors: MakerEditors,
): Promise<Record<string, string | Uint8Array>> => {
  const { character, card, skill, code } = editors
  await Promise.all([character.pictures.ready, card.pictures.ready])
  const { intro, author, diskURL, forumURL, version } = info
  const sections = { character: character.pack, card: Object.assign(card.pack, { list: card.pile.rows }), skill: skill.pack }
  const members = [
    `name:${JSON.stringify(name)}`,
    ...listCodeMembers(code),
    `package:${get.stringify({ ...sections, intro, author, diskURL, forumURL, version })}`,
    `files:${JSON.stringify({ character: [...character.pictures.keys()], card: [...card.pictures.keys()], skill: [] })}`,
  ]
  return {
    [MAIN_SCRIPT]: `${SCRIPT_OPENING}${members.join(',')}}})`,
    ...Object.fromEntries([...character.pictures, ...card.pictures].map(([file, { bytes }]) => [file, bytes])),
  }
}
