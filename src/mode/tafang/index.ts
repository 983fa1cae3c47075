/** Tower defence: every round, an enemy enters at the top. If an enemy reaches an exit at the bottom, the game is lost. */
import { prepareBoard, showMenuButton } from '../chess/board/view.ts'
import { buildMap, buildWalls } from './maps.ts'

declare global {
  interface Lib {
    mechlist: string[]
  }
  interface Status {
    /** The characters that can still appear, as recruits or as enemies. */
    characterList: string[]
  }
}

const HELP = [
  '阻止敌人到达最下方的出口，坚持到给定的回合数即获得胜利。',
  '每轮可获得10个行动点，用来布置机关或招募武将。场上每有一名友方武将，行动点减一；难度越高，花费越多。未用完的行动点将减半（向下取整）并累积到下一轮。',
  '每轮在最上方的一个随机位置出现一名敌人；若最上方已有角色，则将其向下推一格。',
  '战场上最多有3个相同的机关，每个机关在布置3轮后消失。战场上最多有5名友方武将。',
  '敌方角色到达出口时游戏失败；己方角色到达出口时离开战场。',
]

const canAppear = (id: string): boolean =>
  !/^(treasure|tafang_mech)_/.test(id) &&
  !lib.character[id][4]?.some((tag) => tag === 'minskin' || tag === 'boss') &&
  !lib.config.forbidchess.includes(id) &&
  !lib.filter.characterDisabled(id)

export default {
  sheets: ['chess', 'tafang', 'scenes'],
  start: [
    ({ event }) => {
      showMenuButton()
      Object.assign(lib.character, lib.characterPack.mode_tafang)
      lib.mechlist = Object.keys(lib.characterPack.mode_tafang)
      if (game.playWaitingReplay()) {
        game.me = ui.create.player()
        return event.finish()
      }
      prepareBoard()
      game.showHistory()
      buildMap('basic_medium')
      const walls = buildWalls()
      if (lib.config.show_handcardbutton) ui.create.teamHands()
      game.startRecording(_status.mapname)
      game.addVideo('initobs', null, walls)
      Object.assign(_status, {
        characterList: Object.keys(lib.character).filter(canAppear).randomSort(),
        friends: [],
        enemies: [],
        turnCount: 0,
        turnTotal: Number.parseInt(get.config('tafang_turn')),
        remainingCount: 0,
      })
      ui.turnCount = ui.create.system('', null, true)
      lib.init.onfree()
      event.trigger('gameStart')
      game.phaseLoopTafang()
    },
  ],
  game: {
    replayOpening: buildMap,
    getVideoName: () => [get.translation(game.me.name) || '塔防', '塔防模式'],
    addOverDialog: (dialog) => dialog.classList.add('center'),
  },
  cardPack: { mode_tafang: [] },
  translate: { mode_tafang_character_config: '塔防模式', mode_tafang_card_config: '塔防模式' },
  help: { 塔防模式: `<ul><li>${HELP.join('</li><li>')}</li></ul>` },
} satisfies Partial<ModeModule>
