import { targetsCaster, spell } from '../../spells.ts'

export const spell_zidanshangtang: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'hunter',
    stoneact: 1,
    content: [
      ({ player }) => {
        player.gainNew(lib.skill.hunter_zidanshangtang.$pool.randomGet(), 'draw')
        player.addTempSkill('hunter_zidanshangtang')
      },
    ],
    ai: { order: 7.5, value: 5, useful: 5, result: { player: 1 } },
  },
  skills: {
    hunter_zidanshangtang: {
      trigger: { player: 'useCard' },
      forced: true,
      mark: true,
      intro: { content: '每当你使用一张法术牌，获得一张随机猎人法术' },
      marktext: '膛',
      $pool: ['spell_lierenyinji', 'spell_guanmenfanggou', 'spell_duochongsheji', 'spell_kuaisusheji', 'spell_zhaohuanchongwu'],
      filter: (event) => get.type(event.card) === 'stonecard',
      content: [({ player }) => player.gainNew(lib.skill.hunter_zidanshangtang.$pool.randomGet(), 'draw')],
    },
  },
  texts: {
    spell_zidanshangtang: '子弹上膛',
    spell_zidanshangtang_info: '获得一张随机猎人法术；本回合你每使用一张法术牌，再获得一张',
    hunter_zidanshangtang: '上膛',
    hunter_zidanshangtang_info: '每当你使用一张法术牌，获得一张随机猎人法术',
  },
}
