namespace Quarn;

/// <summary>What a camera shows, and where.</summary>
/// <param name="Visible">The visible part of the world, in its units.</param>
/// <param name="Viewport">The part of the target that it fills, in pixels from the lower left corner.</param>
/// <param name="Target">An off-screen picture, or null for the window.</param>
/// <param name="Clear">The colour that the viewport is filled with first, if any.</param>
public sealed record DrawView(Rect Visible, Rect Viewport, RenderTarget? Target = null, Color? Clear = null)
{
    /// <summary>Changes from frame to frame while a camera moves.</summary>
    public Rect Visible { get; set; } = Visible;
}
