import { describe, expect, test } from 'vitest'
import { play, press, proceed, runUntilAsked, findSelectable, sit, stack } from '../../../page.ts'

const getNames = (cards: Card[]): string[] => cards.map(({ name }) => name)
const getZones = (cards: Card[]): string[] => cards.map((card) => get.position(card))
const giveNewSkill = (seat: Player, id: string, skill: Skill): void => {
  lib.skill[id] = skill
  lib.translate[id] = id
  seat.addSkill(id)
}
const runSteps = (player: Player, ...content: Steps): void => void (game.createEvent('tuxi').setContent(content).player = player)

describe('cards beside a seat', () => {
  test.each<[string, (seat: Player) => unknown]>([
    ['dies', (seat) => seat.die()],
    ['loses the skill', (seat) => seat.removeSkill('tuntian')],
    ['loses its character', (seat) => seat.uninit()],
  ])('stashed cards go to the discard pile when the seat %s', (_, end) => {
    const [lord, dengai] = sit(['caocao', 'sha'], ['dengai'], ['guanyu'])
    stack(['heart', 1, 'tao'])
    const cards = [...lord.getCards('h'), ...get.cards(1)]
    play(() => dengai.stash('tuntian', cards))
    expect([getZones(cards), dengai.marks.tuntian.markcount!.textContent]).toEqual([['s', 's'], '2'])
    play(() => end(dengai))
    expect([getZones(cards), dengai.stashed('tuntian')]).toEqual([['d', 'd'], []])
  })

  test('if the seat is already dead, stashed cards go directly to the discard pile', () => {
    const [lord, dengai] = sit(['caocao', 'sha'], ['dengai'], ['guanyu'])
    const cards = lord.getCards('h')
    play(() => {
      dengai.die()
      dengai.stash('tuntian', cards)
    })
    expect(getZones(cards)).toEqual(['d'])
  })

  test('when a seat with a follower character dies, the cards of the follower go to the discard pile', () => {
    const [, seat] = sit(['caocao'], ['zhangfei'], ['guanyu'])
    stack(['heart', 1, 'tao'], ['heart', 2, 'tao'])
    const hs: Card[] = get.cards(2)
    play(() => seat.addSubPlayer({ name: 'liubei', hs: hs.slice() }))
    expect(getZones(hs)).toEqual(['s', 's'])
    play(() => seat.die())
    expect(getZones(hs)).toEqual(['d', 'd'])
  })
})

test('putOnPile keeps the order of the cards', () => {
  const [lord, other] = sit(['caocao', 'tao', 'shan'], ['guanyu', 'sha', 'jiu'])
  play(() => {
    game.putOnPile(lord.getCards('h'))
    game.putOnPile(other.getCards('h'), 'bottom')
  })
  const pile = getNames(Array.from(ui.cardPile.children) as unknown as Card[])
  expect([pile.slice(0, 2), pile.slice(-2)]).toEqual([
    ['tao', 'shan'],
    ['sha', 'jiu'],
  ])
  expect([lord, other].map((seat) => seat.countCards('h'))).toEqual([0, 0])
})

test('if a skill redirects damage with `refire`, other skills react only to the new target', () => {
  const [lord, other] = sit(['zhangfei'], ['guanyu'])
  const recorded: Player[] = []
  const turn: Steps = [
    ({ trigger }) => {
      trigger.player = other
      trigger.refire()
    },
  ]
  giveNewSkill(lord, 'turns', { trigger: { player: 'damageBefore' }, forced: true, priority: 1, content: turn })
  giveNewSkill(other, 'hears', {
    trigger: { global: 'damageBefore' },
    forced: true,
    content: [({ trigger }) => recorded.push(trigger.player)],
  })
  play(() => lord.damage())
  expect([recorded, other.hp]).toEqual([[other], 3])
})

