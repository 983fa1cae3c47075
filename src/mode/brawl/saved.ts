/** The player's saved scenes and stages. */
import { isScene } from './scene/record.ts'
import { isStage } from './stage/record.ts'

export interface Saved {
  scene: Scene
  stage: Stage
}
export type Sort = keyof Saved

const VALIDATORS: Record<Sort, (record: unknown) => boolean> = { scene: isScene, stage: isStage }

/** Returns the valid records. Invalid ones are ignored, because the records may come from other people. */
export const selectValid = <S extends Sort>(sort: S, records: unknown): Record<string, Saved[S]> =>
  Object.fromEntries(Object.entries(records ?? {}).filter(([, record]) => VALIDATORS[sort](record)))

export const savedOf = <S extends Sort>(sort: S): Record<string, Saved[S]> => selectValid(sort, lib.storage[sort])

/** Also works while another mode is running. */
export const changeSaved = <S extends Sort>(sort: S, change: (all: Record<string, Saved[S]>) => void): Promise<boolean> =>
  game.changeSaved<Record<string, Saved[S]>>(sort, {}, (all) => void change(all), 'brawl')

/** Returns what is stored under a name now, since another tab may have changed it. */
export const readStored = async <S extends Sort>(sort: S, name: string): Promise<Saved[S] | undefined> => {
  await changeSaved(sort, () => {})
  return get.own(savedOf(sort), name)
}

/** Replaces a record with the same name. */
export const storeRecord = <S extends Sort>(sort: S, record: Saved[S]): Promise<boolean> =>
  changeSaved(sort, (all) => {
    delete all[record.name]
    all[record.name] = record
  })
