import { topUp } from './topup.ts'

export default { arenaReady: topUp } satisfies Partial<PlayPack>
