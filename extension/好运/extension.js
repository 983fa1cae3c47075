/*
 * An example extension with a character, a card, an option and a help page. To try it, import a ZIP archive that contains
 * this file at the top level, with pictures and sounds next to it.
 *
 * The markers 'step 0', 'step 1', … divide `content` into steps. If a step asks a player, the next step gets the answer in
 * `result`. `await` does not wait for answers. A step cannot use variables of other steps or from outside `content`: store
 * what later steps need in `event`. The ids of characters, cards and skills must be unique in the whole game: use your own
 * prefix, such as `haoyun_`.
 */
game.import('extension', function (lib, game, ui, get, ai, _status) {
  return {
    name: '好运',
    // Runs after the game's packs are loaded, and before the package below is added. `config` has the values of the options.
    content: function (config, pack) {
      pack.skill.translate.haoyun_info += '（当前：' + get.cnNumber(Number(config.count)) + '张）'
    },
    config: {
      count: { name: '好运摸牌', init: '1', item: { 1: '一张', 2: '两张' } },
    },
    help: {
      好运: '<ul><li>判定结果为红色，即为好运</li></ul>',
    },
    package: {
      author: 'Velkar',
      intro: '回合开始时试试手气',
      version: '1.0',
      character: {
        character: {
          // The last field uses the picture of another character. Without it, the picture is haoyun_zhaoyun.jpg in this folder.
          haoyun_zhaoyun: ['male', 'shu', 4, ['haoyun'], ['character:zhaoyun']],
        },
        translate: { haoyun_zhaoyun: '福将赵云' },
      },
      skill: {
        skill: {
          haoyun: {
            trigger: { player: 'phaseBegin' },
            frequent: true,
            content: function () {
              'step 0'
              player.judge(function (card) {
                return get.color(card) === 'red' ? 1 : -1
              })
              'step 1'
              if (result.bool) player.draw(Number(game.getExtensionConfig('好运', 'count')))
            },
            ai: { threaten: 1.3 },
          },
        },
        translate: { haoyun: '好运', haoyun_info: '回合开始时，你可以进行判定，若结果为红色，你摸牌。' },
      },
      card: {
        card: {
          haoyun_fu: {
            type: 'trick',
            enable: true,
            selectTarget: -1,
            filterTarget: function (card, player, target) {
              return target === player
            },
            modTarget: true,
            content: function () {
              'step 0'
              target.chooseControl('摸两张牌', '回复体力', function () {
                return _status.event.player.isDamaged() ? '回复体力' : '摸两张牌'
              })
              'step 1'
              if (result.control === '摸两张牌') target.draw(2)
              else target.recover()
            },
            ai: { order: 7, useful: 4, value: 8, result: { target: 2 } },
          },
        },
        translate: { haoyun_fu: '福', haoyun_fu_info: '出牌阶段，对你使用。选择一项：摸两张牌；或回复1点体力。' },
        list: [
          ['heart', 8, 'haoyun_fu'],
          ['diamond', 8, 'haoyun_fu'],
        ],
      },
    },
  }
})
