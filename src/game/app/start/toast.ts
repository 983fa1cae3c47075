/** A line that tells the player something without stopping anything. */
const SHOWN = 8000

export const showToast = (text: string): void => {
  if ([...document.querySelectorAll('.notice')].some(({ textContent }) => textContent === text)) return
  const line = document.createElement('div')
  line.className = 'notice'
  line.setAttribute('role', 'status')
  line.textContent = text
  line.onclick = () => line.remove()
  document.body.append(line)
  setTimeout(() => line.remove(), SHOWN)
}
