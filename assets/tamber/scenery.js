'use strict';
// The night, the city and the rails: everything that doesn't move, painted once.

const MAST = { x: 232, y: 468 }, MOON = { x: 500, y: 262 }, MAIN = { x: 1200, y: 660 };

function paintSky() {
  const { x, y } = MOON;
  box(88, 96, 1176, 496, down(96, 592, [0, '#050B1E', .4, '#0B1F47', .7, '#17427A', .88, '#5A6578', 1, '#D9A45A']));
  g.beginPath();
  // Thirty-six faint rays from the moon, each filling 44% of its share of the circle.
  times(36, i => trace([x, y, ...polar(x, y, 800, (i - .22) * TURN / 36), ...polar(x, y, 800, (i + .22) * TURN / 36)]));
  fill(around(x, y, 640, [0, '#7FB0F044', .3, '#7FB0F01F', 1, '#7FB0F000']));
  times(150, i => {
    // The power crowds the stars towards the top: a scatter of .5 gives a height of about 233
    // instead of 274.
    const sx = 100 + 1150 * scatter(), sy = 104 + 340 * scatter() ** 1.4;
    // One in nine becomes a pointed star, unless it falls to the right of 1190.
    if (i % 9 || sx > 1190) disc(sx, sy, .5 + .7 * scatter());
    else star(sx, sy, 4 + 4 * scatter());
    fill(faded(GOLD100, .35 + .6 * scatter()));
  });
  // Searchlights from the lower edge. Straight up is about -1.57, so -2.02 leans left and -1.3
  // right. The light fades out at 500, short of the beam's end at 520.
  for (const [foot, angle] of [[372, -2.02], [800, -1.3], [1150, -1.8]]) {
    shape(foot, 592, ...polar(foot, 592, 520, angle - .05), ...polar(foot, 592, 520, angle + .05));
    fill(around(foot, 592, 500, [0, '#FFE9C470', .45, '#FFE9C41E', 1, '#FFE9C400']));
  }
  disc(x, y, 128);
  shaded('#6FA4F066', 22, 0, 0, () => fill(down(y - 128, y + 128, [0, '#050B1C', 1, '#0C2148'])));
  stroke(edge(x - 128, y - 128, 256, 256), 2.2);
  disc(x, y, 121);
  stroke(faded(GOLD500, .5), .9);
  rays(x, y, 96, 135, i => i % 4 ? 143 : 156);
  stroke(faded(GOLD300, .6), 1);
}

// A tower that narrows three times on its way up, with fluting or windows. Some have a spire.
function paintTower(x, width, height, wall, lit) {
  // Each tier is a share of the full width and the share of the height that it reaches.
  const tiers = [[1, .62], [.72, .82], [.46, .94], [.22, 1]], top = 592 - height;
  if (scatter() < .45) { shape(x - 2, top + 1, x, top - height * .3, x + 2, top + 1); fill(wall); }
  // Reversed, the narrow, tall tiers are painted first and the wider, lower ones stand in front of
  // them.
  for (const [wide, high] of tiers.reverse()) {
    const left = x - width * wide / 2, roof = 592 - height * high;
    box(left, roof, width * wide, height * high, wall);
    box(left, roof, width * wide, .9, faded(GOLD300, .7 * lit));
    box(left, roof, .8, height * high, faded(GOLD300, .28 * lit));
  }
  g.beginPath();
  const columns = Math.floor(width / 7) - 1;
  times(columns, column => {
    // Columns are centred on the tower, and the outer ones stop at the lowest tier's roof, or
    // windows would hang in the air. A width of 36 has four: the two at 3.5 from the middle reach
    // .82, the two at 10.5 only .62.
    const offset = 7 * (column - (columns - 1) / 2), reach = Math.abs(offset) < width * .28 ? .82 : .62;
    for (let wy = 598 - height * reach; wy < 590; wy += 8)
      if (scatter() < .42) g.rect(x + offset - 1, wy, 2, 4.4);
  });
  fill(faded('#FFD98A', .85 * lit));
}

