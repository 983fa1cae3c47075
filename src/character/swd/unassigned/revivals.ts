import { withEvenHand } from '../swd_qi.ts'

/** Unused skills that revive seats or remove them for a while. */
export default {
  skill: {
    wangchen2: {
      trigger: { player: 'phaseBefore' },
      forced: true,
      popup: false,
      filter: (_event, { previous }) => previous.storage.wangchen === previous,
      content: [({ player }) => player.previous.out()],
    },
    wangchen3: {
      trigger: { player: 'dieBegin' },
      forced: true,
      popup: false,
      filter: (_event, player) => player.storage.wangchen?.isOut(),
      content: [({ player }) => player.storage.wangchen.out()],
    },
    busi_old: { unique: true, global: 'busi2' },
    busi_old2: {
      trigger: { player: 'phaseAfter' },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          let seat = player.nextSeat
          while (seat.isDead() && !seat.hasSkill('busi')) seat = seat.nextSeat
          if (seat.isAlive()) return
          seat.revive(1)
          seat.classList.add('turnedover')
          game.addVideo('turnOver', seat, true)
          seat.logSkill('busi')
        },
      ],
      ai: { threaten: 0.5 },
    },
    yaotong4: { ...withEvenHand, viewAs: { name: 'tao' }, prompt: '将一张手牌当作桃使用', check: (card) => 9 - get.value(card) },
    huanhun_old: {
      enable: 'phaseUse',
      usable: 1,
      direct: true,
      forbid: ['versus'],
      filter: () => game.dead.length > 0,
      filterCard: { suit: 'heart' },
      content: [
        ({ player }) =>
          player.chooseButton([[game.dead.map(({ name }) => name), 'character']], true).set(
            'ai',
            ({ link }) =>
              get.attitude(
                _status.event.player,
                game.dead.find(({ name }) => name === link)!,
              ) - 2,
          ),
        ({ player, result }) => {
          const seat = game.dead.find(({ name }) => name === result.links[0])!
          seat.revive(1)
          player.logSkill('huanhun', seat)
          seat.draw(2)
        },
      ],
      ai: { order: 10, threaten: 2, result: { player: (player) => (game.dead.some((seat) => get.attitude(player, seat) > 2) ? 3 : 0) } },
    },
  },
  translate: {
    yaotong4: '妖瞳',
  },
} satisfies Partial<CharacterPack>