describe('ending a turn early', () => {
  test('endTurn also ends a running rescue', () => {
    const [lord, other] = sit(['zhangfei', 'sha'], ['guanyu'])
    other.hp = 1
    stack(['heart', 1, 'shan'])
    lord.skip('phaseDraw')
    giveNewSkill(other, 'ends', { trigger: { player: 'dying' }, forced: true, priority: 10, content: [() => game.endTurn()] })
    giveNewSkill(lord, 'late', { trigger: { player: 'phaseEnd' }, forced: true, content: [() => lord.draw()] })
    play(() => lord.phase())
    expect([other.hp, other.isAlive(), _status.dying, lord.using, lord.countCards('h')]).toEqual([0, true, [], undefined, 0])
  })

  test('restartTurns cancels all extra turns and the running judgement', () => {
    const [lord, second, third] = sit(['zhangfei'], ['guanyu'], ['zhaoyun'])
    const turns: Player[] = []
    const recordTurn = ({ trigger: { player } }: Step): void => {
      if (turns.push(player) > 1) return game.unwindTo('phaseLoop')!.finish()
      second.insertPhase()
      player.judge()
    }
    giveNewSkill(lord, 'begins', { trigger: { global: 'phaseBegin' }, forced: true, content: [recordTurn] })
    giveNewSkill(lord, 'restarts', { trigger: { player: 'judge' }, forced: true, content: [() => game.restartTurns(third)] })
    stack(['heart', 1, 'tao'])
    const judged = ui.cardPile.firstChild as unknown as Card
    play(() => game.phaseLoop(lord))
    expect([turns, lord.judging, getZones([judged])]).toEqual([[lord, third], [], ['d']])
  })

  test('restartTurns begins a running rescue again', () => {
    const [lord, other] = sit(['zhangfei'], ['guanyu', 'tao'])
    other.hp = 1
    let isRestarted = false
    giveNewSkill(lord, 'begins', {
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [() => (isRestarted ? game.unwindTo('phaseLoop')!.finish() : other.damage())],
    })
    const restart = (): void => {
      isRestarted = true
      game.restartTurns(lord)
    }
    giveNewSkill(lord, 'restarts', {
      trigger: { global: 'dying' },
      forced: true,
      priority: 10,
      filter: () => !isRestarted,
      content: [restart],
    })
    play(() => game.phaseLoop(lord))
    expect([other.hp, other.countCards('h')]).toEqual([1, 0])
  })
})

describe('choosing a target', () => {
  test.each([
    ['continues after the player has chosen a target', '确定', 1],
    ['ends if the player cancels the choice', '取消', 0],
  ])('a skill %s', (_name, answer, drawn) => {
    const [lord, second, third] = sit(['zhangfei'], ['guanyu'], ['zhaoyun'])
    lib.config.auto_confirm = false
    stack(['heart', 1, 'tao'])
    runUntilAsked(() =>
      runSteps(
        lord,
        () => lord.askTarget({ among: [lord, third], filter: lib.filter.notMe }),
        ({ target }) => target.draw(),
      ),
    )
    expect(findSelectable([lord, second, third])).toEqual([third])
    if (drawn) press(third)
    press(answer)
    proceed()
    expect(third.countCards('h')).toBe(drawn)
  })

  test('askUse ignores the range and the limit of the card', () => {
    const [lord, , far] = sit(['caocao', 'tao', 'shan'], ['guanyu'], ['zhaoyun'], ['machao'])
    stack(['heart', 1, 'shan'])
    play(() =>
      runSteps(
        lord,
        () => lord.askCardTarget({ filterCard: { name: 'shan' }, check: () => 1, among: [far], ai: () => 1 }),
        ({ targets }) => lord.askUse({ name: 'sha' }, { among: targets }),
        () => lord.askTarget({ forced: true, filter: () => false }),
        () => lord.draw(),
      ),
    )
    expect([getNames(lord.getCards('h')), far.hp, lord.countUsed('sha')]).toEqual([['tao'], 3, 0])
  })
})

test('addTargets adds targets to a card that is being used', () => {
  const [lord, second, third] = sit(['caocao', 'sha'], ['guanyu'], ['zhaoyun'])
  const addAllTargets = ({ trigger }: Step): void => {
    trigger.addTargets(trigger.otherTargets())
    lord.refundCard('sha')
  }
  giveNewSkill(lord, 'widens', { trigger: { player: 'useCard' }, forced: true, content: [addAllTargets] })
  play(() => lord.useCard(lord.getCards('h')[0], second))
  expect([lord.hp, second.hp, third.hp, lord.countUsed('sha')]).toEqual([4, 3, 3, 0])
})

