namespace Gloamvale.Content.Pictures.Figures;

/// <summary>One movement of a figure: how long it is, when the picture changes, and how the figure stands at each moment.</summary>
internal sealed record Motion(string Clip, int Frames, int[] Pictures, Func<float, Pose> Pose)
{
    /// <summary>Clips that face all eight ways; the others face the camera.</summary>
    public bool HasDirections { get; init; }

    /// <summary>Which way a clip without directions turns, in eighths clockwise from south.</summary>
    public float Facing { get; init; }

    /// <summary>Repeats one cycle of evenly spaced pictures.</summary>
    public static Motion Cycle(string clip, int frames, int pictures, Func<float, Pose> poseAtPhase) =>
        new(clip, frames, [.. Enumerable.Range(0, pictures).Select(i => i * frames / pictures)], frame => poseAtPhase(frame / frames));

    /// <summary>Moves through key poses, each at its frame, starting and ending softly.</summary>
    public static Motion Keys(string clip, int frames, int[] pictures, params (int Frame, Pose Pose)[] keys) =>
        new(clip, frames, pictures, frame => Between(keys, frame));

    private static Pose Between((int Frame, Pose Pose)[] keys, float frame)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            if (frame >= keys[i].Frame)
            {
                continue;
            }

            var t = Math.Clamp((frame - keys[i - 1].Frame) / (keys[i].Frame - keys[i - 1].Frame), 0, 1);
            return Figures.Pose.Lerp(keys[i - 1].Pose, keys[i].Pose, t * t * (3 - 2 * t));
        }
        return keys[^1].Pose;
    }
}
