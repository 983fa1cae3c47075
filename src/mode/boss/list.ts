/** The row of bosses above the choice of challengers. Its tiles are seats that do not take part in the game. */
export interface BossList {
  strip: HTMLDivElement
  current: Player
}

const addBossTile = (id: string, strip: HTMLDivElement): Player => {
  const [, , hp, skills, , colour] = lib.character[id]
  const tile = ui.create.player(strip)
  tile.init(id, false)
  // Do not add the triggers of the skills, because the tile does not take part in the game.
  tile.skills.push(...skills)
  tile.classList.add('bossplayer')
  tile.classList.toggle('switchedoff', id in lib.characterPack.mode_boss && get.config(`${id}_boss_config` as ModeOption) === false)
  tile.setIdentity(id).node.identity.dataset.color = String(colour ?? 'zhu')
  if (hp) ui.create.div('.life', hp === Infinity ? '∞' : String(hp), tile)
  return tile
}

const scrollToCurrent = ({ strip, current }: BossList, behavior: ScrollBehavior): void =>
  strip.scrollTo({ left: current.offsetLeft + current.offsetWidth / 2 - strip.clientWidth / 2, behavior })

export const selectBoss = (list: BossList, tile: Player): void => {
  list.current.classList.remove('highlight')
  list.current = tile
  tile.classList.add('highlight')
  game.save('current', tile.name)
  scrollToCurrent(list, 'smooth')
}

/** Shows the row of bosses and returns it, or undefined if there are no bosses. */
export const showBossList = (): BossList | undefined => {
  const ids = Object.keys(lib.character).filter((id) => lib.character[id][4]?.includes('boss'))
  if (!ids.length) return undefined
  const strip = Object.assign(ui.create.div('#bosslist', ui.arena), { _scrollnum: 10, _scrollspeed: 30 })
  lib.setScroll(strip)
  lib.setMousewheel(strip)
  const tiles = ids.map((id) => addBossTile(id, strip))
  const place = Math.max(0, ids.indexOf(lib.storage.current))
  const list = { strip, current: tiles[place] }
  list.current.classList.add('highlight')
  if (lib.config.test_game) selectBoss(list, tiles[(place + 1) % tiles.length])
  ui.arena.classList.add('choose-boss')
  // Scroll again when the mode's style sheet has loaded, because the strip has no size before that.
  new ResizeObserver(() => scrollToCurrent(list, 'instant')).observe(strip)
  return list
}

export const removeBossList = ({ strip }: BossList): void => {
  strip.delete()
  // Remove the empty string that bosses without a kingdom have added to the list of kingdoms.
  lib.group.remove('')
  setTimeout(() => ui.arena.classList.remove('choose-boss'), 300)
}
