using Gloamvale.Content.Pictures.Rendering;
using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>One clip of an animated sprite: pictures that come, move and go.</summary>
internal sealed class AnimatedClip(AnimatedSprite sprite, string name, int frames)
{
    private readonly TrackList _tracks = new();
    private readonly Dictionary<string, int> _labels = [];
    private int _parts;

    public string Name => name;
    public int Frames => frames;

    /// <summary>Shows a picture for part of the clip.</summary>
    /// <param name="picture">What to show.</param>
    /// <param name="from">The first frame.</param>
    /// <param name="until">The frame it is gone again.</param>
    /// <param name="move">How it stands after each share (0 to 1) of its time.</param>
    /// <param name="order">Higher ones stand in front; later ones too, among equals.</param>
    public void Add(Picture picture, int from, int until, Func<float, Moment> move, int order = 0)
    {
        var part = sprite.Reserve(_parts++);
        _tracks.Set(part, KinemoraChannel.Cell, 0, -1);
        _tracks.Set(part, KinemoraChannel.Cell, from, sprite.NumberOf(picture));
        if (until < frames)
        {
            _tracks.Set(part, KinemoraChannel.Cell, until, -1);
        }

        _tracks.Set(part, KinemoraChannel.Order, 0, order * 100 + part);
        for (var frame = from; frame <= until; frame = frame < until ? Math.Min(frame + 2, until) : until + 1)
        {
            var moment = move((float)(frame - from) / Math.Max(1, until - from));
            _tracks.Set(part, KinemoraChannel.X, frame, moment.X, jumps: false);
            _tracks.Set(part, KinemoraChannel.Y, frame, moment.Y, jumps: false);
            _tracks.Set(part, KinemoraChannel.ScaleX, frame, moment.ScaleX, jumps: false);
            _tracks.Set(part, KinemoraChannel.ScaleY, frame, moment.ScaleY, jumps: false);
            _tracks.Set(part, KinemoraChannel.Rotation, frame, moment.Rotation, jumps: false);
            _tracks.Set(part, KinemoraChannel.Opacity, frame, Math.Clamp(moment.Opacity, 0, 1), jumps: false);
        }
    }

    /// <summary>Shows pictures one after the other, each for the same time.</summary>
    public void Flip(IReadOnlyList<Picture> pictures, int framesEach, Func<float, Moment>? move = null)
    {
        move ??= _ => new Moment(0, 0);
        for (var i = 0; i < pictures.Count; i++)
        {
            Add(pictures[i], i * framesEach, i == pictures.Count - 1 ? frames : (i + 1) * framesEach, move);
        }
    }

    public void Label(string label, int frame) => _labels[label] = frame;

    public KinemoraClip ToClip() => new(name, frames, 60, _tracks.ToTracks(), _labels.Count > 0 ? _labels : null);
}
