using System.Numerics;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>
/// How monsters move: each rig answers every clip that the game may ask of an enemy. The rules carry the body to its
/// target and back while the attack plays, so blows land on a given frame and the clip lasts long enough for the return.
/// </summary>
internal static class CreatureMotions
{
    private const int Pictures = 8;
    private const int AttackLength = 36;

    // Long enough for every spell of small monsters that waits for it, up to frame 20.
    private const int SpellLength = 48;

    private static readonly Pose Drawn = new() { Arms = new Sides(40, 70), ArmsOut = new Sides(30, 88), Wrist = 168, Twist = -42, Lean = 4, Legs = new Sides(22, -24), Face = Face.Fierce };
    private static readonly Pose Cut = new() { Arms = new Sides(-40, 84), ArmsOut = new Sides(48, -34), Wrist = 172, Twist = 44, Lean = 14, Bob = -0.04f, Legs = new Sides(-30, 34), Flap = 1, Open = 1, Face = Face.Fierce };

    /// <summary>Soft bodies that hop: squeezed on the ground, stretched in the air.</summary>
    /// <param name="hit">The frame on which a blow lands.</param>
    /// <param name="spell">The length of a spell: giants may breathe a beam, which lasts until frame 100.</param>
    public static Motion[] Hopping(int hit = 6, int spell = SpellLength) => Motions(
        40, phase =>
        {
            var (up, down) = (MathF.Max(0, MathF.Sin(phase * MathF.Tau)), MathF.Max(0, -MathF.Sin(phase * MathF.Tau)));
            return new Pose { Hop = up * 0.1f, Stretch = new Vector2(1 - up * 0.07f + down * 0.09f, 1 + up * 0.11f - down * 0.12f), Sway = MathF.Cos(phase * MathF.Tau) };
        },
        hit,
        crouch: new Pose { Stretch = new Vector2(1.16f, 0.78f), Face = Face.Fierce },
        strike: new Pose { Stretch = new Vector2(0.86f, 1.2f), Hop = 0.22f, Lean = 14, Open = 1, Face = Face.Fierce },
        landed: new Pose { Stretch = new Vector2(1.2f, 0.76f), Open = 0.6f, Face = Face.Fierce },
        asleep: breath => new Pose { Stretch = new Vector2(1.07f + breath * 0.03f, 0.86f - breath * 0.04f), Face = Face.Asleep },
        spell: spell);

    /// <summary>Wings beat three times for each turn of the body's slow rise and fall.</summary>
    public static Motion[] Flying(int hit = 6) => Motions(
        48, phase => new Pose { Hop = 0.2f + 0.05f * MathF.Sin(phase * MathF.Tau), Flap = MathF.Sin(phase * MathF.Tau * 2), Sway = MathF.Cos(phase * MathF.Tau) },
        hit,
        crouch: new Pose { Hop = 0.4f, Flap = 1, Lean = -22, Face = Face.Fierce },
        strike: new Pose { Hop = 0.12f, Flap = -0.9f, Lean = 34, Open = 1, Face = Face.Fierce },
        landed: new Pose { Hop = 0.16f, Flap = -0.3f, Lean = 20, Open = 0.6f, Face = Face.Fierce },
        asleep: breath => new Pose { Hop = 0.02f, Flap = -1, Nod = 14 + breath * 3, Face = Face.Asleep },
        rest: new Pose { Hop = 0.2f });

    /// <summary>Weightless bodies that sway.</summary>
    public static Motion[] Floating(int hit = 6) => Motions(
        64, phase => new Pose { Hop = 0.14f + 0.05f * MathF.Sin(phase * MathF.Tau), Sway = MathF.Sin(phase * MathF.Tau + 1), Turn = phase, Flap = MathF.Cos(phase * MathF.Tau) },
        hit,
        crouch: new Pose { Hop = 0.24f, Lean = -16, Arms = 150, Stretch = new Vector2(0.94f, 1.08f), Face = Face.Fierce },
        strike: new Pose { Hop = 0.1f, Lean = 28, Arms = 70, Open = 1, Stretch = new Vector2(1.08f, 0.95f), Face = Face.Fierce },
        landed: new Pose { Hop = 0.12f, Lean = 16, Arms = 60, Open = 0.7f, Face = Face.Fierce },
        asleep: breath => new Pose { Hop = 0.04f, Nod = 16 + breath * 3, Stretch = new Vector2(1 + breath * 0.02f, 0.95f - breath * 0.02f), Face = Face.Asleep },
        rest: new Pose { Hop = 0.14f });

