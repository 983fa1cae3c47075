import { expect, test } from 'vitest'
import { ask, fill, labels, play, selectable, sit } from '../../page.ts'

/** A trick is aimed while its target has cards; the last of them may go as a nullification that is itself nullified. */
const tricks = Object.keys(lib.card).filter((name) => {
  const { type, filterTarget, mode } = lib.card[name]
  return type === 'trick' && filterTarget && (!mode || mode.includes('identity'))
})

const aim = (name: string): (() => void) => {
  const [user, ...others] = sit(['guanyu', 'sha'], ['guanyu'], ['guanyu'])
  fill(20)
  _status.currentPhase = user
  return () => void user.useCard({ name }, lib.card[name].multitarget ? others : [others[0]])
}

test.each(tricks)('%s comes to its end on a seat that has lost its cards meanwhile', (name) => {
  play(aim(name))
  expect([_status.event.name, ui.dialogs]).toEqual(['', []])

  ask(aim(name))
  if (_status.imchoosing)
    expect([...labels(), ...selectable([...game.players, ...game.me.getCards('he'), ...(ui.dialog?.buttons ?? [])])]).not.toEqual([])
})
