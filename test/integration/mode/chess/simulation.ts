import type { Plan } from '../../../plan.ts'
import { describeBoard } from './shown.ts'

const findMenuEntry = (label: string): HTMLElement | undefined =>
  [...ui.control.querySelectorAll<HTMLElement>('.control:not(.removing, .disabled) > div')].find((node) => node.textContent === label)

/** Presses a control. Shows the control bar first, because auto-play may have hidden it. */
const press = (label: string): boolean => {
  const node = findMenuEntry(label)
  ui.control.show()
  node?.click()
  return !!node
}

const listCandidates = (): string[] => Object.keys(lib.character).filter((id) => !lib.filter.characterDisabled(id))

export default {
  // A battle may never end, because obstacles can separate the sides.
  allows: { endless: (turns) => turns > 400 },
  table: describeBoard,
  variants: {
    combat: {},
    ordered: {
      options: {
        // Hide the button "更换", because random presses of it would restart the choice again and again.
        change_choice: false,
        free_choose: false,
        seat_order: '指定',
        zhu: true,
        main_zhu: true,
        replace_number: 2,
        battle_number: 4,
        punish: '弃牌',
      },
    },
    endless: {
      options: { additional_player: true, single_control: false, battle_number: 2, chess_obstacle: '0.5' },
      prepare: () => void lib.onphase.push(() => _status.friendDied + _status.enemyDied > 5 && ui.finishGame!.click()),
    },
    boss: {
      prepare(seed) {
        const roster = Object.keys(lib.characterPack.mode_chess)
        const [heroes, bosses] = [roster.slice(3, 8), roster.slice(8)]
        game.chooseCharacter = () => {
          Object.assign(_status, { mylist: heroes, enemylist: [...listCandidates().randomGets(2), bosses[seed % 5]], vsboss: true })
        }
      },
    },
    three: {
      options: { chess_mode: 'three' },
      prepare(seed) {
        const six = listCandidates().randomGets(6)
        Object.assign(lib.config, { continue_name_chess: { friend: six.slice(0, 3), enemy: six.slice(3), color: seed % 2 === 0 } })
      },
    },
    leader: {
      options: { chess_mode: 'leader' },
      prepare: () => game.save('save1', { money: 300, dust: 50, legend: 0, character: listCandidates().randomGets(6) }),
      answer() {
        if (!findMenuEntry('开始战斗')) return false
        ;[...ui.arena.querySelectorAll<HTMLElement>('.camp .buttons:nth-child(2) > .button')].randomGets(2).forEach((node) => node.click())
        return press('开始战斗')
      },
    },
    arena: {
      options: { chess_mode: 'leader' },
      prepare(seed) {
        const arenachoice = listCandidates().randomGets(9)
        const arena = { win: seed % 12, dead: [], acted: arenachoice.slice(0, 3), arenachoice }
        game.save('save1', { money: 0, dust: 0, legend: 0, character: [], arena })
      },
      answer: () => press('开始战斗'),
    },
  },
} satisfies Plan
