/** Methods on every div: delayed moves and removals, pictures by id, and press handlers. */
import { findPictureTag } from '../../engine/queries/characters.ts'
import { assetUrl } from '../../base/url.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { extendPrototype } from '../../base/prototype.ts'

declare global {
  interface HTMLDivElement extends Of<typeof divMethods>, Moves {
    /** Plays the animation of a CSS class once. With keyframes, calls the native `animate`. */
    animate(motion: any, time?: any): any
  }
  /** Any div. Seats, cards and other types of nodes replace some of these members. */
  interface Div extends Omit<HTMLElement, Replaced>, Moves {
    fix(): any
    setBackgroundImage(path: string): void
    setBackgroundDB(key: string): void
  }
  interface Moves {
    /** The timer of a pending removal or move. */
    timeout?: ReturnType<typeof setTimeout>
    /** The new parent in a pending move. */
    destiny?: HTMLElement
    /** Set on a card that was removed from the game. */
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

/** While a picture is read from the database: the other nodes that will show it, by the first one. */
const waitingCopies = new WeakMap<Div, Div[]>()

/** Returns the database key of an extension's picture. Undefined in apps, which store it in the extension's folder. */
const findDatabaseKey = (path: string): string | undefined => {
  const [, name, file] = /^(.+?)\/(.+)$/s.exec(path) ?? []
  return get.own(lib.config.extensionInfo, name)?.image?.includes(file) ? `extension-${name}:${file}` : undefined
}

/** Returns the path of a character's picture. A picture in the database has no path, so this function shows it and returns undefined. */
const getCharacterPicturePath = (node: Div, id: string, ext: string, noskin: boolean): string | undefined => {
  const mode = get.mode()
  const getModePicturePath = (folder: string, name: string): string => `image/mode/${folder}/character/${name}${ext}`
  if (lib.characterPack['mode_' + mode]?.[id]) {
    if (mode !== 'guozhan') return getModePicturePath(mode, id)
    id = id.startsWith('gz_shibing') ? id.slice(3, 11) : id.slice(3)
  } else if (lib.character[id]) {
    const [, kind, rest] = findPictureTag(id)?.match(/^(\w+):(.*)$/s) ?? []
    const key = kind === 'db' ? rest : kind === 'ext' && findDatabaseKey(rest)
    if (key) return void node.setBackgroundDB(key)
    if (kind === 'ext') return 'extension/' + rest
    if (kind === 'mode') return getModePicturePath(rest, id)
    if (kind === 'character') id = rest
  } else if (id.includes('::')) {
    const [folder, name] = id.split('::')
    return getModePicturePath(folder, name)
  }
  const skin = noskin ? undefined : lib.config.skin[id]
  return skin ? `image/skin/${id}/${skin}${ext}` : `image/character/${id}${ext}`
}

const divMethods = {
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
  /** Fades the node out and removes it from the page. */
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
  /** Moves the node to another parent after a delay. */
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
  /** Cancels a pending move or removal. */
  fix(this: Div): any {
    if (this.timeout === undefined) return this
    clearTimeout(this.timeout)
    this.timeout = this.destiny = undefined
    this.classList.remove('removing')
    return this
  },
  /** Sets the background picture by the id of a character, a card or another item. */
  setBackground(this: Div, name: string, type?: string, ext = '.jpg', subfolder = 'default'): any {
    if (!name) return this
    const noskin = ext === 'noskin'
    if (noskin) ext = '.jpg'
    let path: string | undefined = `image/${name}${ext}`
    if (type === 'character') path = getCharacterPicturePath(this, name, ext, noskin)
    else if (type) path = `image/${type}/${subfolder}/${name}${ext}`
    if (!path) return this
    this.setBackgroundImage(path)
    this.style.backgroundSize = 'cover'
    return this
  },
  setBackgroundDB(this: Div, key: string): void {
    const nodes = [this]
    waitingCopies.set(this, nodes)
    game.getDB('image', key, (data: string) => {
      waitingCopies.delete(this)
      if (data) for (const node of nodes) Object.assign(node.style, { backgroundImage: `url('${data}')`, backgroundSize: 'cover' })
    })
  },
  /** Shows the same picture as another node. */
  copyBackground(this: Div, from: Div): void {
    this.style.backgroundImage = from.style.backgroundImage
    waitingCopies.get(from)?.push(this)
  },
  setBackgroundImage(this: Div, path: string): void {
    this.style.backgroundImage = `url("${assetUrl(path)}")`
  },
  /** Runs a handler when the node is pressed: on `touchend` on touch screens, otherwise on `click`. */
  listen(this: Div, handler: (this: any, event: any) => unknown): any {
    if (!lib.config.touchscreen) {
      this.addEventListener('click', handler)
      return this
    }
    const handleClick = (event: Event): void => {
      if (_status.touchconfirmed) this.removeEventListener('click', handleClick)
      else handler.call(this, event)
    }
    this.addEventListener('touchend', (event) => {
      // While another finger is still down, this is a gesture. Events from the keyboard have no touches.
      if (!_status.dragged && !event.touches?.length) handler.call(this, event)
    })
    this.addEventListener('click', handleClick)
    return this
  },
  /** Runs a handler once when a transition ends, or after a timeout. */
  listenTransition(this: Div, handler: (this: any) => void, time = 1000): void {
    const finish = (): void => {
      clearTimeout(timer)
      this.removeEventListener('transitionend', finish)
      handler.call(this)
    }
    const timer = setTimeout(finish, time)
    this.addEventListener('transitionend', finish)
  },
  /** Sets the node's position from four numbers: top and left, each in percent and pixels. */
  setPosition(this: Div, ...place: [number[]] | number[]): any {
    const [top, topPixels, left, leftPixels] = (place.length === 1 ? place[0] : place) as number[]
    if (![top, topPixels, left, leftPixels].every((value) => typeof value === 'number')) return this
    const toCssLength = (percent: number, pixels: number): string => `calc(${percent}% ${pixels > 0 ? '+' : '-'} ${Math.abs(pixels)}px)`
    this.style.top = toCssLength(top, topPixels)
    this.style.left = toCssLength(left, leftPixels)
    return this
  },
  css(this: Div, style: Record<string, any>): any {
    const { innerHTML, ...rest } = style
    if (innerHTML !== undefined) this.innerHTML = innerHTML
    Object.assign(this.style, rest)
    return this
  },
}
extendPrototype(HTMLDivElement.prototype, divMethods)
extendPrototype(HTMLTableElement.prototype, {
  get(this: HTMLTableElement, row: number, column: number): HTMLTableCellElement | undefined {
    return this.rows[row]?.cells[column]
  },
})
