/*
 * Turns the successive states of one pointer into enter, exit, press, click, drag and scroll
 * events. Update finds the element under the pointer, lets Enter bring the hover list up to date,
 * then takes each button through Begin, Drag and End. Leave ends the presses that are still down
 * and empties the hover list. The Press objects last as long as the tracker and carry targets,
 * positions and the last click from frame to frame.
 */
using System.Numerics;

namespace Quarn;

/// <summary>Follows one mouse or finger and tells the elements what it does to them.</summary>
internal sealed class PointerTracker(EventSystem events, int id)
{
    private const double DoubleClickSeconds = 0.3;

    private readonly Press[] _presses = [new(PointerButtons.Primary), new(PointerButtons.Secondary), new(PointerButtons.Middle)];
    /// <summary>
    /// The element under the pointer comes first, followed by its ancestors up to the root.
    /// </summary>
    private readonly List<QuarnObject> _entered = [];
    /// <summary>
    /// Null until the first Update, whose delta is therefore zero.
    /// </summary>
    private Vector2? _position;
    private int _frame;

    public int Id => id;

    public bool WasUpdated => _frame == Time.FrameCount;

    private bool IsDragging => Array.Exists(_presses, static press => press.IsDragging);

    public void Update(PointerState state)
    {
        _frame = Time.FrameCount;
        var position = Canvas.FromWindow(state.Position);
        var delta = position - (_position ?? position);
        _position = position;
        // This can only clear the flag, which is shared through the EventSystem; nothing in this
        // class sets it again.
        events.IsMouseResting &= delta == Vector2.Zero && state is { Buttons: PointerButtons.None, Wheel: 0 };
        // A resting mouse points at nothing, but while a press is down the element is still looked
        // up, because End compares it with the click target.
        var target = events.IsMouseResting && !Array.Exists(_presses, static press => press.IsDown) ? null : events.GetTopmost(position);
        var e = new PointerEvent(id, PointerButtons.None, position, position, delta, state.Wheel, IsDragging, 0, target);
        if (target != (_entered.Count == 0 ? null : _entered[0]))
        {
            Enter(target, e);
        }

        foreach (var press in _presses)
        {
            var isDown = (state.Buttons & press.Button) != 0;
            if (isDown && !press.IsDown)
            {
                Begin(press, e);
            }

            // Also runs in the frame of the release, so the last movement is delivered before the
            // drag ends.
            if (press.IsDown)
            {
                Drag(press, e);
            }

            if (!isDown && press.IsDown)
            {
                End(press, e);
            }
        }

        if (state.Wheel != 0)
        {
            target.FindHandler<IScrollHandler>().Send<IScrollHandler, PointerEvent>(static (handler, e) => handler.OnScroll(e), e);
        }
    }

    /// <summary>A finger was lifted, or the mouse is gone.</summary>
    public void Leave()
    {
        var position = _position ?? Vector2.Zero;
        // Looks up the element at the last known position, so lifting a finger can still complete
        // a click.
        var e = new PointerEvent(id, PointerButtons.None, position, position, Vector2.Zero, 0, IsDragging, 0, events.GetTopmost(position));
        foreach (var press in _presses)
        {
            if (press.IsDown)
            {
                End(press, e);
            }
        }

        Enter(null, e with { Target = null });
    }

    private void Enter(QuarnObject? target, PointerEvent e)
    {
        // Moving from button A to button B in the same panel, A alone is left and B alone is
        // entered; the panel is in both chains and hears nothing.
        var left = _entered.FindAll(node => !node.Exists() || !IsOnOrAbove(node, target));
        _entered.RemoveAll(left.Contains);
        var known = _entered.ToArray();
        _entered.Clear();
        for (var node = target; node is not null; node = node.Parent)
        {
            _entered.Add(node);
        }

        foreach (var node in left)
        {
            node.Send<IPointerExitHandler, PointerEvent>(static (handler, e) => handler.OnPointerExit(e), e);
        }

        // Copied first, because a handler may cause _entered to change while the loop runs.
        foreach (var node in _entered.Except(known).ToArray())
        {
            node.Send<IPointerEnterHandler, PointerEvent>(static (handler, e) => handler.OnPointerEnter(e), e);
        }
    }

    private static bool IsOnOrAbove(QuarnObject node, QuarnObject? target)
    {
        // With no target the result is false for every node, so Leave makes all of them exit.
        while (target is not null && target != node)
        {
            target = target.Parent;
        }

        return target is not null;
    }

