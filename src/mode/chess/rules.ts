/** The rules of a free battle, and the panel that sets them while choosing characters. */

const DEFAULTS = {
  zhu: false,
  main_zhu: false,
  noreplace_end: false,
  additional_player: false,
  single_control: true,
  first_less: true,
  reward: 1,
  punish: '无',
  seat_order: '交替',
  battle_number: 3,
  replace_number: 0,
  choice_number: 3,
}
type Rules = typeof DEFAULTS
const RULE_NAMES = Object.keys(DEFAULTS) as (keyof Rules)[]

const CHOICES: { [Name in keyof Rules]?: Rules[Name][] } = {
  reward: [0, 1, 2, 3, 4],
  punish: ['弃牌', '无', '摸牌'],
  seat_order: ['指定', '交替'],
  battle_number: [1, 2, 3, 4, 6, 8],
  replace_number: [0, 1, 2, 3, 5, 7, 9, 17],
  choice_number: [3, 6, 9],
}

/** Returns the value of a rule, or its default if the stored value is invalid. */
export const getRule = <Name extends keyof Rules>(name: Name): Rules[Name] => {
  const choices = (CHOICES[name] ?? [true, false]) as Rules[Name][]
  return choices.find((choice) => String(choice) === String(get.config(name as ModeOption))) ?? DEFAULTS[name]
}

/** Stores defaults for rules that have no value yet. The engine reads some rules without `getRule`. */
export const storeDefaults = (): void => {
  for (const name of RULE_NAMES) if (get.config(name as ModeOption) === undefined) game.saveConfig(name, DEFAULTS[name], true)
}

export const addRules = (dialog: Dialog, changed: () => void): void => {
  dialog.add('选项')
  const panel = ui.create.div('.rules', dialog.content)
  const disableUnusedRules = (): void => {
    const endless = getRule('additional_player')
    const unused: Partial<Record<keyof Rules, boolean>> = {
      main_zhu: !getRule('zhu'),
      noreplace_end: endless,
      replace_number: endless,
      choice_number: !endless,
    }
    RULE_NAMES.forEach((name, i) => panel.children[i].classList.toggle('disabled', !!unused[name]))
  }
  for (const name of RULE_NAMES) {
    const storeRule = (value: unknown): void => {
      game.saveConfig(name, value, true)
      disableUnusedRules()
      changed()
    }
    panel.append(ui.create.switcher(name, CHOICES[name] ?? getRule(name), getRule(name), storeRule))
  }
  disableUnusedRules()
}

export default {
  translate: {
    zhu_config: '启用主将',
    main_zhu_config: '启用副将',
    noreplace_end_config: '无替补时结束',
    additional_player_config: '无尽模式',
    single_control_config: '单人控制',
    first_less_config: '先手少摸牌',
    reward_config: '杀敌摸牌',
    punish_config: '杀死队友',
    seat_order_config: '行动顺序',
    battle_number_config: '对战人数',
    replace_number_config: '替补人数',
    choice_number_config: '无尽模式候选',
  },
} satisfies Partial<ModeModule>
