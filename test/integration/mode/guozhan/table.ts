import { play, sit, stack } from '../../../page.ts'

/** Seats one player per text. '!caocao xuzhu sha' means two characters and a hand card. The `!` reveals a character. */
export const seatPlayers = (...seats: string[]): Player[] => {
  const words = seats.map((text) => text.split(' '))
  const players = sit(...words.map(([, , ...cards]): [string, ...string[]] => ['gz_shibing1wei', ...cards]))
  stack(...Array.from({ length: 30 }, (): PileRow => ['club', 2, 'shan']))
  Object.assign(_status, { characterlist: [], yeidentity: [], initshown: true, over: false, overing: true })
  players.forEach((player, i) => {
    const [main, vice] = words[i].map((word) => 'gz_' + word.replace('!', ''))
    player.init(main, vice, false)
    player.layFaceDown()
    Object.assign(player, {
      identityShown: false,
      _mingzhied: true,
      hiddenSkills: [...new Set([...player.skillsAt(0), ...player.skillsAt(1)])],
    })
    player.ai.shown = 0
    for (const skill of player.hiddenSkills) player.addSkillTrigger(skill, true)
    player.update()
  })
  play(() => players.forEach((player, i) => [0, 1].forEach((place) => words[i][place][0] === '!' && player.showCharacter!(place))))
  _status.overing = false
  return players
}

export const listSides = (seats: Player[]): string => seats.map(({ identity }) => identity).join(' ')

export const equip = (player: Player, name: string): Card => {
  const card = game.createCard(name)
  player.directequip([card])
  return card
}

/** Makes all seats answer every yes-or-no question with yes. */
export const agreeToAll = (): void => {
  lib.element.content.chooseBool = [({ event }) => void (event.result = { bool: true })]
}
