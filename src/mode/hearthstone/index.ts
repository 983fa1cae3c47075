/** An older, unlisted version of the stone duel. It has no cards of its own. */
import { addBuilderButton, type BuilderOptions } from '../stone/builder.ts'
import careers from '../stone/careers.ts'
import catalogue from '../stone/catalogue.ts'
import counters from '../stone/counters.ts'
import death from '../stone/death.ts'
import decks from '../stone/decks.ts'
import leaders from '../stone/leaders.ts'
import replays, { opening, prepareTable } from '../stone/opening.ts'
import points from '../stone/points.ts'
import rage from '../stone/rage.ts'
import sides from '../stone/sides.ts'
import summon from '../stone/summon.ts'
import { loopTurns } from '../stone/turns.ts'

declare global {
  interface CardKind {
    class?: string
    /** `health` is for minions, `duration` for weapons. */
    health?: number
    duration?: number
  }
}

const getCardClass = (name: string): string => lib.card[name].class ?? 'neutral'
const listClasses = (): string[] => [...new Set([...lib.careerList, 'neutral', ...Object.keys(lib.card).map(getCardClass)])]

/** The sections of the deck builder. A deck can hold cards of every career. */
const SECTIONS: BuilderOptions = {
  excluded: (name) => !!lib.card[name].hidden,
  seperate: (entries) => {
    const list = Object.fromEntries(
      listClasses().map((id) => [get.translation(id), entries.filter(([, , name]) => getCardClass(name) === id)]),
    )
    return { ...list, list }
  },
  label: (name) => get.translation(get.type(name)),
}

const initStone = (): void => {
  const names = Object.keys(lib.card)
  const minions = names.filter((name) => lib.card[name].health)
  const weapons = names.filter((name) => !lib.card[name].health && lib.card[name].duration)
  const spells = names.filter((name) => !minions.includes(name) && !weapons.includes(name))
  const [classMinions, classWeapons, classSpells] = [minions, weapons, spells].map((list) =>
    Object.fromEntries(listClasses().map((id) => [id, list.filter((name) => getCardClass(name) === id)])),
  )
  Object.assign(lib, {
    minions,
    weapons,
    spells,
    classMinions,
    classWeapons,
    classSpells,
    careerMinions: classMinions,
    careerSpells: classSpells,
  })
  for (const name of names) Object.assign(lib.card[name], { fullimage: true, image: 'hearthstone/' + name })
  lib.storage.deckList ??= {}
}

const startAutoPlay = (): void => {
  lib.config.game_speed = 'vfast'
  _status.auto = true
  ui.auto.classList.add('glow')
}

export default {
  start: [
    ({ event }) => {
      lib.init.css(lib.assetURL + 'layout/default', 'hearthstone')
      game.initStone()
      ui.arena.classList.add('stone')
      if (game.playWaitingReplay()) return event.finish()
      // Ends the loading screen. This also creates the card pile and the menu.
      lib.init.onfree()
      addBuilderButton(SECTIONS)
      if (lib.storage.test) startAutoPlay()
      prepareTable()
      game.delay()
    },
    ...opening,
  ],
  element: {
    content: summon.element.content,
    stonecharacter: { ...summon.element.stonecharacter, chongzhu: true },
    player: Object.assign({}, ...[sides, summon, points, rage, decks, death].map(({ element }) => element.player)),
  },
  careerList: careers.careerList,
  game: { ...death.game, ...replays.game, ...counters.game, ...leaders.game, initStone, stoneLoop: (first: Player) => loopTurns(first) },
  get: { ...catalogue.get, ...decks.get },
  ai: { get: sides.get },
  translate: { ...careers.translate, knight: '死亡骑士', neutral: '中立' },
} satisfies Partial<ModeModule>
