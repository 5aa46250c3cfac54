using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Pelvane.Gloamvale.Pages.Home;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// The village on its island. Figures are drawn over it, so nothing tall stands in front of where they walk.
internal static partial class Places
{
    private static readonly Material Lawn = new(Palette.Parse("#93C880")) { Gloss = 0, Shade = Palette.Parse("#548688") };
    private static readonly Material Verge = new(Palette.Parse("#C9BC90")) { Gloss = 0, Shade = Palette.Parse("#84809A") };
    private static readonly Material Paving = new(Palette.Parse("#DCD2D4")) { Gloss = 0, Shade = Palette.Parse("#8A7CA4") };
    private static readonly Material Masonry = new(Palette.Parse("#B4AECB")) { Gloss = 0, Shade = Palette.Parse("#6C6496") };

    private static IEnumerable<Product> HomeProducts(string code)
    {
        // The game says where things stand, so the pictures change with that too.
        var fingerprint = code + string.Concat(VillagePaths.Nodes.Select(node => node.Position).Concat([Landmarks.House, Landmarks.Gate, Landmarks.Balloon, Landmarks.Pond, .. Landmarks.Lanterns]));
        return
        [
            .. PictureProducts.Sprite("images/background/home", fingerprint, 100 * Detail, () => DrawHome(isMorning: false, hasBalloon: false)),
            .. PictureProducts.Sprite("images/background/home_day", fingerprint, 100 * Detail, () => DrawHome(isMorning: true, hasBalloon: false)),
            .. PictureProducts.Sprite("drama/background/00002", fingerprint, 100 * Detail, () => DrawHome(isMorning: false, hasBalloon: true)),
            .. PictureProducts.Sprite("drama/background/00004", fingerprint, 100 * Detail, () => DrawHome(isMorning: true, hasBalloon: true)),
            .. PictureProducts.Sprite("images/village/balloon", code, Detail, DrawBalloon),
            .. PictureProducts.Sprite("images/village/cloud", code, Detail, () => Sketch.Full(520, 320, sketch => Sky.Cloud(sketch, 0, 20, 180, SKColors.White))),
            .. PictureProducts.Sprite("images/village/glow", code, 128, () => Sketch.Full(128, 128, sketch => Sky.Glow(sketch, 0, 0, 62, SKColors.White))),
        ];
    }

    /// <summary>Its basket stands on the middle of the picture.</summary>
    private static Picture DrawBalloon()
    {
        var clay = new Clay();
        Put(clay, 0, 0, Scenery.Balloon, 20, 0.68f);
        return Painter.Paint(clay, Homely, -100, -290, 200, 580);
    }

