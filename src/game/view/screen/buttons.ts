/** Buttons are the selectable parts of a dialog. The `link` of a button is the card, character or other value that it represents. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** Placeholders that become buttons after loading. */
    prebutton?: Placeholder[]
  }
  interface GameEvent {
    excludeButton?: Button[]
  }
  type ButtonType = 'blank' | 'card' | 'vcard' | 'character' | 'player' | 'text'
  interface Placeholder extends HTMLDivElement {
    link: any
    /** Turns the placeholder into a button. */
    activate?(): void
  }
}

const findCharacter = (id: string): CharacterEntry | undefined =>
  lib.character[id] ?? Object.values(lib.characterPack).find((characters) => characters[id])?.[id]

const showHitPoints = (node: HTMLDivElement, hp: number): void => {
  if (lib.config.buttoncharacter_style === 'old') {
    if (hp > 14) {
      node.classList.add('text')
      node.textContent = get.numStr(hp)
    } else for (let i = 0; i < hp; i++) ui.create.div(node)
    return
  }
  if (hp === 0) return node.hide()
  node.dataset.condition = hp > 3 ? 'high' : 'mid'
  ui.create.div(node)
  ui.create.div('.text', node).textContent = get.numStr(hp)
}

const renderCharacter = (button: Button, id: string): void => {
  const style = lib.config.buttoncharacter_style
  const node = {
    name: ui.create.div('.name', button),
    hp: ui.create.div('.hp', button),
    intro: ui.create.div('.intro', button),
    group: ui.create.div('.identity', button),
  }
  button.node = node
  button.setBackground(id, 'character')
  node.intro.textContent = lib.config.intro
  node.name.innerHTML = get.slimName(id)
  if (node.name.querySelectorAll('br').length >= 4) {
    node.name.classList.add('long')
    if (style === 'old') {
      button.addEventListener('mouseenter', ui.click.buttonnameenter)
      button.addEventListener('mouseleave', ui.click.buttonnameleave)
    }
  }
  const character = findCharacter(id)
  if (!character) return node.group.hide()
  const [, group, hp] = character
  showHitPoints(node.hp, hp)
  if (!node.hp.firstChild) node.name.style.top = '8px'
  if (style !== 'old') {
    button.classList.add('newstyle')
    node.name.dataset.nature = get.groupnature(group)
    node.group.dataset.nature = get.groupnature(group, 'raw')
  }
  if (!group || style === 'simple') return node.group.hide()
  ui.create.div(node.group).innerHTML = get.translation(group)
  node.group.style.backgroundColor = get.translation(group + 'Color')
}

const renderSeat = (button: Button, seat: Player): void => {
  button.node = { name: ui.create.div('.name', button), intro: ui.create.div('.intro', button) }
  button.node.intro.textContent = lib.config.intro
  if (!seat.name?.startsWith('unknown')) {
    button.setBackground(seat.name, 'character')
    button.node.name.innerHTML = get.slimName(seat.name)
  } else if (seat.node.name_seat) {
    button.classList.add('cardbg')
    ui.create.div('.text', button).textContent = seat.node.name_seat.textContent![0] + '号位'
  } else button.setBackground(seat.name1!, 'character')
}

/** Number of buttons in a dialog that are rendered immediately. All others are rendered lazily. */
const MAX_EAGER_BUTTONS = 40

/** Buttons further down a long list are rendered lazily: when they scroll into view, or when their `node` is read. */
const lazyObserver = new IntersectionObserver((entries) => {
  for (const { isIntersecting, target } of entries) if (isIntersecting) void (target as unknown as Button).node
})

const renderLazily = (button: Button, id: string): void => {
  const element = button as unknown as Element
  Object.defineProperty(button, 'node', {
    configurable: true,
    get() {
      lazyObserver.unobserve(element)
      delete (button as Partial<Button>).node
      renderCharacter(button, id)
      return button.node
    },
  })
  lazyObserver.observe(element)
}

/** Creates an empty button, or turns a placeholder into one. */
const createBlankButton = (className: string, position?: Element, placeholder?: HTMLDivElement): Button => {
  const node = placeholder ?? ui.create.div(position)
  node.classList.add('button', className)
  node.style.display = ''
  return node as unknown as Button
}

const copyCard = (card: Card, position?: Element): Button => {
  // The card may itself be a copy, which has no method `copy`.
  const copy = lib.element.card.copy.call(card, 'button', false) as unknown as Button
  position?.appendChild(copy)
  return copy
}

const buttonCreators: Record<ButtonType, (item: any, position?: Element, noclick?: boolean, node?: HTMLDivElement) => Button> = {
  blank: (_item, position) => createBlankButton('card', position),
  card: (card, position, noclick) => {
    const button = copyCard(card, position)
    if (!noclick) lib.setIntro(button)
    return button
  },
  vcard: (row, position, noclick) => {
    const button = ui.create.card(position, 'noclick', noclick)
    button.classList.add('button')
    return button.init(row) as unknown as Button
  },
  character: (id, position, noclick, node) => {
    const button = createBlankButton('character', position, node)
    if (position && position.childElementCount > MAX_EAGER_BUTTONS) renderLazily(button, id)
    else renderCharacter(button, id)
    if (!noclick) lib.setIntro(button)
    return button
  },
  player: (seat, position, noclick, node) => {
    const button = createBlankButton('character', position, node)
    renderSeat(button, seat)
    if (!noclick) lib.setIntro(button)
    return button
  },
  text: (item, position) => {
    const button = createBlankButton('text', position)
    button.innerHTML = get.translation(item)
    return button
  },
}

const createMethods = {
  button(item: any, type: ButtonType, position?: Element, noclick?: boolean, node?: HTMLDivElement): Button {
    // A card without a suit shows its type instead.
    if (type === 'vcard' && typeof item === 'string') item = [get.type(item), '', item]
    const button = buttonCreators[type](item, position, noclick, node)
    button.link = item
    Object.assign(button, lib.element.button)
    if (noclick) button.classList.add('noclick')
    else button.listen(ui.click.button)
    return button
  },
  /** While the page is loading, types that begin with "pre" create placeholders. */
  buttons(list: any[], type: ButtonType | `pre${ButtonType}`, position?: Element, noclick?: boolean): Button[] {
    if (!type.startsWith('pre') || !lib.onfree)
      return list.map((item) => ui.create.button(item, type.replace('pre', '') as ButtonType, position, noclick))
    if (!_status.prebutton) {
      _status.prebutton = []
      lib.onfree.push(() => {
        for (const placeholder of _status.prebutton!) placeholder.activate?.()
        delete _status.prebutton
      })
    }
    return list.map((item) => ui.create.prebutton(item, type.slice(3) as ButtonType, position, noclick)) as any[]
  },
  prebutton(item: any, type: ButtonType, position?: Element, noclick?: boolean): Placeholder {
    const placeholder = ui.create.div(position) as Placeholder
    placeholder.style.display = 'none'
    placeholder.link = item
    placeholder.activate = () => {
      ui.create.button(item, type, position, noclick, placeholder)
      delete placeholder.activate
    }
    _status.prebutton!.push(placeholder)
    return placeholder
  },
}

const methods = {
  /** Excludes the button from the current choice. */
  exclude(this: Button): void {
    ;(_status.event.excludeButton ??= []).add(this)
  },
}
define(ui.create, createMethods)
define(lib.element.button, methods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
