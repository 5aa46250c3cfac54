using System.Numerics;

namespace InGame;

/// <summary>The movements that give a fight its weight. Each tells the posture at a frame, or null once it is over.</summary>
internal static class Gestures
{
    private static readonly Color Gold = Color.FromRgb(0xFFE48A);

    /// <summary>Draws back, arrives with the hit, and returns.</summary>
    public static Posture Lunge(float frame, Vector2 ahead, int hitFrame)
    {
        var reach = Along(frame, [(0, -0.16f), (hitFrame - 4, -0.3f), (hitFrame - 2, -0.3f), (hitFrame, 0.44f), (hitFrame + 6, 0.38f), (hitFrame + 16, 0)]);
        return new Posture(ahead * reach) { Tilt = -ahead.X * reach * 24 };
    }

    /// <summary>Lights up, is knocked back and wobbles into place again.</summary>
    public static Posture? Recoil(float frame, Vector2 away, Color flash)
    {
        const int Length = 20;
        var push = Along(frame, [(0, 0.5f), (3, 1), (8, 0.9f), (Length, 0)]);
        var squash = Along(frame, [(0, 0.16f), (6, -0.1f), (12, 0.06f), (Length, 0)]);
        return frame > Length ? null : new Posture(away * push * 0.32f)
        {
            Stretch = new Vector2(1 + squash, 1 - squash),
            Tilt = -away.X * push * 14,
            Flash = flash with { A = flash.A * Along(frame, [(5, 1), (11, 0)]) },
        };
    }

    /// <summary>Jumps out of the way and back.</summary>
    public static Posture? Dodge(float frame, Vector2 aside)
    {
        const int Length = 22;
        var way = Along(frame, [(0, 0.5f), (3, 1), (11, 1), (Length, 0)]);
        return frame > Length ? null : new Posture(aside * way * 0.42f) { Tilt = -aside.X * way * 16 };
    }

    /// <summary>Grows white and tight, and stays so until it bursts.</summary>
    public static Posture? Swell(float frame)
    {
        var share = Along(frame, [(0, 0), (11, 1)]);
        return new Posture(Vector2.Zero) { Stretch = Vector2.One + new Vector2(0.16f, 0.24f) * share, Flash = Color.White.WithAlpha(share * 0.9f) };
    }

    /// <summary>Falls flat and shrinks to nothing.</summary>
    public static Posture? Collapse(float frame) => new Posture(Vector2.Zero)
    {
        Stretch = new Vector2(Along(frame, [(0, 1.2f), (5, 1.5f), (16, 0)]), Along(frame, [(0, 1), (5, 0.16f), (16, 0)])),
        Flash = Color.White.WithAlpha(Along(frame, [(0, 0.9f), (6, 0.3f)])),
    };

    public static Posture? Shine(float frame)
    {
        const int Length = 24;
        return frame > Length ? null : new Posture(Vector2.Zero) { Flash = Gold.WithAlpha(Along(frame, [(4, 0.85f), (Length, 0)])) };
    }

    /// <summary>Glides from key to key, and holds the first and the last.</summary>
    private static float Along(float frame, ReadOnlySpan<(float Frame, float Value)> keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            if (frame < keys[i].Frame)
            {
                var share = Math.Clamp((frame - keys[i - 1].Frame) / (keys[i].Frame - keys[i - 1].Frame), 0, 1);
                return float.Lerp(keys[i - 1].Value, keys[i].Value, share * share * (3 - 2 * share));
            }
        }

        return keys[^1].Value;
    }
}
