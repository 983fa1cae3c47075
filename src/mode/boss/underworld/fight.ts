/** 捉鬼驱邪: four demons, one after the other. Between them, the challengers keep their hit points and cards. */
import { hideSeat, createMultiStageBoss, createStagedRules, createStageSkills } from '../stages.ts'

/** The possible bosses of the next stage, by a skill of the dead boss. */
const SUCCESSORS: Record<string, string[]> = {
  boss_bianshen2: ['boss_niutou', 'boss_mamian'],
  boss_bianshen3: ['boss_baiwuchang', 'boss_heiwuchang'],
  boss_bianshen4: ['boss_luocha', 'boss_yecha'],
}

const listSuccessors = (dead: Player): string[] | undefined =>
  dead === game.boss ? SUCCESSORS[dead.skills.find((id) => id in SUCCESSORS)!] : undefined

export const boss_zhuoguiquxie = createMultiStageBoss({
  id: 'boss_zhuoguiquxie',
  title: '捉鬼驱邪',
  colour: 'shu',
  skill: 'boss_bianshen',
  first: ['boss_chi', 'boss_mo', 'boss_wang', 'boss_liang'],
  stages: ['魑、魅、魍、魉', '牛头、马面', '白无常、黑无常', '罗刹、夜叉'].map((demons) => demons + '中的随机一个'),
})

export default {
  boss: {
    boss_zhuoguiquxie: createStagedRules({
      endsStage: (dead) => !!listSuccessors(dead),
      hideStage: hideSeat,
      nextStage(dead) {
        game.createEvent('changeStage', false).setContent([() => game.delay(), () => game.changeBoss(listSuccessors(dead)!.randomGet())])
      },
    }),
  },
  skill: Object.assign({}, ...Object.keys(SUCCESSORS).map(createStageSkills)),
} satisfies Partial<ModeModule>
