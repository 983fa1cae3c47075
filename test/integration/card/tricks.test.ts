import { expect, test } from 'vitest'
import { fillPile, findSelectable, listLabels, play, runUntilAsked, sit } from '../../page.ts'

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

// Some tricks need a target with cards. The target can still lose its last card before the trick takes effect, for example by using
// 无懈可击 in vain.
test.each(tricks)('the game does not hang when the trick "%s" has a target without cards', (name) => {
  play(prepareUse(name))
  expect([_status.event.name, ui.dialogs]).toEqual(['', []])

  runUntilAsked(prepareUse(name))
  if (_status.imchoosing)
    expect([...listLabels(), ...findSelectable([...game.players, ...game.me.getCards('he'), ...(ui.dialog?.buttons ?? [])])]).not.toEqual(
      [],
    )
})
