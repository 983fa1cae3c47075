/** Chinese hats, helmets and hairdos for men, by occupation. */
import { type Canvas, type Point, area, dot, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL, createSheen, STEEL } from '../colours.ts'
import { fighter, type DrawHeadgear, JADE, lady, noble, drawPearls } from './coiffures.ts'
import { HAIRDOS } from './hairdos.ts'
import { HATS } from './hats.ts'
import { drawHairOnTop } from './head.ts'
import type { Look, Occupation } from './look.ts'


const GAUZE = '#2a2322'

const drawTopknot = (canvas: Canvas, look: Look) =>
  area(canvas, [[133, 86], [128, 62], [138, 47], [152, 44], [166, 48], [173, 62], [168, 86]], {
    fill: look.hair,
    inside: () => {
      for (const x of [140, 150, 160]) stroke(canvas, [[x, 50], [x + 2, 66], [x, 84]], 1.1, { colour: withOpacity(mix(look.hair, '#ffffff', 0.5), 0.45) })
    },
  })

const lord: DrawHeadgear = (canvas, look) => {
  drawHairOnTop(canvas, look)
  drawTopknot(canvas, look)
  if (look.hat % 2 === 0) {
    area(canvas, [[120, 94], [121, 66], [177, 60], [181, 90], [150, 84]], { fill: look.cloth.dark, line: 2.2 })
    dot(canvas, 151, 76, 5, GOLD)
    area(canvas, [[82, 54], [203, 38], [216, 49], [94, 68]], { fill: GAUZE, line: 2.2, sharp: true })
    stroke(canvas, [[86, 57], [204, 42]], 2, { colour: GOLD, head: 1, tail: 1 })
    for (let i = 0; i < 6; i++) drawPearls(canvas, 188 + i * 4.6, 58 - i * 1.2, 5 + (i % 2), 8)
    drawPearls(canvas, 92, 72, 6, 8)
    return
  }
  stroke(canvas, [[100, 78], [200, 76]], 4, { colour: GOLD, head: 0.7, tail: 0.5 })
  area(canvas, [[121, 92], [115, 60], [133, 71], [150, 38], [167, 71], [185, 60], [179, 92], [150, 84]], { fill: GOLD, line: 2.2 })
  stroke(canvas, [[126, 86], [150, 79], [175, 86]], 2.4, { colour: '#f3dc98', head: 0.8, tail: 0.8 })
  dot(canvas, 150, 68, 5, SEAL)
  for (const x of [131, 169]) dot(canvas, x, 79, 3, JADE)
}

/** Draws a helmet of ribbed iron. With `flap`, the helmet also covers the ears and the neck. */
function drawHelmet(canvas: Canvas, { cloth }: Look, colour: string, flap = true) {
  area(canvas, [[102, 132], [101, 102], [121, 70], [150, 59], [181, 70], [199, 102], [198, 128], [172, 112], [150, 107], [124, 114]], {
    fill: colour,
    line: 2.6,
    inside: () => {
      for (let i = -3; i <= 3; i++) stroke(canvas, [[150 + i * 5, 58], [150 + i * 15, 92], [150 + i * 17, 134]], 1.8, { colour: withOpacity(INK, 0.5), head: 1, tail: 1 })
      stroke(canvas, [[132, 68], [122, 84], [119, 104]], 9, { colour: '#ffffff40', head: 0.4 })
      stroke(canvas, [[184, 78], [194, 100], [196, 126]], 14, { colour: withOpacity(INK, 0.25), head: 0.4, tail: 0.6 })
    },
  })
  if (flap)
    area(canvas, [[103, 128], [91, 160], [94, 206], [113, 218], [115, 180], [112, 150]], {
      fill: cloth.dark,
      line: 2.2,
      inside: () => {
        for (let i = 0; i < 5; i++) stroke(canvas, [[90, 150 + i * 14], [116, 153 + i * 14]], 2.6, { colour: cloth.trim, head: 1, tail: 1 })
      },
    })
  area(canvas, [[99, 136], [121, 115], [150, 106], [179, 113], [201, 132], [199, 120], [179, 100], [150, 94], [121, 101], [100, 122]], { fill: cloth.trim, line: 1.9 })
  area(canvas, [[140, 105], [143, 92], [151, 78], [159, 92], [162, 105], [151, 112]], { fill: GOLD, line: 1.8 })
  dot(canvas, 151, 98, 4.4, SEAL)
  stroke(canvas, [[150, 64], [150, 40]], 6, { head: 1, tail: 0.9, colour: GOLD })
}
const drawHorsehairPlume = (canvas: Canvas) => {
  for (let i = -6; i <= 6; i++)
    stroke(canvas, [[150, 42], [146 + i * 4, 24 - Math.abs(i)], [134 + i * 7, 50 + Math.abs(i) * 3]], 6, { colour: i % 2 ? SEAL : '#cf5540' })
}
/** Draws two long pheasant feathers. */
const drawPheasantFeathers = (canvas: Canvas, [x, y]: Point) => {
  for (const side of [-1, 1]) {
    const feather: Point[] = [[x + side * 10, y], [x + side * 40, y - 50], [x + side * 84, y - 62], [x + side * 122, y - 14], [x + side * 136, y + 46]]
    stroke(canvas, feather, 12, { colour: '#3a1a14', head: 0.4 })
    stroke(canvas, feather, 9, { colour: side > 0 ? '#b8502f' : '#9c4026', head: 0.4 })
    stroke(canvas, feather, 2, { colour: '#f0c98a', head: 0.6 })
    for (let i = 1; i < 6; i++) dot(canvas, x + side * (18 + i * 17), y - [0, 34, 52, 58, 50, 32][i], 2, '#2a1410')
  }
}

