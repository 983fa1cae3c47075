/** The scenes and stages that the player keeps. */
import { isScene } from './scene/record.ts'
import { isStage } from './stage/record.ts'

export interface Saved {
  scene: Scene
  stage: Stage
}
export type Sort = keyof Saved

const IS_SOUND: Record<Sort, (record: unknown) => boolean> = { scene: isScene, stage: isStage }

/** They also come from others: what is none is passed over. */
export const soundOf = <S extends Sort>(sort: S, records: unknown): Record<string, Saved[S]> =>
  Object.fromEntries(Object.entries(records ?? {}).filter(([, record]) => IS_SOUND[sort](record)))

export const savedOf = <S extends Sort>(sort: S): Record<string, Saved[S]> => soundOf(sort, lib.storage[sort])

/** Also while the host is the running mode. */
export const changeSaved = <S extends Sort>(sort: S, change: (all: Record<string, Saved[S]>) => void): Promise<boolean> =>
  game.changeSaved<Record<string, Saved[S]>>(sort, {}, (all) => void change(all), 'brawl')

/** What is stored under a name now: another tab may have changed it. */
export const storedAs = async <S extends Sort>(sort: S, name: string): Promise<Saved[S] | undefined> => {
  await changeSaved(sort, () => {})
  return get.own(savedOf(sort), name)
}

/** One of the same name gives way to it. */
export const keep = <S extends Sort>(sort: S, record: Saved[S]): Promise<boolean> =>
  changeSaved(sort, (all) => {
    delete all[record.name]
    all[record.name] = record
  })
