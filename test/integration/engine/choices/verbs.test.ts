import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { getResult } from './answers.ts'

test('chooseDrawRecover: the AI recovers if it has too many cards, and draws at full health', () => {
  const [me] = sit(['guanyu', 'sha', 'sha'], ['guanyu'])
  me.hp = 1
  play(() => {
    me.chooseDrawRecover(true)
  })
  expect([me.hp, me.countCards()]).toEqual([2, 2])
  me.hp = me.maxHp
  stack(['heart', 1, 'sha'], ['heart', 2, 'sha'])
  play(() => {
    me.chooseDrawRecover(2, true)
  })
  expect([me.hp, me.countCards()]).toEqual([me.maxHp, 4])
})

test('chooseUseTarget uses a card, or discards it if no target is valid', () => {
  const [me, other] = sit(['guanyu', 'sha', 'tao'], ['guanyu'])
  const [sha, tao] = me.getCards()
  play(() => {
    me.chooseUseTarget(sha)
  })
  expect([other.hp, get.position(sha)]).toEqual([3, 'd'])
  play(() => expect(me.chooseUseTarget(tao)).toBe(false))
  expect([me.hp, get.position(tao)]).toEqual([4, 'd'])
})

test('chooseVCardButton offers card names as buttons', () => {
  const [me] = sit(['guanyu'], ['guanyu'])
  const names: any[] = ['sha', 'tao']
  const result = getResult(() => {
    const choice = me.chooseVCardButton(names, 1, true)
    choice.ai = ({ link }: Button) => (link[2] === 'tao' ? 2 : 1)
    return choice
  })
  expect([result.links, names[0]]).toEqual([[['basic', '', 'tao']], ['basic', '', 'sha']])
})

test('chooseCardTarget skips a card that has no valid target', () => {
  const [me, other] = sit(['guanyu', 'tao', 'sha'], ['guanyu'])
  const result = getResult(() =>
    me.chooseCardTarget({
      filterTarget: (card: Card, player: Player, target: Player) => card.name === 'sha' && target !== player,
      ai1: (card: Card) => (card.name === 'tao' ? 2 : 1),
      ai2: () => 1,
    }),
  )
  expect([result.cards[0].name, result.targets]).toEqual(['sha', [other]])
})

test('showing cards to all players leaves no dialog open', () => {
  const [me] = sit(['guanyu', 'sha', 'tao'], ['guanyu'])
  const [sha, tao] = me.getCards()
  play(() => {
    me.showCards('看', [sha, tao] as any).hiddencards = [tao]
    me.showHandcards()
    expect(ui.dialogs).toEqual([])
  })
  expect([ui.dialogs, ui.sidebar.innerText]).toEqual([[], expect.stringContaining('展示了')])
})

test('chooseButtonOL lets each seat choose from its own buttons', () => {
  const [me, other] = sit(['guanyu'], ['guanyu'])
  const createCharacterDialog = (ids: string[]): unknown[] => ['选择角色', [ids, 'character']]
  const result: Record<string, any> = getResult(() =>
    me.chooseButtonOL([
      [me, createCharacterDialog(['caocao']), true],
      [other, createCharacterDialog(['guanyu', 'xiahoudun']), 2, true],
    ]),
  )
  expect([me, other].map((seat) => result[seat.playerid].links)).toEqual([['caocao'], ['guanyu', 'xiahoudun']])
})
