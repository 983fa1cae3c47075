/** The heroes and the mechs. Other modes get them from the play pack `boss`. */
import { boss_chiyuzhuque } from './boss_chiyuzhuque.ts'
import { boss_duanyuzhongda } from './boss_duanyuzhongda.ts'
import { boss_fudibian } from './boss_fudibian.ts'
import { boss_gongshenyueying } from './boss_gongshenyueying.ts'
import { boss_jiarenzidan } from './boss_jiarenzidan.ts'
import { boss_jileibaihu } from './boss_jileibaihu.ts'
import { boss_juechenmiaocai } from './boss_juechenmiaocai.ts'
import { boss_liedixuande } from './boss_liedixuande.ts'
import { boss_lieshiyazi } from './boss_lieshiyazi.ts'
import { boss_lingjiaxuanwu } from './boss_lingjiaxuanwu.ts'
import { boss_qiaokuijunyi } from './boss_qiaokuijunyi.ts'
import { boss_shihuosuanni } from './boss_shihuosuanni.ts'
import { boss_tianhoukongming } from './boss_tianhoukongming.ts'
import { boss_tuntianchiwen } from './boss_tuntianchiwen.ts'
import { boss_yuhuoshiyuan } from './boss_yuhuoshiyuan.ts'
import { boss_yunpingqinglong } from './boss_yunpingqinglong.ts'

declare global {
  interface Lib {
    jiangeboss: Record<string, CharacterEntry>
  }
}

const ARMY = {
  boss_liedixuande,
  boss_gongshenyueying,
  boss_tianhoukongming,
  boss_yuhuoshiyuan,
  boss_qiaokuijunyi,
  boss_jiarenzidan,
  boss_duanyuzhongda,
  boss_juechenmiaocai,
  boss_jileibaihu,
  boss_yunpingqinglong,
  boss_lingjiaxuanwu,
  boss_chiyuzhuque,
  boss_fudibian,
  boss_tuntianchiwen,
  boss_shihuosuanni,
  boss_lieshiyazi,
}

export const jiangeboss = Object.fromEntries(Object.entries(ARMY).map(([id, { entry }]) => [id, entry]))

export default {
  jiangeboss,
  skill: {
    /** All mechs have this skill. */
    boss_jiguan: { mod: { targetEnabled: ({ name }) => (name === 'lebu' ? false : undefined) } },
  },
  translate: { boss_jiguan: '机关', boss_jiguan_info: '锁定技，你不能成为【乐不思蜀】的目标' },
} satisfies Partial<ModeModule>
