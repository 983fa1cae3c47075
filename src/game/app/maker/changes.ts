/** Tracks unsaved changes in one part of the maker, and marks its tile and screen while there are any. */
export class UnsavedChanges {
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
  /** Whether a form contains input that was neither applied nor discarded. */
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
  /** Returns a function to call when saving has ended. Changes that were made in the meantime stay unsaved. */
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
