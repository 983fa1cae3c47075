/** The nine careers. The folder of a career in `cards/` contains its career power, spells and minions. */

const NAMES = {
  mage: '法师',
  shaman: '萨满',
  druid: '德鲁伊',
  paladin: '圣骑士',
  rogue: '潜行者',
  priest: '牧师',
  hunter: '猎人',
  warrior: '战士',
  warlock: '术士',
}

declare global {
  type Career = keyof typeof NAMES
  interface Lib {
    careerList: Career[]
  }
}

export const createBadge = (career: Career, parent: Element | Player): HTMLDivElement => {
  const badge = ui.create.div('.identity.career', parent)
  badge.dataset.career = career
  badge.setBackgroundImage(`image/mode/stone/career/${career}.png`)
  return badge
}

export default { careerList: Object.keys(NAMES), translate: NAMES } satisfies Partial<ModeModule>
