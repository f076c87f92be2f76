'use strict';
// Pictures that are painted once and used in several places.

const CHIPS = [
  ['#CDBFA3', '#6E5327', '#3A2B12'], ['#A3192E', IVORY, '#7C0F20'], ['#1D4C8C', IVORY, '#133460'], ['#0F6B3C', IVORY, '#0A4A2A'],
  ['#1B1A1F', GOLD300, '#16151A'], ['#0E7286', IVORY, '#084A58'], ['#5B2C86', IVORY, '#43206A'], ['#CF6A1C', '#26160A', '#7A3608']];
/**
 * Chips stand at 52 to 508.4. Both the drawing and the pointer test use this, so they move
 * together.
 */
const chipX = i => 52 + 65.2 * i;

/**
 * Painted from back to front around the ship's middle, bow to the right: glow, fins, gondola, then
 * the hull over their inner edges.
 */
function paintShip() {
  // Only lays the path. girth scales the height while both tips stay in place, so slimmer hulls
  // nest inside the full one.
  const hull = girth => {
    line(-116, 0);
    g.bezierCurveTo(-84, -17 * girth, -44, -27 * girth, 4, -27 * girth);
    g.bezierCurveTo(70, -27 * girth, 116, -26 * girth, 118, 0);
    g.bezierCurveTo(116, 26 * girth, 70, 27 * girth, 4, 27 * girth);
    g.bezierCurveTo(-44, 27 * girth, -84, 17 * girth, -116, 0);
  };
  hull(1);
  shaded('#FFD98A88', 8, 0, 0, () => fill(GOLD500));
  // Both fins come from one set of curves, mirrored by the sign of side.
  for (const side of [-1, 1]) {
    line(-58, 18 * side);
    g.bezierCurveTo(-72, 27 * side, -84, 30 * side, -102, 29 * side);
    g.bezierCurveTo(-110, 28 * side, -110, 16 * side, -108, 0);
    fill(down(-30, 30, [0, '#D8334B', .5, '#A3192E', 1, '#7C0F20']));
    stroke(GOLD300, 1.1);
    g.beginPath();
    times(3, i => trace([-84 + 5 * i, (24 - 4.5 * i) * side, -105, (24 - 4.5 * i) * side]));
    stroke(GOLD100, .9);
  }
  line(-4, 24);
  g.bezierCurveTo(4, 38, 12, 40, 24, 40);
  g.bezierCurveTo(70, 40, 80, 43, 84, 18);
  fill(down(24, 40, [0, '#08080A', .7, '#17171B', 1, '#6A1020']));
  stroke(GOLD300, 1.1);
  times(9, i => box(15 + 6.6 * i, 30, 4, 5, '#FFE6A6'));
  line(-38, 22, -33, 32, -27, 24);
  stroke(GOLD500, 1.2);
  line(-46, 33);
  g.bezierCurveTo(-14, 21, -14, 45, -46, 33);
  fill(down(29, 37, FOIL));
  shape(-47, 24, -45.4, 33, -47, 42, -48.6, 33);
  fill(faded(GOLD50, .8));
  // Flutes: ever slimmer hulls, each lit on its own.
  for (const [girth, light, dark] of [[1, GOLD100, '#6E5327'], [.86, WHITE, GOLD700], [.64, GOLD50, '#B98E46'], [.38, GOLD50, GOLD500]]) {
    hull(girth);
    fill(down(-27 * girth, 27 * girth, [0, light, .3, light, .7, dark, 1, dark]));
    stroke(faded(GOLD900, .55), .6);
  }
  // Clipped to the hull, so that ribs, stripe, nose and sheen can be drawn roughly and still end
  // at its outline.
  apart(() => {
    hull(1);
    g.clip();
    times(7, i => {
      // Ribs bend away from the middle, more so towards the tips: by -5 at x = -80 and by about 5
      // at x = 82, which makes the hull look round.
      const x = 27 * i - 80, bow = x / 16;
      line(x, -28);
      g.bezierCurveTo(x + bow, -12, x + bow, 12, x, 28);
      stroke(faded(GOLD900, .4), .7);
    });
    hull(.13);
    fill(down(-3.5, 3.5, [0, '#D8334B', 1, '#7C0F20']));
    // Only the part of this disc inside the hull remains, a nose cap that begins at 105.
    disc(130, 0, 25);
    fill(down(-16, 16, FOIL));
    stroke('#A3192E', 1.6);
    box(-116, -28, 236, 56, down(-27, 27, [0, '#FFFFFF30', .45, '#FFFFFF00', .6, '#0B1F4700', 1, '#0B1F4770']));
  });
  star(58, 0, 15, 3.6);
  fill('#A3192E');
  stroke(GOLD50, 1);
}

