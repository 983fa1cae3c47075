/** The shop: players can buy effects and, before the first turn, bet on their victory. */
import type { EffectId, ShopItem } from './fun.ts'

const BET_COST = 20

const addRow = (panel: Dialog, label: string): HTMLDivElement => {
  const row = ui.create.div('.coin_buy', panel.content)
  ui.create.div('', label, row)
  return row
}

const addItemRow = (panel: Dialog, id: EffectId, item: ShopItem): void => {
  const { name, cost, bought, running, control } = item
  const isUnaffordable = (): boolean => !item.bought && lib.config.coin < cost
  const buyOrToggle = (): void => {
    if (isUnaffordable()) return
    game.haveFun[item.running ? (`${id}Stop` as const) : id]()
    if (!item.bought) {
      item.bought = true
      game.changeCoin!(-cost)
      item.onbuy?.(button)
    }
    game.closePopped()
  }
  const row = addRow(panel, name)
  if (running && control) row.append(control())
  const button = ui.create.div('.menubutton', bought ? (running ? '停止' : '开始') : cost + '金', row, buyOrToggle)
  button.classList.toggle('disabled', isUnaffordable())
}

const addBetButton = (panel: Dialog): void => {
  const isBettingOpen = (): boolean => !game.phaseNumber && !game.online && !_status.betWin
  if (!isBettingOpen() && !_status.betWin) return
  panel.add('下注')
  const button = ui.create.div('.menubutton', _status.betWin ? '已下注' : BET_COST + '金', addRow(panel, '本局获胜'), () => {
    if (!isBettingOpen()) return
    _status.betWin = true
    game.changeCoin!(-BET_COST)
    button.textContent = '已下注'
  })
}

export const buildShop = (): Dialog => {
  const panel = ui.create.dialog('hidden', '商店')
  panel.classList.add('coin_menu', 'noleave')
  panel.listen((press: Event) => press.stopPropagation())
  for (const [id, item] of Object.entries(game.haveFun.list)) addItemRow(panel, id as EffectId, item)
  addBetButton(panel)
  return panel
}
