using System.Numerics;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>A corner of a triangle: a place in the view's units, a place in the texture (0 to 1, y down) and a colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector2 Position, Vector2 Uv, Color Color);
