/** The database of this device. One operation runs at a time, so each finds what the one before has left. */
import { define } from '../../base/define.ts'
import { reportSaveFailure } from './errors.ts'

declare global {
  interface Lib {
    /** The open database. Without one, settings and saved data lie in key-value storage. */
    db?: IDBDatabase
    /** Operations that wait. Those asked for by an operation's callback come first. */
    ondb: Waiting[]
    ondb2: Waiting[]
  }
  interface Status {
    /** An operation's callback runs. */
    dburgent?: boolean
    /** A reload waits until nothing is under way. */
    waitingToReload?: boolean
  }
}

type Waiting = () => void
type Store = 'video' | 'image' | 'audio' | 'config' | 'data'

const VERSION = 4
const STORES: Record<Store, IDBObjectStoreParameters | undefined> = {
  video: { keyPath: 'time' },
  image: undefined,
  audio: undefined,
  config: undefined,
  data: undefined,
}

/** Opens the database. Whatever keeps it closed, the game goes on without it. */
export const openDatabase = (): Promise<IDBDatabase | undefined> =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(lib.configprefix + 'data', VERSION)
    request.onupgradeneeded = () => {
      const { result: db } = request
      for (const [store, options] of Object.entries(STORES)) if (!db.objectStoreNames.contains(store)) db.createObjectStore(store, options)
    }
    request.onsuccess = () => {
      const { result: db } = request
      // A reset deletes the database: that waits for every page that holds it open.
      db.onversionchange = () => db.close()
      resolve(db)
    }
    request.onerror = request.onblocked = () => reject(request)
  }).catch((error) => void console.error('The database does not open:', error))

/**
 * Runs an operation in a transaction of its own, or lets it wait for its turn. `end` gets what was asked for once
 * everything is stored, or nothing when it failed.
 */
const operate = (
  stores: string[],
  start: (...stores: IDBObjectStore[]) => IDBRequest | void,
  end: (stored: boolean, result?: any) => void,
  urgent = true,
  // By the time of its turn a guest's page may have let go of it.
  db = lib.db!,
): void => {
  if (lib.status.reload) {
    const waiting = _status.dburgent ? lib.ondb2 : lib.ondb
    waiting.push(() => operate(stores, start, end, urgent, db))
    return
  }
  lib.status.reload++
  const close = (stored: boolean, result?: unknown): void => {
    if (urgent) _status.dburgent = true
    try {
      end(stored, result)
    } finally {
      delete _status.dburgent
      game.reload2()
    }
  }
  let transaction: IDBTransaction | undefined
  try {
    transaction = db.transaction(stores, 'readwrite')
    transaction.onabort = () => {
      console.error('The database refuses:', transaction!.error)
      close(false)
    }
    const request = start(...stores.map((store) => transaction!.objectStore(store)))
    transaction.oncomplete = () => close(true, request?.result)
  } catch (error) {
    console.error(error)
    if (transaction) transaction.abort()
    else setTimeout(close, 0, false)
  }
}

/** The same for an operation that stores: the player hears when it fails. */
const write: typeof operate = (stores, start, end, urgent) =>
  operate(
    stores,
    start,
    (stored) => {
      if (!stored) reportSaveFailure()
      end(stored)
    },
    urgent,
  )

/** What becomes of stored entries, by their ids. Nothing made deletes one. */
export type Updaters = Record<string, (stored: any) => unknown>

const update = (store: IDBObjectStore, makers: Updaters): void => {
  for (const [id, make] of Object.entries(makers)) {
    const read = store.get(id)
    read.onsuccess = () => {
      try {
        const item = make(read.result)
        if (item == null) store.delete(id)
        else store.put(item, id)
      } catch (error) {
        console.error(error)
        store.transaction.abort()
      }
    }
  }
}

/** Replaces entries of one or more stores, with no other page in between: all or none. */
export const updateEntries = (changes: Partial<Record<Store, Updaters>>, done: (stored: boolean) => void): void =>
  write(Object.keys(changes), (...stores) => stores.forEach((store) => update(store, changes[store.name as Store]!)), done)

/** A whole store as one record. Item after item: hundreds of replays at once would hold up the page. */
const readAll = (store: string, end: (record: Record<string, any>, failed: boolean) => void): void => {
  const items: [IDBValidKey, unknown][] = []
  operate(
    [store],
    (open) => {
      const request = open.openCursor()
      request.onsuccess = () => {
        const { result: cursor } = request
        if (!cursor) return
        items.push([cursor.key, cursor.value])
        cursor.continue()
      }
    },
    (read) => end(Object.fromEntries(items), !read),
  )
}

/** A store that cannot be read is not an empty one. */
export const readStore = (store: Store): Promise<Record<string, any>> =>
  new Promise((resolve, reject) => readAll(store, (record, failed) => (failed ? reject(new Error('Not read: ' + store)) : resolve(record))))

const askReplays = <T>(question: (replays: IDBObjectStore) => IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    const request = question(lib.db!.transaction('video').objectStore('video'))
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error!)
  })

/** When the stored replays were made, in order. There may be a thousand of them: they are read beside the queue, where nothing waits for them. */
export const replayTimes = (): Promise<number[]> => askReplays((replays) => replays.getAllKeys() as IDBRequest<number[]>)

/** Reads the replays of neighbouring times, a few at once: what is to be saved waits for no more. */
export const readReplays = async ([first, ...others]: number[]): Promise<unknown[]> =>
  first === undefined ? [] : askReplays((replays) => replays.getAll(IDBKeyRange.bound(first, others.at(-1) ?? first)))

const database = {
  /** The callback runs once the item is stored. Replays carry their id in themselves. */
  putDB(store: string, id: string | number, item: unknown, callback?: () => void): unknown {
    if (!lib.db) {
      reportSaveFailure()
      return item
    }
    write(
      [store],
      (open) => (open.keyPath ? open.put(item) : open.put(item, id)),
      (stored) => {
        if (stored) callback?.()
      },
    )
  },
  /** Hands over what lies under an id, or the whole store as a record, and whether reading has failed. */
  getDB(store: string, id?: string | number | null, callback?: (value: any, failed?: boolean) => void): void {
    if (!callback) return
    if (!lib.db) return callback(null)
    if (id == null) return readAll(store, callback)
    operate(
      [store],
      (open) => open.get(id),
      (read, value) => callback(value, !read),
    )
  },
  /** Deletes what lies under an id or a range of them, or without one everything in the store. */
  deleteDB(store: string, id?: string | number | IDBKeyRange | null, callback?: (deleted: boolean) => void): void {
    if (!lib.db) return callback?.(false)
    write(
      [store],
      (open) => (id == null ? open.clear() : open.delete(id)),
      (deleted) => callback?.(deleted),
      id == null,
    )
  },
  /** The end of an operation: the next one's turn, or that of a reload. */
  reload2(): void {
    lib.status.reload--
    if (lib.status.reload) return
    const next = lib.ondb2.shift() ?? lib.ondb.shift()
    if (next) return next()
    if (!_status.waitingToReload) return
    delete _status.waitingToReload
    location.reload()
  },
}
define(game, database)
lib.ondb = []
lib.ondb2 = []

declare global {
  interface Game extends Of<typeof database> {}
}
