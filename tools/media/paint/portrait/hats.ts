/** Hats and helmets from outside China, and modern ones. They are drawn over a hairdo. */
import { type Canvas, type Point, area, dot, glow, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, LIGHT, mix, SEAL, createSheen, STEEL } from '../colours.ts'
import type { Hat, Look } from './look.ts'

const LINEN = '#f3ecda'
const FELT = '#2b2628'
const EVEN_STROKE = { head: 0.9, tail: 0.9 }
const DOME_OUTLINE: Point[] = [[101, 130], [101, 98], [122, 68], [150, 60], [180, 68], [199, 98], [198, 126], [172, 112], [140, 112]]

const drawHatband = (canvas: Canvas, colour: string, lift = 0) =>
  area(canvas, ([[100, 131], [140, 113], [172, 112], [199, 126], [198, 112], [172, 99], [140, 99], [101, 116]] as Point[]).map(([x, y]) => [x, y - lift]), { fill: colour, line: 2 })
const createIronSheen = (canvas: Canvas, { cloth }: Look) => createSheen(canvas, mix(STEEL, cloth.main, 0.4), 100, 200)
const drawPlume = (canvas: Canvas, colour: string) => {
  for (let i = 0; i < 6; i++) stroke(canvas, [[152, 64], [136 - i * 2, 30 + i * 3], [98 - i * 2, 34 + i * 6], [76 + i * 3, 70 + i * 9]], 11, { colour: i % 2 ? colour : mix(colour, INK, 0.3) })
}
const drawBrim = (canvas: Canvas, colour: string, curl: number) =>
  area(canvas, [[62, 118 - curl], [104, 104], [150, 96], [198, 100], [238, 112 - curl], [208, 126], [152, 116], [96, 130]], { fill: colour, line: 2.3 })

