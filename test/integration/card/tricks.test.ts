import { expect, test } from 'vitest'
import { fillPile, findSelectable, listLabels, play, runUntilAsked, sit } from '../../page.ts'

/** Targets may lose their last card before a trick takes effect, for example as a nullification that is itself nullified. */
const tricks = Object.keys(lib.card).filter((name) => {
  const { type, filterTarget, mode } = lib.card[name]
  return type === 'trick' && filterTarget && (!mode || mode.includes('identity'))
})

const prepareUse = (name: string): (() => void) => {
  const [user, ...others] = sit(['guanyu', 'sha'], ['guanyu'], ['guanyu'])
  fillPile(20)
  _status.currentPhase = user
  return () => void user.useCard({ name }, lib.card[name].multitarget ? others : [others[0]])
}

test.each(tricks)('%s completes on a target that has lost its cards', (name) => {
  play(prepareUse(name))
  expect([_status.event.name, ui.dialogs]).toEqual(['', []])

  runUntilAsked(prepareUse(name))
  if (_status.imchoosing)
    expect([...listLabels(), ...findSelectable([...game.players, ...game.me.getCards('he'), ...(ui.dialog?.buttons ?? [])])]).not.toEqual(
      [],
    )
})
