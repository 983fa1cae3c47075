/** Replays effects, sounds and log lines, and the dialog at the end. */
import { hideCoveredHand } from '../result/over.ts'
import { findSeatAt, addSeatHandlers, addTableHandlers } from './handlers.ts'

const ZOOM_TRANSITION = 'all 0.5s'

addSeatHandlers({
  flame: (seat, kind: string) => (seat as any)['$' + kind](),
  line: (seat, [target, style]: [string, any]) => seat.line(findSeatAt(target)!, style ?? undefined),
  fullscreenpop: (seat, [text, nature, avatar]: [string, string?, (string | boolean)?]) =>
    seat.$fullscreenpop(text, nature ?? undefined, avatar ?? undefined),
  damagepop: (seat, [text, nature, plain]: [string | number, string?, boolean?]) => seat.$damagepop(text, nature ?? undefined, plain),
  damage: (seat, source = '') => seat.$damage(findSeatAt(source)),
  playerfocus: (seat, time: number) => void seat.playerfocus(time),
  popup: (seat, [text, style]: [string, string?]) => void seat.popup(text, style),
})

addTableHandlers({
  playerfocus2: () => {
    ui.arena.classList.add('playerfocus')
    setTimeout(() => ui.arena.classList.remove('playerfocus'), 1500)
  },
  log: (line: string) => game.log(line),
  playAudio: (path: string) => game.playAudio(path, 'video'),
  playSkillAudio: (name: string) => game.playSkillAudio(name, 'video' as never),

  // These five records make the window zoom out of sight, then back in.
  windowzoom1: () => {
    ui.window.style.transition = ZOOM_TRANSITION
    ui.window.classList.add('zoomout3', 'hidden')
  },
  windowzoom2: () => {
    ui.window.style.transition = 'none'
    ui.refresh(ui.window)
  },
  windowzoom3: () => ui.window.classList.replace('zoomout3', 'zoomin3'),
  windowzoom4: () => {
    ui.window.style.transition = ZOOM_TRANSITION
    ui.refresh(ui.window)
    ui.window.classList.remove('zoomin3', 'hidden')
  },
  windowzoom5: () => {
    ui.window.style.transition = ''
  },

  over: (markup: string) => {
    const dialog = ui.create.dialog('hidden', 'forcebutton')
    dialog.content.innerHTML = markup
    if (game.chess) dialog.classList.add('center')
    else hideCoveredHand()
    dialog.open()
  },
})
