/** At the start of a round, the local player spends action points on mechs and recruits. */

declare global {
  interface Status {
    /** The points that were carried over from the last round. */
    remainingCount: number
    lastTafangCommand?: Category
  }
  interface GameEvent {
    /** The mechs and recruits that were bought but not placed yet. */
    bufang: string[]
    zhaomu: string[]
  }
}

type Category = '布防' | '招募'

const POINTS_PER_ROUND = 10
const MAX_UNITS = 5
const MAX_MECHS_OF_A_KIND = 3

const getBaseCost = (mech: string): number => lib.character[mech][5] as number

export const getCost = (id: string): number =>
  Number(get.config('tafang_difficulty')) + (lib.mechlist.includes(id) ? getBaseCost(id) - 2 : get.rank(id, 3.9) + 3)

/** Lets the local player buy mechs and recruits. Half of the remaining points are kept for the next round. */
export const openShop = (event: GameEvent, candidates: string[]): void => {
  const points = POINTS_PER_ROUND + _status.remainingCount - _status.friends.length
  const wares: Record<Category, string[]> = {
    布防: lib.mechlist.randomGets(6).sort((a, b) => getBaseCost(a) - getBaseCost(b)),
    招募: candidates.sort((a, b) => get.rank(a, true) - get.rank(b, true)),
  }
  let basket: string[] = []
  const listPurchases = (list: Category): string[] => wares[list].filter((id) => basket.includes(id))
  const getRemainingPoints = (): number => basket.reduce((rest, id) => rest - getCost(id), points)
  const storePurchases = (): void => {
    Object.assign(event, { bufang: listPurchases('布防'), zhaomu: listPurchases('招募') })
    _status.remainingCount = Math.floor(getRemainingPoints() / 2)
  }
  if (_status.auto) return storePurchases()

  const exceedsUnitLimit = (more: number): boolean => _status.friends.length + more >= MAX_UNITS
  const canBuy = (id: string): boolean => {
    if (getCost(id) > getRemainingPoints()) return false
    return candidates.includes(id)
      ? !exceedsUnitLimit(listPurchases('招募').length)
      : game.treasures.filter(({ name }) => name === id).length < MAX_MECHS_OF_A_KIND
  }
  const dialog = ui.create.dialog('剩余行动点：', 'hidden')
  dialog.classList.add('center', 'fixed', 'shop')
  const lists = Object.keys(wares) as Category[]
  const rows: HTMLElement[] = lists.map((list) => dialog.add([wares[list], 'character']))
  const description = ui.create.div('.text.center', dialog.content)
  for (const button of dialog.buttons) ui.create.div('.cost', get.cnNumber(getCost(button.link), true), button)

  const updateShop = (): void => {
    dialog.setCaption(`剩余行动点：${getRemainingPoints()}`)
    const last = basket.at(-1)
    description.textContent =
      last && lib.mechlist.includes(last) ? `${get.translation(last)}：${lib.translate[last + '_skill_info']}` : ui.turnCount.textContent
    for (const { classList, link } of dialog.buttons) {
      classList.toggle('selected', basket.includes(link))
      classList.toggle('selectable', canBuy(link))
      classList.toggle('unselectable', !basket.includes(link) && !canBuy(link))
    }
  }
  const showList = (wanted: Category): void => {
    const shown = (_status.lastTafangCommand = exceedsUnitLimit(0) ? '布防' : wanted)
    lists.forEach((list, i) => {
      rows[i].classList.toggle('nodisplay', list !== shown)
      tabs.children[i].classList.toggle('on', list === shown)
    })
  }
  const tabs: Control = ui.create.control(...lists, showList)
  tabs.classList.add('tabs')
  tabs.lastElementChild!.classList.toggle('disabled', exceedsUnitLimit(0))
  const closeShop = (): void => {
    storePurchases()
    dialog.close()
    for (const control of [tabs, done]) control.close()
    event.custom.replace.button = event.custom.add.window = event.switchToAuto = undefined
  }
  const done: Control = ui.create.control('完成', () => {
    closeShop()
    game.resume()
  })
  event.switchToAuto = () => {
    basket = []
    closeShop()
  }
  event.custom.replace.button = ({ link }: Button) => {
    if (basket.includes(link)) basket.remove(link)
    else if (dialog.buttons.some((button) => button.link === link) && canBuy(link)) basket.push(link)
    updateShop()
  }
  event.custom.add.window = (taken: boolean) => {
    if (!taken) basket = []
    updateShop()
  }
  showList(_status.lastTafangCommand ?? '招募')
  updateShop()
  dialog.open()
  _status.imchoosing = true
  game.pause()
}
