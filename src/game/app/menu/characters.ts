/** The menu page of characters: packs, versions of their skills, and bans. */
import { getGroupRank } from '../../engine/rules/sorts.ts'
import { chooseVersion } from '../../view/info/charactercard.ts'
import type { Menu, MenuEntry, MenuPage } from './frame.ts'
import { type BanButton, type PackList, createPackList } from './packs.ts'
import { createConfig } from './rows.ts'

type Characters = Record<string, CharacterEntry>

/** Returns the last part of an id, so that variants are sorted next to each other. */
const getLastIdPart = (id: string): string => id.slice(id.lastIndexOf('_') + 1)

const sortCharacters = (characters: Characters): string[] =>
  Object.keys(characters).sort(
    (a, b) =>
      getGroupRank(characters[a][1]) - getGroupRank(characters[b][1]) ||
      lib.sort.name(getLastIdPart(a), getLastIdPart(b)) ||
      lib.sort.name(a, b),
  )

/** Returns the skills that have a revised and an older version, by character. */
const findRevisedSkills = (characters: Characters): Record<string, string[]> => {
  const skills = Object.keys(characters)
    .sort()
    .map((id) => [id, characters[id][3].filter((skill) => lib.skill[skill]?.alter)] as const)
  return Object.fromEntries(skills.filter(([, own]) => own.length))
}

const addVersionRow = (characters: Characters, pane: Element): void => {
  const owners = findRevisedSkills(characters)
  const skills = Object.values(owners).flat()
  if (!skills.length) return
  const older = lib.config.vintageSkills
  createConfig(
    {
      name: '新版替换',
      intro: `以下武将将被修改：${get.translation(Object.keys(owners))}`,
      init: !skills.some((skill) => older.includes(skill)),
      onclick(on: boolean) {
        chooseVersion(skills, on)
      },
    },
    pane,
  )
}

interface ButtonOptions {
  /** Handles a press on a character. By default, a press opens the panel for banning. */
  press?(button: BanButton): void
  /** Hides the ban marks. Used for the list of banned characters. */
  unmarked?: boolean
}

const addCharacterButtons = (packs: PackList, pane: Element, characters: Characters, { press, unmarked }: ButtonOptions = {}): void => {
  for (const id of sortCharacters(characters)) {
    const button: BanButton = ui.create.button(id, 'character', pane, true)
    if (!unmarked) packs.markIfBanned(button, id)
    button.listen((event: Event) => (press ? press(button) : packs.openBanPanel(button, event)))
  }
}

/** Returns a press handler that shows details of a character. Used for characters that cannot be banned. */
const createDetailsHandler = (pack: string) => (button: BanButton) => {
  if (lib.config.show_charactercard) ui.click.charactercard(button.link, button as never, pack === 'mode_guozhan' ? 'guozhan' : true)
}

const addCharacterPack = (packs: PackList, pack: string, connect: boolean): void => {
  const isOrdinary = !pack.startsWith('mode_')
  const isListed = ([id, [, , , , tags]]: [string, CharacterEntry]): boolean =>
    !tags?.includes('unseen') && !(connect && lib.connectBanned.includes(id))
  packs.add(pack, (pane) => {
    const characters = Object.fromEntries(Object.entries(lib.characterPack[pack]).filter(isListed))
    if (isOrdinary) addVersionRow(characters, pane)
    addCharacterButtons(
      packs,
      pane,
      characters,
      isOrdinary || pack.startsWith('mode_extension_') ? {} : { press: createDetailsHandler(pack) },
    )
  })
}

const pickCharacters = (ids: string[]): Characters =>
  Object.fromEntries(ids.filter((id) => lib.character[id]).map((id) => [id, lib.character[id]]))

/** Adds an entry for the player's favourite or banned characters. The entry is hidden if there are none. */
const addCharacterList = (packs: PackList, pack: string, label: string, ids: () => string[], options?: ButtonOptions): MenuEntry => {
  const fillCharacters = (pane: HTMLDivElement): void => {
    pane.replaceChildren()
    addCharacterButtons(packs, pane, pickCharacters(ids()), options)
  }
  const entry = packs.add(pack, fillCharacters, label)
  if (!Object.keys(pickCharacters(ids())).length) entry.style.display = 'none'
  return entry
}

const listBannedCharacters = (): string[] => lib.config.all.mode.flatMap((mode) => lib.config[`${mode}_banned`] ?? [])

export const buildCharactersPage = (page: MenuPage, menu: Menu): void => {
  const { connect } = menu
  const { config, characterPack, connectCharacterPack } = lib
  const packs = createPackList(page, menu, 'character')
  menu.updateActive = packs.refresh
  if (!connect && config.show_favourite_menu) {
    const node = addCharacterList(packs, 'mode_favourite', '收藏', () => config.favouriteCharacter)
    ui.favouriteCharacter = Object.assign(node.link, { node })
  }
  if (!connect && config.show_ban_menu) addCharacterList(packs, 'mode_banned', '禁将', listBannedCharacters, { unmarked: true })
  const listed = connect
    ? connectCharacterPack
    : [...config.all.characters, ...Object.keys(characterPack).filter((pack) => pack.startsWith('mode_'))]
  for (const pack of listed) if (characterPack[pack]) addCharacterPack(packs, pack, connect)
  if (!connect) packs.addPresets()
}
