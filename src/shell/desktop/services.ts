/** The app's side of the bridge: the functions that the page may call. */
import type { Call, Message } from '../bridge.ts'
import type { Files } from '../shell.ts'

/** `report` sends progress to the page before the function returns. */
export type Services = Record<string, (args: any[], report: (...progress: unknown[]) => void) => unknown>

export const createFileServices = (files: Files): Services => ({
  read: async ([path]) => Buffer.from(await files.read(path)).toString('base64'),
  write: ([path, data]) => files.write(path, Buffer.from(data, 'base64')),
  move: ([from, to]) => files.move(from, to),
  remove: ([path]) => files.remove(path),
  list: ([folder]) => files.list(folder),
  makeFolder: ([path]) => files.makeFolder(path),
  download: ([address, path], report) => files.download(address, path, report),
})

export const handleCall = async (services: Services, text: string, reply: (message: Message) => void): Promise<void> => {
  const { id, name, args }: Call = JSON.parse(text)
  try {
    if (!Object.hasOwn(services, name)) throw new Error(`Unknown shell function "${name}"`)
    reply({ id, result: await services[name](args, (...progress) => reply({ id, progress })) })
  } catch (error) {
    reply({ id, error: (error as Error).message })
  }
}
