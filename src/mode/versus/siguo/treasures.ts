/** 龙船至宝: five treasures that move between living seats. */
import { livingOf } from '../sides.ts'

declare global {
  interface Get {
    /** How many treasures the living seats of a kingdom hold. */
    treasures(kingdom: string): number
    winningKingdom(): string | undefined
  }
  interface Player {
    /** Takes treasures from a seat, or all of them with `true`. If it is an enemy, both teammates draw as many cards. */
    gainZhibao(num?: number | true, source?: Player): Player
  }
}

export const KINGDOMS = ['wei', 'shu', 'wu', 'qun']
const TREASURES_TO_WIN = 4

export const heldBy = (seat: Player): number => seat.storage.longchuanzhibao ?? 0

const listKingdoms = (): Dialog => {
  const panel = ui.create.dialog('hidden')
  for (const kingdom of KINGDOMS) panel.addText(`${get.translation(kingdom)}势力：${get.cnNumber(get.treasures(kingdom))}个`)
  return panel
}

export const placeTreasures = (): void => {
  for (const seat of game.players) {
    seat.addSkill('longchuanzhibao')
    game.addVideo('skill', seat, ['longchuanzhibao', seat.side])
  }
  for (const kingdom of KINGDOMS) livingOf(kingdom).randomGet().gainZhibao()
  _status.firstAct!.gainZhibao()
  lib.setPopped(ui.create.system('龙船至宝', null, true), listKingdoms, 150)
}

/** Gives all treasures to the seat that has the most. If several have the same number, each treasure goes to a random seat. */
const scatter = (...givers: Player[]): void => {
  const others = game.players.filter((seat) => !givers.includes(seat))
  const most = Math.max(...others.map(heldBy))
  const richest = others.filter((seat) => heldBy(seat) === most)
  const heirs = richest.length === 1 ? richest : others
  for (const giver of givers) {
    const receivers = Array.from({ length: heldBy(giver) }, () => heirs.randomGet())
    for (const heir of new Set(receivers)) {
      giver.line(heir, 'green')
      heir.gainZhibao(receivers.filter((receiver) => receiver === heir).length, giver)
    }
  }
}

/** A living killer takes the treasures. If the killer was a teammate, both of them lose their treasures. */
export const bequeath = (dead: Player, killer?: Player): void => {
  if (!killer?.isAlive()) scatter(dead)
  else if (killer.side === dead.side) scatter(dead, killer)
  else killer.gainZhibao(true, dead)
}

export default {
  get: {
    treasures: (kingdom) => livingOf(kingdom).reduce((sum, seat) => sum + heldBy(seat), 0),
    winningKingdom: () => KINGDOMS.find((kingdom) => get.treasures(kingdom) >= TREASURES_TO_WIN),
  },
  element: {
    player: {
      gainZhibao(num = 1, source) {
        const count = Math.min(num === true ? Infinity : num, source ? heldBy(source) : Number(num))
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
      // The mark counts by kingdom. Replays only know the badges, so this records the kingdom.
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
