/** The IndexedDB database. Operations run one at a time, so each sees the result of the one before. */
import { define } from '../../base/define.ts'
import { reportSaveFailure } from './errors.ts'

declare global {
  interface Lib {
    /** The open database. Without one, settings and saved data are in `localStorage`. */
    db?: IDBDatabase
    /** Queued operations. */
    ondb: QueuedOperation[]
    /** Operations that were started in the callback of another operation. They run before those in `ondb`. */
    ondb2: QueuedOperation[]
  }
  interface Status {
    /** True while new operations are added to `ondb2`, not to `ondb`. */
    dburgent?: boolean
    /** Whether to reload the page once the queue is empty. */
    waitingToReload?: boolean
  }
}

type QueuedOperation = () => void
type StoreName = 'video' | 'image' | 'audio' | 'config' | 'data'

const DATABASE_VERSION = 4
const STORE_PARAMETERS: Record<StoreName, IDBObjectStoreParameters | undefined> = {
  video: { keyPath: 'time' },
  image: undefined,
  audio: undefined,
  config: undefined,
  data: undefined,
}

/** Whether another tab has deleted or updated the database. */
let isReplaced = false

/** Opens the database, or returns undefined if that fails. The game also runs without a database. */
export const openDatabase = (getFactory = (): IDBFactory => indexedDB): Promise<IDBDatabase | undefined> =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = getFactory().open(lib.configprefix + 'data', DATABASE_VERSION)
    request.onupgradeneeded = () => {
      const { result: db } = request
      for (const [store, options] of Object.entries(STORE_PARAMETERS))
        if (!db.objectStoreNames.contains(store)) db.createObjectStore(store, options)
    }
    request.onsuccess = () => {
      const { result: db } = request
      // Close the database when a reset in another tab deletes it. An open connection would block the deletion.
      db.onversionchange = () => {
        isReplaced = true
        db.close()
      }
      resolve(db)
    }
    request.onerror = request.onblocked = () => reject(request)
  }).catch((error) => void console.error('Failed to open the database:', error))

/** Returns access to the databases through a new frame. The closed shadow root hides the frame from the host of an online room. */
export const createFrameFactory = (): IDBFactory => {
  const frame = document.createElement('iframe')
  const container = document.createElement('div')
  container.style.display = 'none'
  container.attachShadow({ mode: 'closed' }).append(frame)
  document.body.append(container)
  return frame.contentWindow!.indexedDB
}

const isClosed = (db: IDBDatabase): boolean => {
  try {
    db.transaction('config')
    return false
  } catch {
    return true
  }
}

const reopenDatabase = async (): Promise<boolean> => {
  // An online guest's page has no database.
  if (!lib.db || isReplaced || !isClosed(lib.db)) return false
  const db = await openDatabase(createFrameFactory)
  if (db && lib.db) lib.db = db
  return !!db
}

let reopening: Promise<boolean> | undefined
/**
 * Opens the database again if the browser has closed it, and returns whether it did. Safari closes the databases of pages in the
 * background. Until a reload, only new frames can open them again.
 */
const reopenIfClosed = (): Promise<boolean> => (reopening ??= reopenDatabase().finally(() => (reopening = undefined)))

/** Copies a value if it comes from a frame, because arrays of a frame lack the methods that the game adds. */
const toOwnValue = <T>(value: T): T => (lib.db instanceof IDBDatabase ? value : structuredClone(value))

/** Queues an operation, and runs it in its own transaction. Then calls `end` with true if the operation has succeeded. */
const runOperation = (
  stores: string[],
  start: (...stores: IDBObjectStore[]) => IDBRequest | void,
  end: (stored: boolean, result?: any) => void,
  urgent = true,
  // Read `lib.db` now, because the page of an online guest clears it while operations are still queued.
  db = lib.db!,
): void => {
  if (lib.status.reload) {
    const waiting = _status.dburgent ? lib.ondb2 : lib.ondb
    waiting.push(() => runOperation(stores, start, end, urgent, db))
    return
  }
  lib.status.reload++
  const finishOperation = (stored: boolean, result?: unknown): void => {
    if (urgent) _status.dburgent = true
    try {
      end(stored, result)
    } finally {
      delete _status.dburgent
      game.reload2()
    }
  }
  const startTransaction = (isRetry = false): void => {
    const handleFailure = async (error: unknown): Promise<void> => {
      if (!isRetry && (await reopenIfClosed())) return startTransaction(true)
      console.error('Database operation failed:', error)
      finishOperation(false)
    }
    let transaction: IDBTransaction | undefined
    try {
      transaction = (lib.db ?? db).transaction(stores, 'readwrite')
      transaction.onabort = () => handleFailure(transaction!.error)
      const request = start(...stores.map((store) => transaction!.objectStore(store)))
      transaction.oncomplete = () => finishOperation(true, toOwnValue(request?.result))
    } catch (error) {
      if (!transaction) return void handleFailure(error)
      console.error(error)
      transaction.abort()
    }
  }
  startTransaction()
}

