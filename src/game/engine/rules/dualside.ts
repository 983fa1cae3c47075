/** For characters with two sides: the seat switches to the other side when it is turned over, and when it dies for the first time. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  dualside: {
    unique: true,
    group: ['dualside_init', 'dualside_turn'],
    subSkill: {
      init: {
        trigger: { global: 'gameStart', player: 'enterGame' },
        silent: true,
        content: [
          ({ player }) => {
            const { name, name1, name2, hp, maxHp } = player
            // Only the front has this tag. A seat that already shows the back keeps its stored sides.
            const findBack = (id?: string): string | undefined =>
              lib.character[id!]?.[4]?.find((tag) => tag.startsWith('dualside:'))?.slice('dualside:'.length)
            const front = [name, name1, name2].findLast(findBack)
            if (!front) return
            const back = findBack(front)!
            const backHp = get.character(back, 2)
            player.storage.dualside = [front, hp, maxHp, back, backHp, backHp]
            if (get.mode() === 'guozhan') player.showCharacter!(player.name1 === front ? 0 : 1)
            player.markSkillCharacter('dualside', back, '背面', `当前体力：${backHp}/${backHp}`)
          },
        ],
      },
      turn: {
        trigger: { player: ['turnOverAfter', 'dieBefore'] },
        silent: true,
        filter: (event, player) => {
          const { dualside: sides, dualside_over } = player.storage
          if (!Array.isArray(sides) || dualside_over) return false
          // A turned-over seat changes from the front (0) to the back (3), and the others change from the back to the front.
          const characters = [player.name, player.name1, player.name2]
          if (event.name === 'die') return characters.includes(sides[0]) || characters.includes(sides[3])
          return characters.includes(sides[player.isTurnedOver() ? 0 : 3])
        },
        content: [
          ({ player, trigger }) => {
            const sides = player.storage.dualside
            const dies = trigger.name === 'die'
            const toBack = [player.name, player.name1, player.name2].includes(sides[0])
            const [from, to] = toBack ? [0, 3] : [3, 0]
            sides[from + 1] = player.hp
            sides[from + 2] = player.maxHp
            player.reinit(sides[from], sides[to], [sides[to + 1], sides[to + 2]])
            if (dies) {
              trigger.cancel()
              delete player.storage.dualside
              player.storage.dualside_over = true
              player.unmarkSkill('dualside')
            } else {
              const text = `当前体力：${sides[from + 1]}/${sides[from + 2]}`
              player.markSkillCharacter('dualside', sides[from], toBack ? '正面' : '背面', text)
            }
            // Each side has its own hit points, and the new side may have none left.
            if (player.hp <= 0) player.dying(trigger)
          },
        ],
      },
    },
  },
}
define(lib.skill, skills)
