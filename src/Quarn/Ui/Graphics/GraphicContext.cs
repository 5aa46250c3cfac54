namespace Quarn;

/// <summary>What the elements above do to a graphic.</summary>
internal readonly record struct GraphicContext(float Alpha, Rect? Clip, bool ReceivesPointer, Mask? ShapedMask = null);
