const RELOADED = 'reloaded-for-missing-piece';

/** A part of the code that the browser fetches by itself, once. */
export class Piece<Content> {
  content: Content | undefined;

  constructor(private readonly load: () => Promise<Content>) {}

  async fetch() {
    this.content ??= await this.load();
    return this.content;
  }

  /**
   * The same for somebody who waits for it. A release takes the pieces of the one before away: a new page knows
   * the new ones. If that doesn't help either, the failure is the caller's.
   */
  async need() {
    try {
      const content = await this.fetch();
      sessionStorage.removeItem(RELOADED);
      return content;
    } catch (failure) {
      // Without a network a new page would be none.
      if (!navigator.onLine || sessionStorage.getItem(RELOADED)) throw failure;
      sessionStorage.setItem(RELOADED, 'true');
      location.reload();
      return new Promise<never>(() => undefined);
    }
  }
}
