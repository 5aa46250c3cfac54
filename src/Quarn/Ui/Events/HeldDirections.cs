using System.Numerics;

namespace Quarn;

/// <summary>
/// The directions that the player holds, in the order in which he pressed them. Each counts at once; the latest counts again after a
/// delay, then at a steady rate.
/// </summary>
internal sealed class HeldDirections(EventSystem events)
{
    private const float PressedAt = 0.5f;

    /// <summary>A stick that is turned a little presses nothing new. Keys are always pushed to the end.</summary>
    private const float PressedBesideAnotherAt = 0.8f;

    /// <summary>No hand keeps a stick quite still.</summary>
    private const float ReleasedAt = 0.4f;

    private readonly List<Held> _held = [];

    public static MoveDirection[] All { get; } = [MoveDirection.Up, MoveDirection.Down, MoveDirection.Left, MoveDirection.Right];

    /// <summary>Whether the player holds a direction that has moved nothing.</summary>
    public bool IsFree(MoveDirection way) => Find(way) is { HasMoved: false };

    /// <summary>Whether a direction counts now.</summary>
    public bool IsDue(MoveDirection way, INavigationInput input)
    {
        // Whoever taps it again at once has let go of it before.
        if (Find(way) is { IsOver: true } over)
        {
            _held.Remove(over);
        }

        if (Find(way) is not { } held)
        {
            if (!IsPressed(way, input))
            {
                return false;
            }

            _held.Add(new Held(way) { Next = Time.RealTime + events.RepeatDelay });
            return true;
        }

        if (input.GetPush(way) < ReleasedAt)
        {
            _held.Remove(held);
            return false;
        }

        if (held != _held[^1])
        {
            // It goes on when the later one has been let go, but not at once.
            held.Next = Math.Max(held.Next, Time.RealTime + events.RepeatDelay);
            return false;
        }

        // Half a frame early counts as due, so that rounding never costs a whole one.
        if (Time.RealTime < held.Next - Time.UnscaledDeltaTime / 2 || IsFrontLocked())
        {
            return false;
        }

        held.Next = Time.RealTime + 1 / events.RepeatsPerSecond;
        return true;
    }

    /// <summary>Takes what came of a direction that was due. One that moves nothing counts no more until it is pressed again.</summary>
    public void Note(MoveDirection way, bool hasMoved)
    {
        // What was let go while it waited counts as held for this frame.
        if (Find(way) is not { } held)
        {
            _held.Add(held = new Held(way) { IsOver = true });
        }

        held.HasMoved |= hasMoved;
        held.Next = hasMoved ? Math.Min(held.Next, Time.RealTime + events.RepeatDelay) : double.PositiveInfinity;
    }

    /// <summary>Lets none of them count until it is pressed again.</summary>
    public void Stop() => _held.ForEach(static held => held.Next = double.PositiveInfinity);

    /// <summary>
    /// A window that is still to come, or only just opens, takes no keys yet. An arrow that is pressed meanwhile counts as soon as it does,
    /// but none repeats.
    /// </summary>
    public bool IsFrontLocked() => events.IsWindowComing || Selectable.IsLocked(events.GetTopmost(Vector2.Zero));

    /// <summary>Of a stick that is pushed between two directions, only the nearer one counts.</summary>
    private bool IsPressed(MoveDirection way, INavigationInput input) =>
        input.GetPush(way) > (_held.Count == 0 ? PressedAt : PressedBesideAnotherAt) && input.GetPush(way) >= All.Max(input.GetPush);

    private Held? Find(MoveDirection way)
    {
        foreach (var held in _held)
        {
            if (held.Way == way)
            {
                return held;
            }
        }

        return null;
    }

    private sealed class Held(MoveDirection way)
    {
        public MoveDirection Way => way;

        /// <summary>Whether it was let go before it counted.</summary>
        public bool IsOver { get; init; }

        /// <summary>When it counts again.</summary>
        public double Next { get; set; }

        public bool HasMoved { get; set; }
    }
}
