/** 五行生克: every seat and some cards have an element. */
import { createHelpPage } from '../help.ts'
import { ELEMENT_RELATIONS, describeRelations } from './shengke.ts'

declare global {
  interface Seat {
    wunature?: string
  }
  interface CardFields {
    wunature?: string
  }
  interface Game {
    /** Gives a seat or a card its element, and the mark that shows it. */
    setWunature(holder: Player | Card, element: string): void
  }
}

const pickElement = (): string => Object.keys(ELEMENT_RELATIONS).randomGet()

const canAssignElements = (): boolean => !_status.connectMode && !get.replaying()

const HELP_LINES = [
  '在游戏开始时，每名角色随机获得一个属性；更换武将后重新获得',
  '牌堆中的部分卡牌随机获得一个属性',
  '当一名角色成为相克属性卡牌的目标时，须弃置一张牌：' + describeRelations('overcomes').join('，'),
  '当一名角色成为相生属性卡牌的目标时，摸一张牌：' + describeRelations('generates').join('，'),
  '牌堆中加入一张宝物【五行盘】，可以改变手牌的属性',
]

export default {
  arenaReady() {
    if (_status.connectMode) return
    const { list } = lib.card
    list.splice(Math.floor(Math.random() * list.length), 0, ['spade', 5, 'wuxingpan'])
    if (!get.replaying()) lib.video.push({ type: 'play', name: 'wuxing' })
  },
  video(this: PlayPack) {
    for (const table of ['translate', 'card', 'skill'] as const) Object.assign(lib[table], this[table])
  },
  game: {
    setWunature(holder, element) {
      const parts: Record<string, HTMLDivElement> = holder.node
      const mark = (parts.wuxing ??= ui.create.div('.wunature', holder))
      holder.wunature = mark.dataset.nature = element
      mark.textContent = get.translation(element)
    },
  },
  element: {
    player: {
      init(seat: any): void {
        seat.node.wuxing?.remove()
        delete seat.node.wuxing
        if (canAssignElements()) game.setWunature(seat, pickElement())
      },
    },
    card: {
      init(card: any): any {
        // A `button` only shows a card in a dialog, so it gets no element.
        if (card.wunature || card.name === 'wuxingpan' || card.classList.contains('button')) return
        if (Math.random() > (Number.parseFloat(lib.config.wuxing_num_playpackconfig) || 0) || !canAssignElements()) return
        game.setWunature(card, pickElement())
        if (!card.suit || !card.number) card.node.wuxing.hide()
      },
    },
  },
  translate: { metal: '金', wood: '木', water: '水', soil: '土' },
  help: { 五行生克: createHelpPage(HELP_LINES) },
} satisfies Partial<PlayPack>
