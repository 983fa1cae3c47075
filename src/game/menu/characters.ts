/** The page of the characters: packs, which version of a skill they use, and who is banned where. */
import { type Page } from './frame.ts'
import type { Menu } from './menu.ts'
import { type BanButton, type Packs, createPacks } from './packs.ts'
import { createConfig } from './rows.ts'

type Characters = Record<string, CharacterEntry>

const GROUPS = ['shen', 'wei', 'shu', 'wu', 'qun']

const groupRank = ([, group]: CharacterEntry): number => (GROUPS.indexOf(group) + GROUPS.length + 1) % (GROUPS.length + 1)

/** An id without all that stands before its last part, so that variants stand side by side. */
const stem = (id: string): string => id.slice(id.lastIndexOf('_') + 1)

const sorted = (characters: Characters): string[] =>
  Object.keys(characters).sort(
    (a, b) => groupRank(characters[a]) - groupRank(characters[b]) || lib.sort.name(stem(a), stem(b)) || lib.sort.name(a, b),
  )

/** Characters with skills that have a revised and an older version, by id. */
const revised = (characters: Characters): Record<string, string[]> => {
  const skills = Object.keys(characters)
    .sort()
    .map((id) => [id, characters[id][3].filter((skill) => lib.skill[skill]?.alter)] as const)
  return Object.fromEntries(skills.filter(([, own]) => own.length))
}

const addVersionRow = (characters: Characters, pane: Element): void => {
  const owners = revised(characters)
  const skills = Object.values(owners).flat()
  if (!skills.length) return
  const older = lib.config.vintageSkills
  createConfig(
    {
      name: '新版替换',
      intro: `以下武将将被修改：${get.translation(Object.keys(owners))}`,
      init: !skills.some((skill) => older.includes(skill)),
      onclick(on: boolean) {
        for (const skill of skills) {
          if (on) older.remove(skill)
          else older.add(skill)
          lib.translate[skill + '_info'] = lib.translate[skill + (on ? '_info_alter' : '_info_origin')]
        }
        game.saveConfigValue('vintageSkills')
      },
    },
    pane,
  )
}

/** A press on a mode's own character shows its card, where it has one. */
const showCard = (pack: string, button: BanButton): void => {
  if (lib.config.show_charactercard !== false)
    ui.click.charactercard?.(button.link, button as never, pack === 'mode_guozhan' ? 'guozhan' : true)
}

const bannedSomewhere = (): string[] => [...new Set(lib.config.all.mode.flatMap((mode) => lib.config[mode + '_banned'] ?? []))]

const pick = (ids: string[]): Characters => Object.fromEntries(ids.filter((id) => lib.character[id]).map((id) => [id, lib.character[id]]))

const addPack = (packs: Packs, pack: string, connect: boolean): void => {
  const isOfMode = pack.startsWith('mode_') && !pack.startsWith('mode_extension_')
  packs.add(pack, (pane) => {
    const characters = Object.fromEntries(
      Object.entries(lib.characterPack[pack]).filter(
        ([id, entry]) => !entry[4]?.includes('unseen') && !(connect && lib.connectBanned.includes(id)),
      ),
    )
    if (!pack.startsWith('mode_')) addVersionRow(characters, pane)
    addButtons(packs, pane, sorted(characters), isOfMode && !connect ? (button) => showCard(pack, button) : undefined)
  })
}

const addButtons = (packs: Packs, pane: Element, ids: string[], press?: (button: BanButton) => void): void => {
  for (const id of ids) {
    const button: BanButton = ui.create.button(id, 'character', pane, true)
    packs.watch(button, id)
    button.listen((event: Event) => (press ? press(button) : packs.ban(button, event)))
  }
}

/** Adds a page of characters that the player has chosen, hidden while there are none. */
const addChosen = (packs: Packs, label: string, pack: string, ids: () => string[], watched: boolean): void => {
  const entry = packs.add(
    pack,
    (pane) => {
      pane.replaceChildren()
      addButtons(packs, pane, sorted(pick(ids())))
      if (!watched) for (const button of pane.children) delete (button as unknown as BanButton).updateBanned
    },
    label,
  )
  if (!Object.keys(pick(ids())).length) entry.style.display = 'none'
  if (pack === 'mode_favourite') ui.favouriteCharacter = Object.assign(entry.link, { node: entry })
}

export const buildCharacters = (page: Page, menu: Menu): void => {
  const { connect } = menu
  const { config, characterPack, connectCharacterPack } = lib
  const packs = createPacks(page, menu, 'character')
  menu.updateActive = packs.refresh
  if (!connect && config.show_favourite_menu !== false) addChosen(packs, '收藏', 'mode_favourite', () => config.favouriteCharacter, true)
  if (!connect && config.show_ban_menu !== false) addChosen(packs, '禁将', 'mode_banned', bannedSomewhere, false)
  const listed = connect
    ? connectCharacterPack
    : [...config.all.characters, ...Object.keys(characterPack).filter((pack) => pack.startsWith('mode_'))]
  for (const pack of listed) if (characterPack[pack]) addPack(packs, pack, connect)
  if (!connect) packs.addPresets()
}
