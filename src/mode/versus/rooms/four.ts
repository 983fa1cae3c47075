/** Four against four: the sides pick in turn from one board. */
import { getPickOrder } from '../four/formation.ts'
import { askPick, closeBoard, shareBoard, sharePick } from './board.ts'

const PACKS = ['refresh', 'standard', 'shenhua', 'sp', 'yijiang']

/** The characters of `choiceFour` whose packs are enabled in the room. Refreshed versions replace the original ones. */
export const listFourCharacters = (): string[] => {
  const { characterPack: packs, banned } = lib.configOL
  const packContains = (pack: string, id: string): boolean => !!lib.characterPack[pack]?.[id]
  return lib.choiceFour.filter((id) => {
    const pack = PACKS.find((pack) => packContains(pack, id))
    const isOutdated = pack === 'standard' && packs.includes('refresh') && packContains('refresh', 're_' + id)
    return packs.includes(pack) && !isOutdated && !banned.includes(id)
  })
}

export const draftFour: Steps = [
  ({ event }) => {
    event.$board = shareBoard(event.list)
    event.picking = getPickOrder()
  },
  ({ event }) => {
    const [seat] = event.picking!
    game.broadcastAll(
      (id: number, seat: Player) => {
        seat.classList.add('selectedx')
        get.idDialog(id)?.setCaption(seat === game.me ? '轮到你选择角色' : `等待${seat.node.name_seat!.textContent}选择角色`)
      },
      event.$board.id,
      seat,
    )
    askPick(event.$board, seat)
      .set('$seed', Math.random())
      // The AI mostly picks strong characters. For a leader, it prefers characters with the tag `zhu`.
      .set('ai', ({ link }) => {
        const { player, $seed: seed } = _status.event
        if (player.identity === 'zhu' && Math.random() < 0.8 && !lib.character[link][4]?.includes('zhu')) return 0
        const tier = get.rank(link, true)
        const isWanted = seed > 0.4 ? tier >= 6 : seed > 0.1 ? tier === 4 || tier === 5 : tier < 4
        return isWanted ? Math.random() : -Math.random()
      })
  },
  ({ event, result }) => {
    sharePick(event.$board, event.picking!.shift()!, result.links[0])
    if (event.picking!.length) event.goto(1)
    else closeBoard(event.$board)
  },
]
