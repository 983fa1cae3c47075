/** Kingdom war in online rooms: all players choose at the same time, and guests follow what the host reveals. */
import { PAIR_HINT, hideAllCharacters, takeOffer, fillPool, findFirstPair, filterPairButton, isAllowed } from './deal.ts'
import { getOption } from './kingdoms.ts'

declare global {
  interface Get {
    firstPair(ids: string[]): string[] | undefined
  }
}

type SeatState = { identity: string; shown?: number }

const getOfferSize = (pool: number): number => Math.min(7, Math.max(5, Math.floor(pool / game.players.length)))

const chooseCharacterSteps: Steps = [
  () => {
    game.broadcastAll(() => ui.arena.classList.add('choose-character'))
    const pool = fillPool(getOption('onlyguozhan') ? Object.keys(lib.characterPack.mode_guozhan).filter(isAllowed) : get.charactersOL())
    const size = getOfferSize(pool.randomSort().length)
    const choices = game.players.map((seat): [Player, ...ButtonChoiceArgument[]] => [
      seat,
      ['选择角色', PAIR_HINT, [takeOffer(pool, size), 'character']],
      2,
      true,
      () => Math.random(),
      filterPairButton,
    ])
    game.me
      .chooseButtonOL(choices, (player, { links }) => {
        if (game.online || player === game.me) player.init(links[0], links[1], false)
      })
      .set('processAI', () => ({ bool: true, links: get.firstPair(get.links(_status.event.dialog.buttons)) }) as Result)
  },
  ({ result }) => {
    const free = _status.characterlist!.slice().randomSort()
    const pairs: Record<string, string[]> = {}
    // With a small pool, two seats may choose the same character. The first seat gets it.
    for (const { playerid } of game.players) {
      const links: string[] | undefined = result[playerid]?.links
      if (links?.length === 2 && links.every((id) => free.includes(id))) free.remove((pairs[playerid] = links))
    }
    for (const { playerid } of game.players) free.remove((pairs[playerid] ??= findFirstPair(free)!))
    game.broadcastAll((pairs: Record<string, string[]>) => {
      for (const seat of game.players) seat.init(pairs[seat.playerid][0], pairs[seat.playerid][1], false)
    }, pairs)
    hideAllCharacters()
  },
]

const describeSwitch = (name: ModeOption): string => (getOption(name) ? '开启' : '关闭')

export default {
  get: { firstPair: findFirstPair },
  game: {
    chooseCharacterOL() {
      game.createEvent('chooseCharacter', false).setContent(chooseCharacterSteps)
    },
    getState: (): Record<string, SeatState> =>
      Object.fromEntries(Object.entries(lib.playerOL ?? {}).map(([id, seat]) => [id, { identity: seat.identity, shown: seat.ai.shown }])),
    updateState(state: Record<string, SeatState>) {
      for (const [id, { identity, shown }] of Object.entries(state)) {
        const seat = lib.playerOL?.[id]
        if (!seat) continue
        seat.identity = identity
        seat.ai.shown = shown
      }
    },
    getRoomInfo(panel) {
      const { initshow_draw, choose_timeout, onlyguozhan, banned, bannedcards } = lib.configOL
      const firstRevealDraw = Number(initshow_draw)
      const lines = [
        '首亮摸牌：' + (firstRevealDraw ? get.cnNumber(firstRevealDraw) + '张' : '关闭'),
        '珠联璧合：' + describeSwitch('zhulian'),
        `出牌时限：${choose_timeout}秒`,
        '国战牌堆：' + describeSwitch('guozhanpile'),
        '国战武将：' + describeSwitch('onlyguozhan'),
      ]
      if (!onlyguozhan) {
        lines.push('屏蔽弱将：' + describeSwitch('ban_weak'), '屏蔽强将：' + describeSwitch('ban_strong'))
        if (banned.length) lines.push('禁用武将：' + get.translation(banned))
        if (bannedcards.length) lines.push('禁用卡牌：' + get.translation(bannedcards))
      }
      for (const line of lines) panel.add(`<div class="text chat">${line}</div>`)
    },
  },
  element: {
    player: {
      getModeState() {
        const grey = ['avatar', 'avatar2'].filter((part) => this.node[part].classList.contains('disabled'))
        return { unseen: this.isUnseen(0), unseen2: this.isUnseen(1), grey }
      },
      setModeState({ name, name1, name2, identity, identityShown, mode }) {
        // While the players are still choosing characters, there is nothing to show.
        if (!name1) return
        this.init(name1, name2, false)
        this.layFaceDown()
        this.nameSeat(name)
        this.face([mode.unseen, mode.unseen2])
        for (const part of mode.grey) this.node[part].classList.add('disabled')
        if (identityShown) this.declareFor(identity)
      },
    },
  },
} satisfies Partial<ModeModule>