test('refundSkill gives back one use of a skill with a usage limit', () => {
  const [lord, foe] = sit(['caocao'], ['guanyu'])
  const recorded: string[] = []
  const defineLimitedSkill = (id: string, refunds: boolean): void => {
    const content: Steps = [() => void (recorded.push(id), refunds && lord.refundSkill(id))]
    giveNewSkill(lord, id, { trigger: { source: 'damageEnd' }, forced: true, usable: 1, content })
    giveNewSkill(lord, 'active_' + id, { enable: 'phaseUse', usable: 1, content: [() => refunds && lord.refundSkill('active_' + id)] })
  }
  defineLimitedSkill('spent', false)
  defineLimitedSkill('back', true)
  play(() => {
    for (let i = 0; i < 2; i++) foe.damage(lord)
    for (const id of ['active_spent', 'active_back']) lord.useSkill(id)
  })
  expect(recorded).toEqual(['spent', 'back', 'back'])
  expect(['active_spent', 'active_back'].map((id) => get.skillCount(id, lord))).toEqual([1, 0])
})

test('gainNew and chooseNewCard ignore unknown names', () => {
  const [lord] = sit(['caocao'], ['guanyu'])
  play(() => {
    lord.gainNew(['shan', 'nothing', undefined])
    lord.chooseNewCard(['sha', 'tao', 'nothing'], { ai: (name) => (name === 'tao' ? 2 : 1) })
  })
  expect(getNames(lord.getCards('h')).sort()).toEqual(['shan', 'tao'])
})

test.each<[string, () => void, string]>([
  ['returns the skill that the player presses', () => ui.dialog!.querySelector<HTMLElement>('.textblock')!.click(), 'wusheng'],
  ['returns the best skill during auto-play', () => ui.click.auto('forced'), 'paoxiao'],
  ['can be cancelled', () => press('取消'), 'none'],
])('chooseSkill %s', (_, answer, expected) => {
  const [lord] = sit(['caocao'], ['guanyu'])
  let chosen
  runUntilAsked(() =>
    runSteps(
      lord,
      () => lord.chooseSkill(['wusheng', 'paoxiao'], { optional: true, ai: (skill) => (skill === 'paoxiao' ? 1 : 0) }),
      ({ result }) => (chosen = result.bool ? result.control : 'none'),
    ),
  )
  answer()
  proceed()
  expect(chosen).toBe(expected)
})

test('restoreCards restores the cards of all seats from a snapshot', () => {
  const [lord, other] = sit(['caocao', 'sha', 'bagua', 'tao'], ['dengai'])
  const [sha, bagua, tao] = lord.getCards('h')
  play(() => {
    lord.equip(bagua)
    other.addJudge('lebu', tao)
  })
  const snapshot = game.snapshotCards()
  play(() => {
    other.stash('tuntian', sha)
    other.gain([bagua], lord)
  })
  play(() => game.restoreCards(snapshot))
  // The original 杀 is still stashed, so its former owner gets a copy.
  expect([getNames(lord.getCards('h')), lord.getCards('e'), getZones([sha])]).toEqual([['sha'], [bagua], ['s']])
  expect([other.countCards('h'), !!other.hasJudge('lebu')]).toEqual([0, true])
})

test('the filters of a choice still work after they were sent to a guest', async () => {
  await new Promise<void>((resolve) => lib.init.js(lib.assetURL + 'game', 'functions', resolve))
  const [lord, second, third] = sit(['caocao', 'tao', 'shan'], ['guanyu'], ['zhaoyun'])
  lib.playerOL = Object.fromEntries(game.players.map((seat) => [seat.playerid, seat]))
  const { _args, _set } = lord.askCardTarget({ filterCard: { name: 'shan' }, among: [lord, third], filter: lib.filter.notMe })
  const { _set: price } = lord.askDiscard()
  _status.event.next.length = 0
  _status.connectMode = true
  const [[fields], set, sent] = get.parsedResult(JSON.parse(JSON.stringify(get.stringifiedResult([_args, _set, price]))))
  _status.connectMode = false
  runUntilAsked(() => lord.chooseCardTarget(fields).set(set))
  const cards = findSelectable(lord.getCards('h'))
  press(cards[0])
  expect([getNames(cards), findSelectable([lord, second, third])]).toEqual([['shan'], [third]])
  // The default `ai` of `askDiscard` still works, too.
  expect(Object.fromEntries(sent).ai(cards[0])).toBe(0)
})
