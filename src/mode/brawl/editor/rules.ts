/** The panel for the piles, the opening hands and the end conditions of a scene. */
import { addCheckBox, addSelect, addRow } from '../fields.ts'
import { createTextElement } from '../launcher.ts'
import { CardPicker } from './areas.ts'

type Rules = Omit<Scene, 'name' | 'intro' | 'players'>

export const DEFAULT_RULES: Rules = { cardPileTop: [], cardPileBottom: [], discardPile: [], gameDraw: true }

const COUNT_LABELS = Object.fromEntries([...'一两三四五六七八九十'].map((text, i) => [i + 1, text]))
const RESULT_LABELS = { none: '无', win: '胜利', lose: '失败', tie: '平局' }

const addLimitField = (parent: Element, text: string) => {
  const line = ui.create.div('.limit', parent)
  const count = addSelect(line, COUNT_LABELS)
  line.append(text)
  const result = addSelect(line, RESULT_LABELS)
  return {
    read: (): SceneLimit | undefined => (result.value === 'none' ? undefined : [Number(count.value), result.value as SceneLimit[1]]),
    show(limit?: SceneLimit): void {
      count.value = String(limit?.[0] ?? 1)
      result.value = limit?.[1] ?? 'none'
    },
  }
}

export const buildRulesPanel = (panel: HTMLElement) => {
  createTextElement('.caption', '编辑牌堆', panel)
  const boxes = addRow(panel)
  const [replacepile, gameDraw] = ['替换牌堆', '开局摸牌'].map((label) => addCheckBox(boxes, label))
  const picker = new CardPicker(panel)
  const [top, bottom, discarded] = ['牌堆顶', '牌堆底', '弃牌堆'].map((caption) => picker.addArea(caption))

  createTextElement('.caption', '胜负条件', panel)
  const limits = addRow(panel)
  const [turns, washes] = ['个回合后', '次洗牌后'].map((text) => addLimitField(limits, text))

  gameDraw.checked = true

  return {
    picker,
    read: (): Rules => ({
      cardPileTop: top.entries,
      cardPileBottom: bottom.entries,
      discardPile: discarded.entries,
      ...(replacepile.checked && { replacepile: true }),
      ...(gameDraw.checked && { gameDraw: true }),
      ...(turns.read() && { turns: turns.read() }),
      ...(washes.read() && { washes: washes.read() }),
    }),
    show(rules: Rules): void {
      top.entries = rules.cardPileTop
      bottom.entries = rules.cardPileBottom
      discarded.entries = rules.discardPile
      replacepile.checked = !!rules.replacepile
      gameDraw.checked = !!rules.gameDraw
      turns.show(rules.turns)
      washes.show(rules.washes)
    },
  }
}
