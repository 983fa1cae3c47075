/** The options for music, sounds and voices. */
import { MAX_VOLUME, setVolume } from '../../view/sound/volume.ts'
import { toggleRows } from './rows.ts'

const VOLUME_CHOICES = Object.fromEntries([...'〇一二三四五六七八'].map((label, level) => [level, label]))

export const audioOptions = {
  background_music: {
    name: '背景音乐',
    init: 'music_default',
    /** The other music tracks are added at startup. */
    item: { music_default: '默认' } as Choices,
    onsave: (): void => game.playBackgroundMusic(),
  },
  import_music: { name: '', clear: true },
  background_audio: { name: '游戏音效', init: true },
  background_speak: { name: '人物配音', init: true },
  volumn_audio: {
    name: '音效音量',
    init: MAX_VOLUME,
    item: VOLUME_CHOICES,
    onclick: (level: string): void => setVolume('volumn_audio', Number(level)),
  },
  volumn_background: {
    name: '音乐音量',
    init: MAX_VOLUME,
    item: VOLUME_CHOICES,
    onclick: (level: string): void => setVolume('volumn_background', Number(level)),
  },
  update({ background_music }, rows) {
    toggleRows(rows, { import_music: background_music === 'music_custom' && (lib.device || lib.node) })
  },
} satisfies Options
