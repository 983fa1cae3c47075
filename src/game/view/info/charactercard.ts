/** The large card of a character: portrait, skins, biography and skills. Pressing a skill plays its voice. */
import { define } from '../../base/define.ts'
import { setFavourite } from '../screen/favourites.ts'
import { playVoice } from '../sound/voices.ts'
import { storeBan } from './bans.ts'
import { countSkins, fillSkins, hasSkin } from './skins.ts'

type BanButton = HTMLDivElement & { link: string; _banning: 'offline'; updateBanned(): void }
type MenuButton = HTMLElement & { updateBanned?(): void }

const MIN_SKINS_TO_SCROLL = 4

/** Dims the page behind the large character card. The option `blur_ui` adds a blur. */
const dimBackground = (on: boolean): void => {
  const { theme, blur_ui } = lib.config
  const [look, menuLook] = theme === 'simple' ? ['systempaused', 'transparent2'] : ['shortcutpaused', 'forceopaque']
  ui.window.classList.toggle(look, on)
  ui.menuContainer?.classList.toggle(menuLook, on)
  if (blur_ui) for (const node of [ui.arena, ui.system1, ui.system2, ui.menuContainer]) node?.classList.toggle('blur', on)
}

/** Adds the row of skins, if the character has any. Pressing the portrait opens the row. */
const addSkinRow = async (id: string, button: HTMLDivElement, portraits: HTMLDivElement[]): Promise<void> => {
  const { change_skin, debug } = lib.config
  const isOffered = change_skin ? await hasSkin(id) : debug && (await countSkins(id))
  if (!isOffered) return
  ui.create.div('.changeskin', '可换肤', button)
  const row = ui.create.div('.avatars', button)
  let isFilled = false
  button.listen(async () => {
    button.classList.add('scroll')
    if (isFilled) return
    isFilled = true
    const count = await countSkins(id)
    if (!count) return
    if (count >= MIN_SKINS_TO_SCROLL) lib.setScroll(row).classList.add('scroll')
    fillSkins(row, id, count, portraits)
    row.listen((press: Event) => {
      // Stop the event, because the portrait below would open the row of skins again.
      press.stopPropagation()
      ui.click.touchpop(true)
      button.classList.remove('scroll')
    })
  })
}

const addBanButton = (card: HTMLDivElement, id: string, source?: MenuButton, noedit?: boolean | string): void => {
  const setting = `${get.mode()}_banned` as const
  const button = Object.assign(ui.create.div('.menubutton.large.ban.character', '禁用', card), {
    link: id,
    _banning: 'offline',
  }) as BanButton
  button.updateBanned = () => {
    if (noedit === true) return
    button.classList.toggle('active', !!lib.config[setting]?.includes(id))
    source?.updateBanned?.()
  }
  button.updateBanned()
  if (noedit === true) return button.classList.add('unselectable')
  button.listen((press: MouseEvent | TouchEvent) => {
    if (typeof noedit === 'string') {
      storeBan(noedit, 'banned', id, button.classList.toggle('active'))
      return button.updateBanned()
    }
    ui.click.touchpop()
    const panel = ui.click.intro.call(button, press)
    // Keep the game paused when the panel closes, because the character card is still open.
    if (panel) panel.noresume = true
  })
}

const addFavouriteButton = (card: HTMLDivElement, id: string, noedit?: boolean | string): void => {
  const button = ui.create.div('.menubutton.large.fav', '收藏', card)
  if (noedit === true) return button.classList.add('unselectable')
  button.classList.toggle('active', lib.config.favouriteCharacter.includes(id))
  button.listen(() => setFavourite(id, button.classList.toggle('active')))
}

const describeSkill = (skill: string): string => `<b>${get.translation(skill)}</b>&ensp;${get.skillInfoTranslation(skill)}`

/** Switches skills to their revised or their older version. */
export const chooseVersion = (skills: string[], revised: boolean): void => {
  for (const skill of skills) lib.translate[skill + '_info'] = lib.translate[skill + (revised ? '_info_alter' : '_info_origin')]
  void game.changeList('vintageSkills', skills, !revised)
}

const showSkill = (area: HTMLDivElement, skill: string): void => {
  const { derivation = [], alter } = lib.skill[skill]
  area.innerHTML = [skill, ...[derivation].flat()].map(describeSkill).join('<br><br>')
  area.scrollTop = 0
  // Online, everybody plays the revised version, so there is nothing to switch.
  if (!alter || _status.connectMode) return
  const isOlder = lib.config.vintageSkills.includes(skill)
  const label = isOlder ? '切换至新版' : '切换至旧版'
  area.append(document.createElement('br'), document.createElement('br'))
  ui.create.div('.hrefnode.skillversion', label, area).listen(() => {
    chooseVersion([skill], isOlder)
    showSkill(area, skill)
  })
}

const isListedSkill = (skill: string): boolean =>
  !!lib.skill[skill] && !lib.skill[skill].nopop && !!lib.translate[skill] && !!lib.translate[skill + '_info']

const addSkills = (list: HTMLDivElement, area: HTMLDivElement, id: string): void => {
  const skills = ((get.character(id, 3) ?? []) as string[]).filter(isListedSkill)
  const buttons = skills.map((skill) => {
    const button = ui.create.div('.menubutton.large', get.translation(skill).replace(/^&nbsp;/, ''), list)
    let playedCount = 0
    const selectSkill = (): void => {
      for (const other of buttons) other.classList.toggle('active', other === button)
      showSkill(area, skill)
    }
    button.listen(() => {
      selectSkill()
      // Each press plays the next recording of the skill.
      if (lib.config.background_speak) playVoice(skill, (count) => (playedCount++ % count) + 1)
    })
    return button
  })
  if (!skills.length) return
  buttons[0].classList.add('active')
  showSkill(area, skills[0])
}

const clickHandlers = {
  /**
   * Opens the large card of a character.
   * - `source`: the menu button that opened the card
   * - `noedit: true`: disables the buttons for bans and favourites
   * - `noedit: 'guozhan'`: bans apply to the `guozhan` mode only
   * - `resume`: resumes the game when the card is closed
   * - `portrait`: a portrait on the table that also shows a newly selected skin
   */
  charactercard(id: string, source?: MenuButton, noedit?: boolean | string, resume?: boolean, portrait?: HTMLElement): void {
    if (_status.dragged) return
    dimBackground(true)
    const layer = ui.create.div('.popup-container.cardlayer', ui.window)
    const card = ui.create.div('.menubg.charactercard', layer)
    const frame = ui.create.div('.menubutton.large.ava', card)
    const avatar = ui.create.div('.avatar', frame).setBackground(id, 'character')
    void addSkinRow(id, frame, [avatar, source, portrait].filter(Boolean) as HTMLDivElement[])
    addBanButton(card, id, source, noedit)
    addFavouriteButton(card, id, noedit)
    const story = ui.create.div('.characterintro', get.characterIntro(id), card)
    const rules = ui.create.div('.characterintro.intro2', card)
    const list = lib.setMousewheel(ui.create.div('.characterskill', card))
    if (lib.config.touchscreen) for (const area of [story, rules, list]) lib.setScroll(area)
    addSkills(list, rules, id)
    // Mark a press on the card as handled. Otherwise the layer behind would close the card.
    card.listen(() => ui.click.touchpop(true))
    layer.listen((press: Event) => {
      press.stopPropagation()
      if (_status.touchpopping || _status.dragged) return
      dimBackground(false)
      layer.delete()
      if (resume) game.resume2()
    })
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