// Three streamlined bars with a scroll on top.
function paintCloud() {
  for (const [x, y, r] of [[-22, 0, 19], [10, 0, 27], [40, 0, 15]]) {
    g.beginPath();
    g.arc(x, y, r, Math.PI, TURN);
    fill(down(-27, 0, [0, '#4A74B2', 1, '#22467F']));
    // Three half rings, 5 apart, make the scroll: radii 19, 14 and 9 on the first puff.
    times(3, i => { g.beginPath(); g.arc(x, y, r - 5 * i, Math.PI, TURN); stroke(faded(GOLD300, .75 - .22 * i), .9); });
  }
  for (const [left, right, y] of [[-78, 84, 0], [-44, 112, 7], [-100, 30, 14]]) {
    g.beginPath();
    // Two half circles in one path; the canvas joins them with straight lines into a bar with
    // round ends.
    g.arc(left, y + 2, 2.2, Math.PI / 2, Math.PI * 1.5);
    g.arc(right, y + 2, 2.2, -Math.PI / 2, Math.PI / 2);
    fill(along(left, 0, right, 0, [0, '#4A74B255', .5, '#5C86C2', 1, '#4A74B255']));
  }
}

function paintChip(index, r) {
  // 1000 is shortened to 1K, so no label exceeds three characters, which is as many as the font
  // sizes below provide for.
  const [body, spots, ink] = CHIPS[index], value = STAKES[index] < 1000 ? String(STAKES[index]) : '1K';
  disc(0, 2, r);
  // Only the chosen chip is painted with a radius over 30, and it gets a gold glow instead of a
  // dark shadow.
  shaded(r > 30 ? faded(GOLD300, .8) : BLACK, r > 30 ? 4 : 2, 0, 0, () => fill(ink));
  disc(0, 0, r);
  fill(body);
  // Eight spots, each 46% of an eighth of the rim. A stroke of .26 r around .87 r reaches from .74
  // r exactly to the edge.
  times(8, i => { g.beginPath(); g.arc(0, 0, .87 * r, (i + .27) * TURN / 8, (i + .73) * TURN / 8); stroke(spots, .26 * r); });
  disc(0, 0, r);
  fill(along(-.55 * r, -.83 * r, .55 * r, .83 * r, [0, '#FFFFFF57', .4, '#FFFFFF0A', .6, '#0000000F', 1, '#00000057']));
  stroke(down(-r, r, [0, '#FFFFFFA0', 1, '#0000004D']), .8);
  disc(0, 0, .72 * r);
  fill(down(-r, r, [0, '#D9D0BE', .45, '#F7F0E2']));
  stroke(GOLD500, 1.2);
  rays(0, 0, 32, .52 * r, () => .7 * r);
  stroke(faded(GOLD700, .17), .8);
  // The size falls with the length of the label: at a radius of 33, "5" gets 28px and "100" 20px.
  write(value, 0, 0, `800 ${Math.round([.86, .72, .6][value.length - 1] * r)}px Montserrat`, ink);
}

/**
 * Left without words, because drawMainButton writes BET or CASH OUT over it as the phase changes.
 * Its inner radius of 50 must match the disc that is tinted there.
 */
function paintMainButton() {
  disc(0, 0, 56);
  fill(along(-31, -46, 31, 46, [0, '#38363B', .5, '#121215', 1, '#060607']));
  stroke(edge(-56, -56, 112, 112), 2);
  disc(0, 0, 50);
  // The first and last colours are equal, so no seam shows where the sweep closes.
  fill(stops(g.createConicGradient(0, 0, 0), [0, '#B98E46', .12, '#DDBB78', .25, '#A8823F', .48, GOLD500, .64, GOLD50,
    .72, '#E8CC92', .86, '#BF954B', 1, '#B98E46']));
  fill(down(-50, 50, [0, '#FFFFFF59', .5, '#FFFFFF0F', .5, '#00000005', 1, '#00000040']));
  rays(0, 0, 60, 41, () => 47);
  stroke(faded(GOLD900, .34), 1);
  disc(0, 0, 39.5);
  stroke(faded(GOLD900, .5), .8);
}

