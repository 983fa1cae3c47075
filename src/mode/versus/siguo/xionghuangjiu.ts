import { jiu } from '../../../card/extra/jiu.ts'
import { drunkSkill } from '../../../card/wine.ts'

export const xionghuangjiu: CardFile = {
  kind: {
    ...jiu.kind,
    audio: undefined,
    modeimage: 'versus',
    enable: (_card, player) => !player.hasSkill('jiu') && !player.hasSkill('xionghuangjiu'),
    content: [
      ({ target, targets, cards: [card] }) => {
        if (target.isDying()) {
          target.recover()
          // Saving oneself does not count towards the limit of one such card per turn.
          if (_status.currentPhase === target) target.refundCard('xionghuangjiu')
          return
        }
        delete target.storage.xionghuangjiu3
        target.addSkill(target.getFriends().length ? 'jiu' : 'xionghuangjiu')
        if (target === targets[0] && card?.clone?.isConnected) target.$gain2(card)
      },
    ],
    ai: {
      ...jiu.kind.ai,
      basic: { ...jiu.kind.ai!.basic, useful: (_card, index) => (_status.event.player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)] },
    },
  },
  skills: {
    /** Like `jiu`, but strengthens the next card of any type instead of the next 杀. */
    xionghuangjiu: {
      ...drunkSkill,
      trigger: { source: 'damageBegin' },
      filter: (event, player) => !!event.card && event.card === player.storage.xionghuangjiu3 && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      group: ['xionghuangjiu2', 'xionghuangjiu3'],
    },
    xionghuangjiu2: {
      trigger: { player: 'useCardAfter', global: 'phaseAfter' },
      priority: 2,
      silent: true,
      filter: (event, player, name) => name === 'phaseAfter' || event.card === player.storage.xionghuangjiu3,
      content: [({ player }) => player.removeSkill('xionghuangjiu')],
    },
    xionghuangjiu3: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: (_event, player) => !player.storage.xionghuangjiu3,
      content: [({ player, trigger }) => void (player.storage.xionghuangjiu3 = trigger.card)],
    },
  },
  texts: {
    xionghuangjiu: '雄黄酒',
    xionghuangjiu_info:
      '1. 出牌阶段对自己使用，本回合使用的下一张【杀】伤害+1；若队友已死亡，改为使本回合使用的下一张牌伤害+1；2. 自己濒死时使用，回复1点体力',
  },
}
