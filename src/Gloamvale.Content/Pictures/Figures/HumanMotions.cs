/*
 * Builds the movements of two-legged figures as Motion values. Looping clips go through
 * Motion.Cycle, which works the pose out from a phase, and the rest through Motion.Keys, which
 * eases between key poses. Apart from Stride's, the poses start from the shared Stand and override
 * single members, so whatever a pose leaves out keeps Pose's defaults. Clips with HasDirections
 * face all eight ways, while those from Daily face the camera, some turned by Facing.
 */
using System.Numerics;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>How two-legged figures move.</summary>
internal static class HumanMotions
{
    /// <summary>
    /// Made with new() so that Pose's initialisers run and give Wrist 78, ArmsOut 22 and a Stretch
    /// of one. It must stay above Sitting, because static fields are set in the order they are
    /// written.
    /// </summary>
    private static readonly Pose Stand = new();

    public static Motion Walk(int pictures) => Motion.Cycle("walk", 44, pictures, Stride) with { HasDirections = true };

    public static Pose Stride(float phase)
    {
        // Sine and cosine lie a quarter turn apart, so a foot is highest as the legs pass each
        // other. Phase 0 gives level legs, the left foot up 0.05 and Bob 0.028; phase 0.25 gives
        // legs at 40 and -40 with both feet down and no Bob.
        var (step, lift) = MathF.SinCos(phase * MathF.Tau);
        return new Pose
        {
            Legs = new Sides(step * 40, -step * 40),
            Lift = new Sides(MathF.Max(0, lift) * 0.05f, MathF.Max(0, -lift) * 0.05f),
            Arms = new Sides(-step * 42, step * 42),
            Bob = MathF.Abs(lift) * 0.028f,
            Twist = step * 8,
            HeadTilt = step * 2.5f,
            Sway = step,
            Flap = MathF.Sin(phase * MathF.Tau * 2),
        };
    }

    /// <summary>A blow from above that lands on the given frame.</summary>
    public static Motion Strike(int hit, int frames)
    {
        var wound = Stand with { Arms = new Sides(35, 196), Wrist = 70, ArmsOut = new Sides(35, 52), Twist = -22, Lean = -10, Bob = 0.01f, Legs = new Sides(14, -16), Flap = -0.6f, Face = Face.Fierce };
        var landed = Stand with { Arms = new Sides(-40, 72), Wrist = 158, ArmsOut = new Sides(40, 2), Twist = 26, Lean = 17, Bob = -0.035f, Legs = new Sides(-30, 32), Flap = 1, Sway = 0.8f, Face = Face.Fierce };
        // With hit 12 and frames 30 the pictures start at 0, 2, 7, 11, 12, 15, 19 and 23, and the
        // keys lie at 0, 6, 12, 17 and 28, so frame 12 shows the landed pose exactly. Both lists
        // must rise: that takes a hit of at least 5, and frames of at least hit + 12 to keep the
        // last picture inside the clip.
        return Motion.Keys("attack", frames, [0, 2, hit / 2 + 1, hit - 1, hit, hit + 3, hit + 7, hit + 11],
            (0, Stand with { Arms = new Sides(10, 60), Face = Face.Fierce }), (hit / 2, wound), (hit, landed), (hit + 5, landed with { Lean = 13, Flap = 0.3f }), (frames - 2, Stand))
            with { HasDirections = true };
    }

    public static Motion Recoil() => Motion.Keys("damage", 22, [0, 4, 12],
        (0, Stand with { Lean = -20, Arms = 50, ArmsOut = 62, Nod = 10, Bob = -0.02f, Legs = new Sides(24, 8), Flap = 1, Face = Face.Hurt }),
        (4, Stand with { Lean = -16, Arms = 40, ArmsOut = 55, Nod = 6, Legs = new Sides(18, 4), Face = Face.Hurt }),
        (20, Stand with { Face = Face.Hurt }))
        with { HasDirections = true };

