/** What could not be read or stored is said in words. */
import { notify } from '../start/notice.ts'

declare global {
  interface Status {
    /** What is stored could not be read: this page plays on with a first start's values, and writes nothing over it. */
    unsaved?: boolean
  }
}

export const FULL = '存储空间已满或不可用'

export const tellNotStored = (): void => notify('保存失败：' + FULL)

export const stopSaving = (): void => {
  _status.unsaved = true
  notify('无法读取已保存的数据，本次游戏不会保存，请稍后重新打开')
}
