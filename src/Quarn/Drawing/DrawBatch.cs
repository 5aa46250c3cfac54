namespace Quarn;

/// <summary>A run of triangles that one device call can draw.</summary>
/// <param name="View">The camera.</param>
/// <param name="Texture">The picture, or null for plain colour.</param>
/// <param name="Effect">A special colouring, or null.</param>
/// <param name="Clip">In the view's units; nothing is drawn outside it.</param>
/// <param name="FirstIndex">Where the run starts in the list's indices.</param>
/// <param name="IndexCount">How many indices belong to it.</param>
/// <param name="Stencil">The shape to which it is cut, or which it is.</param>
public readonly record struct DrawBatch(DrawView View, Texture? Texture, DrawEffect? Effect, Rect? Clip, int FirstIndex, int IndexCount, Stencil Stencil = default);
