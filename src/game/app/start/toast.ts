const TOAST_DURATION_MS = 8000

/** Shows a message without interrupting the game. */
export const showToast = (text: string): void => {
  if ([...document.querySelectorAll('.notice')].some(({ textContent }) => textContent === text)) return
  const line = document.createElement('div')
  line.className = 'notice'
  line.setAttribute('role', 'status')
  line.textContent = text
  line.onclick = () => line.remove()
  document.body.append(line)
  setTimeout(() => line.remove(), TOAST_DURATION_MS)
}
