import { addCommonCards } from './topup.ts'

export default { arenaReady: addCommonCards } satisfies Partial<PlayPack>
