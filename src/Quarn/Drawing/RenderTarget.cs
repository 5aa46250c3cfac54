namespace Quarn;

/// <summary>A picture that a camera draws instead of the window. Its pixels live on the drawing device only.</summary>
public sealed class RenderTarget(string name, int width, int height) : Texture(name, width, height);