export const HATS = {
  crown(canvas) {
    area(canvas, [[108, 110], [100, 56], [120, 78], [128, 46], [142, 72], [152, 38], [163, 72], [177, 46], [183, 78], [201, 56], [193, 108], [152, 98]], { fill: createSheen(canvas, '#d9ae4e', 100, 200), line: 2.2, sharp: true })
    for (const [x, y] of [[122, 95], [152, 86], [180, 93]]) dot(canvas, x, y, 5, x === 152 ? SEAL : '#3d7fa0')
  },
  circlet(canvas, { cloth }) {
    stroke(canvas, [[109, 116], [150, 102], [192, 114]], 5, { colour: GOLD, ...EVEN_STROKE })
    area(canvas, [[146, 104], [156, 84], [166, 103], [156, 117]], { fill: mix(cloth.main, '#ffffff', 0.25), line: 1.7, sharp: true })
  },
  hood: (canvas, { cloth }) =>
    area(canvas, [[100, 226], [82, 170], [86, 108], [112, 66], [152, 46], [190, 66], [212, 108], [212, 170], [196, 216], [192, 146], [178, 114], [154, 100], [126, 114], [112, 148], [114, 210]], {
      fill: cloth.main,
      line: 2.4,
      inside: () => {
        stroke(canvas, [[114, 214], [108, 146], [126, 112], [154, 98], [180, 112], [194, 146], [196, 212]], 11, { colour: cloth.dark, ...EVEN_STROKE })
        stroke(canvas, [[146, 52], [110, 80], [94, 130]], 6, { colour: '#ffffff26', head: 0.4 })
      },
    }),
  wimple(canvas, look) {
    HATS.hood(canvas, { ...look, cloth: { ...look.cloth, main: LINEN, dark: '#cfc4aa' } })
    stroke(canvas, [[112, 108], [152, 88], [192, 106]], 8, { colour: look.cloth.main, ...EVEN_STROKE })
  },
  pointed(canvas, { cloth }) {
    area(canvas, [[104, 108], [122, 74], [134, 44], [106, 26], [152, 24], [174, 62], [196, 104], [150, 100]], { fill: cloth.main, line: 2.3 })
    drawBrim(canvas, cloth.dark, -6)
    stroke(canvas, [[108, 100], [150, 90], [192, 97]], 6, { colour: cloth.trim, ...EVEN_STROKE })
  },
  helm(canvas, look) {
    drawPlume(canvas, look.cloth.main)
    area(canvas, [[100, 120], [94, 170], [102, 208], [122, 192], [119, 140]], { fill: createIronSheen(canvas, look), line: 2.2 })
    area(canvas, [[199, 120], [203, 164], [192, 196], [188, 140]], { fill: createIronSheen(canvas, look), line: 2.2 })
    area(canvas, DOME_OUTLINE, { fill: createIronSheen(canvas, look), line: 2.5 })
    drawHatband(canvas, look.cloth.trim, -3)
    stroke(canvas, [[153, 60], [159, 100], [164, 150]], 8, { colour: look.cloth.trim, head: 0.8, tail: 0.6 })
  },
  greathelm(canvas, look) {
    drawPlume(canvas, look.cloth.main)
    area(canvas, [[100, 204], [97, 112], [116, 72], [152, 60], [186, 72], [202, 112], [200, 200], [162, 228]], { fill: createIronSheen(canvas, look), line: 2.8 })
    stroke(canvas, [[155, 62], [163, 140], [163, 226]], 10, { colour: look.cloth.trim, ...EVEN_STROKE })
    for (const slit of [[[114, 142], [155, 148]], [[171, 148], [198, 142]]] as Point[][]) {
      stroke(canvas, slit, 11, EVEN_STROKE)
      if (look.folk === 'undead') stroke(canvas, slit, 5, { colour: LIGHT })
    }
    for (let i = 0; i < 4; i++) for (const x of [122 + i * 9, 174 + i * 6]) stroke(canvas, [[x, 176], [x, 198]], 2.8, EVEN_STROKE)
  },
  horned(canvas, look) {
    for (const side of [-1, 1]) area(canvas, [[150 + side * 40, 102], [150 + side * 72, 86], [150 + side * 80, 38], [150 + side * 62, 62], [150 + side * 36, 76]], { fill: '#efe3c6', line: 2 })
    area(canvas, DOME_OUTLINE, { fill: createIronSheen(canvas, look), line: 2.5 })
    drawHatband(canvas, '#7a5a36')
    stroke(canvas, [[151, 60], [155, 90], [161, 136]], 9, { colour: GOLD, head: 0.8, tail: 0.5 })
  },
  helmet(canvas, { cloth }) {
    area(canvas, [[96, 176], [94, 104], [118, 68], [152, 58], [186, 70], [204, 104], [202, 160], [190, 128], [154, 120], [122, 130], [116, 180]], { fill: createSheen(canvas, cloth.main, 94, 204), line: 2.6 })
    stroke(canvas, [[150, 60], [158, 88], [160, 118]], 13, { colour: cloth.trim, ...EVEN_STROKE })
    dot(canvas, 103, 152, 14, cloth.dark)
    dot(canvas, 103, 152, 6, LIGHT)
  },
  bicorne(canvas) {
    area(canvas, [[48, 128], [96, 96], [122, 52], [152, 42], [182, 52], [206, 94], [250, 122], [200, 122], [152, 112], [100, 126]], { fill: FELT, line: 2.3 })
    stroke(canvas, [[58, 122], [100, 98], [124, 58], [152, 48], [180, 58], [204, 96], [242, 118]], 3, { colour: GOLD, ...EVEN_STROKE })
    for (const [radius, colour] of [[12, SEAL], [8, LINEN], [4, '#2f5583']] as const) dot(canvas, 172, 84, radius, colour)
  },
  tricorne(canvas, { cloth }) {
    area(canvas, DOME_OUTLINE, { fill: FELT, line: 2 })
    area(canvas, [[68, 92], [112, 78], [162, 100], [200, 76], [232, 92], [202, 120], [164, 132], [104, 124]], { fill: mix(FELT, cloth.main, 0.3), line: 2.3, sharp: true })
    stroke(canvas, [[70, 93], [112, 81], [162, 102], [200, 79], [230, 93]], 4, { colour: cloth.trim, ...EVEN_STROKE })
  },
  brimmed(canvas, { cloth }) {
    area(canvas, [[108, 110], [112, 64], [130, 48], [152, 56], [174, 48], [190, 64], [194, 108]], { fill: createSheen(canvas, '#86603a', 108, 194), line: 2.3 })
    stroke(canvas, [[110, 96], [150, 90], [192, 94]], 10, { colour: cloth.dark, ...EVEN_STROKE })
    drawBrim(canvas, '#6d4a2a', 22)
  },
  tophat(canvas, { cloth }) {
    area(canvas, [[112, 108], [106, 32], [196, 28], [190, 106]], { fill: createSheen(canvas, FELT, 106, 196), line: 2.3, sharp: true })
    stroke(canvas, [[112, 92], [150, 88], [191, 90]], 13, { colour: cloth.main, ...EVEN_STROKE })
    area(canvas, [[84, 108], [150, 98], [218, 104], [196, 122], [152, 116], [104, 126]], { fill: FELT, line: 2.2 })
  },
  cap(canvas, { cloth }) {
    area(canvas, DOME_OUTLINE, {
      fill: cloth.main,
      line: 2.3,
      inside: () => {
        for (let i = 0; i < 7; i++) for (const line of [[[100 + i * 16, 56], [100 + i * 16, 134]], [[98, 62 + i * 14], [202, 62 + i * 14]]] as Point[][]) stroke(canvas, line, 3, { colour: withOpacity(cloth.dark, 0.5), ...EVEN_STROKE })
      },
    })
    area(canvas, [[124, 116], [164, 104], [200, 110], [222, 130], [176, 128]], { fill: cloth.dark, line: 2.1 })
  },
  beret(canvas, { cloth }) {
    stroke(canvas, [[124, 92], [96, 56], [66, 40]], 17, { colour: LINEN, peak: 0.55 })
    stroke(canvas, [[124, 92], [96, 56], [70, 42]], 1.6)
    area(canvas, [[102, 116], [92, 90], [128, 64], [180, 62], [218, 88], [198, 110], [150, 102]], { fill: createSheen(canvas, cloth.main, 92, 218), line: 2.3 })
    dot(canvas, 122, 94, 6, GOLD)
  },
  bandana(canvas, { cloth }) {
    for (const drop of [0, 14]) stroke(canvas, [[104, 120], [82 - drop, 134 + drop], [74 - drop, 176 + drop]], 12, { colour: cloth.dark })
    area(canvas, [[101, 132], [102, 100], [122, 76], [150, 70], [180, 76], [197, 100], [197, 126], [168, 116], [136, 118]], { fill: createSheen(canvas, cloth.main, 100, 198), line: 2.3 })
    for (const [x, y] of [[122, 104], [142, 88], [156, 104], [174, 90], [184, 110]]) dot(canvas, x, y, 3.2, cloth.trim)
  },
  turban(canvas, { cloth }) {
    area(canvas, [[100, 134], [88, 98], [108, 60], [152, 46], [194, 60], [212, 98], [198, 130], [158, 112]], {
      fill: LINEN,
      line: 2.4,
      inside: () => {
        for (let i = 0; i < 4; i++) for (const x of [86, 214]) stroke(canvas, [[x, 116 - i * 17], [(x + 158) / 2, 104 - i * 17], [158, 112 - i * 15]], 2, { colour: withOpacity(INK, 0.45), tail: 0.6 })
      },
    })
    dot(canvas, 158, 98, 9, GOLD)
    dot(canvas, 158, 98, 5.5, cloth.main)
  },
  furcap(canvas, { cloth }) {
    area(canvas, [[106, 108], [120, 68], [150, 38], [180, 68], [194, 106]], { fill: cloth.main, line: 2.3 })
    dot(canvas, 150, 40, 6, GOLD)
    for (let i = 0; i < 48; i++) {
      const angle = Math.PI * (0.76 + (i / 47) * 1.38)
      const [x, y] = [150 + Math.cos(angle) * 52, 140 + Math.sin(angle) * 42]
      stroke(canvas, [[x, y - 13], [x + (i % 3) - 1, y], [x + (i % 5) * 2 - 4, y + 16]], 14, { colour: ['#8a6c4a', '#b39672', '#6c5238'][i % 3], head: 0.6 })
    }
  },
  laurel(canvas) {
    for (const side of [-1, 1])
      for (let i = 0; i < 12; i++) {
        const [x, y] = [154 + side * (48 - i * 3.6), 126 - i * 2.4]
        stroke(canvas, [[x, y], [x - side * 4, y + (i % 2 ? 4 : -11)], [x - side * 15, y + (i % 2 ? 6 : -20)]], 8, { colour: i % 2 ? '#5f8446' : '#b9a23e', head: 0.2 })
      }
  },
  nemes(canvas, { cloth }) {
    area(canvas, [[92, 246], [72, 176], [98, 88], [150, 62], [202, 88], [226, 176], [206, 240], [190, 236], [191, 124], [152, 114], [112, 128], [116, 246]], {
      fill: '#dcb350',
      line: 2.4,
      sharp: true,
      inside: () => {
        for (let y = 76; y < 250; y += 18) stroke(canvas, [[66, y + 16], [150, y - 6], [232, y + 14]], 8, { colour: cloth.main, head: 1, tail: 1 })
      },
    })
    drawHatband(canvas, GOLD)
    stroke(canvas, [[157, 112], [152, 94], [160, 78], [156, 66]], 10, { colour: SEAL, tail: 0.7, peak: 0.7 })
  },
  mitre(canvas, { cloth }) {
    area(canvas, [[108, 118], [104, 72], [152, 22], [198, 72], [193, 116]], { fill: createSheen(canvas, LINEN, 104, 198), line: 2.3, sharp: true })
    stroke(canvas, [[152, 26], [154, 106]], 12, { colour: cloth.trim, ...EVEN_STROKE })
    drawHatband(canvas, cloth.main)
  },
  tall(canvas, { cloth }) {
    area(canvas, [[106, 118], [126, 18], [176, 18], [195, 116]], { fill: createSheen(canvas, cloth.main, 106, 195), line: 2.4, sharp: true })
    area(canvas, [[143, 28], [161, 28], [165, 98], [143, 98]], { fill: '#e9cf7a', line: 1.5, sharp: true })
    stroke(canvas, [[148, 36], [157, 44], [148, 54], [158, 64], [149, 74], [158, 82], [152, 94]], 3.4, { colour: SEAL, ...EVEN_STROKE })
    drawHatband(canvas, cloth.dark)
  },
  straw(canvas) {
    area(canvas, [[52, 126], [150, 52], [248, 120], [152, 120]], {
      fill: '#cfae6a',
      line: 2.3,
      sharp: true,
      inside: () => {
        for (let x = 60; x < 250; x += 16) stroke(canvas, [[150, 52], [x, 128]], 1.4, { colour: withOpacity(INK, 0.4), ...EVEN_STROKE })
        glow(canvas, 210, 116, 60, INK, 0.35)
      },
    })
  },
} satisfies Record<Hat, (canvas: Canvas, look: Look) => void>
