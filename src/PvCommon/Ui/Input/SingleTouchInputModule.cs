using System.Numerics;
using Quarn;
using static Quarn.Input;

namespace PvCommon.Input;

/// <summary>
/// Lets one finger at a time touch the interface, and records where the player presses. Which keys move, confirm and step
/// back is up to <see cref="EventSystem.NavigationInput"/>.
/// </summary>
public class SingleTouchInputModule : PointerInputModule
{
    private Vector2? _lastMousePosition;
    private Vector2? _mousePosition;

    public RepeatDetector RepeatDetector { get; } = new();

    /// <summary>Seconds until a held direction moves the selection a second time.</summary>
    public float RepeatDelay { get; set; } = 0.5f;

    /// <summary>How often it moves from then on.</summary>
    public float InputActionsPerSecond { get; set; } = 10;

    /// <summary>Whether the module is active even without a mouse or a finger.</summary>
    public bool ForceModuleActive { get; set; }

    /// <summary>Another name of <see cref="ForceModuleActive"/>.</summary>
    public bool AllowActivationOnMobileDevice
    {
        get => ForceModuleActive;
        set => ForceModuleActive = value;
    }

    public override void UpdateModule()
    {
        (_lastMousePosition, _mousePosition) = (_mousePosition, null);
        for (var i = 0; i < Pointers.Count; i++)
        {
            if (Pointers[i].IsMouse)
            {
                _mousePosition = Pointers[i].Position;
            }
        }
    }

    public override bool IsModuleSupported() => ForceModuleActive || Pointers.Count > 0;

    public override bool ShouldActivateModule() => base.ShouldActivateModule()
        && (ForceModuleActive
            || Events.NavigationInput is { IsConfirming: true } or { IsCanceling: true }
            || Enum.GetValues<MoveDirection>().Any(way => Events.NavigationInput.GetPush(way) > 0)
            || (_lastMousePosition is not null && _mousePosition != _lastMousePosition)
            || Pointers.Any(static pointer => !pointer.IsMouse || pointer.Buttons.HasFlag(PointerButtons.Primary)));

    public override void ActivateModule()
    {
        _lastMousePosition = _mousePosition;
        Events.IsSingleTouch = true;
        Events.Pressed += OnPressed;
        Events.Released += OnReleased;
        SelectFirst();
    }

    public override void DeactivateModule()
    {
        Events.IsSingleTouch = false;
        Events.Pressed -= OnPressed;
        Events.Released -= OnReleased;
        Events.Selected = null;
    }

    public override void Process()
    {
        (Events.RepeatDelay, Events.RepeatsPerSecond) = (RepeatDelay, InputActionsPerSecond);
        if (ForceAutoSelect())
        {
            SelectFirst();
        }

        base.Process();
    }

    /// <summary>Whether the first control is selected whenever nothing else is.</summary>
    protected virtual bool ForceAutoSelect() => false;

    private void SelectFirst() => Events.Selected ??= Events.FirstSelected.Exists() ? Events.FirstSelected : null;

    private void OnPressed(PointerEvent e) => RepeatDetector.Add(e.Position, RepeatDetector.DetectionMode.Press);

    private void OnReleased(PointerEvent e) => RepeatDetector.Add(e.Position, RepeatDetector.DetectionMode.Release);
}
