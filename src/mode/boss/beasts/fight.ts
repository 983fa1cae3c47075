/** The fight against one of the four fierce beasts. The beast has two minions. Gods among the challengers bring their own equipment. */

/** For each god, the equipment card that it brings, and the card that is removed from the pile in exchange. */
const GOD_EQUIPMENT: Record<string, [card: string, suit: string, number: number, replaced?: string]> = {
  shen_caocao: ['juechenjinge', 'spade', 5, 'jueying'],
  shen_simayi: ['xuwangzhimian', 'diamond', 4],
  shen_guanyu: ['guilongzhanyuedao', 'spade', 5, 'qinglong'],
  shen_zhugeliang: ['qimenbagua', 'spade', 2, 'bagua'],
  shen_zhaoyun: ['chixueqingfeng', 'spade', 6, 'qinggang'],
  shen_zhouyu: ['chiyanzhenhunqin', 'diamond', 1, 'zhuque'],
  shen_lvmeng: ['guofengyupao', 'diamond', 3],
  shen_lvbu: ['xiuluolianyuji', 'diamond', 12, 'fangtian'],
}

const listGods = (): string[] => Object.keys(GOD_EQUIPMENT).filter((id) => get.character(id))

/** Replaces cards in the draw pile by name. The new cards keep the suit, number and position. */
export const replaceInPile = (names: Record<string, string>): void => {
  for (const card of [...ui.cardPile.children] as unknown as Card[])
    if (names[card.name]) card.init([card.suit, card.number, names[card.name]])
}

type GodsControl = Control & { hideGods?(): void }

const toggleGodSelection = (control: GodsControl): void => {
  if (ui.cheat2?.backup) return
  if (control.hideGods) return control.hideGods()
  const dialog: Dialog = _status.event.dialog
  const row = ui.create.div('.buttons.gods')
  const missing = listGods().filter((id) => !dialog.buttons.some(({ link }) => link === id))
  const buttons = ui.create.buttons(missing, 'character', row)
  const updateControl = (lit: boolean): void => {
    control.classList.toggle('glow', lit)
    game.uncheck()
    game.check()
  }
  control.hideGods = () => {
    delete control.hideGods
    row.remove()
    dialog.buttons.removeArray(buttons)
    updateControl(false)
  }
  dialog.querySelector('.buttons')!.before(row)
  dialog.buttons.push(...buttons)
  updateControl(true)
}

const rules: Partial<BossRules> = {
  chongzheng: 0,
  loopFirst: () => game.boss.nextSeat.nextSeat,
  gameDraw: (seat) => (seat === game.boss ? 8 : 4),
  minion: { 2: 'boss_zhuyin', 8: 'boss_zhuyin' },
  randchoice: (drawn, chosen) =>
    Math.random() > 1 / 3
      ? drawn
      : (listGods()
          .filter((id) => !chosen.includes(id))
          .randomGet() ?? drawn),
  controlid: 'shenwuzaishi',
  control(cancel, shown?: GodsControl) {
    if (cancel) return shown!.hideGods?.()
    const control: Control = ui.create.control('神将', () => toggleGodSelection(control))
    return control
  },
  init() {
    game.addGlobalSkill('boss_shenwuzaishi')
    for (const name of ['lebu', 'bingliang']) game.removeCard(name)
    for (const seat of game.filterPlayer(({ name }) => name in GOD_EQUIPMENT)) {
      const [name, suit, number, replaced] = GOD_EQUIPMENT[seat.name]
      seat.equip(game.createCard(name, suit, number))
      if (replaced) game.removeCard(replaced)
    }
    replaceInPile({ wuzhong: 'sadouchengbing', jiedao: 'yihuajiemu' })
  },
}

export default {
  boss: { boss_hundun: rules, boss_qiongqi: rules, boss_taotie: rules, boss_taowu: rules },
  skill: {
    /** Killing a minion rewards the killer. The death of a challenger rewards the other challengers. */
    boss_shenwuzaishi: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: ({ player: dead, source }, player) => !player.side && (!dead.side || (source === player && dead.name === 'boss_zhuyin')),
      content: [
        ({ player, trigger }) => {
          player.draw(trigger.player.side || player.group === 'shen' ? 3 : 1)
          player.recover()
        },
      ],
    },
    /** Disables the beast's last skill until half of the hit points are lost. The other beasts inherit from this skill. */
    boss_yinzei_switch: {
      unique: true,
      skillAnimation: true,
      animationColor: 'thunder',
      init: (player, skill) => player.disableSkill(skill.replace('_switch', '_awake'), skill.replace('_switch', '')),
      trigger: { player: 'changeHp' },
      forced: true,
      filter: (_event, player) => player.hp <= player.maxHp / 2,
      content: [
        ({ event, player }) => {
          player.enableSkill(event.name.replace('_switch', '_awake'))
          player.removeSkill(event.name)
        },
      ],
    },
  },
  translate: { boss_yinzei_switch: '隐贼' },
} satisfies Partial<ModeModule>
