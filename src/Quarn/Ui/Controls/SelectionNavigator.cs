using System.Numerics;

namespace Quarn;

/// <summary>Lets keys and gamepads move the selection, confirm and step back.</summary>
internal sealed class SelectionNavigator(EventSystem events)
{
    private readonly HeldDirections _held = new(events);
    private readonly Queue<MoveDirection> _due = [];
    private QuarnObject? _selected;

    public bool HasWaitingMove => _due.Count > 0;

    /// <summary>Whether the player holds a direction that has moved nothing.</summary>
    public bool IsFree(MoveDirection way) => _held.IsFree(way) && !_due.Contains(way);

    public void ForgetWaitingMoves() => _due.Clear();

    public void Update()
    {
        Navigate(events.NavigationInput);
        _selected = events.Selected;
        events.IsWindowComing = false;
    }

    private void Navigate(INavigationInput input)
    {
        events.HasConfirmed = false;
        events.IsTyping = events.Selected is { } typing && typing.GetComponent<IKeyHandler>() is { } keys && HandleKeys(keys);
        if (events.IsTyping)
        {
            return;
        }

        // Whoever confirms has arrived. And a held direction must not go on in a window that has opened, or from a row that was clicked.
        if (input.IsConfirming || events.Selected != _selected)
        {
            _held.Stop();
        }

        events.IsNavigating |= Input.WasAnythingPressed;
        var hasWaitingMove = HasWaitingMove;
        foreach (var way in HeldDirections.All)
        {
            if (_held.IsDue(way, input))
            {
                _due.Enqueue(way);
            }
        }

        // One in each frame, since the first may lead to another list.
        if (_due.Count > 0 && !_held.IsFrontLocked())
        {
            var way = _due.Dequeue();
            _held.Note(way, Move(way));
        }

        if (events.Selected is null)
        {
            return;
        }

        if (input.IsConfirming && (events.Selected.GetComponent<Selectable>() is not { } control || IsReachable(control)))
        {
            events.HasConfirmed = true;

            // Whoever confirms before his last arrow has led on, such as to another tab, means something else than what is selected now.
            if (!hasWaitingMove)
            {
                events.Selected.Send<ISubmitHandler, int>(static (handler, _) => handler.OnSubmit(), 0);
            }
        }

        if (input.IsCanceling)
        {
            events.Selected.FindHandler<ICancelHandler>().Send<ICancelHandler, int>(static (handler, _) => handler.OnCancel(), 0);
        }
    }

    /// <summary>Selects the nearest control in a direction that nothing covers; without one, scrolls what stands around.</summary>
    public void SelectNeighbour(QuarnObject from, MoveDirection direction)
    {
        if (from.GetComponentInParent<ISelectionLeader>() is { } leader
            && from.GetComponent<Selectable>() is { } selected
            && IsReachable(selected)
            && leader.Lead(from, direction))
        {
            events.HasMoved = true;
            return;
        }

        var way = direction switch
        {
            MoveDirection.Up => Vector2.UnitY,
            MoveDirection.Down => -Vector2.UnitY,
            MoveDirection.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        };
        var start = from.RectTransform.WorldBounds;

        // A row that still scrolls in lies behind the buttons below its list. They aren't beside it.
        var list = from.GetComponentInParent<ScrollView>() is { Viewport.WorldBounds: var view } scroll && (start.Y < view.Y - 1 || start.Top > view.Top + 1) ? scroll : null;
        var hasFound = Select(control =>
        {
            var bounds = control.RectTransform.WorldBounds;
            var distance = bounds.Center - start.Center;
            var along = Vector2.Dot(distance, way);

            // Controls that stand in the same row or column are nearer than their middles say.
            var isUpright = way.X == 0;
            var gap = isUpright
                ? MathF.Max(0, MathF.Max(start.X - bounds.Right, bounds.X - start.Right))
                : MathF.Max(0, MathF.Max(start.Y - bounds.Top, bounds.Y - start.Top));
            var across = MathF.Abs(isUpright ? distance.X : distance.Y);

            // Sideways only within the row: people expect nothing else of a list.
            var isBeside = gap == 0 && (list is null || control.Object.GetComponentInParent<ScrollView>() == list);
            return control.Object != from && along > 1 && (isUpright || isBeside) ? along + gap * 4 + across * 0.1f : null;
        });
        for (var node = from; !hasFound && way.X == 0 && node is not null; node = node.Parent)
        {
            events.HasMoved = hasFound = node.GetComponentsInChildren<ScrollView>().Any(view => IsUncovered(view) && view.ScrollByKey(isUp: way.Y > 0));
        }
    }

