/** 同舟共济: four kingdoms of two seats each. A kingdom wins if it is the last one alive, or has four treasures when a round begins. */
import { beginChoice } from '../offer.ts'
import { isOnOurSide } from '../sides.ts'
import { chooseAttitudes } from './attitude.ts'
import { choice } from './picks.ts'
import { passOnTreasures, KINGDOMS, placeTreasures } from './treasures.ts'

const CARD_REPLACEMENTS: Record<string, string> = {
  tao: 'zong',
  jiu: 'xionghuangjiu',
  wuzhong: 'tongzhougongji',
  wugu: 'lizhengshangyou',
  taoyuan: 'lizhengshangyou',
}

export const siguo: SubMode = {
  title: '同舟共济',
  prepare() {
    const { tangzi, liuqi } = lib.characterPack.mode_versus
    Object.assign(lib.character, { tangzi, liuqi })
    for (const id of ['sp_tangzi', 'sp_liuqi']) delete lib.character[id]
    lib.card.list = lib.card.list.map(([suit, number, name, ...rest]) => [suit, number, CARD_REPLACEMENTS[name] ?? name, ...rest])
    game.prepareArena(8)
  },
  choose() {
    const kingdoms = [...KINGDOMS, ...KINGDOMS].randomSort()
    game.players.forEach((seat, i) => {
      seat.side = seat.identity = kingdoms[i]
      seat.getId().setIdentity().node.identity.hide()
      seat.node.action.textContent = '即将获胜'
    })
    game.chooseCharacterSiguo()
  },
  begin() {
    placeTreasures()
    chooseAttitudes()
    game.gameDraw(_status.firstAct)
    game.phaseLoop(_status.firstAct!)
  },
  afterDeath(dead, source) {
    const [last] = game.players
    if (game.players.every(({ side }) => side === last.side)) game.over(isOnOurSide(last))
    else passOnTreasures(dead, source)
  },
}

export default {
  cardPack: { mode_versus: [...new Set(Object.values(CARD_REPLACEMENTS))] },
  game: { chooseCharacterSiguo: () => beginChoice(choice) },
} satisfies Partial<ModeModule>
