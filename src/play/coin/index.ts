/** 富甲天下: coins that players keep from game to game. The engine and the modes change them with `game.changeCoin()`. */
import { createHelpPage } from '../help.ts'
import { buildShop } from './shop.ts'

const HELP_LINES = [
  '每完成一次对局，可获得一定数量的金币',
  '战斗胜利可额外获得20金币，每杀死一个敌人可获得10金币（托管无效）',
  '使用的武将越强，获得的金币数越少',
  '执行以下操作时，将扣除金币：作弊20，换将卡3，自由选将10，手气卡3，换人10',
  '金币可用于购买烟花等游戏特效（点击右上角的金币按钮）',
  '修改金币：<br>game.changeCoin',
  '默认下雪：<br>game.haveFun.alwaysSnow',
]

/** The campaign has its own money. */
const isCampaign = (): boolean => lib.config.mode === 'chess' && get.config('chess_mode') === 'leader'

const showBalance = (): void => {
  const { coin, coin_display_playpackconfig: form } = lib.config
  const parts = form === 'text' ? [coin, '金'] : ['㉤', coin]
  ui.coin!.replaceChildren(...parts.map((textContent) => Object.assign(document.createElement('span'), { textContent })))
  ui.coin!.className = form === 'text' ? 'balance' : 'balance symbol'
}

export default {
  init() {
    if (!isCampaign()) _status.coin = 0
  },
  arenaReady() {
    if (get.replaying() || _status.connectMode || isCampaign()) return
    const button = (ui.coin = ui.create.system('', null, true))
    showBalance()
    lib.setPopped(button, buildShop, 220, 400)
    ui.window.classList.toggle('canvas_top', !!lib.config.coin_canvas_playpackconfig)
    if (!lib.config.snowFall) return
    game.haveFun.list.snow.bought = true
    setTimeout(game.haveFun.snow, 500)
  },
  game: {
    changeCoin(change) {
      if (!Number.isFinite(change) || !ui.coin) return
      // Shows the balance again after saving, because another tab may have changed it.
      if (change) void game.changeConfig('coin', 0, (coins) => coins + change).then(showBalance)
      showBalance()
    },
  },
  help: { 富甲天下: createHelpPage(HELP_LINES) },
} satisfies Partial<PlayPack>