const GENERAL_HEADGEAR: DrawHeadgear[] = [
  (canvas, look) => (drawHelmet(canvas, look, look.cloth.main), drawHorsehairPlume(canvas)),
  (canvas, look) => (drawHelmet(canvas, look, STEEL), drawHorsehairPlume(canvas)),
  (canvas, look) => (drawPheasantFeathers(canvas, [150, 64]), drawHelmet(canvas, look, look.cloth.dark)),
  (canvas, look) => {
    drawHelmet(canvas, look, '#b48f48')
    for (const side of [-1, 1])
      for (let i = 0; i < 6; i++) {
        const quill: Point[] = [[150 + side * 42, 106 - i * 3], [150 + side * (62 + i * 4), 84 - i * 8], [150 + side * (64 + i * 5), 48 - i * 6]]
        stroke(canvas, quill, 12, { head: 0.7 })
        stroke(canvas, quill, 8.4, { colour: i % 2 ? '#f0e6cc' : '#d6b768', head: 0.7 })
      }
  },
  (canvas, look, random) => {
    drawHelmet(canvas, look, '#6f4e35')
    for (let i = 0; i < 44; i++) {
      const along = i / 43
      const [x, y] = [99 + along * 102, 124 - Math.sin(along * Math.PI) * 22]
      stroke(canvas, [[x, y - 9], [x + random.range(-5, 5), y + 2], [x + random.range(-7, 7), y + 13]], 9, { colour: random.pick(['#d9c8a6', '#b9a27c', '#efe4cc', '#9b8562']), head: 0.6 })
    }
  },
  (canvas, { cloth }) => {
    // A soft cap with a knot: the headcloth of an old warrior.
    area(canvas, [[102, 128], [98, 92], [112, 60], [148, 46], [186, 58], [201, 92], [197, 122], [172, 108], [140, 107]], {
      fill: cloth.main,
      line: 2.4,
      inside: () => {
        for (const x of [122, 146, 172]) stroke(canvas, [[x, 50], [x - 3, 78], [x + (x - 148) * 0.2, 112]], 2.4, { colour: withOpacity(cloth.dark, 0.8), tail: 0.5 })
      },
    })
    area(canvas, [[100, 130], [138, 111], [172, 110], [199, 124], [198, 112], [172, 98], [138, 98], [101, 116]], { fill: cloth.trim, line: 2 })
    for (const drop of [0, 14]) stroke(canvas, [[103, 118], [80 - drop, 134 + drop], [70 - drop, 182 + drop]], 10, { colour: cloth.main })
  },
  (canvas, look) => {
    // A young hero without a helmet: a crown on the knot, and a band on the brow.
    drawTopknot(canvas, look)
    for (const drop of [0, 12]) stroke(canvas, [[134, 76], [98 - drop, 70 + drop], [66 - drop, 118 + drop]], 8, { colour: drop ? look.cloth.trim : SEAL })
    area(canvas, [[126, 90], [118, 58], [136, 70], [150, 34], [165, 70], [183, 58], [175, 90], [150, 83]], { fill: GOLD, line: 2.1 })
    dot(canvas, 150, 70, 4.6, SEAL)
    stroke(canvas, [[106, 126], [150, 106], [195, 122]], 8, { colour: look.cloth.main, head: 0.9, tail: 0.9 })
    area(canvas, [[150, 109], [161, 99], [172, 108], [161, 118]], { fill: JADE, line: 1.6 })
  },
  (canvas) => {
    // The head of a tiger over the helmet, its teeth on the brow.
    for (const x of [112, 186]) {
      dot(canvas, x, 72, 14, INK)
      dot(canvas, x, 72, 12, '#d9913e')
      dot(canvas, x, 73, 6, '#4a2418')
    }
    area(canvas, [[98, 210], [90, 150], [97, 98], [118, 66], [150, 54], [182, 66], [204, 98], [204, 128], [174, 112], [150, 106], [122, 114], [112, 150], [114, 204]], {
      fill: '#d9913e',
      line: 2.6,
      inside: () => {
        for (const [x, y, lean] of [[150, 56, 0], [136, 58, -6], [164, 58, 6]]) stroke(canvas, [[x, y], [x + lean, y + 12], [x + lean * 1.4, y + 22]], 6)
        for (let i = 0; i < 5; i++) stroke(canvas, [[88, 118 + i * 20], [104, 122 + i * 20], [116, 118 + i * 20]], 6)
        for (const [x, side] of [[130, -1], [174, 1]] as const) {
          area(canvas, [[x - 11, 88 - side * 4], [x, 83], [x + 11, 88 + side * 4], [x, 94]], { fill: '#f6cf4a', line: 2 })
          stroke(canvas, [[x, 84], [x, 93]], 3.4, { head: 0.8, tail: 0.8 })
          stroke(canvas, [[x + side * 17, 76], [x, 80], [x - side * 12, 91]], 6)
        }
        area(canvas, [[142, 92], [162, 92], [157, 102], [147, 102]], { fill: '#4a2418' })
      },
    })
    for (let i = 0; i < 7; i++) area(canvas, [[116 + i * 11, 112 - Math.sin(i / 1.9) * 7], [125 + i * 11, 112 - Math.sin(i / 1.9) * 7], [121 + i * 11, 126 - Math.sin(i / 1.9) * 7]], { fill: '#f6ecd2', line: 1.3, sharp: true })
  },
  (canvas, look) => {
    // Two golden horns and a tail of white hair.
    for (let i = 0; i < 7; i++) stroke(canvas, [[150, 44], [112 - i * 3, 34 + i * 4], [78 - i, 96 + i * 6], [84 + i * 2, 156 + i * 8]], 9, { colour: i % 2 ? '#efe6d2' : '#c9bda2' })
    drawHelmet(canvas, look, mix(look.cloth.main, INK, 0.35), false)
    for (const side of [-1, 1]) area(canvas, [[150 + side * 10, 98], [150 + side * 34, 84], [150 + side * 50, 44], [150 + side * 58, 70], [150 + side * 48, 98], [150 + side * 22, 110]], { fill: '#dcb350', line: 2 })
  },
  (canvas, { cloth }) => {
    // A flat hat of felt with a tassel, for long marches.
    area(canvas, [[58, 112], [100, 92], [152, 84], [206, 90], [246, 108], [206, 124], [152, 120], [98, 126]], { fill: createSheen(canvas, mix(cloth.dark, '#6a5a48', 0.4), 58, 246), line: 2.5 })
    area(canvas, [[114, 100], [120, 74], [152, 62], [184, 74], [192, 98], [152, 106]], { fill: createSheen(canvas, mix(cloth.main, '#6a5a48', 0.4), 114, 192), line: 2.2 })
    for (let i = -7; i <= 7; i++) stroke(canvas, [[152, 60], [152 + i * 4, 64 + Math.abs(i)], [152 + i * 6.4, 96 - Math.abs(i)]], 5, { colour: i % 2 ? SEAL : '#cf5540' })
    dot(canvas, 152, 60, 5, GOLD)
  },
]
const general: DrawHeadgear = (canvas, look, random) => {
  drawHairOnTop(canvas, look)
  GENERAL_HEADGEAR[look.hat % GENERAL_HEADGEAR.length](canvas, look, random)
}

