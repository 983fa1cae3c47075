/** Unsaved scenes and stages in the editors. The player is asked before they are lost. */
import type { RecordKind } from './saved.ts'

interface Draft {
  question: string
  isUnsaved(): boolean
  clear(): void
}

const drafts: Partial<Record<RecordKind, Draft>> = {}

/** Registers an editor when it is built. */
export const registerDraft = (kind: RecordKind, draft: Draft): void => {
  drafts[kind] = draft
  game.warnBeforeLeaving(() => draft.isUnsaved() && draft.question)
}

/** Clears these editors. Asks the player before something unsaved is lost, and returns false to keep it. */
export const discardDrafts = (...kinds: RecordKind[]): boolean => {
  const openDrafts = kinds.flatMap((kind) => drafts[kind] ?? [])
  if (!openDrafts.every((draft) => !draft.isUnsaved() || confirm(draft.question))) return false
  for (const draft of openDrafts) draft.clear()
  return true
}