function paintCity() {
  for (let x = 100; x < 1280; x += 24 + 20 * scatter()) paintTower(x, 30 + 20 * scatter(), 52 + 56 * scatter(), '#1B3560', .3);
  box(88, 520, 1176, 72, down(520, 592, [0, '#D9A45A00', 1, '#D9A45A70']));
  // The near row is darker and fully lit, in front of the haze. Right of 900 the towers grow: at
  // 1200 by 72.
  for (let x = 104; x < 1280; x += 40 + 24 * scatter())
    paintTower(x, 36 + 22 * scatter(), 28 + 40 * scatter() + Math.max(0, x - 900) * .24, '#060B19', 1);
  paintTower(MAST.x, 66, 86, '#060B19', 1);
  // The tower under the mast is 86 high, so its roof is at 506 and the mast's foot at 508 is sunk
  // into it.
  shape(MAST.x - 5, 508, MAST.x - 1, MAST.y, MAST.x + 1, MAST.y, MAST.x + 5, 508);
  fill(along(MAST.x - 5, 0, MAST.x + 5, 0, [0, GOLD100, .5, GOLD500, .5, GOLD900, 1, GOLD700]));
  diamond(MAST.x, MAST.y, 4.5);
  shaded(GOLD300, 4, 0, 0, () => fill(GOLD50));
}

/**
 * outline(d) lays the rail's edge, moved down by d. inwards is 1 if the rail's body lies below
 * that edge and -1 if above; it turns the shadow away from the body and the fine second line into
 * it.
 */
function paintRail(outline, top, bottom, inwards) {
  outline(0);
  shaded(faded(BLACK, .62), 7, 0, -7 * inwards, () => fill(down(top, bottom, [0, '#26252B', .2, '#17171A', .6, '#0B0B0D', 1, '#070708'])));
  fill(around(420, top - 30, 520, [0, '#FFE9C421', 1, '#FFE9C400']));
  stroke(faded(BLACK, .8), 5);
  stroke(along(0, 0, 1280, 0, [0, GOLD700, .2, GOLD300, .36, GOLD50, .5, GOLD300, .7, GOLD500, .88, GOLD700, 1, GOLD900]), 2.6);
  outline(6 * inwards);
  stroke(faded(GOLD500, .45), .9);
}

function paintTable() {
  // Set before the first scatter(), so that baking again after a resize repeats the same stars and
  // windows.
  seed = 1931;
  box(0, 0, 1281, 721, along(0, 0, 1280, 0, [0, '#0A1C3A', .4, '#123566', 1, '#07142B']));
  cut(88, 96, 1176, 496, 18);
  shaded(faded(BLACK, .8), 5, 2, 4, () => fill(BLACK));
  // The clip uses the window's path from the cut above; without it, rays and towers would spill
  // over the table.
  apart(() => { g.clip(); paintSky(); paintCity(); });
  cut(88, 96, 1176, 496, 18);
  stroke(edge(88, 96, 1176, 496), 2);
  cut(94, 102, 1164, 484, 15);
  stroke(faded(GOLD500, .4), .9);
  panel(16, 88, 56, 504, 8, [0, '#26252B', .16, '#17171B', .55, '#0E0E11', 1, '#08080A']);
  paintRail(d => shape(-9, -9, -9, 64 + d, 424, 64 + d, 432, 72 + d, 440, 72 + d, 456, 88 + d, 824, 88 + d,
    840, 72 + d, 848, 72 + d, 856, 64 + d, 1289, 64 + d, 1289, -9), 0, 88, -1);
  paintRail(d => {
    // The angle at which the circle round the main button meets the rail's straight edge: the edge
    // lies 44 above the centre and the radius is 66, which gives about 42 degrees. Taking d from
    // both keeps the inner line parallel.
    const rise = Math.asin((44 - d) / (66 - d));
    line(-9, 729, -9, 616 + d);
    g.arc(MAIN.x, MAIN.y, 66 - d, Math.PI + rise, TURN - rise);
    g.lineTo(1289, 616 + d);
    g.lineTo(1289, 729);
  }, 616, 720, 1);
  recess(16, 632, 528, 72);
  recess(560, 632, 552, 72);
  for (const x of [720, 896]) box(x, 646, 1, 44, faded(GOLD500, .35));
  for (const [word, x] of [['BALANCE', 16], ['TOTAL BET', 184]]) write(word, x, 19, CAPTION, GOLD500, 2, 'left');
  write('Practice game: no chips are won or lost.', 1180, 20, '600 14px Montserrat', '#F4EEE2', 0, 'right');
  write('Your balance is restored when you leave.', 1180, 40, CAPTION, QUIET, .2, 'right');
}