    /// <summary>Many legs close to the ground.</summary>
    public static Motion[] Crawling(int hit = 6, int spell = SpellLength) => Motions(
        36, phase => new Pose { Turn = phase, Bob = 0.012f * MathF.Sin(phase * MathF.Tau * 2), Twist = 3 * MathF.Sin(phase * MathF.Tau), Sway = MathF.Sin(phase * MathF.Tau) },
        hit,
        crouch: new Pose { Lean = 8, Bob = -0.03f, Open = 0.5f, Face = Face.Fierce },
        strike: new Pose { Lean = -24, Bob = 0.06f, Open = 1, Turn = 0.25f, Face = Face.Fierce },
        landed: new Pose { Lean = 6, Open = 0, Bob = -0.02f, Face = Face.Fierce },
        asleep: breath => new Pose { Bob = -0.045f + breath * 0.008f, Nod = 10, Face = Face.Asleep },
        spell: spell);

    /// <summary>Round bodies that turn over as they go.</summary>
    public static Motion[] Rolling(int hit = 6) => Motions(
        48, phase => new Pose { Twist = 10 * MathF.Sin(phase * MathF.Tau), HeadTilt = 9 * MathF.Cos(phase * MathF.Tau), Sway = MathF.Sin(phase * MathF.Tau), Legs = new Sides(34 * MathF.Sin(phase * MathF.Tau), -34 * MathF.Sin(phase * MathF.Tau)), Bob = 0.02f * MathF.Abs(MathF.Cos(phase * MathF.Tau)) },
        hit,
        crouch: new Pose { Lean = -30, Stretch = new Vector2(1.06f, 0.9f), Face = Face.Fierce },
        strike: new Pose { Lean = 50, Hop = 0.14f, Face = Face.Fierce },
        landed: new Pose { Lean = 24, Stretch = new Vector2(1.1f, 0.88f), Face = Face.Fierce },
        asleep: breath => new Pose { HeadTilt = 8, Stretch = new Vector2(1.03f + breath * 0.02f, 0.95f - breath * 0.02f), Face = Face.Asleep });

    public static Motion[] TwoLegged(int hit = 6, int spell = SpellLength)
    {
        var wound = new Pose { Arms = new Sides(30, 185), ArmsOut = new Sides(35, 40), Twist = -20, Lean = -10, Legs = new Sides(14, -16), Open = 0.5f, Face = Face.Fierce };
        var landed = new Pose { Arms = new Sides(-30, 68), Wrist = 150, ArmsOut = new Sides(40, 2), Twist = 24, Lean = 18, Bob = -0.03f, Legs = new Sides(-28, 30), Open = 1, Face = Face.Fierce };
        return
        [
            .. Motions(44, HumanMotions.Stride, hit, wound, landed, landed with { Lean = 12 },
                breath => new Pose { Bob = -0.1f + breath * 0.006f, Legs = new Sides(80, 74), Nod = 22 + breath * 4, Arms = 20, Face = Face.Asleep }, spell: spell),
            Stance(), Slash(hit),
        ];
    }

    /// <summary>Sinks into the knees and raises the weapon; the blow follows at once.</summary>
    private static Motion Stance()
    {
        var ready = new Pose { Arms = new Sides(64, 92), ArmsOut = new Sides(-6, 34), Wrist = 84, Twist = -18, Lean = 8, Bob = -0.045f, Legs = new Sides(34, -34), Face = Face.Fierce };
        return Motion.Keys("kamae", 24, [0, 4, 9], (0, new Pose { Arms = new Sides(20, 40), Face = Face.Fierce }), (9, ready), (23, ready)) with { HasDirections = true };
    }

    /// <summary>A level cut from the right to the left.</summary>
    private static Motion Slash(int hit) => Motion.Keys("slash", AttackLength, [0, hit - 2, hit, hit + 6, hit + 16],
        (0, Drawn), (hit - 3, Drawn), (hit, Cut), (hit + 8, Cut), (AttackLength - 2, new Pose())) with { HasDirections = true };

    /// <summary>Two legs and a blade that cuts across and comes back: the rules count a blow on frame 6 and one on frame 26.</summary>
    public static Motion[] Fencing()
    {
        var back = Drawn with { Lean = 14, Bob = -0.04f, Legs = new Sides(30, -30), Flap = 1, Open = 1 };
        return [.. TwoLegged().Select(motion => motion.Clip != "attack" ? motion :
            Motion.Keys("attack", AttackLength + 20, [0, 4, 6, 14, 20, 25, 26, 34, 42],
                (0, Drawn), (3, Drawn), (6, Cut), (12, Cut), (20, Cut with { Lean = -4, Bob = 0 }), (23, Cut with { Lean = -4, Bob = 0 }), (26, back), (34, back), (AttackLength + 18, new Pose())) with { HasDirections = true })];
    }

