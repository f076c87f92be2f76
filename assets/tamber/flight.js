'use strict';
// What moves in the sky.

let drift = 0;

// The view draws back as the ship climbs, so that it never leaves the sky.
function course() {
  // The gain is the multiplier less 1. Its lower limit keeps up / gain from dividing zero by zero
  // at the start.
  const gain = Math.max(1e-4, Math.exp(GROWTH * game.flown) - 1);
  // The tip nears 780 across and 250 up but never passes them. At a gain of 1.1 it is about 177
  // up, so one unit of gain takes about 161; this scale shrinks as the gain grows.
  const across = 780 * (1 - Math.exp(-game.flown / 3.4)), up = 250 * gain / Math.hypot(gain, 1.1), perGain = up / gain;
  const place = share => [MAST.x + across * share, MAST.y - perGain * ((1 + gain) ** share - 1)];
  const slope = Math.atan2(perGain * (1 + gain) * Math.log(1 + gain), across + 60);
  // tanh bends the slope so that the angle stays within .42 radians; it is negative because y
  // points down.
  return { place, perGain, angle: -.42 * Math.tanh(slope / .42) };
}

function drawHeights({ perGain }, alpha) {
  for (const mark of [1.5, 2, 3, 5, 10, 20, 50, 100, 200, 500, 1000]) {
    // A line fades in from 34 to 39 units above the mast and out from 340 to 345. At 161 units per
    // gain, 2× and 3× show at 161 and 322, while 5× is hidden at 644.
    const up = perGain * (mark - 1), seen = alpha * clamp((up - 34) / 5) * clamp((345 - up) / 5);
    if (!seen) continue;
    box(700, MAST.y - up, 504, .7, faded(GOLD300, .3 * seen));
    write(mark + '×', 1212, MAST.y - up, '600 13px Montserrat', faded(GOLD100, seen), 0, 'left');
  }
}

function drawWake({ place }, colour, alpha) {
  const points = [];
  // 33 points make 66 numbers, so points[64] is the x of the tip.
  times(33, i => points.push(...place(i / 32)));
  g.globalAlpha = alpha;
  shape(...points, points[64], MAST.y);
  fill(faded(colour, .13));
  g.fillStyle = faded(colour, .4);
  for (let i = 4; i < 66; i += 2) g.fillRect(points[i] - .5, points[i + 1], 1, MAST.y - points[i + 1]);
  box(MAST.x, MAST.y, points[64] - MAST.x + .5, 1, faded(colour, .6));
  line(...points);
  stroke(faded(colour, .22), 9);
  stroke(colour, 3);
  if (game.takenAt) {
    // Inverts the growth to find the share of the flight at which the multiplier was takenAt /
    // 100, so 200 stands for 2×. The 1 replaces a zero divisor.
    const [x, y] = place(Math.min(1, Math.log(game.takenAt / 100) / (GROWTH * game.flown || 1)));
    diamond(x, y, 8);
    fill('#0F8A45');
    stroke(GOLD50, 1.6);
  }
  g.globalAlpha = 1;
}

function drawSparks(x, y, angle) {
  times(12, i => {
    // The twelve sparks are a twelfth of a cycle apart, so the stream has no gaps. Each starts 112
    // behind the ship's centre and drifts back by 150 while it shrinks to nothing.
    const age = (drift * .9 + i / 12) % 1, [sx, sy] = polar(x, y, -112 - 150 * age, angle + .2 * Math.sin(i * 5.3) * age);
    star(sx, sy, 7 * (1 - age));
    fill(faded(GOLD50, (1 - age) * clamp(game.flown - .5)));
  });
}

function drawWreck(x, y, t) {
  // The burst is opaque until t = .6 and has faded out by 1.1, so dropping it then isn't seen.
  if (t < 1.1) put('burst', x, y, clamp(2.2 - 2 * t), t * .3, .3 + .75 * easeOut(t * 2));
  // The same seed in each frame gives every piece the same start, direction and size; only t moves
  // it. The order of the scatter calls must therefore not depend on t.
  seed = 77;
  times(30, i => {
    const [sx, sy] = polar(x + 130 * (scatter() - .5), y, (40 + 170 * scatter()) * easeOut(t / 1.6), TURN * scatter());
    const r = 5 + 9 * scatter(), spin = i + t * (2 + i % 4), fall = sy + 46 * t * t;
    shape(...polar(sx, fall, r, spin), ...polar(sx, fall, r / 3, spin + 2), ...polar(sx, fall, r * .7, spin + 3.6));
    fill(faded([GOLD50, GOLD300, GOLD500, '#F0485C'][i % 4], 2 - t));
  });
}

// In cells of equal width, so that it doesn't jitter while it counts.
function drawMultiplier(ink, alpha) {
  // For 2.50× the widths are 44 + 17 + 44 + 44 + 28 = 177, so the row starts 88.5 left of the
  // moon's centre.
  const signs = [...factor(game.at), '×'], width = sign => sign === '.' ? 17 : sign === '×' ? 28 : 44;
  let x = MOON.x - signs.reduce((sum, sign) => sum + width(sign), 0) / 2;
  for (const sign of signs) {
    put(ink + sign, x + width(sign) / 2, MOON.y - 4, alpha);
    x += width(sign);
  }
}

function drawSky() {
  const { phase, since } = game, way = course(), crashed = phase === 'crashed';
  // The flight's drawing fades in over .3 while casting off and out over the last .3 of the
  // aftermath.
  const shown = phase === 'moored' ? 0 : phase === 'casting off' ? clamp(since / .3) : crashed ? clamp((AFTERMATH - since) / .3) : 1;
  for (const [x, y, speed] of [[200, 196, 14], [900, 160, 20], [1060, 384, 32], [760, 440, 46]]) {
    // Each cloud starts at its x, moves left and wraps after 1410, so it comes back at 1380.
    const at = 1380 - (1380 - x + drift * speed) % 1410;
    // They keep clear of the multiplier and the altitude figures.
    put('cloud', at, y, .9 * clamp((1170 - at) / 100) * (y < 400 ? clamp((Math.abs(at - MOON.x) - 150) / 110) : 1));
  }
  if (phase === 'moored') {
    put('title', MOON.x, MOON.y, clamp(since / .4));
    put('keys', 1010, 262, clamp(since / .4));
  } else {
    drawHeights(way, shown);
    drawWake(way, crashed ? '#F0485C' : GOLD300, shown);
    drawMultiplier(crashed ? 'ruby' : 'gilt', shown);
    write(crashed ? 'CRASHED' : 'MULTIPLIER', MOON.x, MOON.y + 54, '600 14px Montserrat', faded(crashed ? LOST : GOLD300, shown), 3);
  }
  const [tipX, tipY] = way.place(1), ahead = easeOut(game.flown / 2);
  // At rest the ship sits 38 above the wake's tip; over the first 2 of flight it slides until its
  // centre is 112 ahead, with the wake at its tail.
  const [x, y] = polar(tipX, tipY - 38 * (1 - ahead), 112 * ahead, way.angle);
  if (crashed) return drawWreck(x, y, since);
  if (phase === 'flying') drawSparks(x, y, way.angle);
  put('ship', x, y, phase === 'moored' ? clamp(since / .4) : 1, way.angle + .014 * Math.sin(2.2 * game.flown));
}
