using PvCommon;

namespace Pelvane.Gloamvale.Development;

/// <summary>Measures how often the window is drawn. Updates would tell nothing: a slow machine makes as many as a fast one.</summary>
public sealed class FramePerSecond(TimeProvider clock) : QuarnBehaviour, IDrawPass
{
    private long? _lastDrawn;
    private float _accum;
    private int _frames;

    public int DrawOrder => 0;

    public void Draw(DrawList list)
    {
        var now = clock.GetTimestamp();
        if (_lastDrawn is { } last && now > last)
        {
            _accum += 1 / (float)clock.GetElapsedTime(last, now).TotalSeconds;
            _frames++;
        }

        _lastDrawn = now;
    }

    /// <summary>The mean rate since the last call; nothing when no frame was drawn meanwhile.</summary>
    public string GetFps()
    {
        if (_frames == 0)
        {
            return "";
        }

        var fps = _accum / _frames;
        (_accum, _frames) = (0, 0);
        var color = fps switch { >= 57 => "cyan", >= 30 => "lime", >= 10 => "yellow", _ => "red" };
        return $"<color={color}>FPS:{fps.ToDecimalString(1)}</color>";
    }
}