    /// <summary>Whether nothing covers the control. One that is scrolled out of sight can be reached through its scroll view.</summary>
    public bool IsReachable(Selectable control)
    {
        if (!control.IsInteractable)
        {
            return false;
        }

        var point = control.RectTransform.WorldBounds.Center;
        var owner = control.Object;
        foreach (var scroll in GetScrollViews(control))
        {
            if (scroll.Viewport?.WorldBounds is { } bounds && !bounds.Contains(point))
            {
                owner = scroll.Object;
                point = Vector2.Clamp(point, bounds.Min + Vector2.One, bounds.Min + bounds.Size - Vector2.One);
            }
        }

        return events.IsTopmost(owner, point);
    }

    /// <summary>Whether the control isn't scrolled out of sight.</summary>
    public static bool IsInSight(Selectable control) =>
        GetScrollViews(control).All(scroll => scroll.Viewport?.WorldBounds.Contains(control.RectTransform.WorldBounds.Center) != false);

    private bool IsUncovered(ScrollView view) => view.Viewport is { } viewport && events.IsTopmost(view.Object, viewport.WorldBounds.Center);

    /// <summary>False when nothing has moved.</summary>
    private bool Move(MoveDirection way)
    {
        events.IsNavigating = true;
        events.HasMoved = false;
        if (events.Selected is { ActiveInHierarchy: true } selected)
        {
            selected.Send<IMoveHandler, MoveDirection>(static (handler, way) => handler.OnMove(way), way);
        }
        else
        {
            SelectFirst();
        }

        return events.HasMoved;
    }

    private static bool HandleKeys(IKeyHandler handler)
    {
        try
        {
            return handler.HandleKeys();
        }
        catch (Exception exception)
        {
            Guard.Report(exception, handler);
            return false;
        }
    }

    private void SelectFirst()
    {
        if (events.FirstSelected.Exists() && events.FirstSelected.GetComponent<Selectable>() is { } first && IsReachable(first))
        {
            events.Selected = events.FirstSelected;
            return;
        }

        Select(static control => Screen.ReferenceSize.Y - control.RectTransform.WorldBounds.Top + control.RectTransform.WorldBounds.X * 0.1f);
    }

    /// <summary>Selects the reachable control with the lowest cost.</summary>
    private bool Select(Func<Selectable, float?> getCost)
    {
        Selectable? best = null;
        var lowest = float.MaxValue;
        foreach (var control in events.Controls)
        {
            if (control.IsNavigable && getCost(control) is { } cost && cost < lowest && IsReachable(control))
            {
                (best, lowest) = (control, cost);
            }
        }

        if (best is null)
        {
            return false;
        }

        events.HasMoved = true;
        events.Selected = best.Object;
        foreach (var scroll in GetScrollViews(best))
        {
            scroll.Reveal(best.RectTransform);
        }

        return true;
    }

    /// <summary>The innermost first.</summary>
    private static IEnumerable<ScrollView> GetScrollViews(Selectable control)
    {
        for (var scroll = control.Object.GetComponentInParent<ScrollView>(); scroll is not null; scroll = scroll.Object.Parent?.GetComponentInParent<ScrollView>())
        {
            yield return scroll;
        }
    }
}
