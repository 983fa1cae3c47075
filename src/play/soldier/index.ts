/** Every seat has three soldiers. It can use their skills, and sacrifice them to prevent damage. The menu does not offer this pack. */
import { createHelpPage } from '../help.ts'
import archers from './archers.ts'
import countrymen from './countrymen.ts'
import foot from './foot.ts'
import mounted from './mounted.ts'
import train from './train.ts'

const SOLDIER_IDS =
  `qingbubing zhongbubing qingqibing zhongqibing gongjianbing qiangnubing changqiangbing yuandunbing daojianbing shuijun junyi
  huojianbing chihou tongxinbing yunshubing qingchebing zhongchebing fubing qixiebing qisheshou weibing shubing wubing qunbing`.split(/\s+/)

const RULES = [
  '游戏开始时，每名角色随机获得三个士兵',
  '回合开始时，你选择一个士兵，获得其技能直到你的下回合开始',
  '当你即将受到伤害时，你可以牺牲一个士兵以防止此伤害',
]
const TEXTS: Record<string, string> = Object.assign({}, ...[archers, countrymen, foot, mounted, train].map(({ translate }) => translate))

const skill: Record<string, Skill> = {
  _soldier: {
    trigger: { global: 'gameStart' },
    forced: true,
    popup: false,
    $soldiers: SOLDIER_IDS,
    filter: () => !_status.connectMode,
    content: [
      ({ player }) => {
        _status.soldierList ??= lib.skill._soldier.$soldiers.slice().randomSort()
        player.storage.soldier = _status.soldierList!.splice(0, 3)
        player.addSkill('soldier')
      },
    ],
  },
  soldier: {
    group: ['soldier2', 'soldier3'],
    mark: true,
    marktext: '兵',
    intro: { content: (soldiers: string[] = []) => soldiers.map((id) => get.translation(id)).join('、') },
  },
  soldier2: {
    trigger: { player: 'phaseBegin' },
    priority: 10,
    forced: true,
    popup: false,
    filter: (_phase, player) => player.storage.soldier?.length,
    content: [
      ({ player }) => {
        const soldiers: string[] = player.storage.soldier.slice()
        player.removeSkill(soldiers)
        player.chooseSkill(soldiers, { prompt: '选择一个士兵', ai: () => Math.random() })
      },
      ({ player, result }) => {
        player.addSkill(result.control)
        player.popup(result.control)
      },
    ],
  },
  soldier3: {
    trigger: { player: 'damageBefore' },
    direct: true,
    filter: (_event, player) => player.storage.soldier?.length,
    content: [
      ({ player }) => player.chooseControl([...player.storage.soldier, 'cancel2'], 0).set('prompt', '选择替你承受伤害的士兵'),
      ({ player, trigger, result: { control: soldier } }) => {
        if (soldier === 'cancel2') return
        game.log(player, '牺牲了' + get.translation(soldier))
        player.storage.soldier.remove(soldier)
        player.markSkill('soldier', true)
        player.removeSkill(soldier)
        player.popup(soldier)
        trigger.cancel()
      },
    ],
  },
}

declare global {
  interface Status {
    /** The soldiers that have not been dealt yet. */
    soldierList?: string[]
  }
}

export default {
  mode: ['identity', 'guozhan', 'versus'],
  skill,
  help: { 士兵模式: createHelpPage([...RULES, ...SOLDIER_IDS.map((id) => `${TEXTS[id]}：${TEXTS[id + '_info']}`)]) },
  // This text cannot be in `translate`, where the key `soldier` is ignored because it is the id of the pack.
  init: () => void (lib.translate.soldier = '士兵'),
} satisfies Partial<PlayPack>
