/** 约战: players announce matches for the coming week, and others join them. */
import { define } from '../../base/define.ts'
import { type Match, stripInvisible } from '../../base/protocol.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { addInput, addText, openPanel } from './panel.ts'

const DAYS_PER_WEEK = 7
const MAX_OWN_MATCHES = 3
/** The parts of the day, by the hour at which they begin. */
const DAYTIMES = { 0: '凌晨', 6: '上午', 12: '中午', 13: '下午', 18: '晚上' }

/** Returns the day of the week, from 1 for Monday to 7 for Sunday. */
const getWeekday = (): number => new Date().getDay() || DAYS_PER_WEEK

const formatDay = (day: number): string => (day < getWeekday() ? '下周' : '周') + '一二三四五六日'[day - 1]

const formatHour = (hour: number): string => {
  const [, daytime] = Object.entries(DAYTIMES).findLast(([from]) => hour >= Number(from))!
  return `${daytime}${hour > 12 ? hour - 12 : hour}点`
}

const announceMatch = (content: string, day: number, hour: number): boolean => {
  const time = new Date()
  time.setDate(time.getDate() + ((day - getWeekday() + DAYS_PER_WEEK) % DAYS_PER_WEEK))
  const utc = time.setHours(hour, 0, 0, 0)
  const error = content ? utc < Date.now() && '创建失败，时间已过' : '请填写约战标题'
  const { connect_nickname: nickname, connect_avatar: avatar } = lib.config
  if (error) game.showAlert(error)
  else game.send('server', 'events', { utc, day, hour, nickname, avatar, content }, game.onlineKey)
  return !error
}

const hasJoined = ({ members }: Match): boolean => members.includes(game.onlineKey!)

const buildForm = (form: HTMLElement): ((matches: Match[]) => void) => {
  const submit = (): void => {
    if (announceMatch(title.value, Number(day.value), Number(hour.value))) title.value = ''
  }
  addText(form, '.caption', '创建约战')
  const title = addInput(form, submit)
  const row = ui.create.div('.row', form)
  const days = Array.from({ length: DAYS_PER_WEEK }, (_, i) => ((getWeekday() + i - 1) % DAYS_PER_WEEK) + 1).map((day, i) => [
    day,
    i ? formatDay(day) : '今天',
  ])
  const hours = Array.from({ length: 24 }, (_, hour) => [hour, hour + '点'])
  const day = ui.create.selectlist(days, days[1][0], row)
  const hour = ui.create.selectlist(hours, new Date().getHours(), row)
  const button: HTMLButtonElement = ui.create.node('button.menubutton', '确定', row, submit)
  return (matches) => {
    const ownMatches = matches.filter((match) => match.creator === game.onlineKey && hasJoined(match))
    for (const field of [title, day, hour, button]) field.disabled = ownMatches.length >= MAX_OWN_MATCHES
  }
}

const addMatch = (list: HTMLElement, match: Match): void => {
  const { id, members, day, hour } = match
  const content = stripInvisible(match.content)
  const joined = hasJoined(match)
  const entry = ui.create.div('.match', list, async () => {
    if (await showConfirm(`${joined ? '确定要离开' : '确定要加入'}${content}？`))
      game.send('server', 'events', id, game.onlineKey, joined ? 'leave' : 'join')
  })
  entry.classList.toggle('active', joined)
  addText(entry, '.title', content)
  addText(entry, '.detail', `已有${members.length}人加入`)
  addText(entry, '.detail', `时间：${formatDay(day)} ${formatHour(hour)}`)
}

const clickHandlers = { connectEvents: (): void => openPanel(ui.connectEvents, buildForm, addMatch) }
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
