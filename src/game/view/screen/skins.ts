/** Changes the skins of characters, on a press or automatically. */
import { define } from '../../base/define.ts'
import { hasSkin, storeSkin } from '../info/skins.ts'

const FADE_MS = 100

type PortraitOfCharacter = [portrait: HTMLDivElement, character: string]

/** Returns the portraits that everybody can see. */
const listRevealedPortraits = (seat: Player): PortraitOfCharacter[] => {
  const { node, name, name2 } = seat
  const portraits: PortraitOfCharacter[] = []
  if (name && !seat.isUnseen(0)) portraits.push([node.avatar, name])
  if (name2 && !seat.isUnseen(1)) portraits.push([node.avatar2, name2])
  return portraits
}

/** Fades out the old picture, and shows a burst of particles. */
const animateSkinChange = (portrait: HTMLDivElement, old: HTMLDivElement): void => {
  old.style.boxShadow = 'none'
  portrait.after(old)
  old.delete(FADE_MS)
  const { animation, low_performance } = lib.config
  if (animation && !low_performance) (portrait.parentNode as Player).$rare()
}

const clickHandlers = {
  /** Shows the next skin of a character, or the default picture after the last one. `callback` receives whether the picture changed. */
  skin(portrait: HTMLDivElement, character: string, callback?: (changed: boolean) => void): void {
    const id = character.replace(/^gz_/, '')
    const before = lib.config.skin[id]
    const old = portrait.cloneNode(true) as HTMLDivElement
    const showSkin = (number: number | undefined): void => {
      storeSkin(id, number)
      portrait.setBackground(id, 'character')
      const changed = before !== number
      if (changed) animateSkinChange(portrait, old)
      callback?.(changed)
    }
    const next = (before ?? 0) + 1
    void hasSkin(id, next).then((there) => showSkin(there ? next : undefined))
  },
  /** Changes the skin of one character on the table, and schedules the next change. */
  autoskin(): void {
    const { change_skin, change_skin_auto } = lib.config
    if (change_skin_auto !== 'off') _status.skintimeout = setTimeout(ui.click.autoskin, Number(change_skin_auto))
    if (!change_skin) return
    const portraits = game.players
      .slice()
      .randomSort()
      .flatMap((seat) => listRevealedPortraits(seat).randomSort())
    const changeNextSkin = (): void => {
      const portrait = portraits.shift()
      if (portrait) ui.click.skin(...portrait, (changed) => changed || changeNextSkin())
    }
    changeNextSkin()
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Status {
    /** The timer of the next automatic change. */
    skintimeout?: ReturnType<typeof setTimeout>
  }
}
