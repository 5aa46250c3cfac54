using System.Numerics;
using System.Runtime.CompilerServices;
using Gloamvale.Content.Pictures.Rendering;
using InGame;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>
/// The floor, walls and water of one kind of dungeon. Everything lies on one cell around the origin, north at -z;
/// what reaches over an edge must come back in at the opposite one.
/// </summary>
internal abstract class TileSet(int number, [CallerFilePath] string source = "")
{
    public const int Pixels = 120;

    /// <summary>How much of a wall's cell its front takes, where the floor lies to the south.</summary>
    public const float FaceHeight = 0.6f;
    private const float EdgeWidth = 0.13f;

    private static readonly View Above = new(Pixels, 90) { Outline = 0, Samples = 3, Lamp = Vector3.Normalize(new Vector3(-0.55f, 1, -0.6f)) };
    private static readonly View Front = new(Pixels, 0) { Outline = 0, Samples = 3 };

    public int Number { get; } = number;
    public string Source { get; } = source;

    /// <summary>Only these sets show moving torches; the others have still lamps.</summary>
    public bool HasTorchClip => Number is 0 or 2;

    protected abstract WaterColors Water { get; }

    /// <summary>Small, flat things that lie anywhere on the floor.</summary>
    protected abstract Func<Random, Picture>[] Scatter { get; }

    /// <summary>Larger things that gather at the foot of a wall.</summary>
    protected abstract Func<Random, Picture>[] Heaps { get; }

    /// <summary>Kind 0 is the plain floor; the others are its rarer variations.</summary>
    protected abstract void ShapeFloor(Clay clay, int kind);

    /// <summary>Paints what is too fine to be shaped onto a kind of floor.</summary>
    protected virtual void PaintFloor(Sketch sketch, int kind)
    {
    }

    /// <summary>The dark mass of a wall, seen from above.</summary>
    protected abstract void ShapeWallTop(Clay clay, int kind);