function paintLeave() {
  panel(0, 0, 68, 44, 7);
  line(34, 8, 27, 8, 27, 21, 34, 21);
  trace([32, 14.5, 41, 14.5]);
  trace([37.5, 11, 41, 14.5, 37.5, 18]);
  stroke(GOLD300, 1.6);
  write('LEAVE', 34, 32, CAPTION, GOLD100, .5);
}

function paintTitle() {
  shaded(BLACK, 1, 1, 2, () => write('TAMBER', 0, -8, '700 40px Cinzel', GILT, 5));
  // A negative width draws the left bars outwards from the middle, as a mirror of the right ones.
  for (const side of [-1, 1]) times(3, i => box(side * 14, -54 + 4 * i, side * (i === 1 ? 56 : 36), .9, GOLD500));
  diamond(0, -49.5, 5);
  fill(GOLD300);
  write('CASH OUT BEFORE', 0, 36, CAPTION, GOLD100, 2);
  write('THE CRASH', 0, 54, CAPTION, GOLD100, 2);
  write('RETURNS 97%', 0, 82, CAPTION, GOLD500, 1.5);
}

function paintKeys() {
  panel(-170, -62, 340, 124, 8);
  const lines = [
    ['ENTER, SPACE', 'Bet, and cash out'], ['LEFT, RIGHT', 'Choose the stake'],
    ['ESC', 'Leave at once: a stake'], ['', 'in the air is lost']];
  lines.forEach(([key, deed], i) => {
    const y = [-39, -11, 17, 37][i];
    write(key, -150, y, CAPTION, GOLD500, 1.5, 'left');
    write(deed, -16, y, '600 14px Montserrat', '#F4EEE2', 0, 'left');
  });
}

function paintBurst() {
  disc(0, 0, 90);
  fill(around(0, 0, 90, [0, '#FFE6A6', .25, '#F0485C99', 1, '#F0485C00']));
  g.beginPath();
  const at = (r, i) => polar(0, 0, r, i * TURN / 24);
  // Each spike has its tip at step i and its base at the steps beside it, so neighbours overlap.
  // Tips go 96, 52, 72, 52 and repeat.
  times(24, i => trace([...at(12, i - 1), ...at([96, 52, 72, 52][i % 4], i), ...at(12, i + 1), 0, 0]));
  fill(around(0, 0, 96, [0, WHITE, .3, GOLD100, 1, GOLD500]));
}

function paintGlow() {
  // Stretches the circle of 38 to a half width of about 175, just within the 176 that bakeAll
  // allows.
  g.scale(4.6, 1);
  disc(0, 0, 38);
  fill(around(0, 0, 38, [0, faded(GOLD300, .3), .55, faded(GOLD300, .17), 1, faded(GOLD300, 0)]));
}

/**
 * Runs on each fit(), as the pictures depend on the density. Each box is given around the
 * picture's own origin and must also hold its shadow or glow, or these are cut off.
 */
function bakeAll() {
  bake('table', 0, 0, 1280, 720, paintTable, false);
  bake('ship', -130, -50, 270, 102, paintShip);
  bake('cloud', -104, -29, 222, 50, paintCloud);
  bake('title', -116, -60, 232, 152, paintTitle);
  bake('keys', -180, -72, 366, 150, paintKeys);
  bake('burst', -98, -98, 196, 196, paintBurst);
  bake('glow', -176, -38, 352, 76, paintGlow);
  bake('main', -58, -58, 116, 116, paintMainButton);
  bake('leave', -6, -6, 86, 62, paintLeave);
  // Each chip is baked in two sizes, so that choosing a stake only swaps pictures.
  STAKES.forEach((_, i) => {
    bake('chip' + i, -34, -34, 68, 70, () => paintChip(i, 26.5));
    bake('chosen' + i, -46, -46, 92, 94, () => paintChip(i, 33));
  });
  // One picture per character and ink, named like gilt7, from which changing figures can be put
  // together without writing text. The × is smaller and set 9 lower than the digits.
  for (const sign of '0123456789.×')
    for (const [name, ink] of [['gilt', GILT], ['ruby', RUBY]])
      bake(name + sign, -34, -40, 68, 84, () => shaded(BLACK, 1.5, 1.5, 3, () =>
        write(sign, 0, sign === '×' ? 9 : 0, sign === '×' ? '600 46px Montserrat' : '700 76px Cinzel', ink)));
}
