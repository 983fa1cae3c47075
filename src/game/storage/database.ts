/** Pictures, settings and saved data on this device. As long as no database is open, every question is answered at once. */
import { define } from '../define.ts'

declare global {
  interface Lib {
    /** The open database. */
    db?: IDBDatabase
  }
}

const storage = {
  putDB(_store: string, _id: string, item: unknown, _done?: () => void): unknown {
    return item
  },
  getDB(_store: string, _id?: string | null, found?: (value: any) => void): void {
    found?.(null)
  },
  deleteDB(_store: string, _id?: string, done?: (deleted: boolean) => void): void {
    done?.(false)
  },
  /** Sets a setting, or with `mode` (true for the running one) one of that mode. Without a value it is deleted. */
  saveConfig(key: string, value?: unknown, mode?: boolean | string, done?: () => void): void {
    const name = typeof mode === 'string' ? mode : lib.config.mode
    const settings: Record<string, unknown> = mode ? (lib.config.mode_config[name] ??= {}) : lib.config
    if (value == null) delete settings[key]
    else settings[key] = value
    done?.()
  },
  reload(): void {
    if (_status.reloading) return
    _status.reloading = true
    location.reload()
  },
}
define(game, storage)

type Storage = typeof storage
declare global {
  interface Game extends Storage {}
}