    /// <summary>
    /// Each key names the bow, because Lerp switches Prop halfway between two keys and one without
    /// it would drop the bow. Frame 10 lies midway between the keys at 9 and 11, so it catches the
    /// right arm at 61.5 outwards.
    /// </summary>
    public static Motion Shoot() => Motion.Keys("shoot", 28, [0, 3, 6, 9, 10, 14, 20],
        (0, Stand with { Arms = new Sides(60, 60), ArmsOut = new Sides(6, 4), Prop = Prop.Bow, Face = Face.Fierce }),
        (6, Stand with { Arms = new Sides(92, 84), ArmsOut = new Sides(2, 38), Twist = -26, Prop = Prop.Bow, Face = Face.Fierce }),
        (9, Stand with { Arms = new Sides(92, 80), ArmsOut = new Sides(2, 48), Twist = -32, Prop = Prop.Bow, Face = Face.Fierce }),
        (11, Stand with { Arms = new Sides(88, 60), ArmsOut = new Sides(2, 75), Twist = -18, Flap = 0.6f, Prop = Prop.Bow, Face = Face.Fierce }),
        (26, Stand with { Arms = new Sides(30, 10), Prop = Prop.Bow }))
        with { HasDirections = true };

    private static readonly Pose Sitting = Stand with { Bob = -0.13f, Legs = new Sides(84, 78), Arms = 24, Lean = 6 };

