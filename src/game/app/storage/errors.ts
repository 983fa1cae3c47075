/** Tells the player what could not be read or stored. */
import { showToast } from '../start/toast.ts'

declare global {
  interface Status {
    /** True if stored data could not be read. The game then runs with defaults, and must not overwrite the data. */
    savingDisabled?: boolean
  }
}

export const STORAGE_FULL = '存储空间已满或不可用'

export const reportSaveFailure = (): void => showToast('保存失败：' + STORAGE_FULL)

export const disableSaving = (): void => {
  _status.savingDisabled = true
  showToast('无法读取已保存的数据，本次游戏不会保存，请稍后重新打开')
}