/** Runs an operation that stores something, and tells the player if it fails. */
const runWriteOperation: typeof runOperation = (stores, start, end, urgent) =>
  runOperation(
    stores,
    start,
    (stored) => {
      if (!stored) reportSaveFailure()
      end(stored)
    },
    urgent,
  )

/** Maps the ids of entries to functions that return the new value. The entry is deleted if the result is null or undefined. */
export type Updaters = Record<string, (stored: any) => unknown>

const updateStore = (store: IDBObjectStore, updaters: Updaters): void => {
  for (const [id, updater] of Object.entries(updaters)) {
    const read = store.get(id)
    read.onsuccess = () => {
      try {
        const item = updater(toOwnValue(read.result))
        if (item == null) store.delete(id)
        else store.put(item, id)
      } catch (error) {
        console.error(error)
        store.transaction.abort()
      }
    }
  }
}

/** Updates entries of one or more stores in one transaction. */
export const updateEntries = (
  changes: Partial<Record<StoreName, Updaters>>,
  done: (stored: boolean) => void,
  shouldReport = true,
): void => {
  const startUpdates = (...stores: IDBObjectStore[]): void =>
    stores.forEach((store) => updateStore(store, changes[store.name as StoreName]!))
  ;(shouldReport ? runWriteOperation : runOperation)(Object.keys(changes), startUpdates, done)
}

/** Reads a whole store into an object. Uses a cursor, because reading hundreds of replays at once would block the page. */
const readAllEntries = (store: string, end: (record: Record<string, any>, failed: boolean) => void): void => {
  const items: [IDBValidKey, unknown][] = []
  runOperation(
    [store],
    (open) => {
      const request = open.openCursor()
      request.onsuccess = () => {
        const { result: cursor } = request
        if (!cursor) return
        items.push([cursor.key, toOwnValue(cursor.value)])
        cursor.continue()
      }
    },
    (read) => end(Object.fromEntries(items), !read),
  )
}

/** Returns all entries of a store. Rejects if the store cannot be read, so that it is never mistaken for an empty one. */
export const readStore = (store: StoreName): Promise<Record<string, any>> =>
  new Promise((resolve, reject) =>
    readAllEntries(store, (record, failed) => (failed ? reject(new Error('Failed to read the store ' + store)) : resolve(record))),
  )

const queryReplays = async <T>(query: (replays: IDBObjectStore) => IDBRequest<T>): Promise<T> => {
  await reopenIfClosed()
  return new Promise((resolve, reject) => {
    const request = query(lib.db!.transaction('video').objectStore('video'))
    request.onsuccess = () => resolve(toOwnValue(request.result))
    request.onerror = () => reject(request.error!)
  })
}

/** Returns when each replay was saved, in ascending order. Bypasses the queue, so that other operations need not wait. */
export const readReplayTimes = (): Promise<number[]> => queryReplays((replays) => replays.getAllKeys() as IDBRequest<number[]>)

/** Returns all replays from the first to the last of these times. Pass only a few times, because a long read delays writes. */
export const readReplays = async ([first, ...others]: number[]): Promise<unknown[]> =>
  first === undefined ? [] : queryReplays((replays) => replays.getAll(IDBKeyRange.bound(first, others.at(-1) ?? first)))

const databaseMethods = {
  /** Stores an item. `id` is ignored for replays, because they contain their id. */
  putDB(store: string, id: string | number, item: unknown, callback?: () => void): unknown {
    if (!lib.db) {
      reportSaveFailure()
      return item
    }
    runWriteOperation(
      [store],
      (open) => (open.keyPath ? open.put(item) : open.put(item, id)),
      (stored) => {
        if (stored) callback?.()
      },
    )
  },
  /** Reads one entry. Without an id, reads all entries into an object. */
  getDB(store: string, id?: string | number | null, callback?: (value: any, failed?: boolean) => void): void {
    if (!callback) return
    if (!lib.db) return callback(null)
    if (id == null) return readAllEntries(store, callback)
    runOperation(
      [store],
      (open) => open.get(id),
      (read, value) => callback(value, !read),
    )
  },
  /** Deletes one entry or a range. Without an id, deletes all entries. */
  deleteDB(store: string, id?: string | number | IDBKeyRange | null, callback?: (deleted: boolean) => void): void {
    if (!lib.db) return callback?.(false)
    runWriteOperation(
      [store],
      (open) => (id == null ? open.clear() : open.delete(id)),
      (deleted) => callback?.(deleted),
      id == null,
    )
  },
  /** Called when an operation has ended. Starts the next operation or, if none is left, reloads the page if requested. */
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
define(game, databaseMethods)
lib.ondb = []
lib.ondb2 = []

declare global {
  interface Game extends Of<typeof databaseMethods> {}
}
