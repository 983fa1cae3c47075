import brawls from '../../../../src/mode/brawl/order.ts'
import type { Plan, Variant } from '../../../plan.ts'
import { RANDOM_CARD, pressStart, createTestScene, createSeatEntry } from './scenes.ts'

const EDITORS = ['scene', 'stage']
const PRESETS = brawls.order.brawl.filter((id) => !EDITORS.includes(id))

/** Creates the variant for a built-in brawl, with a random sub-mode of the identity mode. */
const createPresetVariant = (currentBrawl: string): Variant => ({
  saved: { currentBrawl },
  prepare() {
    lib.config.mode_config.identity.identity_mode = Math.random() < 0.7 ? 'normal' : 'zhong'
  },
})

const createSceneVariant = (test: Scene): Variant => ({ saved: { currentBrawl: 'scene_test', scene: { test } } })

export default {
  characters: 200,
  // Brawls are recorded as games of other modes, so this mode has no replays.
  table: false,
  answer: pressStart,
  // A game between identical characters may never end.
  allows: { endless: (turns) => turns > 500 && !!_status.brawl && game.players.every(({ name }) => name === game.me.name) },
  variants: {
    ...Object.fromEntries(PRESETS.map((id) => [id, createPresetVariant(id)])),
    scene: createSceneVariant(
      createTestScene(
        [
          createSeatEntry('zhu', 'random', {
            name2: 'guanyu',
            hp: 6,
            handcards: [RANDOM_CARD, RANDOM_CARD],
            judges: [['lebu', 'random', 'random']],
          }),
          createSeatEntry('fan', 'caocao', { name2: 'random', linked: true, equips: [['bagua', 'spade', '2']] }),
          createSeatEntry('fan', 'random', { name2: 'random', turnedover: true, position: 7 }),
          createSeatEntry('nei', 'random', { maxHp: 2 }),
          createSeatEntry('zhong', 'zhenji', { name2: 'huatuo' }),
        ],
        { gameDraw: true, cardPileTop: [RANDOM_CARD], discardPile: [RANDOM_CARD] },
      ),
    ),
    lordless: createSceneVariant(
      createTestScene([createSeatEntry('zhong', 'random'), createSeatEntry('fan', 'random'), createSeatEntry('fan', 'zhangfei')], {
        washes: [1, 'tie'],
      }),
    ),
  },
} satisfies Plan
