using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Things;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// The hill with the gate, behind the title.
internal static partial class Places
{
    private static Picture DrawGate(bool isMorning, bool hasCompany) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.72f, isMorning);
        if (isMorning)
        {
            Sky.Sun(sketch, 190, -330, 220);
            Sky.Cloud(sketch, -330, -250, 210, new SKColor(0xFF, 0xFF, 0xFF, 0xC0));
            Sky.Cloud(sketch, 380, -60, 250, new SKColor(0xFF, 0xFF, 0xFF, 0xC0));
            Sky.Castle(sketch, -190, 190, 250, new SKColor(0x9C, 0xB0, 0xD8));
            Sky.Hills(sketch, Width, 250, 170, 3, new SKColor(0x8C, 0xC0, 0xB8), new SKColor(0xB4, 0xD8, 0xBC));
            Sky.Hills(sketch, Width, 400, 170, 8, new SKColor(0x64, 0xA4, 0x9C), new SKColor(0x8C, 0xC0, 0xA4));
        }
        else
        {
            Sky.Moon(sketch, 190, -330, 150);
            Sky.Cloud(sketch, -330, -250, 210, new SKColor(0xFF, 0xC4, 0xC8, 0x90));
            Sky.Cloud(sketch, 380, -60, 250, new SKColor(0xFF, 0xD0, 0xB8, 0x90));
            Sky.Castle(sketch, -190, 190, 250, new SKColor(0x6E, 0x4A, 0x92));
            Sky.Hills(sketch, Width, 250, 170, 3, new SKColor(0x8C, 0x5C, 0xA0), new SKColor(0xC0, 0x80, 0xA8));
            Sky.Hills(sketch, Width, 400, 170, 8, new SKColor(0x5A, 0x48, 0x8C), new SKColor(0x7C, 0x5E, 0x9C));
        }

        sketch.Draw(Paint(Low, clay => BuildHill(clay, hasCompany)), 0, 0);
        Sky.Glow(sketch, 28, 130, 330, new SKColor(0x70, 0xD0, 0xFF, 0x90));
        if (!isMorning)
        {
            Sky.Glow(sketch, -268, 128, 150, Lamp);
            Sky.Glow(sketch, 304, 70, 150, Lamp);
        }

        sketch.Shade(new SKRect(-Width / 2, Height / 2 - 420, Width / 2, Height / 2), 0, 0xB8);
    });

    private static void BuildHill(Clay clay, bool hasCompany)
    {
        var ground = new Vector3(0, -1.75f, 0);
        clay.At(ground, () =>
        {
            clay.Part().Ball(Grass, new Vector3(0, -4, -1), new Vector3(9, 4, 6));
            clay.Paint(() => clay.Chain(Path, [(new Vector3(0.1f, 0, -1.6f), 0.45f), (new Vector3(-0.1f, 0, 0.2f), 0.5f), (new Vector3(0.05f, -0.1f, 2), 0.62f), (new Vector3(0.3f, -0.5f, 3.6f), 0.75f), (new Vector3(0.1f, -1.2f, 5.2f), 0.9f)], 0));
            clay.At(new Vector3(0.1f, -0.06f, -1.9f), () => Scenery.Gate(clay));
            clay.At(new Vector3(-1.35f, -0.1f, -1.7f), () => Scenery.Pine(clay, 1.1f));
            clay.At(new Vector3(1.55f, -0.15f, -2.2f), () => Scenery.Pine(clay, 1.3f));
            clay.At(new Vector3(-1.75f, -0.25f, -0.4f), () => Scenery.RoundTree(clay, 1.05f));
            clay.At(new Vector3(1.7f, -0.2f, 0.1f), () => Scenery.Bush(clay, 1.6f));
            clay.At(new Vector3(-0.95f, -0.05f, 0.5f), () => Scenery.Lantern(clay));
            clay.At(new Vector3(1.05f, -0.04f, -0.7f), () => Scenery.Lantern(clay));
            clay.At(new Vector3(-1.3f, -0.15f, 1.6f), () => Scenery.Flowers(clay, "#FFE0EC"));
            clay.At(new Vector3(1.25f, -0.2f, 1.7f), () => Scenery.Flowers(clay, "#FFD870"));
            clay.At(new Vector3(1.5f, -0.25f, 2.2f), () => Scenery.Rock(clay, 0.22f));
            if (!hasCompany)
            {
                return;
            }
            // The hero and a fairy look at the gate from the path.
            Stand(clay, new Hero(), new Pose { Arms = new Sides(-12, 16), Sway = 0.6f, Flap = 0.8f }, 4.25f, new Vector3(-0.15f, 0, 1.4f), 0.85f, withGear: true);
            Stand(clay, Fairy.Blue, new Pose { Flap = 0.4f }, 2.6f, new Vector3(0.5f, 0.75f, 1.3f), 0.6f);
            Stand(clay, new Cat(), new Pose { Sway = 0.6f }, 3.6f, new Vector3(-0.78f, -0.02f, 1.75f), 0.8f);
        });
    }

    private static void Stand(Clay clay, Figure figure, Pose pose, float facing, Vector3 place, float size, bool withGear = false) =>
        clay.In(Figure.Place(pose, facing) * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(place), () =>
        {
            figure.Shape(clay, pose);
            if (withGear && figure.Gear(pose) is { } gear)
            {
                clay.In(gear.Weapon, () => Weapons.Swords[2](clay));
            }
        });
}