    /// <summary>Two legs and a bow: the arrow leaves on the given frame.</summary>
    public static Motion[] Shooting(int hit)
    {
        var drawn = new Pose { Arms = new Sides(90, 82), ArmsOut = new Sides(2, 46), Twist = -30, Face = Face.Fierce };
        var loosed = drawn with { Arms = new Sides(88, 60), ArmsOut = new Sides(2, 74), Twist = -16, Flap = 0.6f };
        return [.. TwoLegged().Select(motion => motion.Clip != "attack" ? motion :
            Motion.Keys("attack", AttackLength, [0, 3, 6, hit, hit + 5, hit + 12], (0, drawn with { ArmsOut = new Sides(6, 4) }), (hit - 2, drawn), (hit - 1, drawn), (hit, loosed), (hit + 5, loosed), (AttackLength - 2, new Pose())) with { HasDirections = true })];
    }

    /// <summary>Two hops of joy.</summary>
    /// <param name="height">Where the body floats when it is calm.</param>
    public static Motion Cheer(float height)
    {
        var low = new Pose { Hop = height, Stretch = new Vector2(1.08f, 0.9f), Face = Face.Happy };
        var high = new Pose { Hop = height + 0.28f, Arms = 165, ArmsOut = 60, Flap = 1, Turn = 0.25f, Stretch = new Vector2(0.95f, 1.07f), Face = Face.Happy };
        return Motion.Keys("joy_0", 56, [0, 4, 9, 14, 19, 24, 29, 34, 39, 46], (0, low), (10, high), (20, low), (30, high), (40, low), (54, low with { Stretch = Vector2.One }));
    }

    /// <summary>Bends over its food, and chews.</summary>
    public static Motion Eat()
    {
        var bite = new Pose { Arms = new Sides(112, 12), ArmsOut = new Sides(-16, 22), Lean = 12, Nod = 14, Stretch = new Vector2(1.09f, 0.9f), Face = Face.Happy };
        var chew = bite with { Lean = 2, Nod = 2, Stretch = new Vector2(0.96f, 1.05f) };
        return Motion.Keys("eat_0", 56, [0, 5, 12, 18, 25, 32, 39, 46], (0, new Pose()), (10, bite), (18, chew), (26, bite), (34, chew), (42, bite), (54, new Pose { Face = Face.Happy }));
    }

    /// <summary>Calls something up, then holds the gesture.</summary>
    public static IEnumerable<Motion> Summon()
    {
        var raised = new Pose { Arms = new Sides(120, 168), ArmsOut = new Sides(50, 44), Lean = -8, Nod = -8, Flap = 1, Face = Face.Fierce };
        yield return Motion.Keys("summon_0", 50, [0, 6, 12, 18, 24, 32], (0, new Pose()), (12, new Pose { Arms = 40, ArmsOut = 5, Nod = 16, Lean = 10, Bob = -0.04f, Face = Face.Asleep }), (26, raised), (49, raised));
        yield return Motion.Cycle("summon_1", 60, 6, phase => raised with { Sway = MathF.Sin(phase * MathF.Tau), Bob = 0.012f * MathF.Sin(phase * MathF.Tau), Twist = 4 * MathF.Sin(phase * MathF.Tau) });
    }

    private static Motion[] Motions(int stride, Func<float, Pose> walk, int hit, Pose crouch, Pose strike, Pose landed, Func<float, Pose> asleep, Pose? rest = null, int spell = SpellLength)
    {
        var still = rest ?? new Pose();
        var hurt = still with { Lean = -18, ArmsOut = 60, Arms = 40, Flap = 1, Stretch = new Vector2(1.08f, 0.9f), Face = Face.Hurt };
        var swollen = still with { Arms = 150, ArmsOut = 50, Lean = -8, Stretch = new Vector2(1.07f, 1.08f), Open = 1, Flap = 1, Face = Face.Fierce };
        return
        [
            Motion.Cycle("walk", stride, Pictures, walk) with { HasDirections = true },
            Motion.Keys("attack", AttackLength, [0, hit - 1, hit, hit + 4, hit + 10, hit + 16],
                (0, crouch), (hit - 2, crouch), (hit, strike), (hit + 3, landed), (hit + 9, landed with { Stretch = Vector2.One }), (AttackLength - 2, still)) with { HasDirections = true },
            Motion.Keys("damage", 22, [0, 5, 12], (0, hurt), (5, hurt with { Stretch = new Vector2(0.95f, 1.05f) }), (20, still with { Face = Face.Hurt })) with { HasDirections = true },
            Motion.Keys("skil", spell, [0, 6, 12, 20, spell - 18, spell - 10],
                (0, crouch), (12, swollen), (spell - 24, swollen with { Stretch = new Vector2(0.98f, 1.12f) }), (spell - 2, still)) with { HasDirections = true },
            Motion.Cycle("sleep_0", 96, 4, phase => asleep(MathF.Sin(phase * MathF.Tau))),
        ];
    }
}
