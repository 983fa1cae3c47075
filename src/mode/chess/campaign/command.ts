/** A ruler borrows skills from characters in the collection that do not take part in the battle. */
import { switchToUnit } from '../board/waiting.ts'

declare global {
  interface Game extends Of<typeof commandMethods> {}
}

/** The characters whose skills the ruler can borrow. Stored on the ruler. */
interface Pool {
  list: string[]
  /** Characters that become available in later turns. */
  unowned: string[]
  /** The skills that the ruler can borrow now, by character. */
  owned: Record<string, string[]>
}

const listBorrowableSkills = (id: string): string[] =>
  (lib.character[id]?.[3] ?? []).filter((skill) => lib.skill[skill] && (lib.skill[skill].gainable || !lib.skill[skill].unique))

const borrowSkill = (ruler: Player, character: string, skill: string): void => {
  if (!ruler.marks.tongshuai) ruler.markSkill('tongshuai')
  ruler.marks.tongshuai.replaceChildren()
  ruler.marks.tongshuai.setBackground(character, 'character')
  ruler.addAdditionalSkill('tongshuai', skill)
  game.addVideo('chess_tongshuai_skill', ruler, [character, skill])
  ruler.logSkill('tongshuai2')
  game.log(ruler, '获得技能', `【${get.translation(skill)}】`)
  ruler.popup(skill)
  ;[ruler.sex, ruler.group] = lib.character[character]
}

const commandMethods = {
  /** Fills the ruler's pool. Returns false if there are no characters for it. */
  fillCommand(ruler: Player): boolean {
    const fielded = game.players.flatMap(({ name, name1, name2 }) => [name, name1, name2])
    const list = game.data.character.filter((id) => !fielded.includes(id) && listBorrowableSkills(id).length)
    ruler.storage.tongshuai = { list, unowned: list.slice().randomSort(), owned: {} } satisfies Pool
    game.growCommand(ruler, 2)
    return list.length > 0
  },
  growCommand(ruler: Player, count = 1): void {
    const { unowned, owned }: Pool = ruler.storage.tongshuai
    for (const id of unowned.splice(0, count)) owned[id] = listBorrowableSkills(id)
    game.addVideo('chess_tongshuai', ruler, owned)
  },
  /** Lets the local player borrow a skill. Pressing a character shows its skills as controls. */
  chooseCommand(event: GameEvent, optional: boolean): void {
    const { player: ruler } = event
    switchToUnit(ruler)
    if (!event.isMine()) return
    const { owned }: Pool = ruler.storage.tongshuai
    const dialog = ui.create.dialog('选择获得一项技能', [Object.keys(owned), 'character'])
    const texts = ui.create.div('.text', dialog.content)
    let control: Control | undefined
    let selected: Button | undefined
    const finishChoice = (skill: string): void => {
      if (selected) borrowSkill(ruler, selected.link, skill)
      dialog.close()
      control?.close()
      _status.imchoosing = false
      ui.auto.show()
      game.resume()
    }
    const selectButton = (button?: Button): void => {
      selected = button === selected ? undefined : button
      for (const each of dialog.buttons) each.classList.toggle('selected', each === selected)
      const skills = selected ? owned[selected.link] : []
      texts.innerHTML = skills.map((skill) => `【${get.translation(skill)}】${get.skillInfoTranslation(skill)}`).join('<br>')
      control?.close()
      control = selected || optional ? ui.create.control(...(selected ? skills : ['cancel']), finishChoice) : undefined
      ui.update()
    }
    selectButton()
    Object.assign(event.custom.replace, { button: selectButton, window: () => selectButton() })
    ui.auto.hide()
    _status.imchoosing = true
    game.pause()
  },
}

const skill: Record<string, Skill> = {
  tongshuai: {
    unique: true,
    forbid: ['guozhan'],
    init: (player) => void (player.storage.tongshuai = { list: [], unowned: [], owned: {} }),
    group: ['tongshuai1', 'tongshuai2', 'tongshuai3'],
    intro: {
      nocount: true,
      content: ({ owned }: Pool, player: Player) => {
        const [taken] = [player.additionalSkills.tongshuai ?? []].flat()
        const names = Object.keys(owned).map((id) => get.translation(id))
        return names.join('、') + (taken ? `<p>当前技能：${get.translation(taken)}` : '')
      },
      mark: (dialog, { owned }: Pool, player) => {
        const [taken] = [player.additionalSkills.tongshuai ?? []].flat()
        dialog.addSmall([Object.keys(owned), 'character'], true)
        if (taken) dialog.addText(`【${get.translation(taken)}】${get.skillInfoTranslation(taken)}`, false)
      },
    },
  },
  tongshuai1: {
    trigger: { global: 'gameStart' },
    forced: true,
    popup: false,
    priority: 10,
    content: [
      ({ player }) => {
        if (!game.fillCommand(player)) player.removeSkill('tongshuai')
      },
    ],
  },
  tongshuai2: {
    audio: 2,
    trigger: { global: 'gameStart', player: ['phaseBegin', 'phaseEnd'] },
    forced: true,
    popup: false,
    priority: -9,
    filter: (_event, _player, name) => name !== 'phaseBegin' || game.phaseNumber > 1,
    content: [
      ({ event, player }) => {
        if (player.hasSkill('tongshuai')) game.chooseCommand(event, event.triggername !== 'gameStart')
      },
    ],
  },
  tongshuai3: {
    trigger: { player: 'phaseBegin' },
    forced: true,
    unique: true,
    popup: false,
    filter: (_event, player) => player.storage.tongshuai.unowned.length > 0,
    content: [({ player }) => game.growCommand(player)],
  },
}

export default {
  game: commandMethods,
  skill,
  translate: {
    tongshuai: '统率',
    tongshuai_info: '准备阶段和结束阶段，你可以获得一名未出场的己方武将的一项技能，替换以此法获得的上一项技能。',
  },
} satisfies Partial<ModeModule>