    /// <summary>What only the player's characters do, in the dungeon and at home.</summary>
    public static IEnumerable<Motion> Daily()
    {
        yield return Motion.Cycle("sleep_0", 100, 5, phase =>
        {
            var breath = MathF.Sin(phase * MathF.Tau);
            // Bob repeats Sitting's -0.13 because the new value replaces the old one instead of
            // adding to it; change both together.
            return Sitting with { Nod = 24 + breath * 5, HeadTilt = 9, Bob = -0.13f + breath * 0.006f, Face = Face.Asleep };
        });
        var bite = Stand with { Arms = 112, ArmsOut = -16, Prop = Prop.Bread, Face = Face.Happy };
        var chew = bite with { Arms = 88, Nod = 7 };
        // The last key empties the hands, and Prop switches halfway from 42 to 62, at frame 52.
        // The picture at 46 therefore still shows bread and the one at 54 does not.
        yield return Motion.Keys("eat_0", 64, [0, 5, 12, 18, 25, 32, 39, 46, 54],
            (0, Stand with { Arms = 50, ArmsOut = -8, Prop = Prop.Bread }), (12, bite), (22, chew), (32, bite), (42, chew), (62, chew with { Arms = 50, Prop = Prop.None }));
        var gulp = Stand with { Arms = new Sides(20, 146), ArmsOut = new Sides(22, -18), Nod = -26, Lean = -8, Prop = Prop.Flask, Face = Face.Asleep };
        yield return Motion.Keys("drink_0", 60, [0, 5, 10, 20, 30, 40, 48, 54],
            (0, Stand with { Arms = new Sides(0, 70), Prop = Prop.Flask }), (12, gulp), (24, gulp with { Nod = -20 }), (34, gulp), (42, gulp with { Nod = -20 }), (58, Stand with { Arms = new Sides(0, 50), Face = Face.Happy, Prop = Prop.Flask }));
        var reading = Stand with { Arms = 74, ArmsOut = -4, Nod = 12, Prop = Prop.Scroll };
        yield return Motion.Keys("read_0", 60, [0, 6, 12, 24, 36, 46],
            (0, Stand with { Arms = 40, Prop = Prop.Scroll }), (10, reading), (24, reading with { HeadTurn = 8 }), (38, reading with { HeadTurn = -8 }), (48, reading with { Arms = 100, Nod = -6, Face = Face.Surprised }), (59, reading with { Arms = 100, Nod = -6, Face = Face.Surprised }));

        var crouch = Stand with { Bob = -0.06f, Arms = -30, ArmsOut = 30, Legs = new Sides(12, -12), Stretch = new Vector2(1.06f, 0.92f), Face = Face.Happy };
        var leap = Stand with { Hop = 0.32f, Arms = 168, ArmsOut = 62, Legs = new Sides(-24, 30), Stretch = new Vector2(0.97f, 1.05f), Flap = 1, Nod = -8, Face = Face.Happy };
        var cheer = Stand with { Arms = 165, ArmsOut = 66, Nod = -6, Face = Face.Happy };
        // Leaps peak at 15 and 33, with a crouch between them to bring Hop back to 0. The two
        // equal keys at the end hold the cheer from frame 50.
        yield return Motion.Keys("joy_0", 60, [0, 4, 8, 12, 16, 20, 24, 30, 36, 42, 48, 54],
            (0, Stand with { Face = Face.Happy }), (6, crouch), (15, leap), (24, crouch), (33, leap), (42, crouch), (50, cheer), (59, cheer));
        yield return Motion.Keys("joy_1", 56, [0, 4, 8, 12, 16, 20, 24, 28, 32, 40],
            (0, Stand with { Face = Face.Happy }), (7, crouch), (18, leap with { Hop = 0.45f, Arms = new Sides(20, 172), ArmsOut = new Sides(40, 50) }), (28, crouch), (36, cheer with { Arms = new Sides(-20, 178), ArmsOut = new Sides(48, 58) }), (55, cheer with { Arms = new Sides(-20, 178), ArmsOut = new Sides(48, 58) }));
        // Twist is blended as a plain number, so 0 to 540 spins the figure one and a half times;
        // writing 180 for 540 would turn it back from 270.
        yield return Motion.Keys("exit_0", 40, [0, 4, 8, 12, 16, 20, 24, 28, 32, 36],
            (0, crouch), (10, Stand with { Twist = 90, HeadTurn = 30, Arms = 120, ArmsOut = 20, Hop = 0.1f }), (24, Stand with { Twist = 270, Arms = 170, ArmsOut = 12, Hop = 0.5f, Stretch = new Vector2(0.85f, 1.12f), Flap = 1 }),
            (39, Stand with { Twist = 540, Arms = 178, ArmsOut = 6, Hop = 1.5f, Stretch = new Vector2(0.5f, 1.3f), Flap = 1 }));

        var flat = Stand with { Fall = 84, Arms = 168, ArmsOut = 26, Legs = new Sides(-14, 8), Nod = -10, HeadTurn = -70, Face = Face.Hurt };
        yield return Motion.Keys("falldown_0", 40, [0, 3, 6, 9, 11, 15],
            (0, Stand with { Lean = 14, Legs = new Sides(40, -34), Face = Face.Surprised }), (5, Stand with { Fall = 30, Hop = 0.1f, Arms = 120, ArmsOut = 40, Legs = new Sides(-34, -10), Face = Face.Surprised }),
            (11, flat with { Hop = 0.03f }), (15, flat), (39, flat)) with { Facing = 6.6f };

        var fallen = Stand with { Fall = -84, Arms = new Sides(40, 20), ArmsOut = 70, Legs = new Sides(12, -4), Nod = 10, Face = Face.Hurt };
        // The fall happens between frames 24 and 36, with a small bounce at 40. The last key
        // equals the first pose of die_1 (Nod 10, asleep, same Facing), so the two clips join
        // without a jump; keep them matched.
        yield return Motion.Keys("die_0", 56, [0, 5, 10, 15, 20, 25, 30, 34, 38, 44],
            (0, Stand with { Lean = -16, Arms = 40, ArmsOut = 60, Face = Face.Hurt }), (12, Stand with { Lean = 14, Twist = 14, Nod = 14, Arms = 10, Face = Face.Hurt }), (24, Stand with { Lean = -8, Twist = -14, Bob = -0.03f, Face = Face.Hurt }),
            (36, fallen), (40, fallen with { Hop = 0.05f }), (46, fallen), (55, fallen with { Face = Face.Asleep })) with { Facing = 1 };
        yield return Motion.Cycle("die_1", 80, 4, phase => fallen with { Nod = 10 + MathF.Sin(phase * MathF.Tau) * 3, Face = Face.Asleep }) with { Facing = 1 };
    }
}
