/** The identity mode in online rooms: the host deals the roles, then all players choose their characters at the same time. */
import { PAIR_HINT, ensureCharacters, strengthenPublicRole } from './characters.ts'
import { replacePile } from './pile.ts'
import { dealRoles } from './roles.ts'

declare global {
  interface GameEvent {
    /** Characters left for seats that did not choose. */
    spare?: string[]
  }
}

/** The state of a seat, as sent to guests. */
interface SeatState {
  identity: string
  zhu?: boolean
  zhong?: boolean
  special_identity?: string
  shown?: number
}

/** Characters that are not available online. */
const EXCLUDED = ['zuoci', 'miheng']

const isLoyalistMode = (): boolean => lib.configOL.identity_mode === 'zhong'
const countCharactersPerSeat = (): number => (lib.configOL.double_character ? 2 : 1)
const getPairHint = (): string[] => (countCharactersPerSeat() === 2 ? [PAIR_HINT] : [])

export const openRoom = (): void =>
  game.waitForPlayer(() => {
    if (isLoyalistMode()) lib.configOL.number = 8
  })

export const seatGuests = (): void => {
  const { configOL } = lib
  _status.mode = configOL.identity_mode
  if (isLoyalistMode()) {
    configOL.number = 8
    if (configOL.zhong_card) replacePile()
  }
  configOL.number = Math.max(2, configOL.number)
  game.randomMapOL()
}

/** Shows each guest the public role and the guest's own role. */
const sendRoles = (): void => {
  const lord = game.zhu!
  game.broadcast(() => {
    ui.arena.classList.add('choose-character')
    for (const seat of game.players) {
      seat.identityShown = false
      seat.setIdentity('cai')
      seat.node.identity.classList.add('guessing')
    }
  })
  for (const guest of game.players)
    if (guest.isOnline())
      guest.send(
        (lord: Player, open: string, own: string) => {
          lord.identityShown = true
          lord.identity = open
          game.me.identity = own
          for (const seat of [lord, game.me]) {
            seat.markRole()
            seat.node.identity.classList.remove('guessing')
          }
        },
        lord,
        lord.identity,
        guest.identity,
      )
}

/** Returns a function that calculates how many characters a seat is offered. */
const createOfferSizeCalculator = (pool: number): ((seat: Player) => number) => {
  const others = game.players.length - 1
  if (isLoyalistMode()) {
    // The lord and the renegade are offered two more, if the pool is large enough.
    const extra = pool >= 6 * others + 4 ? 2 : 0
    const size = Math.min(Math.floor(pool / others), 6)
    return ({ identity }) => size + (identity === 'nei' || identity === 'zhu' ? extra : 0)
  }
  const remainder = pool % others
  const size = Math.min(Math.floor(pool / others), 5)
  const extra = Math.min(lib.configOL.double_nei ? Math.floor(remainder / 2) : remainder, 2)
  return ({ identity }) => size + (identity === 'nei' ? extra : 0)
}

