export const hs_nate: Character = {
  entry: ['male', 'wu', 4, ['chuidiao']],
  intro: '天下闻名的钓鱼人。外面打得天翻地覆，他只关心今天的浮漂动了没有。',
  skills: {
    chuidiao: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [
        ({ player }) => {
          const caught = get.rand(0, 2)
          if (caught) player.draw(caught)
        },
      ],
    },
  },
  texts: {
    hs_nate: '纳特',
    chuidiao: '垂钓',
    chuidiao_info: '锁定技，结束阶段，你随机摸零至两张牌。',
  },
}
