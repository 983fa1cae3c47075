/** The rules that the local player sets while picking teams. They are saved as data of the mode, except for the option `first_less`. */

const SWITCH = [true, false]

export const RULES = {
  zhu: { name: '启用主将', init: true, choices: SWITCH },
  main_zhu: { name: '主将死亡后结束', init: false, choices: SWITCH },
  noreplace_end: { name: '无替补时结束', init: true, choices: SWITCH },
  assign_enemy: { name: '指定对手', init: false, choices: SWITCH },
  single_control: { name: '单人控制', init: true, choices: SWITCH },
  first_less: { name: '先手少摸牌', init: true, choices: SWITCH },
  versus_reward: { name: '杀敌摸牌', init: 3, choices: [0, 1, 2, 3, 4] },
  versus_punish: { name: '杀死队友', init: '弃牌', choices: ['弃牌', '无', '摸牌'] },
  seat_order: { name: '座位排列', init: '对阵', choices: ['对阵', '交叉', '随机'] },
  number: { name: '对阵人数', init: 3, choices: [1, 2, 3] },
  replace_number: { name: '替补人数', init: 3, choices: [0, 1, 2, 3, 5, 7, 9, 17] },
  choice: { name: '候选人数', init: 20, choices: [12, 16, 20, 24, 40, '∞'] },
}

export type Rule = keyof typeof RULES
export const RULE_NAMES = Object.keys(RULES) as Rule[]

export const getRule = <Key extends Rule>(key: Key): (typeof RULES)[Key]['choices'][number] =>
  key === 'first_less' ? (get.config(key) as any) : lib.storage[key]

export const setRule = (key: Rule, value: unknown): void => {
  if (key === 'first_less') game.saveConfig(key, value, true)
  else game.save(key, value)
}

export const storeDefaults = (): void => {
  for (const key of RULE_NAMES) if (!(RULES[key].choices as unknown[]).includes(getRule(key))) setRule(key, RULES[key].init)
  // The mode does not use this value, but extensions can add a switch for it.
  lib.storage.autoreplaceinnerhtml ??= true
}

export const losesWithLeader = (): boolean => getRule('zhu') && getRule('main_zhu')