const WARRIOR_HEADGEAR: DrawHeadgear[] = [
  (canvas, look) => {
    drawHairOnTop(canvas, look)
    HATS.bandana(canvas, look)
  },
  (canvas, look) => {
    // Loose hair under a golden ring.
    HAIRDOS.flowing(canvas, look)
    stroke(canvas, [[104, 124], [150, 104], [197, 120]], 8, { head: 0.9, tail: 0.9 })
    stroke(canvas, [[104, 124], [150, 104], [197, 120]], 5, { colour: GOLD, head: 0.9, tail: 0.9 })
    area(canvas, [[146, 106], [160, 88], [172, 106], [160, 114]], { fill: GOLD, line: 1.8 })
  },
  (canvas, look) => {
    // A tight knot, tied with rope.
    drawHairOnTop(canvas, look)
    drawTopknot(canvas, look)
    for (const y of [70, 76, 82]) stroke(canvas, [[131, y], [150, y - 4], [170, y]], 5, { colour: '#c7a56a', head: 1, tail: 1 })
    for (let i = 0; i < 5; i++) stroke(canvas, [[150, 46], [140 + i * 5, 30], [122 + i * 14, 26 + Math.abs(i - 2) * 5]], 7, { colour: look.hair })
    stroke(canvas, [[112, 112], [104, 140], [110, 176]], 8, { colour: look.hair })
  },
]
const warrior: DrawHeadgear = (canvas, look, random) => {
  const { cloth, hat } = look
  if (hat > 5) return WARRIOR_HEADGEAR[hat % WARRIOR_HEADGEAR.length](canvas, look, random)
  drawHairOnTop(canvas, look)
  const rim = mix(look.hair, '#ffffff', 0.12)
  for (let i = 0; i < 17; i++) {
    const angle = Math.PI * (0.92 + (i / 16) * 1.14)
    const [x, y] = [150 + Math.cos(angle) * 46, 116 + Math.sin(angle) * 40]
    const length = random.range(20, 34)
    stroke(canvas, [[150 + Math.cos(angle) * 20, 112 + Math.sin(angle) * 18], [x, y], [x + Math.cos(angle - 0.5) * length, y + Math.sin(angle - 0.5) * length]], 15, { colour: i % 3 ? look.hair : rim })
  }
  const band = [cloth.main, GOLD, SEAL, '#c7a56a', cloth.dark, cloth.trim][hat]
  for (const drop of [0, 12]) stroke(canvas, [[106, 120], [84 - drop, 134 + drop], [70 - drop, 172 + drop]], 8, { colour: band })
  area(canvas, [[103, 132], [140, 114], [172, 113], [196, 128], [196, 113], [172, 98], [140, 98], [103, 115]], { fill: band, line: 2 })
  if (hat === 3)
    for (const [x, lean] of [[126, -8], [146, -2], [168, 6]] as const) {
      stroke(canvas, [[x, 104], [x + lean, 74], [x + lean * 2.4, 34]], 13, { colour: '#f0e4c8', head: 0.4, peak: 0.6 })
      stroke(canvas, [[x + lean, 74], [x + lean * 1.8, 52], [x + lean * 2.4, 34]], 11, { colour: SEAL, head: 0.5, peak: 0.5 })
    }
  else dot(canvas, 156, 106, 4.6, hat === 1 ? SEAL : GOLD)
}

