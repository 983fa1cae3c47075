/** What was changed in one part of the maker and is not saved yet. Its tile and its screen show that. */
export class Changes {
  #made = 0
  #saved = 0
  #typed = false
  readonly #shown: Element[]

  constructor(...shown: Element[]) {
    this.#shown = shown
  }
  get any(): boolean {
    return this.#typed || this.#made > this.#saved
  }
  /** Whether something stands in a form that was neither taken over nor dropped. */
  get typed(): boolean {
    return this.#typed
  }
  set typed(typed) {
    this.#typed = typed
    this.#show()
  }
  add(): void {
    this.#made++
    this.#show()
  }
  /** Saving takes a while, and what is changed meanwhile is not saved with it: the answer is for when it has ended. */
  beginSaving(): () => void {
    const made = this.#made
    return () => {
      this.#saved = made
      this.#show()
    }
  }
  #show(): void {
    for (const node of this.#shown) node.classList.toggle('changed', this.any)
  }
}
