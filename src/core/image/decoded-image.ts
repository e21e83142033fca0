/** A picture that an `<img>` or a style shows at once by its `url`, until it is released. */
export class DecodedImage {
  /** The browser keeps a picture for as long as an element holds it. */
  private constructor(private element: HTMLImageElement) {}

  /** Fails for what is no picture. Nothing in a vector picture runs or loads this way. */
  static async of(source: string | Blob): Promise<DecodedImage> {
    const image = new DecodedImage(new Image());
    image.element.src = typeof source === 'string' ? source : URL.createObjectURL(source);
    try {
      await image.element.decode();
      return image;
    } catch (error) {
      // A browser that is short of memory refuses to decode ahead what it can still draw.
      if (image.element.naturalWidth > 0) return image;
      image.release();
      throw error;
    }
  }

  get url(): string {
    return this.element.src;
  }

  get byteSize(): number {
    return this.element.naturalWidth * this.element.naturalHeight * 4;
  }

  release(): void {
    URL.revokeObjectURL(this.url);
    // Not by taking its source away: the browser would keep such an element for ever.
    this.element = new Image();
  }
}