const scholar: DrawHeadgear = (canvas, look) => {
  const { cloth, hat } = look
  drawHairOnTop(canvas, look)
  if (hat === 0) {
    const silk = '#efe7d2'
    area(canvas, [[103, 124], [106, 76], [120, 44], [167, 37], [191, 64], [196, 118], [172, 106], [140, 106]], {
      fill: silk,
      line: 2.3,
      inside: () => {
        for (const x of [122, 136, 151, 167, 181]) stroke(canvas, [[x, 40 + Math.abs(x - 148) * 0.2], [x + 1, 76], [x + (x - 148) * 0.2, 106]], 2, { colour: withOpacity(INK, 0.45), head: 0.8, tail: 0.6 })
        stroke(canvas, [[196, 60], [190, 90], [196, 120]], 16, { colour: withOpacity(INK, 0.16), head: 0.7, tail: 0.7 })
      },
    })
    area(canvas, [[102, 130], [140, 109], [172, 108], [197, 123], [196, 111], [172, 96], [140, 96], [103, 116]], { fill: cloth.trim, line: 1.9 })
    dot(canvas, 158, 102, 4, JADE)
    stroke(canvas, [[106, 114], [84, 150], [88, 212]], 10, { colour: silk })
    stroke(canvas, [[106, 114], [81, 150], [82, 206]], 1.6)
  } else if (hat === 6) {
    // A square cap of stiff black gauze.
    area(canvas, [[106, 118], [100, 54], [150, 40], [196, 52], [194, 114], [152, 104]], { fill: GAUZE, line: 2.3, sharp: true })
    stroke(canvas, [[150, 42], [152, 104]], 2, { colour: '#ffffff30', head: 1, tail: 1 })
    area(canvas, [[104, 128], [140, 110], [172, 109], [197, 122], [196, 110], [172, 97], [140, 97], [104, 114]], { fill: cloth.main, line: 1.9 })
  } else if (hat === 7) {
    // Half of the hair is up, the rest falls free.
    for (const x of [0, 7, 14]) stroke(canvas, [[116 - x * 0.4, 100], [102 - x * 0.6, 150], [104 - x, 226 - x]], 11, { colour: x === 7 ? mix(look.hair, '#ffffff', 0.15) : look.hair, tail: 0.2 })
    drawTopknot(canvas, look)
    stroke(canvas, [[112, 84], [190, 60]], 5, { colour: JADE, head: 0.4, tail: 0.9 })
    dot(canvas, 190, 60, 5, JADE)
  } else if (hat === 8) {
    HATS.straw(canvas)
  } else if (hat === 2 || hat === 4) {
    const soft = hat === 2 ? cloth.dark : cloth.main
    area(canvas, [[102, 126], [99, 92], [118, 58], [150, 49], [183, 57], [199, 92], [198, 120], [172, 106], [150, 104], [126, 108]], {
      fill: soft,
      line: 2.4,
      inside: () => stroke(canvas, [[150, 50], [153, 78], [150, 106]], 2.4, { colour: withOpacity('#000000', 0.45), head: 1, tail: 1 }),
    })
    stroke(canvas, [[104, 110], [72, 124], [58, 172]], 10, { colour: soft })
    stroke(canvas, [[104, 110], [84, 140], [78, 194]], 9, { colour: mix(soft, '#ffffff', 0.15) })
  } else {
    drawTopknot(canvas, look)
    const crown = hat === 3 ? STEEL : cloth.dark
    stroke(canvas, [[108, 70], [194, 72]], 4.4, { colour: hat === 3 ? GOLD : '#cfe3d3', head: 0.7, tail: 0.7 })
    area(canvas, [[127, 88], [126, 66], [138, 58], [150, 64], [163, 58], [175, 66], [174, 88], [150, 82]], { fill: crown, line: 2 })
    dot(canvas, 150, 74, 3.6, JADE)
  }
}

