'use strict';
// Brushes. Lengths are units of a stage of 1280 × 720.

const TURN = 2 * Math.PI;
const GOLD50 = '#FBF3DF', GOLD100 = '#F1DFB6', GOLD300 = '#E3C58A', GOLD500 = '#C9A35E', GOLD700 = '#9C7A3C', GOLD900 = '#5E4722';
const BLACK = '#000000', WHITE = '#FFFFFF', IVORY = '#F4E6CB', QUIET = '#CFC6B4', ON_GOLD = '#1A140A', WON = '#7FE0B0', LOST = '#FF8A8A';
/**
 * Gradient lists alternate a position from 0 to 1 with its colour.
 */
const EDGE = [0, GOLD50, .28, GOLD300, .62, GOLD700, .86, GOLD900, 1, GOLD500];
const GILT = [0, GOLD50, .3, GOLD100, .62, GOLD300, 1, GOLD500];
const RUBY = [0, '#FFD9D2', .3, '#FF8A8A', .62, '#F0485C', 1, '#C4213A'];
const FOIL = [0, GOLD50, .18, GOLD100, .5, '#D9B877', .51, '#C49A4A', .8, '#A9864A', 1, '#7A5C2E'];
/**
 * Two stops at .5 make a hard line across the middle, like a reflection on polish.
 */
const LACQUER = [0, '#3C3B41', .16, '#2A2A2E', .5, '#18181B', .5, '#0F0F12', 1, '#08080A'];
const CAPTION = '600 12px Montserrat';

const screen = document.querySelector('canvas'), sprites = {};
/**
 * Shared by all brushes: g is the context being painted on, density the device pixels per stage
 * unit. They must be set before anything is drawn, and seed before scatter is called.
 */
let g, density, seed;

const clamp = share => Math.max(0, Math.min(1, share));
const easeOut = share => 1 - (1 - clamp(share)) ** 3;
/**
 * Adds two hexadecimal digits of alpha to a #RRGGBB colour. The extra 256 keeps a leading zero:
 * alpha 0 gives 100, cut to 00, and .5 gives 180, cut to 80.
 */
const faded = (colour, alpha) => colour + Math.round(256 + 255 * clamp(alpha)).toString(16).slice(1);
/**
 * Repeatable random numbers between 0 and 1: the same seed gives the same row. A seed of 0 would
 * stay 0 for ever.
 */
const scatter = () => (seed = seed * 48271 % 2147483647) / 2147483647;
const times = (count, each) => { for (let i = 0; i < count; i++) each(i); };

function stops(gradient, list) {
  for (let i = 0; i < list.length; i += 2) gradient.addColorStop(list[i], list[i + 1]);
  return gradient;
}
const along = (x0, y0, x1, y1, list) => stops(g.createLinearGradient(x0, y0, x1, y1), list);
const down = (y0, y1, list) => along(0, y0, 0, y1, list);
const around = (x, y, r, list) => stops(g.createRadialGradient(x, y, 0, x, y, r), list);
/**
 * The gradient runs along the direction (.55, .83) as far as the box reaches that way. For 200 ×
 * 100 that is 110 + 83 = 193 units, so all colours appear whatever the box's shape.
 */
const edge = (x, y, w, h) => along(x, y, x + .55 * (.55 * w + .83 * h), y + .83 * (.55 * w + .83 * h), EDGE);

/**
 * Takes a flat list x, y, x, y and doesn't begin a path, so that rays can gather many lines into
 * one stroke.
 */
function trace(points) {
  g.moveTo(points[0], points[1]);
  for (let i = 2; i < points.length; i += 2) g.lineTo(points[i], points[i + 1]);
}
function line(...points) { g.beginPath(); trace(points); }
function shape(...points) { line(...points); g.closePath(); }
function disc(x, y, r) { g.beginPath(); g.arc(x, y, r, 0, TURN); }
const cut = (x, y, w, h, c) =>
  shape(x + c, y, x + w - c, y, x + w, y + c, x + w, y + h - c, x + w - c, y + h, x + c, y + h, x, y + h - c, x, y + c);