    /// <summary>The light rim of a wall, from one corner of a rectangle on the ground to the other.</summary>
    protected abstract void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to);

    /// <summary>The front of a wall, standing upright from y = 0 to the face height.</summary>
    protected abstract void ShapeWallFace(Clay clay);

    /// <summary>What hangs on every front that has no light or ornament.</summary>
    protected virtual void ShapeHanging(Clay clay)
    {
    }

    /// <summary>What hangs on the front of special walls.</summary>
    protected virtual void ShapeOrnament(Clay clay)
    {
    }

    /// <summary>Divides a strip into stones of about the given length.</summary>
    protected static IEnumerable<(int Number, Vector3 Middle, Vector3 Half)> Stones(Vector2 from, Vector2 to, float length)
    {
        var size = to - from;
        var alongX = size.X > size.Y;
        var count = Math.Max(1, (int)MathF.Round(MathF.Max(size.X, size.Y) / length));
        var stone = alongX ? new Vector2(size.X / count, size.Y) : new Vector2(size.X, size.Y / count);
        for (var i = 0; i < count; i++)
        {
            var middle = from + stone / 2 + (alongX ? new Vector2(stone.X * i, 0) : new Vector2(0, stone.Y * i));
            yield return (i, new Vector3(middle.X, 0, middle.Y), new Vector3(stone.X / 2, 0, stone.Y / 2));
        }
    }

    /// <summary>Lays flat stones, each given by its corner and size. The joint around the cell is wider than those within it, so that cells can be counted.</summary>
    protected static void Pave(Clay clay, Material[] materials, ReadOnlySpan<(float X, float Z, float Width, float Depth)> stones)
    {
        const float Edge = 0.48f;
        const float Hairline = 0.003f;
        for (var i = 0; i < stones.Length; i++)
        {
            var (x, z, width, depth) = stones[i];
            var from = Vector2.Max(new Vector2(x + Hairline, z + Hairline), new Vector2(-Edge));
            var to = Vector2.Min(new Vector2(x + width - Hairline, z + depth - Hairline), new Vector2(Edge));
            var (middle, half) = ((from + to) / 2, (to - from) / 2);
            clay.Part().Box(materials[i % materials.Length], new Vector3(middle.X, -0.04f, middle.Y), new Vector3(half.X, 0.04f, half.Y), stones.Length == 1 ? 0.03f : 0.012f);
        }
    }

    /// <summary>One picture for each tile number; numbers that no map asks for show the plain floor.</summary>
    public Picture[] Draw()
    {
        var floors = TilePatterns.Floors.Select(kind => Sketch.Over(FromAbove(clay => ShapeFloor(clay, kind)), sketch => PaintFloor(sketch, kind))).ToArray();
        var tiles = new Picture[MapChipNo.Count];
        Parallel.For(0, tiles.Length, i => tiles[i] = Draw(i, floors));
        return tiles;
    }

    /// <summary>The wall with a burning torch, one picture for each moment of the flame.</summary>
    public Picture[] DrawTorch(int moments)
    {
        var wall = DrawFront();
        return [.. Enumerable.Range(0, moments).Select(i => Torch.Draw(wall, (float)i / moments))];
    }

    private Picture Draw(int tile, Picture[] floors)
    {
        if (TilePatterns.Walls.TryGetValue(tile, out var walls))
        {
            return DrawWall(walls, 0, ShapeHanging);
        }

        if (TilePatterns.Waters.TryGetValue(tile, out var waters))
        {
            return Pool.Draw(floors[0], waters, Water);
        }

        return tile switch
        {
            1 or 2 => floors[tile],
            12 or 13 or 14 => DrawWall(Neighbors.All, tile - 12),
            MapChipNo.TorchWall => HasTorchClip ? Torch.Draw(DrawFront(), 0) : Lamp.Draw(DrawFront(), Water),
            MapChipNo.TempleWall => DrawFront(ShapeOrnament),
            MapChipNo.Downstairs => Stairs.Draw(floors[0], isOminous: false),
            MapChipNo.SuspiciousDownstairs => Stairs.Draw(floors[0], isOminous: true),
            MapChipNo.MagicSquare => MagicSquare.Draw(floors[0]),
            MapChipNo.Upstairs => Stairs.DrawRising(floors[0]),
            >= MapChipNo.NorthShadow and <= MapChipNo.CornerShadow => Dressing.DrawShadow(tile),
            >= MapChipNo.NorthHeap => Dressing.DrawHeap(tile, Heaps),
            >= MapChipNo.Scatter => Dressing.DrawScatter(tile, Scatter),
            _ => floors[0],
        };
    }

    private Picture DrawFront(Action<Clay>? decorate = null) => DrawWall(TilePatterns.Walls[MapChipNo.FrontWall], 0, decorate);

    private Picture DrawWall(Neighbors walls, int kind, Action<Clay>? decorate = null)
    {
        var top = FromAbove(clay =>
        {
            ShapeWallTop(clay, kind);
            ShapeEdges(clay, walls);
        });
        if (walls.S)
        {
            return top;
        }

        var clay = new Clay();
        ShapeWallFace(clay);
        decorate?.Invoke(clay);
        var height = (int)(FaceHeight * Pixels);
        var face = Painter.Paint(clay, Front, -Pixels / 2, -height, Pixels, height);
        return Sketch.Over(top, canvas =>
        {
            canvas.Draw(face, 0, Pixels / 2);
            // The edge above throws a shadow, and the foot of the wall lies in the dark.
            canvas.Shade(new SKRect(-Pixels / 2, Pixels / 2 - height, Pixels / 2, Pixels / 2 - height + 14), 0x90, 0);
            canvas.Shade(new SKRect(-Pixels / 2, Pixels / 2 - 30, Pixels / 2, Pixels / 2), 0, 0x78);
        });
    }

    // The rim follows every border with the floor. Above a front it runs along the top of the face.
    private void ShapeEdges(Clay clay, Neighbors walls)
    {
        const float Far = 0.5f;
        const float Near = Far - EdgeWidth;
        const float Brink = Far - FaceHeight;
        var bottom = walls.S ? Far : Brink;
        if (!walls.N)
        {
            ShapeWallEdge(clay, new Vector2(-Far, -Far), new Vector2(Far, -Near));
        }

        if (!walls.S)
        {
            ShapeWallEdge(clay, new Vector2(-Far, Brink - EdgeWidth), new Vector2(Far, Brink));
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (beside, above, below) = side < 0 ? (walls.W, walls.NW, walls.SW) : (walls.E, walls.NE, walls.SE);
            var (left, right) = side < 0 ? (-Far, -Near) : (Near, Far);
            if (!beside)
            {
                ShapeWallEdge(clay, new Vector2(left, -Far), new Vector2(right, bottom));
            }
            else
            {
                if (walls.N && !above)
                {
                    ShapeWallEdge(clay, new Vector2(left, -Far), new Vector2(right, -Near));
                }

                if (walls.S && !below)
                {
                    ShapeWallEdge(clay, new Vector2(left, Brink - EdgeWidth), new Vector2(right, Far));
                }
            }
        }
    }

    private static Picture FromAbove(Action<Clay> shape)
    {
        var clay = new Clay();
        shape(clay);
        return Painter.Paint(clay, Above, -Pixels / 2, -Pixels / 2, Pixels, Pixels);
    }
}