    private void Begin(Press press, PointerEvent e)
    {
        press.IsDown = true;
        if (IsLateForFormerTarget(press, e))
        {
            // The press stays down without targets, so it isn't begun anew in the next frame and
            // sends no down, drag or click.
            press.Target = press.ClickTarget = press.DragTarget = null;
            return;
        }

        press.Position = e.Position;
        press.ClickTarget = e.Target.FindHandler<IPointerClickHandler>();
        if (press.ClickTarget?.GetComponent<Selectable>() is { IsInteractable: false })
        {
            // Nobody means a window that is only just opening, even if it is open when he lets go.
            press.ClickTarget = null;
        }

        press.DragTarget = e.Target.FindHandler<IDragHandler>();
        // Comes after the check above, so an element that isn't interactable isn't pressed by way
        // of its click handler.
        press.Target = e.Target.FindHandler<IPointerDownHandler>() ?? press.ClickTarget;
        // Measured from the release of the last click to this press. Releases at 0 s and 0.2 s
        // followed by a press at 0.4 s make a third click, while a press at 0.6 s starts again at
        // 1.
        press.ClickCount = press.ClickTarget is not null && press.ClickTarget == press.LastClicked && Time.RealTime - press.LastClickTime < DoubleClickSeconds
            ? press.ClickCount + 1
            : 1;

        // Keys go on where they were, but a press elsewhere ends what is being written.
        if (press.Button == PointerButtons.Primary
            && events.Selected?.GetComponent<IKeyHandler>() is not null
            && e.Target.FindHandler<ISelectHandler>() != events.Selected)
        {
            // Done before the down event, so a selection made by its handler isn't undone.
            events.Selected = null;
        }

        // Has to follow the lines that set the position and click count, which it copies into the
        // event.
        e = press.Complete(e);
        press.Target.Send<IPointerDownHandler, PointerEvent>(static (handler, e) => handler.OnPointerDown(e), e);
        press.DragTarget.Send<IDragPressHandler, PointerEvent>(static (handler, e) => handler.OnDragPress(e), e);
        events.RaisePressed(e);
    }

    /// <summary>The second click of a double click is meant for what the first one has met, not for what has come there since.</summary>
    private bool IsLateForFormerTarget(Press press, PointerEvent e) =>
        press.LastClicked is not null
        && press.LastClicked != e.Target.FindHandler<IPointerClickHandler>()
        && Time.RealTime - press.LastClickTime < DoubleClickSeconds
        && Vector2.Distance(press.Position, e.Position) <= events.DragThreshold;

    private void Drag(Press press, PointerEvent e)
    {
        if (press.DragTarget is null)
        {
            return;
        }

        // In a list that scrolls only up and down, a way of (30, 4) counts as (0, 4), so its
        // length of 4 is compared with the threshold.
        if (!press.IsDragging && IsDrag(press.DragTarget, e.Position - press.Position))
        {
            press.IsDragging = true;
            e = press.Complete(e);
            // An element that takes both the press and the drag keeps its click target and can
            // still be clicked on release.
            if (press.Target != press.DragTarget)
            {
                // A list that is dragged by one of its buttons doesn't press the button.
                press.Target.Send<IPointerUpHandler, PointerEvent>(static (handler, e) => handler.OnPointerUp(e), e);
                press.Target = null;
                press.ClickTarget = null;
            }

            press.DragTarget.Send<IBeginDragHandler, PointerEvent>(static (handler, e) => handler.OnBeginDrag(e), e);
        }

        if (press.IsDragging && e.Delta != Vector2.Zero)
        {
            press.DragTarget.Send<IDragHandler, PointerEvent>(static (handler, e) => handler.OnDrag(e), press.Complete(e));
        }
    }

    /// <summary>A hurried click slips. Where the list doesn't scroll that way, it is still a click.</summary>
    private bool IsDrag(QuarnObject target, Vector2 way) =>
        (target.GetComponent<ScrollView>()?.Permit(way) ?? way).Length() > events.DragThreshold;

    private void End(Press press, PointerEvent e)
    {
        // Taken before IsDragging is cleared, so the up, click and end events of a drag still
        // report it as dragging.
        e = press.Complete(e);
        press.IsDown = false;
        press.Target.Send<IPointerUpHandler, PointerEvent>(static (handler, e) => handler.OnPointerUp(e), e);
        // A click needs the release to find the same click handler as the press; sliding off a
        // button and letting go does nothing.
        if (press.ClickTarget is not null && e.Target.FindHandler<IPointerClickHandler>() == press.ClickTarget)
        {
            press.LastClicked = press.ClickTarget;
            press.LastClickTime = Time.RealTime;
            press.ClickTarget.Send<IPointerClickHandler, PointerEvent>(static (handler, e) => handler.OnPointerClick(e), e);
        }

        if (press.IsDragging)
        {
            press.IsDragging = false;
            press.DragTarget.Send<IEndDragHandler, PointerEvent>(static (handler, e) => handler.OnEndDrag(e), e);
        }

        events.RaiseReleased(e);
    }

    /// <summary>
    /// The state of one button. LastClicked, LastClickTime and Position outlive the release, since
    /// the next press is compared with them.
    /// </summary>
    private sealed class Press(PointerButtons button)
    {
        public PointerButtons Button => button;

        public bool IsDown { get; set; }

        public bool IsDragging { get; set; }

        public Vector2 Position { get; set; }

        public QuarnObject? Target { get; set; }

        public QuarnObject? ClickTarget { get; set; }

        public QuarnObject? DragTarget { get; set; }

        public QuarnObject? LastClicked { get; set; }

        public double LastClickTime { get; set; }

        public int ClickCount { get; set; }

        public PointerEvent Complete(PointerEvent e) =>
            e with { Button = button, PressPosition = Position, IsDragging = IsDragging, ClickCount = ClickCount };
    }
}
