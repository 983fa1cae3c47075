export const jiangqing: Character = {
  entry: ['male', 'wu', 4, ['shangyi']],
  pairs: ['zhoutai'],
  intro: '字公奕，九江寿春人，早年随孙策平定江东，屡立战功。身居高位而生活俭朴；徐盛曾与他有隙，他却在孙权面前极力称许，时人服其器量。',
  skills: {
    shangyi: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) =>
          player
            .chooseButton(['请选择卡牌', '<div class="text center">你可以弃置其中一张黑色牌</div>', target.getCards('h')])
            .set('filterButton', ({ link }) => get.color(link) === 'black')
            .orEnd(),
        ({ target, result }) => target.discard(result.links),
      ],
      ai: { order: 11, threaten: 1.1, result: { target: (_player, target) => -target.countCards('h') } },
    },
  },
  texts: {
    jiangqing: '蒋钦',
    shangyi: '尚义',
    shangyi_info: '出牌阶段限一次，你可以观看一名其他角色的手牌，然后你可以弃置其中一张黑色牌。',
  },
}
