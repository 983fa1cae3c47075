import { endsAtLeaderTurn } from '../../triggers.ts'
import { spell } from '../../spells.ts'

export const spell_hanbingpingzhang: CardFile = {
  kind: {
    ...spell,
    career: 'mage',
    stoneact: 1,
    filterTarget: true,
    content: [
      ({ target }) => {
        target.maxHp = Math.max(2, target.maxHp)
        target.hp = Math.max(2, target.hp)
        target.update()
        target.addSkill('mage_hanbingpingzhang')
      },
    ],
    ai: { order: 1, value: 3, useful: 3, result: { target: (_player, target) => (target.hp <= 2 ? 3 - target.hp : 0) } },
  },
  skills: {
    mage_hanbingpingzhang: {
      trigger: { player: ['damageBegin', 'loseHpBegin'] },
      forced: true,
      priority: -55,
      mark: true,
      intro: { content: '体力值不能降到2以下' },
      marktext: '屏',
      group: 'mage_hanbingpingzhang2',
      filter: (event, player) => player.hp - event.num < 2,
      content: [
        ({ player, trigger }) => {
          trigger.num = Math.max(0, player.hp - 2)
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => (target.hp <= 2 && (get.tag(card, 'damage') || get.tag(card, 'loseHp')) ? 0 : undefined),
        },
      },
    },
    mage_hanbingpingzhang2: endsAtLeaderTurn,
  },
  texts: {
    spell_hanbingpingzhang: '寒冰屏障',
    spell_hanbingpingzhang_info: '令一名角色的体力值至少为2，且不能降到2以下，直到其主将的下个回合开始',
    mage_hanbingpingzhang: '寒冰屏障',
    mage_hanbingpingzhang_info: '体力值不能降到2以下',
  },
}
