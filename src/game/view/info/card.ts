/** The info panel of a card: its name, type and rules. */
import { addBanSwitches } from './bans.ts'
import { addRules, addSpace } from './lines.ts'

declare global {
  interface Moves {
    /** Custom info panels for the cards in this node. Each function returns a caption and a text, or undefined for the usual panel. */
    cardMod?: Record<string, (card: Card) => [caption: string, text: string] | undefined | void>
  }
}

const describeCardType = (name: string): string | undefined => {
  const { type, subtype, distance, addinfomenu, derivation, derivationpack, unique } = lib.card[name]
  if (subtype === 'equip1') return `攻击范围：${1 - (distance?.attackFrom ?? 0)}`
  if (subtype) return get.translation(subtype)
  if (addinfomenu) return addinfomenu
  if (typeof derivation === 'string') return `来源：${get.translation(derivation)}`
  if (derivation && derivationpack) return `来源：${get.translation(`${derivationpack}_card_config`)}包`
  return `${unique ? '特殊' : ''}${get.translation(type)}牌`
}

const addCardType = (panel: Dialog, name: string): void => {
  const info = lib.card[name]
  if (!info) return
  panel.addText(describeCardType(name)!)
  if (!info.unique || info.type !== 'equip') return
  const belongsToOne = lib.cardPile.guozhan && lib.cardPack.guozhan?.includes(name)
  panel.add(`<div class="text center second">${belongsToOne ? '专属装备' : '特殊装备'}</div>`)
}

/** Fills the info panel of a card, or returns false if the card is hidden from the local player. */
export const fillCardPanel = (panel: Dialog, card: Card & Partial<Button>): boolean | void => {
  const place = card.parentElement as (HTMLElement & Moves) | null
  if (ui.arena.classList.contains('observe') && place?.classList.contains('handcards')) return false
  const modTexts = Object.values(place?.cardMod ?? {}).flatMap((mod) => [mod(card) ?? []])
  for (const [caption, text] of modTexts) {
    if (caption) panel.add(caption)
    if (text) addRules(panel, text)
  }
  if (modTexts.some((pair) => pair.length)) return
  const { link, viewAs, _banning: banning } = card
  const playedAs = place?.classList.contains('judges') && viewAs && viewAs !== card.name ? viewAs : undefined
  const name = playedAs ?? (lib.card[link?.name] ? link.name : card.name)
  if (playedAs)
    panel
      .add(get.translation(playedAs))
      .after(ui.create.caption(`<div class="text center">（${get.translation(card)}）</div>`, panel.content))
  else panel.add(get.translation(card))
  if (banning) addBanSwitches(panel, card as never, name, 'bannedcards', banning)
  else if (lib.translate[name + '_info']) {
    if (!playedAs && !panel.nosub) addCardType(panel, name)
    addRules(panel, lib.translate[name + '_info'])
    const appendix = lib.translate[name + '_append']
    if (appendix) addRules(panel, appendix)
  }
  addSpace(panel)
}