const official: DrawHeadgear = (canvas, look) => {
  const { cloth, hat } = look
  drawHairOnTop(canvas, look)
  if (hat > 5) {
    // The ridged crown of a minister, with cords that are tied under the chin.
    drawTopknot(canvas, look)
    area(canvas, [[112, 100], [108, 74], [134, 34], [186, 30], [182, 60], [190, 96], [150, 88]], { fill: hat % 2 ? cloth.dark : GAUZE, line: 2.3, sharp: true })
    for (let i = 0; i < (hat % 2 ? 3 : 5); i++) stroke(canvas, [[122 + i * 12, 88], [136 + i * 10, 38]], 3.4, { colour: GOLD, head: 1, tail: 1 })
    stroke(canvas, [[108, 102], [150, 90], [192, 98]], 7, { colour: cloth.trim, head: 0.9, tail: 0.9 })
    stroke(canvas, [[111, 106], [106, 160], [126, 212], [150, 224]], 3, { colour: SEAL, head: 0.9, tail: 0.9 })
    return
  }
  if (hat % 2)
    for (const side of [-1, 1])
      area(canvas, [[150 + side * 44, 100], [150 + side * 70, 86], [150 + side * 106, 89], [150 + side * 109, 102], [150 + side * 74, 107]], { fill: GAUZE, line: 1.8 })
  area(canvas, [[103, 126], [104, 88], [126, 75], [132, 42], [150, 34], [171, 36], [180, 73], [196, 88], [198, 121], [172, 107], [140, 107]], {
    fill: GAUZE,
    line: 2.2,
    inside: () => {
      stroke(canvas, [[128, 44], [121, 76], [108, 96]], 7, { colour: '#ffffff1c', head: 0.6 })
      for (let i = 0; i < 9; i++) stroke(canvas, [[100 + i * 13, 126], [110 + i * 10, 80], [122 + i * 6, 36]], 0.8, { colour: '#ffffff1c', head: 1, tail: 1 })
    },
  })
  stroke(canvas, [[106, 96], [150, 83], [195, 94]], 3.2, { colour: cloth.trim, head: 0.9, tail: 0.9 })
  area(canvas, [[145, 101], [152, 89], [161, 100], [153, 109]], { fill: hat > 2 ? GOLD : JADE, line: 1.6 })
}

