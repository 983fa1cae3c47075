/** Turns characters face up and face down. A seat joins a side when it reveals its first character. */
import { changeSides, revealSide, getKingdom, getOption } from './kingdoms.ts'
import { isGameDecided } from './victory.ts'

declare global {
  interface Seat {
    /** Whether the seat has received the reward for revealing both characters. */
    _mingzhied?: boolean
  }
  interface Player {
    /** The skills of the main (0) or second (1) character. */
    skillsAt(place: number): string[]
    /** Turns one of two revealed characters face down again. */
    hideCharacter(place: number, log?: boolean): void
    /** Lets the seat see the face-down characters of `target`: the main (0), the second (1), or by default both. */
    viewCharacter(target: Player, place?: number): void
    /** Turns characters face up or down on this page, and updates the name and sex. */
    face(down: [main: boolean, vice: boolean]): void
    /** Sets the seat's side on this page, and shows it. */
    declareFor(identity: string): void
  }
  interface Status {
    /** Whether somebody has received the reward for revealing first. */
    initshown?: boolean
  }
}

const flipCharacters = (seat: Player, down: [boolean, boolean]): void =>
  game.broadcastAll((seat: Player, down: [boolean, boolean]) => seat.face(down), seat, down)

const joinSide = (seat: Player): void => {
  const kingdom = getKingdom(seat.name1!)
  const rules = seat.isAlive() && get.is.jun(seat)
  if (rules) changeSides(({ identity, _group }) => identity === 'ye' && _group === kingdom, kingdom)
  revealSide(seat, rules || seat.wontYe() ? kingdom : 'ye')
}

const rewardFirstReveal = (seat: Player): void => {
  const cards = Number(getOption('initshow_draw'))
  if (_status.initshown || _status.overing || !cards || seat.isDead() || _status.mode === 'mingjiang') return
  _status.initshown = true
  seat.popup('首亮')
  game.log(seat, '首先明置武将，得到奖励')
  game.log(seat, `摸了${get.cnNumber(cards)}张牌`)
  seat.draw(cards).log = false
}

const rewardFullReveal = (seat: Player): void => {
  if (seat.isUnseen(2) || seat._mingzhied) return
  seat._mingzhied = true
  if (seat.singleHp) seat.doubleDraw()
  if (seat.perfectPair()) game.createEvent('guozhanDraw').setContent('zhulian').player = seat
}

const logReveal = (seat: Player, place: number): void => {
  const [main, vice] = ['#b' + seat.name1, '#b' + seat.name2]
  if (place === 2) game.log(seat, '展示了主将', main, '、副将', vice)
  else game.log(seat, place ? '展示了副将' : '展示了主将', place ? vice : main)
}

const viewCharacter: Steps = [
  ({ player, target, num }) => {
    const places = [0, 1].filter((place) => target.isUnseen(place) && (num === 2 || num === place))
    const label = '的' + places.map((place) => (place ? '副将' : '主将')).join('和')
    const characters = places.map((place) => target.characterAt(place))
    game.log(player, '观看了', target, label)
    player.chooseControl('ok').set('dialog', [get.translation(target) + label, [characters, 'character']])
  },
]

export default {
  element: {
    content: { viewCharacter },
    player: {
      skillsAt(place) {
        return lib.character[this.characterAt(place)][3].filter((skill) => lib.skill[skill])
      },
      face([main, vice]) {
        this.classList.toggle('unseen', main)
        this.classList.toggle('unseen2', vice)
        if (main && vice) return
        this.name = this.characterAt(main ? 1 : 0)
        this.sex = lib.character[this.name][0]
        // The badge of a ruler is different, so update it.
        if (this.identityShown) this.setIdentity()
      },
      declareFor(identity) {
        Object.assign(this, { identity, identityShown: true, group: getKingdom(this.name1!) })
        this.ai.shown = 1
        this.setIdentity().node.identity.classList.remove('guessing')
        this.closeGuesses()
      },
      showCharacter(place, log) {
        if (!this.isUnseen(place)) return
        const places = place === 2 ? [0, 1] : [place]
        game.addVideo('showCharacter', this, place)
        if (log !== false) logReveal(this, place)
        flipCharacters(this, [place === 1 && this.isUnseen(0), place === 0 && this.isUnseen(1)])
        if (this.identity === 'unknown') joinSide(this)
        for (const skill of places.flatMap((place) => this.skillsAt(place))) if (this.hiddenSkills.remove(skill)) this.addSkill(skill)
        this.checkConflict()
        this.syncSkills()
        if (!this.viceChanged) {
          rewardFirstReveal(this)
          rewardFullReveal(this)
        }
        // When a ruler is revealed, careerists rejoin the kingdom, which can decide the game.
        if (this.isAlive() && !_status.overing && isGameDecided()) game.checkResult!()
      },
      hideCharacter(place, log) {
        if (this.isUnseen(2)) return
        game.addVideo('hideCharacter', this, place)
        if (log !== false) game.log(this, (place ? '暗置了副将' : '暗置了主将') + get.translation(this.characterAt(place)))
        flipCharacters(this, [place === 0, place === 1])
        const staying = this.skillsAt(1 - place)
        for (const skill of this.skillsAt(place)) {
          if (staying.includes(skill) || !this.skills.includes(skill)) continue
          const { ondisable, onremove } = lib.skill[skill]
          if (ondisable && typeof onremove === 'function') onremove(this, skill)
          this.skills.remove(skill)
          this.hiddenSkills.add(skill)
        }
        this.checkConflict()
        this.syncSkills()
      },
      viewCharacter(target, place) {
        const num = place === 0 || place === 1 ? place : 2
        if (target.isUnseen(num))
          Object.assign(game.createEvent('viewCharacter').setContent('viewCharacter'), { player: this, target, num })
      },
    },
  },
  game: {
    showIdentity(started?: boolean) {
      if (game.phaseNumber || started === true) for (const seat of game.players) seat.showCharacter!(2, false)
    },
  },
} satisfies Partial<ModeModule>
