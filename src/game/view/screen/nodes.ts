/** Small helpers on every div: moves and removals that take time, pictures by id, and presses. */
import { pictureOf } from '../../engine/queries/characters.ts'
import { assetUrl } from '../../base/url.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { extendPrototype } from '../../base/prototype.ts'

declare global {
  interface HTMLDivElement extends Of<typeof nodes>, Moves {
    /** Given the name of a style class, plays its animation once; else the browser's own. */
    animate(motion: any, time?: any): any
  }
  /** Any div: also a seat, a card and others that replace some members with their own. */
  interface Div extends Omit<HTMLElement, Replaced>, Moves {
    fix(): any
    setBackgroundImage(path: string): void
    setBackgroundDB(key: string): void
  }
  interface Moves {
    /** The timer of a removal or move that is on its way, and where the move ends. */
    timeout?: ReturnType<typeof setTimeout>
    destiny?: HTMLElement
    /** Never put back on the page. */
    destroyed?: any
    _listeningEnd?: boolean
    _transitionEnded?: boolean
    _onEndDelete?: boolean
  }
  interface HTMLTableElement {
    get(row: number, column: number): HTMLTableCellElement | undefined
  }
}

const animateKeyframes = HTMLDivElement.prototype.animate

/** The picture's path for a character: its tags and its mode may send it elsewhere. Nothing for one from the database. */
const characterPicture = (node: Div, id: string, ext: string, noskin: boolean): string | undefined => {
  const mode = get.mode()
  const inMode = (folder: string, name: string): string => `image/mode/${folder}/character/${name}${ext}`
  if (lib.characterPack['mode_' + mode]?.[id]) {
    if (mode !== 'guozhan') return inMode(mode, id)
    id = id.startsWith('gz_shibing') ? id.slice(3, 11) : id.slice(3)
  } else if (lib.character[id]) {
    const [, kind, rest] = pictureOf(id)?.match(/^(\w+):(.*)$/s) ?? []
    if (kind === 'ext') return 'extension/' + rest
    if (kind === 'db') return void node.setBackgroundDB(rest)
    if (kind === 'mode') return inMode(rest, id)
    if (kind === 'character') id = rest
  } else if (id.includes('::')) {
    const [folder, name] = id.split('::')
    return inMode(folder, name)
  }
  const skin = noskin ? undefined : lib.config.skin[id]
  return skin ? `image/skin/${id}/${skin}${ext}` : `image/character/${id}${ext}`
}

const nodes = {
  /** Plays the animation of a style class once. Given keyframes, it is the browser's own. */
  animate(this: Div, name: any, time: any = 1000): any {
    if (typeof name !== 'string') return animateKeyframes.call(this, name, time)
    if (!shouldAnimate()) return this
    const node = this === (game.me as unknown) && name === 'target' && get.is.mobileMe(game.me) ? ui.mebg : this
    node.classList.add(name)
    setTimeout(() => node.classList.remove(name), time)
    return this
  },
  hide(this: Div): any {
    this.classList.add('hidden')
    return this
  },
  show(this: Div): any {
    this.classList.remove('hidden')
    return this
  },
  unfocus(this: Div): any {
    this.classList.add('transparent')
    return this
  },
  refocus(this: Div): any {
    this.classList.remove('transparent')
    return this
  },
  /** Fades this node out and takes it off the page. */
  delete(this: Div, time?: any, callback?: () => void): any {
    clearTimeout(this.timeout)
    this.timeout = undefined
    if (this._listeningEnd && !this._transitionEnded) {
      this._onEndDelete = true
      return this
    }
    this.classList.add('removing')
    this.timeout = setTimeout(
      () => {
        this.parentNode?.removeChild(this)
        this.classList.remove('removing')
        callback?.()
      },
      typeof time === 'number' ? time : 500,
    )
    return this
  },
  /** Moves this node to the end of another after a while; until then it is on its way. */
  goto(this: Div, position: HTMLElement, time?: number): any {
    clearTimeout(this.timeout)
    this.classList.add('removing')
    this.destiny = position
    this.timeout = setTimeout(
      () => {
        if (!this.destroyed) position.appendChild(this)
        this.fix()
      },
      typeof time === 'number' ? time : 500,
    )
    return this
  },
  /** Calls off a move or removal that is on its way. */
  fix(this: Div): any {
    if (this.timeout === undefined) return this
    clearTimeout(this.timeout)
    this.timeout = this.destiny = undefined
    this.classList.remove('removing')
    return this
  },
  /** Shows the picture of a character, a card or another thing by its id. */
  setBackground(this: Div, name: string, type?: string, ext = '.jpg', subfolder = 'default'): any {
    if (!name) return this
    const noskin = ext === 'noskin'
    if (noskin) ext = '.jpg'
    let path: string | undefined = `image/${name}${ext}`
    if (type === 'character') path = characterPicture(this, name, ext, noskin)
    else if (type) path = `image/${type}/${subfolder}/${name}${ext}`
    if (!path) return this
    this.setBackgroundImage(path)
    this.style.backgroundSize = 'cover'
    return this
  },
  setBackgroundDB(this: Div, key: string): void {
    game.getDB('image', key, (data: string) => {
      if (!data) return
      this.style.backgroundImage = `url('${data}')`
      this.style.backgroundSize = 'cover'
    })
  },
  setBackgroundImage(this: Div, path: string): void {
    this.style.backgroundImage = `url("${assetUrl(path)}")`
  },
  /** Runs a handler when the node is pressed: at touch end on touch screens, else at a click. */
  listen(this: Div, handler: (this: any, event: any) => unknown): any {
    if (!lib.config.touchscreen) {
      this.addEventListener('click', handler)
      return this
    }
    const click = (event: Event): void => {
      if (_status.touchconfirmed) this.removeEventListener('click', click)
      else handler.call(this, event)
    }
    this.addEventListener('touchend', (event) => {
      if (!_status.dragged) handler.call(this, event)
    })
    this.addEventListener('click', click)
    return this
  },
  /** Runs a handler once when a transition ends, or after a while when none does. */
  listenTransition(this: Div, handler: (this: any) => void, time = 1000): void {
    const end = (): void => {
      clearTimeout(timer)
      this.removeEventListener('transitionend', end)
      handler.call(this)
    }
    const timer = setTimeout(end, time)
    this.addEventListener('transitionend', end)
  },
  /** Top and left, each in percent and pixels. */
  setPosition(this: Div, ...place: [number[]] | number[]): any {
    const [top, topPixels, left, leftPixels] = (place.length === 1 ? place[0] : place) as number[]
    if (![top, topPixels, left, leftPixels].every((value) => typeof value === 'number')) return this
    const at = (percent: number, pixels: number): string => `calc(${percent}% ${pixels > 0 ? '+' : '-'} ${Math.abs(pixels)}px)`
    this.style.top = at(top, topPixels)
    this.style.left = at(left, leftPixels)
    return this
  },
  css(this: Div, style: Record<string, any>): any {
    const { innerHTML, ...rest } = style
    if (innerHTML !== undefined) this.innerHTML = innerHTML
    Object.assign(this.style, rest)
    return this
  },
}
extendPrototype(HTMLDivElement.prototype, nodes)
extendPrototype(HTMLTableElement.prototype, {
  get(this: HTMLTableElement, row: number, column: number): HTMLTableCellElement | undefined {
    return this.rows[row]?.cells[column]
  },
})
