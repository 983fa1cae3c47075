import { openSeat } from '../hooks.ts'
import { repeat, setVariables, createTile } from '../showcase.ts'

const IN_RING = 8

const copyMine = (seat: Player): void => void seat.init(game.me.name, game.me.name2)

const tongjiangmoshi: Brawl = {
  name: '同将模式',
  mode: 'identity',
  intro: '玩家选择一个武将，所有角色均使用此武将',
  showcase() {
    const ring = Array.from({ length: IN_RING }, () => createTile('zuoci'))
    let turns = 0
    const step = (): void => {
      ring.forEach((seat, place) => setVariables(seat, { angle: `${((place + turns) * 360) / IN_RING}deg` }))
      turns++
    }
    for (const seat of ring) seat.classList.add('minskin', 'circling')
    step()
    this.replaceChildren(...ring)
    repeat(this, 1000, step)
  },
  content: {
    /** Keeps the mode's own offer, except that a revealed loyalist chooses among lords. */
    chooseCharacter: (lords: string[]) => game.me === game.zhu && _status.mode === 'zhong' && lords.length > 1 && lords.slice(0, 6),
    /** The lord's turn comes before the local player has chosen, so `gameStart` sets the lord's character. */
    chooseCharacterAi(seat) {
      if (seat !== game.zhu) copyMine(seat)
    },
    gameStart() {
      const seat = openSeat()
      const printed = [seat.name, seat.name2].flatMap((id) => lib.character[id!]?.[3] ?? [])
      const ofRole = seat.skills.filter((skill) => !printed.includes(skill))
      copyMine(seat)
      seat.addSkill(ofRole)
      seat.hp++
      seat.maxHp++
      seat.update()
    },
  },
}

export default { brawl: { tongjiangmoshi } }