    private static Picture DrawHome(bool isMorning, bool hasBalloon) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.66f, isMorning);
        if (isMorning)
        {
            Sky.Sun(sketch, -300, -520, 190);
            Sky.Cloud(sketch, 300, -660, 200, new SKColor(0xFF, 0xFF, 0xFF, 0xB0));
            Sky.Castle(sketch, 340, -330, 150, new SKColor(0x9C, 0xB0, 0xD8));
            Sky.Hills(sketch, Width, -270, 110, 5, new SKColor(0x8C, 0xC0, 0xB8), new SKColor(0xD0, 0xE8, 0xC0, 0));
        }
        else
        {
            Sky.Moon(sketch, -320, -590, 92);
            Sky.Castle(sketch, 340, -330, 150, new SKColor(0x58, 0x42, 0x8C));
            Sky.Hills(sketch, Width, -270, 110, 5, new SKColor(0x64, 0x48, 0x94), new SKColor(0xB0, 0x68, 0xA4, 0));
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-470, 300, 220), (500, 380, 240), (-380, 720, 330), (380, 800, 380)])
        {
            Sky.Cloud(sketch, x, y, size, new SKColor(0xFF, 0xEC, 0xDC, 0xB0));
        }

        sketch.Draw(Paint(Homely, clay => BuildHome(clay, hasBalloon)), 0, 0);
        Sky.Glow(sketch, Landmarks.Gate.X * Detail, -(Landmarks.Gate.Y + 66) * Detail, 190, new SKColor(0x70, 0xD0, 0xFF, 0x60));
        foreach (var lantern in isMorning ? [] : Landmarks.Lanterns)
        {
            Sky.Glow(sketch, lantern.X * Detail, -(lantern.Y + Landmarks.LampHeight) * Detail, 100, Lamp);
        }
    });

    private static void BuildHome(Clay clay, bool hasBalloon)
    {
        Island(clay, Grass, [(5, -170, 3), (55, 50, 2.6f), (-180, -12, 1.68f), (228, 12, 1.4f), (95, -362, 2.25f), (-165, -350, 1.5f), (228, -345, 1.15f), (165, -165, 1.55f)]);

        // Where terraces melt together they swell, and would bury what lies flat on the grass.
        clay.Carve(() => clay.Box(Grass, new Vector3(0, 1, 0), new Vector3(12, 1, 12), 0));
        PaintGround(clay);
        Put(clay, CatGrid.StartPosition.X, CatGrid.StartPosition.Y, BuildTerrace, 45);
        Put(clay, Landmarks.Gate.X, Landmarks.Gate.Y, Scenery.Gate, -45, 0.92f);
        Put(clay, Landmarks.House.X, Landmarks.House.Y, Scenery.House, 30, 0.95f);
        Put(clay, 222, -330, Scenery.Stall, -35, 0.76f);
        Put(clay, Landmarks.Balloon.X, Landmarks.Balloon.Y, Scenery.Mooring, 45);
        Put(clay, -112, -398, Scenery.Signpost, 200, 0.62f);
        Put(clay, -208, -166, Scenery.Garden, 45);
        Put(clay, Landmarks.Pond.X, Landmarks.Pond.Y, Scenery.Pond);
        if (hasBalloon)
        {
            Put(clay, Landmarks.Balloon.X, Landmarks.Balloon.Y + 8, Scenery.Balloon, 20, 0.68f);
        }

        foreach (var lantern in Landmarks.Lanterns)
        {
            Put(clay, lantern.X, lantern.Y, Scenery.Lantern, 0, 0.75f);
        }

        Plant(clay);
    }

    private static void PaintGround(Clay clay)
    {
        clay.Paint(() =>
        {
            foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[(150, -215, 0.8f), (205, -245, 0.5f), (-150, -175, 0.6f), (70, -425, 0.6f), (130, -440, 0.4f), (-20, -45, 0.6f), (140, 25, 0.5f), (-170, -290, 0.5f)])
            {
                clay.Ball(Lawn, On(x, y), new Vector3(radius, 0.04f, radius));
            }

            foreach (var (paint, width) in (ReadOnlySpan<(Material, float)>)[(Verge, 0.34f), (Path, 0.28f)])
            {
                foreach (var (from, to) in GetGroundWays())
                {
                    clay.Limb(paint, On(from.X, from.Y), On(to.X, to.Y), width, width);
                }

                clay.Ball(paint, On(VillagePaths.Home.Position.X, VillagePaths.Home.Position.Y), new Vector3(width + 0.5f, 0.1f, width + 0.5f));
            }
        });

        // The square is paved in a ring, and stepping stones lead from the path to the door.
        var square = On(VillagePaths.Home.Position.X, VillagePaths.Home.Position.Y);
        var ring = Enumerable.Range(0, 11).Select(i => square + Vector3.Transform(new Vector3(0.55f, 0, 0), Matrix4x4.CreateRotationY(i * MathF.Tau / 11)));
        foreach (var stone in ring.Concat([On(34, -50), On(46, -26), On(62, -4), On(72, 20), On(82, 42)]))
        {
            clay.Part().Disc(Paving, stone, 0.125f, 0.018f, 0.015f);
        }
    }

    /// <summary>The hero's ways, without those up the stairs and through the gate.</summary>
    private static IEnumerable<(Vector2 From, Vector2 To)> GetGroundWays() =>
        from node in VillagePaths.Nodes
        from next in node.Connections.Select(VillagePaths.Get)
        where node.Id < next.Id && next.Terminal != TerminalNode.Ranking && next != VillagePaths.Beyond
        select (node.Position, next.Position);

    /// <summary>The monument on the cat's raised cells. Here x runs along the grid's Y axis, and z along its X axis.</summary>
    private static void BuildTerrace(Clay clay)
    {
        var cell = MathF.Sqrt(2) * NodePosition.NodeWidth / 100;
        var height = (NodePosition.NodeHeight + NodePosition.NodeHeightOffset) / 100f / MathF.Cos(MathF.PI / 6);
        for (var along = 0; along < 4; along++)
        {
            for (var deep = 0; deep < 3; deep++)
            {
                var (x, z) = ((along * 0.5f - 0.25f) * cell, (-2.75f - deep * 0.5f) * cell);
                clay.Part().Box(Masonry, new Vector3(x, height / 2 - 0.06f, z), new Vector3(cell / 4 - 0.02f, height / 2 - 0.04f, cell / 4 - 0.02f), 0.04f);
                clay.Part().Box(Paving, new Vector3(x, height - 0.05f, z), new Vector3(cell / 4 - 0.004f, 0.05f, cell / 4 - 0.004f), 0.03f);
            }
        }

        for (var step = 1; step <= 3; step++)
        {
            var rise = height * (4 - step) / 8;
            clay.Part().Box(Paving, new Vector3(0.08f * cell, rise, -2.5f * cell + step * 0.17f - 0.09f), new Vector3(0.52f, rise, 0.09f), 0.025f);
        }

        clay.In(Matrix4x4.CreateScale(0.9f) * Matrix4x4.CreateTranslation(0.45f * cell, height, -3.68f * cell), () => Scenery.Monument(clay));
    }

    private static void Plant(Clay clay)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(168, 128, 0.95f), (-132, 108, 0.8f)])
        {
            Put(clay, x, y, tree => Scenery.RoundTree(tree, size));
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-70, 138, 0.95f), (238, 92, 0.9f), (-262, 36, 0.72f)])
        {
            Put(clay, x, y, tree => Scenery.Pine(tree, size));
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(152, 52, 0.9f), (300, -32, 0.8f), (-282, -56, 0.75f), (-255, -322, 0.7f)])
        {
            Put(clay, x, y, bush => Scenery.Bush(bush, size));
        }

        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, string)>)[(150, -222, "#FFF0F6"), (-28, 8, "#FF9CB8"), (8, -438, "#FFD870"), (190, -66, "#BFE0FF"), (-128, -305, "#FFF0F6"), (232, -412, "#FF9CB8"), (20, -246, "#FFD870"), (-100, -176, "#BFE0FF")])
        {
            Put(clay, x, y, flowers => Scenery.Flowers(flowers, color));
        }

        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(62, -268), (-172, -268), (168, -442), (-48, -418), (-168, -128), (112, 8), (-10, -72), (78, -452), (-250, -215), (165, -108)])
        {
            Put(clay, x, y, Scenery.Tuft);
        }
    }
}
