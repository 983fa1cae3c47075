/** Sounds, voices and music. There are no recordings yet: every call is answered by silence. */
import { define } from '../define.ts'

const silence = {
  playAudio(..._path: any[]): void {},
  playSkillAudio(_name: string, _index?: number): void {},
  trySkillAudio(_skill: string, _player: Player, _direct?: boolean): void {},
  playBackgroundMusic(): void {},
}
define(game, silence)

type Silence = typeof silence
declare global {
  interface Game extends Silence {}
}
