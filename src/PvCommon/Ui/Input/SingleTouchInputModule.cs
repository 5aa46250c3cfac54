using Quarn;

namespace PvCommon.Input;

/// <summary>Lets one finger at a time touch the interface, and records where the player presses.</summary>
public sealed class SingleTouchInputModule : QuarnBehaviour
{
    public RepeatDetector RepeatDetector { get; } = new();

    protected override void OnEnable()
    {
        var events = Object.World.Events;
        events.IsSingleTouch = true;
        events.Pressed += OnPressed;
        events.Released += OnReleased;
    }

    protected override void OnDisable()
    {
        var events = Object.World.Events;
        events.IsSingleTouch = false;
        events.Pressed -= OnPressed;
        events.Released -= OnReleased;
    }

    private void OnPressed(PointerEvent e) => RepeatDetector.Add(e.Position, RepeatDetector.DetectionMode.Press);

    private void OnReleased(PointerEvent e) => RepeatDetector.Add(e.Position, RepeatDetector.DetectionMode.Release);
}
