// Where an arm would be inside the body: the trunk in its jacket, and the head. Places are centimetres from the chest.

/** Half as wide as the trunk, and half as deep, as a sleeve meets it: in front and behind. */
const [WIDE, FRONT, BACK] = [17, 15, 11];
const [HEAD, SIZE] = [[0, 50, 3], [9, 13, 12]];

/** How deep a place lies in the body. */
function depth([x, y, z]) {
  const head = (1 - Math.hypot(...[x, y, z].map((v, i) => (v - HEAD[i]) / SIZE[i]))) * SIZE[0];
  // Towards the shoulders the chest becomes flatter, and from the waist down the jacket stands off.
  const skirt = Math.min(2, Math.max(0, -y / 6));
  const thick = z > 0 ? FRONT + skirt - Math.max(0, y - 15) / 2 : BACK;
  const trunk = y > 30 ? 0 : (1 - (Math.abs(x / (WIDE + skirt)) ** 2.5 + Math.abs(z / thick) ** 2.5) ** 0.4) * thick;
  return Math.max(0, head, trunk);
}

/** How deep a forearm and its hand lie in the body. */
export const sunk = (elbow, palm) => Math.max(...[0.35, 0.55, 0.75, 0.9, 1].map((t) => depth(elbow.map((v, i) => v + (palm[i] - v) * t))));

/** How deep an upper arm lies in the body, from its middle to the elbow. */
export const buried = (shoulder, elbow) => Math.max(...[0.55, 0.7, 0.85, 1].map((t) => depth(shoulder.map((v, i) => v + (elbow[i] - v) * t))));
