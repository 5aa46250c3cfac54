/*
 * Makes the icons of menus and dungeon types by modelling each in clay and painting it as a small
 * square sprite. Two tables, All and Dungeons, tie a name to a function that shapes the clay;
 * Products goes through both, and Draw gives each function a fresh Clay and paints the result.
 * Some entries borrow models from the game's own things and only move and scale them into the
 * frame, while the rest are shaped by the methods below. Those share no state but the materials,
 * so an icon can be changed alone, unless two names use the same method.
 */
using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Things;

namespace Gloamvale.Content.Pictures.Interface;

/// <summary>Signs for buttons and headings, made of the same stuff as the things in the game.</summary>
internal static class MenuIcons
{
    private const int Size = 112;
    private const float PixelsPerUnit = 200;
    /// <summary>
    /// The models are built around the origin and are about one unit across, so that they fill the
    /// picture without being cut off at its edge.
    /// </summary>
    private static readonly View View = new(Size, 18) { Outline = 3, Samples = 3 };
    private static readonly Material Stone = new(Palette.Parse("#A9A4C4")) { Gloss = 0.1f };
    private static readonly Material Night = new(Palette.Parse("#2A2348")) { Gloss = 0 };
    private static readonly Material Roof = new(Palette.Parse("#E0564A")) { Gloss = 0.2f };
    private static readonly Material Wall = new(Palette.Parse("#FFE9C4")) { Gloss = 0.05f };

    /// <summary>
    /// Used both to place the fairy and to shape her, so that the two agree.
    /// </summary>
    private static readonly Pose Hovering = new() { Nod = -6, Flap = 0.5f, Face = Face.Calm };

    /// <summary>
    /// Matrices act from left to right: the point at y 0.27 moves to the origin, the model grows by
    /// 1.2 about it, and then it leans 45 degrees clockwise. The model's own origin ends at about
    /// (-0.23, -0.23), so its upper end points to the top right.
    /// </summary>
    private static readonly Matrix4x4 Held = Matrix4x4.CreateTranslation(0, -0.27f, 0) * Matrix4x4.CreateScale(1.2f) * Clay.Turn(new Vector3(0, 0, -45));

    /// <summary>
    /// The key becomes the end of the picture's path, so renaming one renames the product. Entries
    /// such as Wares.Crystals[0] are looked up when this table is built, while those inside a
    /// lambda are looked up at the time of drawing.
    /// </summary>
    private static readonly Dictionary<string, Action<Clay>> All = new()
    {
        ["attack"] = clay => clay.In(Held, () => Weapons.Swords[2](clay)),
        ["shoot"] = Bow,
        ["item"] = Bag,
        ["crystal"] = Wares.Crystals[0],
        ["menu"] = Lines,
        ["map"] = Map,
        ["dash"] = WingedBoot,
        ["signpost"] = Signpost,
        ["search"] = Glass,
        ["turn"] = Turn,
        ["settings"] = Gear,
        ["back"] = clay => Arrow(clay, 180),
        ["next"] = clay => Arrow(clay, 0),
        ["up"] = clay => Arrow(clay, 90),
        ["check"] = Tick,
        ["lock"] = Lock,
        ["home"] = House,
        ["shop"] = Stall,
        ["storehouse"] = clay => clay.In(Matrix4x4.CreateTranslation(0, -0.22f, 0) * Matrix4x4.CreateScale(1.25f), () => AddChest(clay)),
        ["ranch"] = Egg,
        ["fairy"] = BlueFairy,
        ["boost"] = Boost,
        ["gallery"] = Book,
        ["records"] = Wares.Scrolls[0],
        ["gift"] = Gift,
        ["help"] = clay => Mark(clay, isQuestion: true),
        ["notice"] = clay => Mark(clay, isQuestion: false),
        ["trophy"] = clay => Trophy(clay, isRainbow: false),
        ["trophy_rainbow"] = clay => Trophy(clay, isRainbow: true),
        ["expedition"] = Flag,
        ["dungeon"] = Gate,
        ["character"] = clay => clay.In(Matrix4x4.CreateTranslation(0, -0.42f, 0) * Matrix4x4.CreateScale(1.05f), () => Hats.All[3](clay)),
        ["gold"] = Wares.Golds[0],
        ["medal"] = Wares.Medals[0],
        ["hp"] = Heart,
        ["satiety"] = Wares.Foods[0],
        ["time"] = Hourglass,
        ["sound"] = Bell,
    };

