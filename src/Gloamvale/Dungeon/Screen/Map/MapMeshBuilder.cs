using System.Numerics;

namespace InGame;

/// <summary>Shows a floor's tiles, which all lie on one texture, as a single mesh.</summary>
public sealed class MapMeshBuilder(QuadMeshRenderer meshRenderer)
{
    private const int VertexCount = 4;

    /// <summary>Replaces what is shown. Cells without a sprite stay empty.</summary>
    public void Rebuild(IReadOnlyCollection<MapChipInfo> chips)
    {
        var vertices = new Vector3[chips.Count * VertexCount];
        var uvs = new Vector2[vertices.Length];
        var indices = new int[vertices.Length];
        var n = 0;
        foreach (var (loc, sprite) in chips)
        {
            if (sprite is null)
            {
                continue;
            }

            meshRenderer.Texture = sprite.Texture;
            var centre = loc.ToPosition();
            var half = new Vector3(Config.ActualMapChipSize / 2, 0, 0);
            var up = new Vector3(0, half.X, 0);
            var uv = sprite.Uv;
            (vertices[n], uvs[n]) = (centre - half + up, new Vector2(uv.X, uv.Y));
            (vertices[n + 1], uvs[n + 1]) = (centre + half + up, new Vector2(uv.Right, uv.Y));
            (vertices[n + 2], uvs[n + 2]) = (centre - half - up, new Vector2(uv.X, uv.Top));
            (vertices[n + 3], uvs[n + 3]) = (centre + half - up, new Vector2(uv.Right, uv.Top));

            // Clockwise around the tile.
            (indices[n], indices[n + 1], indices[n + 2], indices[n + 3]) = (n, n + 1, n + 3, n + 2);
            n += VertexCount;
        }

        meshRenderer.SetQuads(vertices, uvs, indices.AsSpan(0, n));
    }

    public void Clear() => meshRenderer.Clear();

    public readonly record struct MapChipInfo(Loc Loc, Sprite? Sprite);
}
