interface Size {
  width: number;
  height: number;
}

/** How a photo lies under a square window: moved by points from its middle, and enlarged. */
export interface View {
  x: number;
  y: number;
  zoom: number;
}

const MAX_ZOOM = 4;

/** Points for each of the photo's pixels: at least so many that the photo fills the window. */
export function scaleOf({ width, height }: Size, side: number, zoom: number) {
  'worklet';
  return (side / Math.min(width, height)) * zoom;
}

/** Keeps the window filled. */
export function clampView(photo: Size, side: number, { x, y, zoom }: View): View {
  'worklet';
  const kept = Math.min(Math.max(zoom, 1), MAX_ZOOM);
  const scale = scaleOf(photo, side, kept);
  const clamp = (value: number, length: number) => {
    const room = Math.max((length * scale - side) / 2, 0);
    return Math.min(Math.max(value, -room), room);
  };
  return { x: clamp(x, photo.width), y: clamp(y, photo.height), zoom: kept };
}

/** Enlarges what is in the middle of the window. */
export function zoomTo(photo: Size, side: number, view: View, zoom: number) {
  'worklet';
  const kept = clampView(photo, side, { ...view, zoom }).zoom;
  const factor = kept / view.zoom;
  return clampView(photo, side, { x: view.x * factor, y: view.y * factor, zoom: kept });
}

/** The part of the photo that shows in the window, in its own pixels. */
export function cropArea(photo: Size, side: number, view: View) {
  const { x, y, zoom } = clampView(photo, side, view);
  const scale = scaleOf(photo, side, zoom);
  const size = Math.floor(side / scale);
  const start = (length: number, moved: number) =>
    Math.min(Math.max(Math.round(length / 2 - moved / scale - size / 2), 0), length - size);
  return { x: start(photo.width, x), y: start(photo.height, y), size };
}