const priest: DrawHeadgear = (canvas, look) => {
  drawHairOnTop(canvas, look)
  drawTopknot(canvas, look)
  if (look.hat % 2) {
    // The lotus crown of a Daoist master.
    for (const [x, lean] of [[128, -12], [172, 12], [138, -6], [162, 6], [150, 0]] as const)
      area(canvas, [[x - 10, 96], [x - 11 + lean * 0.6, 72], [x + lean, 46], [x + 11 + lean * 0.6, 72], [x + 10, 96]], { fill: mix(GOLD, '#fff2c8', 0.35), line: 1.7 })
    area(canvas, [[116, 98], [150, 90], [185, 97], [183, 84], [150, 78], [118, 85]], { fill: GOLD, line: 1.8 })
    dot(canvas, 151, 85, 4.4, JADE)
    return
  }
  area(canvas, [[110, 98], [120, 66], [130, 58], [172, 58], [181, 66], [191, 96], [150, 84]], { fill: look.cloth.dark, line: 2.2 })
  dot(canvas, 151, 74, 7, '#f2ead6')
  canvas.fillStyle = INK
  canvas.beginPath()
  canvas.arc(151, 74, 6, Math.PI / 2, -Math.PI / 2)
  canvas.fill()
}

const swordsman: DrawHeadgear = (canvas, look) => {
  drawHairOnTop(canvas, look)
  drawTopknot(canvas, look)
  const { hair, cloth } = look
  for (let i = 0; i < 6; i++) stroke(canvas, [[146, 54], [112 - i * 4, 44 + i * 5], [82 - i * 2, 92 + i * 14], [86 + i * 3, 168 + i * 12]], 8, { colour: i % 2 ? hair : mix(hair, '#ffffff', 0.12) })
  area(canvas, [[130, 84], [132, 70], [150, 66], [169, 70], [171, 84], [150, 79]], { fill: look.hat % 2 ? STEEL : cloth.trim, line: 1.9 })
  // Locks that fall over the brow.
  stroke(canvas, [[154, 90], [138, 112], [126, 146]], 8, { colour: hair, head: 0.7 })
  stroke(canvas, [[154, 90], [126, 106], [112, 158]], 9, { colour: hair, head: 0.7 })
  stroke(canvas, [[156, 90], [176, 108], [184, 132]], 7, { colour: hair, head: 0.7 })
  stroke(canvas, [[112, 118], [106, 160], [112, 204]], 6, { colour: hair, head: 0.6 })
}

const monk: DrawHeadgear = (canvas, look) => {
  HAIRDOS.bald(canvas, look)
  for (const [x, y] of [[151, 95], [162, 94], [172, 97], [152, 105], [163, 104], [172, 107]]) dot(canvas, x, y, 2, '#9a5a42')
}

const HEADGEAR: Record<Occupation, DrawHeadgear> = { lord, general, warrior, scholar, official, priest, swordsman, monk, lady, noble, fighter }

/** Draws the hair and the hat of a person. */
export const drawHeadgear: DrawHeadgear = (canvas, look, random) => {
  ;(look.hairdo ? HAIRDOS[look.hairdo] : HEADGEAR[look.occupation])(canvas, look, random)
  if (look.wears) HATS[look.wears](canvas, look)
}