    /// <summary>The emblems of the dungeon types.</summary>
    private static readonly Dictionary<string, Action<Clay>> Dungeons = new()
    {
        ["normal"] = Gate,
        ["tutorial"] = Sprout,
        ["timeattack"] = Hourglass,
        ["puzzle"] = Puzzle,
        ["bossrush"] = clay => clay.In(Matrix4x4.CreateTranslation(0, -0.45f, 0) * Matrix4x4.CreateScale(1.6f) * Matrix4x4.CreateTranslation(0, -0.06f, 0), () => Hats.All[5](clay)),
    };

    /// <summary>
    /// Both tables go through the same Draw, and only the path differs. Gate and Hourglass stand in
    /// both, so a change to either shows in two pictures.
    /// </summary>
    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. All.SelectMany(icon => PictureProducts.Sprite("images/ui/icon_" + icon.Key, fingerprint, PixelsPerUnit, () => Draw(icon.Value))),
        .. Dungeons.SelectMany(icon => PictureProducts.Sprite("images/dungeon/" + icon.Key, fingerprint, PixelsPerUnit, () => Draw(icon.Value))),
    ];

    /// <summary>
    /// Starts from empty clay, so nothing is left over from another icon. The frame runs from -56
    /// for 112 pixels, which centres it; an odd Size would be rounded and set it off by half a
    /// pixel.
    /// </summary>
    private static Picture Draw(Action<Clay> shape)
    {
        var clay = new Clay();
        shape(clay);
        return Painter.Paint(clay, View, -Size / 2, -Size / 2, Size, Size);
    }

    /// <summary>
    /// Bow, string and arrow are modelled upright and then leaned together.
    /// </summary>
    private static void Bow(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, -45)), () =>
    {
        clay.Part().Chain(Paints.Wood, [(new Vector3(-0.08f, 0.4f, 0), 0.025f), (new Vector3(0.12f, 0.24f, 0), 0.045f), (new Vector3(0.17f, 0, 0), 0.05f), (new Vector3(0.12f, -0.24f, 0), 0.045f), (new Vector3(-0.08f, -0.4f, 0), 0.025f)], 0.02f);
        clay.Part().Limb(Paints.White, new Vector3(-0.08f, 0.4f, 0), new Vector3(-0.08f, -0.4f, 0), 0.012f, 0.012f);
        // The turn of -90 lays the arrow's y axis along the bow's x axis, across the string. The
        // outer turn of -45 then applies to it as well.
        clay.In(Matrix4x4.CreateScale(1.1f) * Clay.Turn(new Vector3(0, 0, -90)), () => Weapons.Arrows[0](clay));
    });

    private static void Bag(Clay clay)
    {
        clay.Part().Ball(Paints.Leather, new Vector3(0, -0.08f, 0), new Vector3(0.34f, 0.3f, 0.24f));
        clay.Part().Ball(Paints.Wood, new Vector3(0, 0.08f, 0.05f), new Vector3(0.33f, 0.17f, 0.24f));
        clay.Part().Ring(Paints.Leather, new Vector3(0, 0.26f, -0.05f), 0.12f, 0.04f, turn: new Vector3(90, 0, 0));
        clay.Part().Box(Paints.Gold, new Vector3(0, -0.04f, 0.28f), new Vector3(0.07f, 0.06f, 0.03f), 0.02f);
    }

    /// <summary>
    /// The figure is posed first, then enlarged slightly, and lowered by 0.47 last, so that the
    /// scale doesn't change how far she is lowered.
    /// </summary>
    private static void BlueFairy(Clay clay) => clay.In(Figure.Place(Hovering, -0.4f) * Matrix4x4.CreateScale(1.02f) * Matrix4x4.CreateTranslation(0, -0.47f, 0), () => Fairy.Blue.Shape(clay, Hovering));

    private static void Boost(Clay clay)
    {
        foreach (var (y, paint) in (ReadOnlySpan<(float, Material)>)[(-0.2f, Paints.Green), (0.12f, Paints.Gold)])
        {
            // The middle point lies 0.26 above the two ends, which bends the chain into a chevron
            // pointing up.
            clay.Part().Chain(paint, [(new Vector3(-0.27f, y - 0.11f, 0), 0.085f), (new Vector3(0, y + 0.15f, 0), 0.1f), (new Vector3(0.27f, y - 0.11f, 0), 0.085f)], 0.01f);
        }
    }

    private static void Lines(Clay clay)
    {
        foreach (var y in (ReadOnlySpan<float>)[-0.22f, 0, 0.22f])
        {
            clay.Part().Limb(Paints.White, new Vector3(-0.27f, y, 0), new Vector3(0.27f, y, 0), 0.065f, 0.065f);
        }
    }

    private static void Map(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, 8)), () =>
    {
        for (var i = -1; i <= 1; i++)
        {
            // The outer panels turn by 18 and -18 and sit 0.04 further back than the middle one,
            // so the sheet looks folded.
            clay.Part().Box(Paints.Paper, new Vector3(i * 0.235f, 0, i == 0 ? 0.03f : -0.01f), new Vector3(0.125f, 0.28f, 0.02f), 0.01f, turn: new Vector3(0, i == 0 ? 0 : i * -18, 0));
        }

        clay.Paint(() =>
        {
            clay.Ball(Paints.Red, new Vector3(0.24f, 0.1f, 0.03f), 0.065f);
            clay.Limb(Paints.Leather, new Vector3(-0.26f, -0.12f, 0), new Vector3(-0.08f, 0.02f, 0.05f), 0.03f, 0.03f);
            clay.Limb(Paints.Leather, new Vector3(-0.02f, 0.0f, 0.05f), new Vector3(0.08f, -0.08f, 0.05f), 0.03f, 0.03f);
        });
    });

    private static void Signpost(Clay clay)
    {
        clay.Part().Limb(Paints.DarkWood, new Vector3(0, -0.38f, -0.06f), new Vector3(0, 0.38f, -0.06f), 0.055f, 0.055f);
        foreach (var (way, y) in (ReadOnlySpan<(float, float)>)[(1, 0.2f), (-1, -0.08f)])
        {
            // A way of -1 mirrors the board so that it points left. This also reverses the
            // direction in which the outline runs.
            clay.Part().Plate(
                Paints.Gold,
                Matrix4x4.CreateTranslation(0, y, 0.02f),
                [new(-0.2f * way, -0.09f), new(0.24f * way, -0.09f), new(0.37f * way, 0), new(0.24f * way, 0.09f), new(-0.2f * way, 0.09f)],
                0.03f,
                0.015f);
        }
    }

    private static void WingedBoot(Clay clay)
    {
        clay.Part().Limb(Paints.Leather, new Vector3(-0.1f, 0.26f, 0), new Vector3(-0.08f, -0.1f, 0), 0.14f, 0.13f);
        // Joins the shaft's part with a soft blend, so leg and foot are one piece of leather. The
        // sole and the cuff are parts of their own.
        clay.Limb(Paints.Leather, new Vector3(-0.06f, -0.16f, 0), new Vector3(0.18f, -0.18f, 0), 0.13f, 0.12f, 0.05f);
        clay.Part().Box(Paints.DarkWood, new Vector3(0.04f, -0.3f, 0), new Vector3(0.28f, 0.04f, 0.12f), 0.03f);
        clay.Part().Ring(Paints.Gold, new Vector3(-0.1f, 0.3f, 0), 0.13f, 0.04f);
        // The feathers get shorter from top to bottom: their tips lie at x -0.44, -0.38 and -0.31.
        // They stand at z 0.13 to show in front of the leather.
        foreach (var (y, length) in (ReadOnlySpan<(float, float)>)[(0.14f, 0.3f), (0.05f, 0.24f), (-0.04f, 0.17f)])
        {
            clay.Part().Limb(Paints.White, new Vector3(-0.14f, y - 0.02f, 0.13f), new Vector3(-0.14f - length, y + 0.12f, 0.13f), 0.055f, 0.03f);
        }
    }

    /// <summary>
    /// Modelled with the handle straight down. The turn of 45 brings it to the lower right.
    /// </summary>
    private static void Glass(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, 45)), () =>
    {
        clay.Part().Ring(Paints.Gold, new Vector3(0, 0.12f, 0), 0.22f, 0.045f, turn: new Vector3(90, 0, 0));
        clay.Part().Disc(Paints.Glass, new Vector3(0, 0.12f, -0.01f), 0.2f, 0.02f, 0.01f, turn: new Vector3(90, 0, 0));
        clay.Part().Limb(Paints.Wood, new Vector3(0, -0.16f, 0), new Vector3(0, -0.4f, 0), 0.05f, 0.06f);
    });

    private static void Turn(Clay clay)
    {
        clay.Part().Ring(Paints.Gold, Vector3.Zero, 0.26f, 0.06f, turn: new Vector3(90, 0, 0));
        // Takes the ring away where x is over 0.14 and y lies between 0 and 0.28, which leaves a
        // gap for the arrowhead.
        clay.Carve(() => clay.Box(Paints.Gold, new Vector3(0.3f, 0.14f, 0), new Vector3(0.16f, 0.14f, 0.3f), 0));
        // A new part after the carve, so the cut leaves it whole. It starts at y -0.02, just under
        // the cut end at 0, and so overlaps the ring.
        clay.Part().Plate(Paints.Gold, Matrix4x4.CreateTranslation(0.26f, 0, 0), [new(-0.16f, -0.02f), new(0.16f, -0.02f), new(0, 0.2f)], 0.06f, 0.02f);
    }

    private static void Gear(Clay clay)
    {
        clay.Part().Disc(Paints.Silver, Vector3.Zero, 0.27f, 0.07f, 0.02f, turn: new Vector3(90, 0, 0));
        for (var i = 0; i < 8; i++)
        {
            // The angle runs clockwise from the top, since sine is used for x and cosine for y,
            // but a positive turn is anticlockwise. The tooth is therefore turned by i * -45: for
            // i = 2 it sits at (0.3, 0) and turns by -90.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            clay.Box(Paints.Silver, new Vector3(sin * 0.3f, cos * 0.3f, 0), new Vector3(0.07f, 0.08f, 0.07f), 0.02f, turn: new Vector3(0, 0, i * -45));
        }
        // Comes last, while disc and teeth are still one part. Its half depth of 0.3 goes right
        // through the wheel's 0.07.
        clay.Carve(() => clay.Disc(Paints.Iron, Vector3.Zero, 0.12f, 0.3f, 0, turn: new Vector3(90, 0, 0)));
    }

    /// <summary>
    /// Points right at 0 and turns anticlockwise, so 90 points up and 180 left.
    /// </summary>
    private static void Arrow(Clay clay, float turn) => clay.In(Clay.Turn(new Vector3(0, 0, turn)), () =>
    {
        clay.Part().Chain(Paints.White, [(new Vector3(-0.1f, 0.26f, 0), 0.075f), (new Vector3(0.16f, 0, 0), 0.075f), (new Vector3(-0.1f, -0.26f, 0), 0.075f)], 0);
    });

    private static void Tick(Clay clay) =>
        clay.Part().Chain(Paints.Green, [(new Vector3(-0.26f, -0.02f, 0), 0.08f), (new Vector3(-0.08f, -0.22f, 0), 0.085f), (new Vector3(0.28f, 0.2f, 0), 0.08f)], 0);

    private static void Lock(Clay clay)
    {
        // A whole ring is enough for the shackle, because its lower part disappears in the body,
        // whose top is at y 0.08.
        clay.Part().Ring(Paints.Silver, new Vector3(0, 0.1f, 0), 0.17f, 0.05f, turn: new Vector3(90, 0, 0));
        clay.Part().Box(Paints.Gold, new Vector3(0, -0.13f, 0), new Vector3(0.27f, 0.21f, 0.11f), 0.05f);
        clay.Part().Ball(Night, new Vector3(0, -0.09f, 0.11f), 0.055f);
        // Joins the ball above, so the round hole and its slot make one keyhole on the front face
        // at z 0.11.
        clay.Limb(Night, new Vector3(0, -0.1f, 0.11f), new Vector3(0, -0.2f, 0.11f), 0.025f, 0.035f);
    }

    private static void House(Clay clay)
    {
        clay.Part().Box(Wall, new Vector3(0, -0.16f, 0), new Vector3(0.27f, 0.2f, 0.22f), 0.02f);
        clay.Part().Plate(Roof, Matrix4x4.Identity, [new(-0.4f, -0.02f), new(0.4f, -0.02f), new(0, 0.38f)], 0.28f, 0.03f);
        clay.Part().Box(Paints.DarkWood, new Vector3(0, -0.24f, 0.22f), new Vector3(0.08f, 0.13f, 0.02f), 0.02f);
        clay.Part().Box(Stone, new Vector3(0.22f, 0.26f, -0.05f), new Vector3(0.055f, 0.12f, 0.055f), 0.01f);
    }

    private static void Stall(Clay clay)
    {
        clay.Part().Box(Paints.Wood, new Vector3(0, -0.22f, 0), new Vector3(0.33f, 0.14f, 0.18f), 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.3f])
        {
            clay.Part().Limb(Paints.DarkWood, new Vector3(x, -0.1f, 0.14f), new Vector3(x, 0.2f, 0.14f), 0.025f, 0.025f);
        }

        // The stripes of the awning lie 0.13 apart, twice their radius of 0.065, so they touch
        // without gaps. They run from x -0.325 to 0.325 and slope down from back to front, with
        // even ones in the roof's colour and odd ones white.
        for (var i = 0; i < 6; i++)
        {
            clay.Part().Limb(i % 2 == 0 ? Roof : Paints.White, new Vector3(-0.325f + i * 0.13f, 0.34f, -0.08f), new Vector3(-0.325f + i * 0.13f, 0.16f, 0.24f), 0.065f, 0.068f);
        }

        // The counter's top is at y -0.08 and the wares' centres at -0.04, so they sink in a
        // little and don't seem to float.
        clay.Part().Ball(Paints.Red, new Vector3(-0.14f, -0.04f, 0.08f), 0.075f);
        clay.Part().Ball(Paints.Green, new Vector3(0.04f, -0.04f, 0.08f), 0.075f);
        clay.Part().Ball(Paints.Gold, new Vector3(0.2f, -0.04f, 0.08f), 0.07f);
    }

    private static void AddChest(Clay clay)
    {
        Chest.Bottom(clay);
        Chest.Lid(clay, 0);
    }

    private static void Egg(Clay clay)
    {
        clay.Part().Ball(Wall, new Vector3(0, -0.02f, 0), new Vector3(0.26f, 0.33f, 0.26f));
        // Must come before the ring of the nest begins a new part, so that the spots land on the
        // egg. At z 0.22 the balls lie near its front surface and leave the back plain.
        clay.Paint(() =>
        {
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.12f, 0.08f, 0.08f), (0.14f, 0.12f, 0.06f), (0.04f, -0.1f, 0.09f), (-0.16f, -0.16f, 0.05f)])
            {
                clay.Ball(Paints.Green, new Vector3(x, y, 0.22f), size);
            }
        });
        clay.Part().Ring(new Material(Palette.Parse("#E6C46A")), new Vector3(0, -0.27f, 0), 0.24f, 0.075f);
    }

    private static void Book(Clay clay) => clay.In(Clay.Turn(new Vector3(0, -22, 8)), () =>
    {
        clay.Part().Box(Paints.Blue, Vector3.Zero, new Vector3(0.28f, 0.34f, 0.075f), 0.03f);
        // Nearly all of this block is inside the blue one. Only its right edge, 0.02 + 0.27 = 0.29
        // against 0.28, comes out and shows as a strip of pages.
        clay.Part().Box(Paints.Paper, new Vector3(0.02f, 0, 0), new Vector3(0.27f, 0.31f, 0.055f), 0.01f);
        clay.Part().Box(Paints.Blue, new Vector3(0, 0, 0.07f), new Vector3(0.28f, 0.34f, 0.02f), 0.015f);
        clay.Part().Crystal(Paints.Gold, new Vector3(0.03f, 0.02f, 0.09f), 0.1f, 0.14f, 4, 0.1f);
    });

    private static void Gift(Clay clay)
    {
        clay.Part().Box(Paints.Blue, new Vector3(0, -0.14f, 0), new Vector3(0.27f, 0.19f, 0.24f), 0.02f);
        clay.Part().Box(Paints.Blue, new Vector3(0, 0.08f, 0), new Vector3(0.31f, 0.06f, 0.28f), 0.02f);
        // The ribbon is one box through both box and lid. It stands out by 0.01 at the lid's front
        // (0.29 against 0.28) and at its top (0.15 against 0.14); if it were any flusher it would
        // vanish.
        clay.Part().Box(Paints.Gold, new Vector3(0, -0.08f, 0), new Vector3(0.055f, 0.23f, 0.29f), 0.01f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ring(Paints.Gold, new Vector3(side * 0.11f, 0.22f, 0.02f), 0.085f, 0.038f, turn: new Vector3(90, 0, side * 24));
        }

        clay.Part().Ball(Paints.Gold, new Vector3(0, 0.18f, 0.05f), 0.055f);
    }

    private static void Mark(Clay clay, bool isQuestion)
    {
        // Begins the part that either branch fills. The dot below gets its own, so it stays apart
        // from the stroke.
        clay.Part();
        if (isQuestion)
        {
            // Traces the hook from its left end over the top and back to the middle, and ends at y
            // -0.09, well above the dot.
            clay.Chain(Paints.Gold, [(new Vector3(-0.16f, 0.2f, 0), 0.07f), (new Vector3(-0.08f, 0.33f, 0), 0.07f), (new Vector3(0.09f, 0.33f, 0), 0.07f), (new Vector3(0.16f, 0.19f, 0), 0.07f), (new Vector3(0.02f, 0.04f, 0), 0.07f), (new Vector3(0, -0.09f, 0), 0.07f)], 0.02f);
        }
        else
        {
            clay.Limb(Paints.Red, new Vector3(0, 0.32f, 0), new Vector3(0, -0.08f, 0), 0.095f, 0.06f);
        }

        clay.Part().Ball(isQuestion ? Paints.Gold : Paints.Red, new Vector3(0, -0.31f, 0), 0.085f);
    }

    private static void Trophy(Clay clay, bool isRainbow)
    {
        clay.Part().Limb(Paints.Gold, new Vector3(0, 0.24f, 0), new Vector3(0, 0.02f, 0), 0.22f, 0.1f);
        // Cuts the cup level at y 0.29. Its round upper end would otherwise bulge up to 0.24 +
        // 0.22 = 0.46.
        clay.Carve(() => clay.Box(Paints.Gold, new Vector3(0, 0.54f, 0), new Vector3(0.4f, 0.25f, 0.4f), 0));
        clay.Limb(Paints.Gold, new Vector3(0, -0.04f, 0), new Vector3(0, -0.2f, 0), 0.04f, 0.05f, 0.04f);
        if (isRainbow)
        {
            // Has to run here, while cup and stem are the present part. After the foot's Part()
            // below, the stripes would go on the foot.
            PaintRainbow(clay);
        }

        clay.Part().Disc(Paints.DarkWood, new Vector3(0, -0.28f, 0), 0.2f, 0.075f, 0.03f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ring(Paints.Gold, new Vector3(side * 0.23f, 0.14f, 0), 0.1f, 0.032f, turn: new Vector3(90, 0, 0));
        }
    }

    /// <summary>Paints stripes across the upper half of the present part.</summary>
    private static void PaintRainbow(Clay clay)
    {
        const float Band = 0.075f;
        string[] colors = ["#FF6B7A", "#FFB04A", "#FFF06A", "#6BE89A", "#5CC4FF", "#BE8CFF"];
        foreach (var (i, color) in colors.Index())
        {
            var paint = new Material(Palette.Parse(color)) { Gloss = 0.7f, Glow = 0.6f };
            // A box is given by half its size, so Band / 2 makes stripes that meet exactly. The
            // first covers y 0.3025 to 0.2275, which takes in the rim at 0.29, and the sixth ends
            // at -0.1475.
            clay.Paint(() => clay.Box(paint, new Vector3(0, 0.265f - i * Band, 0), new Vector3(0.5f, Band / 2, 0.5f), 0));
        }
    }

    private static void Flag(Clay clay)
    {
        clay.Part().Limb(Paints.Wood, new Vector3(-0.22f, -0.4f, 0), new Vector3(-0.22f, 0.4f, 0), 0.035f, 0.03f);
        // The cloth begins at x -0.2, inside the pole's thickness, so that it seems fastened. The
        // point at (0.2, 0.2) lies further in than its neighbours at 0.32 and cuts the
        // swallowtail.
        clay.Part().Plate(Roof, Matrix4x4.Identity, [new(-0.2f, 0.02f), new(0.32f, 0.08f), new(0.2f, 0.2f), new(0.32f, 0.33f), new(-0.2f, 0.36f)], 0.03f, 0.015f);
        clay.Part().Ball(Paints.Gold, new Vector3(-0.22f, 0.42f, 0), 0.05f);
    }

    private static void Gate(Clay clay)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The blocks are 0.16 high and 0.17 apart, which leaves a thin joint between them.
            for (var i = 0; i < 3; i++)
            {
                clay.Part().Box(Stone, new Vector3(side * 0.28f, -0.28f + i * 0.17f, 0), new Vector3(0.1f, 0.08f, 0.13f), 0.025f);
            }
        }

        for (var i = 0; i < 5; i++)
        {
            // Spreads five stones over the arch, with i = 2 as the keystone at (0, 0.34). A step
            // of 0.62 radians is about 35 degrees, which matches the turn below: for i = 4 the
            // stone is at about (0.27, 0.18) and turned by -70. Change the two numbers together,
            // or the stones no longer follow the curve.
            var (sin, cos) = MathF.SinCos((i - 2) * 0.62f);
            clay.Part().Box(Stone, new Vector3(sin * 0.29f, 0.1f + cos * 0.24f, 0), new Vector3(0.09f, 0.09f, 0.13f), 0.025f, turn: new Vector3(0, 0, (i - 2) * -35));
        }
        clay.Part().Box(Night, new Vector3(0, -0.08f, -0.06f), new Vector3(0.26f, 0.3f, 0.03f), 0.02f);
        for (var i = 0; i < 3; i++)
        {
            // Each step is 0.05 higher and 0.08 further back than the one before, so the stairs
            // climb towards the dark opening.
            clay.Part().Box(Stone, new Vector3(0, -0.33f + i * 0.05f, 0.14f - i * 0.08f), new Vector3(0.19f, 0.03f, 0.05f), 0.01f);
        }
    }

    private static void Sprout(Clay clay)
    {
        clay.Part().Ball(Paints.Leather, new Vector3(0, -0.28f, 0), new Vector3(0.28f, 0.12f, 0.2f));
        clay.Part().Limb(Paints.Green, new Vector3(0, -0.22f, 0), new Vector3(0, 0.06f, 0), 0.04f, 0.035f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The tilt takes the sign of the side, so the two leaves mirror each other and rise
            // outwards from the stem.
            clay.Part().Ball(Paints.Green, new Vector3(side * 0.19f, 0.16f, 0), new Vector3(0.21f, 0.075f, 0.11f), turn: new Vector3(0, 0, side * 30));
        }
    }

    private static void Puzzle(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, 12)), () =>
    {
        clay.Part().Box(Paints.Violet, Vector3.Zero, new Vector3(0.23f, 0.23f, 0.06f), 0.03f);
        // The knobs on the right and the top overlap the square by 0.04 and stand out to 0.37.
        // Without a Part() they belong to the same piece.
        clay.Disc(Paints.Violet, new Vector3(0.28f, 0, 0), 0.09f, 0.06f, 0.02f, turn: new Vector3(90, 0, 0));
        clay.Disc(Paints.Violet, new Vector3(0, 0.28f, 0), 0.09f, 0.06f, 0.02f, turn: new Vector3(90, 0, 0));
        clay.Carve(() =>
        {
            // The hole's centre lies inside the edge at -0.23, but its radius takes it to -0.275,
            // so the socket is open at the side. The half depth of 0.3 cuts right through.
            clay.Disc(Paints.Violet, new Vector3(-0.19f, 0, 0), 0.085f, 0.3f, 0, turn: new Vector3(90, 0, 0));
            clay.Disc(Paints.Violet, new Vector3(0, -0.19f, 0), 0.085f, 0.3f, 0, turn: new Vector3(90, 0, 0));
        });
    });

    private static void Hourglass(Clay clay)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Disc(Paints.Wood, new Vector3(0, side * 0.34f, 0), 0.24f, 0.045f, 0.02f);
            clay.Part().Limb(Paints.Glass, new Vector3(0, side * 0.2f, 0), new Vector3(0, side * 0.01f, 0), 0.17f, 0.035f);
            // Paints sand on the bulb just made, so it must stay inside the loop and after the
            // glass. Below, it fills everything up to y -0.14; above, it runs from the neck at
            // 0.01 to 0.15 and leaves the rest clear.
            clay.Paint(() => clay.Box(Paints.Gold, new Vector3(0, side < 0 ? -0.3f : 0.08f, 0), new Vector3(0.4f, side < 0 ? 0.16f : 0.07f, 0.4f), 0));
        }
        foreach (var x in (ReadOnlySpan<float>)[-0.21f, 0.21f])
        {
            clay.Part().Limb(Paints.Wood, new Vector3(x, -0.32f, 0), new Vector3(x, 0.32f, 0), 0.025f, 0.025f);
        }
    }

    private static void Heart(Clay clay)
    {
        var red = Paints.Red;
        // One part for both halves, so that they melt into a single heart. Each half is a ball
        // with a limb that narrows from 0.18 to 0.03, and the two limbs meet in the point at (0,
        // -0.27).
        clay.Part();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Ball(red, new Vector3(side * 0.14f, 0.1f, 0), 0.19f);
            clay.Limb(red, new Vector3(side * 0.13f, 0.06f, 0), new Vector3(0, -0.27f, 0), 0.18f, 0.03f, 0.03f);
        }
    }

    private static void Bell(Clay clay)
    {
        clay.Part().Limb(Paints.Gold, new Vector3(0, -0.1f, 0), new Vector3(0, 0.16f, 0), 0.25f, 0.15f);
        // Opens the bell with a flat cut at y -0.16, where the round end would have hung down to
        // -0.35.
        clay.Carve(() => clay.Box(Paints.Gold, new Vector3(0, -0.5f, 0), new Vector3(0.5f, 0.34f, 0.5f), 0));
        // Added after the cut, which would otherwise take the lower half of this rim. It shares
        // the bell's part and so flares out of it smoothly.
        clay.Disc(Paints.Gold, new Vector3(0, -0.16f, 0), 0.3f, 0.035f, 0.03f, 0.05f);
        // The clapper is a part of its own and reaches down to y -0.335, so most of it shows under
        // the rim.
        clay.Part().Ball(Paints.Copper, new Vector3(0, -0.26f, 0), 0.075f);
        clay.Part().Ring(Paints.Gold, new Vector3(0, 0.36f, 0), 0.05f, 0.028f, turn: new Vector3(90, 0, 0));
    }
}