const diamond = (x, y, r) => shape(x, y - r, x + r, y, x, y + r, x - r, y);
const star = (x, y, r, w = r / 5) => shape(x, y - r, x + w, y - w, x + r, y, x + w, y + w, x, y + r, x - w, y + w, x - r, y, x - w, y - w);
const polar = (x, y, r, angle) => [x + r * Math.cos(angle), y + r * Math.sin(angle)];

function rays(x, y, count, inner, outer) {
  g.beginPath();
  times(count, i => trace([...polar(x, y, inner, i * TURN / count), ...polar(x, y, outer(i), i * TURN / count)]));
}

function fill(style) { g.fillStyle = style; g.fill(); }
function stroke(style, width) { g.strokeStyle = style; g.lineWidth = width; g.stroke(); }
function box(x, y, w, h, style) { g.fillStyle = style; g.fillRect(x, y, w, h); }
function apart(paint) { g.save(); paint(); g.restore(); }

// Blurs are slow: use them only for sprites.
const shaded = (colour, blur, x, y, paint) => apart(() => {
  // Canvas shadows ignore the current transform, so blur and offset are scaled here. The blur is
  // doubled because the canvas halves it to get the standard deviation.
  Object.assign(g, { shadowColor: colour, shadowBlur: 2 * blur * density, shadowOffsetX: x * density, shadowOffsetY: y * density });
  paint();
});

function panel(x, y, w, h, c, body = LACQUER) {
  cut(x, y, w, h, c);
  // The shadow is confined to the fill. Restoring the state doesn't discard the path, so the
  // stroke below still follows the same outline.
  shaded(faded(BLACK, .6), 3, 2, 4, () => fill(down(y, y + h, body)));
  stroke(edge(x, y, w, h), 1.3);
}

function recess(x, y, w, h) {
  cut(x, y, w, h, 10);
  fill(down(y, y + h, [0, '#030304', .4, '#0B0B0D', 1, '#131216']));
  stroke(down(y, y + h, [0, faded(BLACK, .7), 1, faded(GOLD300, .55)]), 1);
}

// y is the vertical centre of the capitals. A style can also be a list of gradient stops.
function write(text, x, y, font, style, spacing = 0, align = 'center') {
  // Skips the weight to read the size, so a font must start with three digits and a space: '600
  // 12px Montserrat' gives 12, and half is 4.2.
  const half = .35 * parseFloat(font.slice(4));
  g.font = font;
  g.letterSpacing = spacing + 'px';
  g.textAlign = align;
  g.fillStyle = typeof style === 'string' ? style : down(y - half, y + half, style);
  // Letter spacing also follows the last letter; moving by half of it centres what is seen.
  g.fillText(text, align === 'center' ? x + spacing / 2 : x, y + half);
}

// Paints a sprite about its origin, once for each size of the window.
function bake(name, left, top, width, height, paint, alpha = true) {
  // A canvas is reused when the sprite is baked again; setting its width clears it and resets its
  // state.
  const canvas = sprites[name]?.canvas ?? document.createElement('canvas');
  const x = Math.floor(left * density), y = Math.floor(top * density);
  sprites[name] = { canvas, x, y };
  canvas.width = Math.ceil(width * density);
  canvas.height = Math.ceil(height * density);
  // g stays on the sprite's context afterwards, so it must be set again before painting elsewhere.
  g = canvas.getContext('2d', { alpha });
  // The offset is in whole device pixels and so comes before the scaling.
  g.translate(-x, -y);
  g.scale(density, density);
  paint();
}

// Drawn on whole pixels, which is a plain copy, unless an angle is given.
function put(name, x, y, alpha = 1, angle, size = 1) {
  // The sprite must have been baked. Its pixels already include the density, hence the reset
  // transform; size counts only together with an angle.
  const sprite = sprites[name];
  g.save();
  g.resetTransform();
  g.globalAlpha = alpha;
  if (angle === undefined) g.translate(Math.round(x * density), Math.round(y * density));
  else { g.translate(x * density, y * density); g.rotate(angle); g.scale(size, size); }
  g.drawImage(sprite.canvas, sprite.x, sprite.y);
  g.restore();
}
