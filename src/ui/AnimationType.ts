export enum AnimationType {
  SCALE = 'SCALE',
  OPACITY = 'OPACITY',
}
