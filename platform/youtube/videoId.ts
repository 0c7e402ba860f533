const idForm = /^[\w-]{6,20}$/;
const addressForm =
  /^(?:https?:)?\/\/(?:[\w-]+\.)?(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:watch\?(?:.*&)?v=|embed\/|shorts\/|live\/|v\/))([\w-]{6,20})/i;

/** The video's id, from the id itself or from an address that holds it; null when there is none. */
export function readVideoId(text: string): string | null {
  const trimmed = text.trim();
  return idForm.test(trimmed) ? trimmed : (addressForm.exec(trimmed)?.[1] ?? null);
}
