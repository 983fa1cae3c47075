/** The landscape and the landmark of each place in the story. Landmarks are emblems. */
export const PLACES: Record<string, [view: string, landmark: string]> = {
  hulaoguan: ['zhanhuo_bg', 'rempart'], huanghedukou: ['huangtian_bg', 'sailboat'], yanmenguan: ['september_bg', 'stone-wall'], changjiangdukou: ['yinxiang_bg', 'shooner-sailboat'], jiamengguan: ['zhulin_bg', 'hill-fort'],
  taoyuanxiang: ['taoyuan_bg', 'fruit-tree'], yingxiongting: ['yinxiang_bg', 'shinto-shrine'], nanyang: ['zhulin_bg', 'hut'], xinye: ['september_bg', 'palisade'], xujiacun: ['taoyuan_bg', 'huts-village'],
  luoyang: ['shengshi_bg', 'temple-gate'], juyang: ['september_bg', 'watchtower'], xiapi: ['zhanhuo_bg', 'defensive-wall'], beihai: ['yinxiang_bg', 'sea-cliff'], tianshizhong: ['huangtian_bg', 'tombstone'],
  yecheng: ['shengshi_bg', 'gong'], julu: ['huangtian_bg', 'barracks-tent'], shangdang: ['september_bg', 'mountain-road'], beiping: ['yinxiang_bg', 'cavalry'], xieliang: ['taoyuan_bg', 'well'],
  wuwei: ['huangtian_bg', 'camel'], xiqiang: ['september_bg', 'goat'], xiongnu: ['zhanhuo_bg', 'desert-camp'], huashan: ['yinxiang_bg', 'peaks'], changan: ['shengshi_bg', 'pagoda'],
  chengdu: ['taoyuan_bg', 'pagoda'], nanman: ['zhulin_bg', 'elephant'], wulin: ['taoyuan_bg', 'waterfall'], shanyue: ['zhulin_bg', 'mountain-cave'], changsha: ['september_bg', 'archery-target'],
  xiangyang: ['yinxiang_bg', 'stone-tower'], jianye: ['shengshi_bg', 'japanese-bridge'], chaisang: ['zhanhuo_bg', 'trireme'], jiangxia: ['september_bg', 'heron'], zhongshan: ['zhulin_bg', 'pagoda'],
}
