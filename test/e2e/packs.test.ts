import { expect, test, vi } from 'vitest'
import { openTable } from './browser.ts'
import { type LobbyPlayer, chooseCharacter, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const EXTENSION = `game.import('extension', () => ({
  name: '新将',
  precontent() {
    lib.config.all.characters.push('new')
    game.import('character', () => ({
      name: 'new',
      connect: true,
      character: { newcomer: ['male', 'wei', 4, []], simayi: ['male', 'wei', 9, []] },
    }))
  },
}))`

/** Returns the characters, cards and skills that a player's page has loaded, in their order. */
const getPacks = ({ run }: LobbyPlayer): Promise<unknown> =>
  run(({ lib }) => {
    const { characterPack, skill, card, translate } = lib
    return [characterPack, Object.keys(card), Object.keys(skill).map((id) => [id, translate[id + '_info']])]
  })

test('all players in a room have the same characters and cards, regardless of their own settings and extensions', async () => {
  const { join } = await openLobby()
  const [host, guest] = await Promise.all([
    join(
      '房主',
      { player_number: '2' },
      { extensions: ['新将'], extension_新将_enable: true, connect_characters: ['standard', 'sp', 'diy'] },
    ),
    join(
      '甲',
      {},
      {
        hiddenCharacterPack: ['shenhua', 'refresh', 'yijiang'],
        hiddenCardPack: ['standard'],
        hiddenModePack: ['identity'],
        vintageSkills: ['jijiu'],
      },
    ),
  ])
  await host.run((_, code) => localStorage.setItem('tavrik_0.9_extension_新将', code), EXTENSION)
  await host.restart()
  await host.waitUntil(({ ui }) => ui.rooms)
  await takeSeat(host)
  await guest.waitUntil(({ ui }) => !ui.rooms![0].roomempty)
  expect(await guest.page.innerText('.player.room')).toContain('两人身份')
  await takeSeat(guest)
  await host.press('开始游戏')
  await Promise.all([host, guest].map(chooseCharacter))
  await guest.waitUntil(({ game }) => game.phaseNumber)
  expect(await getPacks(guest)).toEqual(await getPacks(host))
  expect(await host.run(({ lib }) => lib.configOL.characterPack)).toEqual(['shenhua', 'refresh', 'yijiang'])
  // The modes give these skills to lords: 加强主公 and 缘江烽火图.
  expect(await guest.run(({ lib }) => ['dangping', 'shelie'].filter((id) => !lib.skill[id].trigger))).toEqual([])
  expect([...host.problems, ...guest.problems]).toEqual([])
})

test('skills can use the cards of a hidden pack, but neither the pile nor the menu contains them', async () => {
  const { run } = await openTable({ hiddenCardPack: ['standard', 'gwent'] })
  expect(
    await run(({ lib }) => [
      !!lib.card.juedou,
      lib.card.list.some(([, , name]) => name === 'juedou'),
      'standard' in lib.cardPack,
      '昆特牌' in lib.help,
    ]),
  ).toEqual([true, false, false, false])
})

test('the campaign uses characters of disabled packs, but not of hidden ones', async () => {
  const { run, restart } = await openTable({ hiddenCharacterPack: ['gwent'] })
  await run(({ game }) => {
    game.saveConfig('mode', 'chess')
    game.saveConfig('chess_mode', 'leader', 'chess')
  })
  await restart()
  expect(await run(({ lib }) => ['hs_aedwin', 'gw_aimin'].map((id) => id in lib.character))).toEqual([true, false])
})
