using Gloamvale.Content.Pictures.Rendering;
using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>An effect or thing made of a few pictures that its clips move, scale and fade.</summary>
/// <param name="pixelsPerUnit">Pixels of the pictures for one unit of the sprite's own space.</param>
internal sealed class AnimatedSprite(float pixelsPerUnit = AnimatedSprite.UsualPixelsPerUnit)
{
    public const float UsualPixelsPerUnit = 3;

    private readonly List<AnimatedClip> _clips = [];
    private readonly List<Picture> _pictures = [];
    private int _parts;

    /// <summary>Whether the first clip runs without being asked.</summary>
    public bool PlaysAtOnce { get; init; }

    public IReadOnlyList<AnimatedClip> Clips => _clips;

    public AnimatedClip Clip(string name, int frames)
    {
        _clips.Add(new AnimatedClip(this, name, frames));
        return _clips[^1];
    }

    public (byte[] Sheet, KinemoraTemplate Template) Finish(string textureName)
    {
        var sheet = Sheet.Pack(_pictures);
        return (sheet.ToPng(), new KinemoraTemplate(
            pixelsPerUnit,
            [textureName],
            [.. _pictures.Select((picture, i) => new KinemoraCell(0, sheet.Places[i].X, sheet.Places[i].Y, picture.Width, picture.Height, -picture.Left, -picture.Top))],
            [.. Enumerable.Range(0, _parts).Select(i => new KinemoraPart($"part{i}"))],
            [.. _clips.Select(clip => clip.ToClip())],
            PlaysAtOnce));
    }

    /// <summary>The clips share their parts, since only one of them plays at a time.</summary>
    internal int Reserve(int part)
    {
        _parts = Math.Max(_parts, part + 1);
        return part;
    }

    internal int NumberOf(Picture picture)
    {
        var number = _pictures.FindIndex(known => known.Left == picture.Left && known.Top == picture.Top && known.Pixels.AsSpan().SequenceEqual(picture.Pixels));
        if (number >= 0)
        {
            return number;
        }

        _pictures.Add(picture);
        return _pictures.Count - 1;
    }
}
