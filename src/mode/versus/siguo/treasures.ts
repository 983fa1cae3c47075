/** 龙船至宝: five treasures that move between living seats. */
import { listLiving } from '../sides.ts'

declare global {
  interface Get {
    /** How many treasures the living seats of a kingdom hold. */
    treasures(kingdom: string): number
    winningKingdom(): string | undefined
  }
  interface Player {
    /** Gains treasures, or takes them from `source`. `true` takes all. */
    gainZhibao(num?: number | true, source?: Player): Player
  }
}

export const KINGDOMS = ['wei', 'shu', 'wu', 'qun']
const TREASURES_TO_WIN = 4

export const countTreasures = (seat: Player): number => seat.storage.longchuanzhibao ?? 0

const buildKingdomPanel = (): Dialog => {
  const panel = ui.create.dialog('hidden')
  for (const kingdom of KINGDOMS) panel.addText(`${get.translation(kingdom)}势力：${get.cnNumber(get.treasures(kingdom))}个`)
  return panel
}

export const placeTreasures = (): void => {
  for (const seat of game.players) {
    seat.addSkill('longchuanzhibao')
    game.addVideo('skill', seat, ['longchuanzhibao', seat.side])
  }
  for (const kingdom of KINGDOMS) listLiving(kingdom).randomGet().gainZhibao()
  _status.firstAct!.gainZhibao()
  lib.setPopped(ui.create.system('龙船至宝', null, true), buildKingdomPanel, 150)
}

/** Gives all treasures of `givers` to the richest other seat. In a tie, each treasure goes to a random other seat. */
const distributeTreasures = (...givers: Player[]): void => {
  const others = game.players.filter((seat) => !givers.includes(seat))
  const most = Math.max(...others.map(countTreasures))
  const richest = others.filter((seat) => countTreasures(seat) === most)
  const heirs = richest.length === 1 ? richest : others
  for (const giver of givers) {
    const receivers = Array.from({ length: countTreasures(giver) }, () => heirs.randomGet())
    for (const heir of new Set(receivers)) {
      giver.line(heir, 'green')
      heir.gainZhibao(receivers.filter((receiver) => receiver === heir).length, giver)
    }
  }
}

/** Gives the treasures of a dead seat to its killer. If the killer is a teammate, other seats get the treasures of both. */
export const passOnTreasures = (dead: Player, killer?: Player): void => {
  if (!killer?.isAlive()) distributeTreasures(dead)
  else if (killer.side === dead.side) distributeTreasures(dead, killer)
  else killer.gainZhibao(true, dead)
}

export default {
  get: {
    treasures: (kingdom) => listLiving(kingdom).reduce((sum, seat) => sum + countTreasures(seat), 0),
    winningKingdom: () => KINGDOMS.find((kingdom) => get.treasures(kingdom) >= TREASURES_TO_WIN),
  },
  element: {
    player: {
      gainZhibao(num = 1, source) {
        const count = Math.min(num === true ? Infinity : num, source ? countTreasures(source) : Number(num))
        if (!count) return this
        this.changeMarks('longchuanzhibao', count)
        source?.changeMarks('longchuanzhibao', -count)
        game.log(this, ...(source ? ['从', source] : []), `${source ? '处' : ''}获得了${get.cnNumber(count)}个`, '#y龙船至宝')
        if (source && source.side !== this.side) for (const seat of [this, ...this.getFriends()]) seat.draw(count, 'nodelay')
        const winning = get.winningKingdom()
        for (const seat of [...game.players, ...game.dead]) seat.classList.toggle('current_action', seat.isAlive() && seat.side === winning)
        return this
      },
    },
  },
  skill: {
    longchuanzhibao: {
      fixed: true,
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: ({ player: hurt }, player) => hurt !== player && hurt.storage.longchuanzhibao > 0,
      content: [({ player, trigger }) => player.gainZhibao(1, trigger.player), () => game.delay()],
      // The description of the mark needs the seat's kingdom, which replays would not know otherwise.
      video: (player, kingdom: string) => void (player.side = kingdom),
      marktext: '船',
      intro: {
        content: (count: number, { side }: Player) =>
          `已有${count}个龙船至宝，${get.translation(side)}势力共有${get.treasures(side)}个龙船至宝。新一轮开始时，拥有至少4个龙船至宝的势力获胜`,
      },
      group: 'longchuanzhibao_over',
      subSkill: {
        over: {
          trigger: { global: 'roundStart' },
          silent: true,
          filter: () => !!get.winningKingdom(),
          content: [
            () => {
              for (const seat of game.players) seat.classList.remove('current_action')
              game.over(get.winningKingdom() === game.me.side)
            },
          ],
        },
      },
    },
  },
  translate: { longchuanzhibao: '龙船至宝' },
} satisfies Partial<ModeModule>
