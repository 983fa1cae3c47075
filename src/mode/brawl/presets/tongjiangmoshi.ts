import { getPublicSeat } from '../identity.ts'
import { repeatStep, setCssVariables, createTile } from '../showcase.ts'

const RING_SIZE = 8

const copyLocalCharacters = (seat: Player): void => void seat.init(game.me.name, game.me.name2)

const tongjiangmoshi: Brawl = {
  name: '同将模式',
  mode: 'identity',
  intro: '玩家选择一个武将，所有角色均使用此武将',
  showcase() {
    const ring = Array.from({ length: RING_SIZE }, () => createTile('zuoci'))
    let turns = 0
    const rotateRing = (): void => {
      ring.forEach((seat, place) => setCssVariables(seat, { angle: `${((place + turns) * 360) / RING_SIZE}deg` }))
      turns++
    }
    for (const seat of ring) seat.classList.add('minskin', 'circling')
    rotateRing()
    this.replaceChildren(...ring)
    repeatStep(this, 1000, rotateRing)
  },
  content: {
    /** Offers lord characters to the revealed loyalist, who is `game.zhu` until the game starts. */
    chooseCharacter: (lords: string[]) => game.me === game.zhu && _status.mode === 'zhong' && lords.length > 1 && lords.slice(0, 6),
    /** Gives AI seats the local player's characters. The lord chooses first, so `gameStart` replaces the lord's characters later. */
    chooseCharacterAi(seat) {
      if (seat !== game.zhu) copyLocalCharacters(seat)
    },
    gameStart() {
      const seat = getPublicSeat()
      const characterSkills = [seat.name, seat.name2].flatMap((id) => lib.character[id!]?.[3] ?? [])
      const roleSkills = seat.skills.filter((skill) => !characterSkills.includes(skill))
      copyLocalCharacters(seat)
      seat.addSkill(roleSkills)
      seat.hp++
      seat.maxHp++
      seat.update()
    },
  },
}

export default { brawl: { tongjiangmoshi } }
