/** The player's saved scenes and stages. */
import { isScene } from './scene/record.ts'
import { isStage } from './stage/record.ts'

export interface Saved {
  scene: Scene
  stage: Stage
}
export type RecordKind = keyof Saved

const VALIDATORS: Record<RecordKind, (record: unknown) => boolean> = { scene: isScene, stage: isStage }

/** Returns the valid scenes or stages. They may come from other people, so invalid ones are ignored. */
export const filterValid = <S extends RecordKind>(kind: S, records: unknown): Record<string, Saved[S]> =>
  Object.fromEntries(Object.entries(records ?? {}).filter(([, record]) => VALIDATORS[kind](record)))

export const getSaved = <S extends RecordKind>(kind: S): Record<string, Saved[S]> => filterValid(kind, lib.storage[kind])

/** Changes the saved scenes or stages, even while another mode is running. */
export const changeSaved = <S extends RecordKind>(kind: S, change: (all: Record<string, Saved[S]>) => void): Promise<boolean> =>
  game.changeSaved<Record<string, Saved[S]>>(kind, {}, (all) => void change(all), 'brawl')

/** Reads a scene or stage from the storage, because another tab may have changed it. */
export const readStored = async <S extends RecordKind>(kind: S, name: string): Promise<Saved[S] | undefined> => {
  await changeSaved(kind, () => {})
  return get.own(getSaved(kind), name)
}

/** Saves a scene or stage. Replaces an older one with the same name. */
export const storeRecord = <S extends RecordKind>(kind: S, record: Saved[S]): Promise<boolean> =>
  changeSaved(kind, (all) => {
    delete all[record.name]
    all[record.name] = record
  })