const chooseCharacterSteps: Steps = [
  ({ event }) => {
    const { players } = game
    ui.arena.classList.add('choose-character')
    event.special_identity = dealRoles()
    sendRoles()
    const existing = lib.configOL.characterPack.flatMap((pack: string) => Object.keys(lib.characterPack[pack] ?? {}))
    const allowed = get.charactersOL((id) => EXCLUDED.includes(id))
    event.list = ensureCharacters(allowed, existing, players.length * countCharactersPerSeat())
    event.spare = event.list.slice()

    const lords = event.list.filter((id: string) => lib.character[id][4]?.includes('zhu'))
    const others = event.list.filter((id: string) => !lords.includes(id))
    const offer = isLoyalistMode() ? event.list.randomGets(8) : [...lords, ...others.randomGets(3)]
    game
      .zhu!.chooseButton(['选择角色', ...getPairHint(), [offer, 'character']], true, countCharactersPerSeat())
      .set('callback', (player: Player, result: Result) => player.init(result.links[0], result.links[1]))
      .set('ai', () => Math.random())
  },
  ({ event, result }) => {
    const { players } = game
    const lord = game.zhu!
    const pool: string[] = event.list
    const { links } = result
    if (!lord.name) lord.init(links[0], links[1])
    strengthenPublicRole(lord)
    pool.remove(links)
    event.spare!.remove(links)
    game.broadcast(
      (lord: Player, [character, character2]: string[], hp: number, maxHp: number) => {
        if (!lord.name) lord.init(character, character2)
        Object.assign(lord, { hp, maxHp })
        lord.update()
      },
      lord,
      links,
      lord.hp,
      lord.maxHp,
    )
    const sizeFor = createOfferSizeCalculator(pool.length)
    const choices = players
      .filter((seat) => seat !== lord)
      .map((seat): [Player, ...ButtonChoiceArgument[]] => {
        const role = seat.special_identity
        const caption = role ? `选择角色（${get.translation(role)}）` : '选择角色'
        return [seat, [caption, ...getPairHint(), [pool.randomRemove(sizeFor(seat)), 'character']], countCharactersPerSeat(), true]
      })
    lord.chooseButtonOL(choices, (player, { links }) => {
      if (game.online || player === game.me) player.init(links[0], links[1])
    })
  },
  ({ event, result }) => {
    const { players } = game
    const spare = event.spare!
    const answers = result as Record<string, Result | 'ai'>
    const isAnswer = (answer: Result | 'ai' | undefined): answer is Result => typeof answer === 'object'
    for (const answer of Object.values(answers)) if (isAnswer(answer)) spare.remove(answer.links)
    const chosen: Record<string, string[]> = {}
    for (const seat of players) {
      if (seat === game.zhu) continue
      const answer = answers[seat.playerid]
      const characters = isAnswer(answer) ? answer.links : spare.randomRemove(countCharactersPerSeat())
      chosen[seat.playerid] = characters
      if (!seat.name) seat.init(characters[0], characters[1])
    }
    for (const role of event.special_identity!) game.zhu!.addSkill(role)
    game.broadcastAll((chosen: Record<string, string[]>) => {
      for (const seat of game.players) {
        const [character, character2] = chosen[seat.playerid] ?? []
        if (!seat.name && character) seat.init(character, character2)
      }
      setTimeout(() => ui.arena.classList.remove('choose-character'), 500)
    }, chosen)
  },
]

const describeSwitch = (on: unknown): string => (on ? '开启' : '关闭')

export default {
  game: {
    chooseCharacterOL() {
      game.createEvent('chooseCharacter', false).setContent(chooseCharacterSteps)
    },
    getState(): Record<string, SeatState> {
      const { zhu, zhong, players, dead } = game
      return Object.fromEntries(
        [...players, ...dead].map((seat) => {
          const { identity, special_identity, isZhu } = seat
          const state: SeatState = { identity, shown: seat.ai.shown }
          if (seat === zhu) state.zhu = !!isZhu
          if (seat === zhong) state.zhong = true
          if (special_identity) state.special_identity = special_identity
          return [seat.playerid, state]
        }),
      )
    },
    updateState(state: Record<string, SeatState>) {
      delete game.zhong
      for (const [id, { identity, special_identity, zhu, zhong, shown }] of Object.entries(state)) {
        const seat = lib.playerOL?.[id]
        if (!seat) continue
        seat.identity = identity
        seat.ai.shown = shown
        if (special_identity) {
          seat.special_identity = special_identity
          const { dieidentity: label } = seat.node
          if (label) {
            label.textContent = lib.translate[special_identity]
            seat.markRole()
          }
        }
        if (typeof zhu === 'boolean') {
          game.zhu = seat
          seat.isZhu = zhu
        }
        if (zhong) game.zhong = seat
      }
    },
    getRoomInfo(panel) {
      const { configOL: room } = lib
      const lines: [label: string, text: unknown][] = [
        ['游戏模式', isLoyalistMode() ? '明忠' : '标准'],
        ['双将模式', describeSwitch(room.double_character)],
        ...(isLoyalistMode()
          ? [['卡牌替换', describeSwitch(room.zhong_card)] as [string, string]]
          : ([
              ['双内奸', describeSwitch(room.double_nei)],
              ['加强主公', describeSwitch(room.enhance_zhu)],
            ] as [string, string][])),
        ['出牌时限', room.choose_timeout + '秒'],
        ['屏蔽弱将', describeSwitch(room.ban_weak)],
        ['屏蔽强将', describeSwitch(room.ban_strong)],
      ]
      if (room.banned.length) lines.push(['禁用武将', get.translation(room.banned)])
      if (room.bannedcards.length) lines.push(['禁用卡牌', get.translation(room.bannedcards)])
      for (const [label, text] of lines) panel.add(`<div class="text chat">${label}：${text}</div>`)
    },
  },
} satisfies Partial<ModeModule>
