/**
 * A fight in which the challengers have six minutes to deal as much damage as possible. No built-in boss has this fight. Extensions can use
 * it for a boss with the id `boss_nianshou`.
 */

declare global {
  interface Status {
    /** The damage that the local player's side has dealt to the other side. */
    damageCount: number
  }
  interface Ui {
    damageCount?: HTMLDivElement
  }
}

const TIME_LIMIT_S = 360

const calculateCoins = (exponent: number): number => Math.round(_status.damageCount ** exponent)

const endTimedFight = (): void => {
  delete _status.additionalReward
  if (typeof _status.coin === 'number') _status.coin += calculateCoins(game.me === game.boss ? 2.4 : 1.8)
  game.forceOver(true)
}

const countDown = (label: HTMLElement, left: number): void =>
  void setTimeout(() => {
    if (_status.over) return
    label.textContent = `${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`
    if (left) countDown(label, left - 1)
    else endTimedFight()
  }, 1000)

export default {
  boss: {
    boss_nianshou: {
      chongzheng: 0,
      init() {
        const { action } = game.boss.node
        action.classList.add('freecolor')
        action.textContent = ''
        _status.damageCount = 0
        _status.additionalReward = () => 2 * calculateCoins(2.4)
        ui.damageCount = ui.create.system('伤害: 0', null, true)
        countDown(action, TIME_LIMIT_S)
      },
    },
  },
  skill: {
    boss_damagecount: { mode: ['boss'], global: 'boss_damagecount2' },
    boss_damagecount2: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: ({ player: hurt, num }, player) => ui.damageCount && num > 0 && player.side === game.me.side && hurt.side !== player.side,
      content: [({ trigger }) => void (ui.damageCount!.textContent = '伤害: ' + (_status.damageCount += trigger.num))],
    },
    boss_qixiang: {
      locked: true,
      group: ['boss_qixiang1', 'boss_qixiang2'],
      ai: { effect: { target: ({ name }) => (name === 'lebu' || name === 'bingliang' ? 0.8 : undefined) } },
    },
    boss_qixiang1: {
      trigger: { player: 'judge' },
      forced: true,
      filter: ({ card }) => card && (card.viewAs ?? card.name) === 'lebu',
      content: [({ player }) => player.addTempSkill('boss_qixiang3', 'judgeAfter')],
    },
    boss_qixiang2: {
      inherit: 'boss_qixiang1',
      filter: ({ card }) => card && (card.viewAs ?? card.name) === 'bingliang',
      content: [({ player }) => player.addTempSkill('boss_qixiang4', 'judgeAfter')],
    },
    boss_qixiang3: { mod: { suit: (_card, suit) => (suit === 'diamond' ? 'heart' : undefined) } },
    boss_qixiang4: { mod: { suit: (_card, suit) => (suit === 'spade' ? 'club' : undefined) } },
  },
  translate: {
    boss_nianshou: '年兽',
    boss_qixiang: '祺祥',
    boss_qixiang_info: '锁定技，为【乐不思蜀】判定时，你的方片判定牌视为红桃；为【兵粮寸断】判定时，你的黑桃判定牌视为梅花。',
    boss_qixiang1: '祺祥',
  },
} satisfies Partial<ModeModule>
