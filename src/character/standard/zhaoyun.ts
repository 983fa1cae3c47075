export const zhaoyun: Character = {
  entry: ['male', 'shu', 4, ['longdan']],
  pairs: ['liushan'],
  intro:
    '字子龙，常山真定人。先从公孙瓒，后随刘备。当阳长坂单骑护住幼主刘禅与甘夫人；汉水之战大开营门、偃旗息鼓，惊退曹军，刘备赞道：“子龙一身都是胆也。”',
  skills: {
    longdan: {
      group: ['longdan_sha', 'longdan_shan', 'longdan_draw'],
      subSkill: {
        sha: {
          audio: 2,
          enable: ['chooseToUse', 'chooseToRespond'],
          filterCard: { name: 'shan' },
          viewAs: { name: 'sha' },
          viewAsFilter: (player) => player.countCards('h', 'shan') > 0,
          prompt: '将一张闪当杀使用或打出',
          check: () => 1,
          ai: {
            respondSha: true,
            skillTagFilter: (player) => player.countCards('h', 'shan') > 0,
            effect: {
              target: (card, _player, _target, current) => {
                if (current < 0 && get.tag(card, 'respondSha')) return 0.6
              },
            },
            order: () => get.order({ name: 'sha' }) + 0.1,
            useful: -1,
            value: -1,
          },
        },
        shan: {
          audio: 2,
          enable: 'chooseToRespond',
          filterCard: { name: 'sha' },
          viewAs: { name: 'shan' },
          viewAsFilter: (player) => player.countCards('h', 'sha') > 0,
          prompt: '将一张杀当闪打出',
          check: () => 1,
          ai: {
            respondShan: true,
            skillTagFilter: (player) => player.countCards('h', 'sha') > 0,
            effect: {
              target: (card, _player, _target, current) => {
                if (current < 0 && get.tag(card, 'respondShan')) return 0.6
              },
            },
            order: 4,
            useful: -1,
            value: -1,
          },
        },
        draw: {
          trigger: { player: ['useCard', 'respond'] },
          forced: true,
          popup: false,
          filter: ({ skill }, player) => (skill === 'longdan_sha' || skill === 'longdan_shan') && get.zhu(player, 'shouyue') !== null,
          content: [({ player }) => player.draw()],
        },
      },
    },
  },
  texts: {
    zhaoyun: '赵云',
    longdan: '龙胆',
    longdan_info: '你可以将一张【杀】当【闪】打出，或将一张【闪】当【杀】使用或打出。',
  },
}
