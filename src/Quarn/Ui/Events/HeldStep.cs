namespace Quarn;

/// <summary>Repeats a step while it is held: at once, after a delay, then at a steady rate.</summary>
internal struct HeldStep<T>
    where T : struct
{
    private T? _held;
    private double _next;

    /// <summary>Whether the held step is due now.</summary>
    public bool IsDue(T? held, float delay, float perSecond)
    {
        if (!EqualityComparer<T?>.Default.Equals(held, _held))
        {
            _held = held;
            _next = Time.RealTime + delay;
            return held is not null;
        }

        // Half a frame early counts as due, so that rounding never costs a whole one.
        if (held is null || Time.RealTime < _next - Time.UnscaledDeltaTime / 2)
        {
            return false;
        }

        _next = Time.RealTime + 1 / perSecond;
        return true;
    }

    /// <summary>Repeats the held step no more.</summary>
    public void Stop() => _next = double.PositiveInfinity;
}
